import { type ComponentType, createContext, lazy, useContext, useState } from 'react';
import { LoadingError } from './LoadingError';

type Load<Props> = () => Promise<ComponentType<Props>>;

const Again = createContext(() => {});

const Missing = () => <LoadingError onRefresh={useContext(Again)} />;

/** In a browser the code comes over the network, which may fail. */
const fetchScreen = <Props extends object>(load: Load<Props>) =>
  lazy(
    async (): Promise<{ default: ComponentType<Props> }> => ({
      default: await load().catch(() => Missing),
    }),
  );

type Source<Props> = { load: Load<Props>; Screen: ComponentType<Props> };

function Fetched<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Screen, setScreen] = useState(() => source.Screen);
  const again = () => {
    source.Screen = fetchScreen(source.load);
    setScreen(() => source.Screen);
  };
  return (
    <Again value={again}>
      <Screen {...props} />
    </Again>
  );
}

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen<Props extends object>(load: Load<Props>): ComponentType<Props> {
  const source: Source<Props> = { load, Screen: fetchScreen(load) };
  return (props) => <Fetched source={source} props={props} />;
}
