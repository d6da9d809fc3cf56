import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/core';
import { toQueryString } from '#/core/addresses/queryString';
import { IS_IOS } from '#/core/device/platform';
import { isOpenToGuests } from './guestRules';
import { readParams } from './routeParams';
import { appRouters, opensByAddress, type RouteEntry } from './routes';
import { isTab, tabRoutes } from './tabs';

type State = PartialState<NavigationState>;

const SCREENS: readonly RouteEntry[] = [...appRouters, ...tabRoutes];

/**
 * Personal, so neither the address bar nor the browser's history may show them; and the `key` that only
 * tells two openings of one web page apart.
 */
const HIDDEN = new Set(['phone', 'avatar', 'nicker', 'key']);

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

/**
 * Every screen opens above the tabs, so that "back" leads there. Unknown addresses open the tabs, and what a
 * guest may not see opens after the login.
 */
export function stateAt(address: string, signedIn: boolean): State {
  const [path = ''] = address.split('?');
  const name = path.replaceAll('/', '');
  const { platform, ...texts } = Object.fromEntries(
    new URLSearchParams(address.slice(path.length)),
  );
  const params = readParams(name, texts);
  if (isTab(name)) {
    return { routes: [{ name: 'tab', state: { routes: [{ name, params }] } }] };
  }
  const tabs = { name: 'tab' };
  if (name === 'tab' || !opensByAddress(name)) return { routes: [tabs] };
  if (signedIn || name === 'login' || isOpenToGuests(name, params)) {
    return { routes: [tabs, { name, params }] };
  }
  const query = toQueryString(params);
  const redirectUrl = query ? `${name}?${query}` : name;
  return { routes: [tabs, { name: 'login', params: { redirectUrl } }] };
}
