import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/core';
import { IS_IOS } from '#/core/platform';
import { readParam } from './routeParams';
import { appRouters, type RouteEntry } from './routes';
import { isTab, tabRoutes } from './tabs';

type State = PartialState<NavigationState>;

const SCREENS: readonly RouteEntry[] = [...appRouters, ...tabRoutes];

/**
 * Personal, so neither the address bar nor the browser's history may show them; and the `key` that only
 * tells two openings of one web page apart.
 */
const HIDDEN = new Set(['unionid', 'phone', 'avatar', 'nicker', 'key']);

/** The address of the screen on show: "/majorcourse?id=5". What its route sets anyway is left out. */
export function addressOf(state: NavigationState | State): string {
  const route = findFocusedRoute(state as State);
  const defaults = SCREENS.find(({ name }) => name === route?.name)?.initialParams;
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(route?.params ?? {})) {
    const isText = ['string', 'number', 'boolean'].includes(typeof value);
    if (isText && !HIDDEN.has(key) && value !== defaults?.[key]) query.set(key, String(value));
  }
  if (IS_IOS) query.set('platform', 'ios');
  const name = route && !['tab', 'home'].includes(route.name) ? route.name : '';
  return `/${name}${query.size > 0 ? `?${query}` : ''}`;
}

/** Every screen opens above the tabs, so that "back" leads there. Unknown addresses open the tabs. */
export function stateAt(address: string): State {
  const [path = '', search] = address.split('?');
  const name = path.replaceAll('/', '');
  const { platform, ...params } = Object.fromEntries(
    [...new URLSearchParams(search)].map(([key, text]) => [key, readParam(name, key, text)]),
  );
  if (isTab(name)) {
    return { routes: [{ name: 'tab', state: { routes: [{ name, params }] } }] };
  }
  const isScreen = name !== 'tab' && appRouters.some((route) => route.name === name);
  return { routes: [{ name: 'tab' }, ...(isScreen ? [{ name, params }] : [])] };
}
