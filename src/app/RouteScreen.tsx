import { type ComponentType, useState } from 'react';
import { afterScrolling } from '#/core/time/afterScrolling';
import { lazyScreen } from '#/ui/page/lazyScreen';
import type { screens } from './screens';

type Props = { route: { name: keyof typeof screens } };

/** The first page has the network to itself for so long. */
const HEAD_START = 3_000;

let table: typeof screens | undefined;

/** In a browser the table names every file of every screen: some 270 KB that the tabs can do without. */
async function loadTable() {
  table ??= (await import('./screens')).screens;
  return table;
}

/** So that a tap doesn't wait for the table. If this fails, the first screen asks again. */
export const preloadScreens = () => afterScrolling(HEAD_START, () => loadTable().catch(() => {}));

/** `screens` has held each screen against its own route; here they are all one. */
const screenIn = (from: typeof screens, { route }: Props) =>
  from[route.name] as ComponentType<Props>;

/** The screen of any route over the tabs. */
export function RouteScreen(props: Props) {
  const [Screen] = useState(() =>
    table ? screenIn(table, props) : lazyScreen(async () => screenIn(await loadTable(), props)),
  );
  return <Screen {...props} />;
}
