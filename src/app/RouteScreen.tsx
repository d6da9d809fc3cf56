import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment, type ReactNode, useState } from 'react';
import { useUserStore } from '#/core/state/useStores';
import { afterScrolling } from '#/core/time/afterScrolling';
import { lazyScreen } from '#/ui/page/lazyScreen';
import type { screens } from './screens';
import { firstTurn, nextTurn } from './screenTurn';

type Props = { route: { name: keyof typeof screens; params: { id?: unknown } } };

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

/** They bring a change of student about, show its end, or see to it themselves. */
const OUTLIVE_STUDENTS: readonly string[] = [
  'login',
  'bindphonepage',
  'deregister',
  'editaddress',
] satisfies Props['route']['name'][];

/** Another subject or student starts a screen anew, so that no screen needs a key of its own for that. */
const Renewed = observer(function Renewed({ route, children }: Props & { children: ReactNode }) {
  const { info } = useUserStore();
  const student = OUTLIVE_STUDENTS.includes(route.name) ? undefined : info?.id_guest;
  const [last, setTurn] = useState(() => firstTurn(student));
  const turn = nextTurn(last, student, useIsFocused());
  if (turn !== last) setTurn(turn);
  if (turn.state === 'cleared') return null;
  return <Fragment key={`${route.params.id ?? ''} ${turn.number}`}>{children}</Fragment>;
});

/** The screen of any route over the tabs. */
export function RouteScreen(props: Props) {
  const [Screen] = useState(() =>
    table ? screenIn(table, props) : lazyScreen(async () => screenIn(await loadTable(), props)),
  );
  return (
    <Renewed route={props.route}>
      <Screen {...props} />
    </Renewed>
  );
}
