import {
  type ComponentType,
  createContext,
  lazy,
  type ReactNode,
  Suspense,
  use,
  useEffect,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type StandIns = {
  /** While the code is on its way. */
  waiting?: ReactNode;
  /** When it didn't come. */
  missing?: (again: () => void) => ReactNode;
};

type Source<Props> = StandIns & {
  load: () => Promise<ComponentType<Props>>;
  /** The newest try. */
  Piece: ComponentType<Props>;
};

const Failure = createContext<ReactNode>(null);

const Missing = () => use(Failure);

const fetchPiece = <Props extends object>(load: Source<Props>['load']): ComponentType<Props> =>
  lazy(async () => ({ default: await load().catch(() => Missing) }));

const offerAgain = (again: () => void) => (
  <Touchable onPress={again} style={styles.again}>
    <Text style={styles.failure}>
      加载失败了 <Text style={styles.refresh}>刷新</Text>
    </Text>
  </Touchable>
);

/** Only a failure that is on show makes room for a new try: what still waits would ask again and again. */
function Renewal<Props extends object>({
  source,
  failed,
}: {
  source: Source<Props>;
  failed: unknown;
}) {
  useEffect(() => {
    if (source.Piece === failed) source.Piece = fetchPiece(source.load);
  }, [source, failed]);
  return null;
}

function Fetched<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const { waiting, missing = offerAgain } = source;
  const [Piece, setPiece] = useState(() => source.Piece);
  const failure = (
    <>
      <Renewal source={source} failed={Piece} />
      {missing(() => setPiece(() => source.Piece))}
    </>
  );
  return (
    <Failure value={failure}>
      <Suspense fallback={waiting}>
        <Piece {...props} />
      </Suspense>
    </Failure>
  );
}

/**
 * A component whose code is fetched when it is first shown. In a browser that may fail: the page around it
 * goes on, and the next one to show it asks again.
 */
export function lazyPiece<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  standIns?: StandIns,
): ComponentType<Props> {
  const source: Source<Props> = { ...standIns, load, Piece: fetchPiece(load) };
  return (props) => <Fetched source={source} props={props} />;
}

const styles = StyleSheet.create({
  again: { alignItems: 'center', paddingVertical: 20 },
  failure: { fontSize: 14, lineHeight: 20, color: colors.faint },
  refresh: { color: colors.brand },
});
