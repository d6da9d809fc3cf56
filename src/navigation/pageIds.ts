import type { PreviousPage } from '#/api/analytics/AnalyticsEvent';
import { PageNames } from '#/api/analytics/ids';
import { toQueryString } from '#/core/addresses/queryString';
import { getActiveRoute, type Route } from '#/core/state/activeRoute';
import { RootNavigation } from './RootNavigation';
import { appRouters, type RouteEntry } from './routes';
import { tabRoutes } from './tabs';

const SCREENS: readonly RouteEntry[] = [...tabRoutes, ...appRouters];
const LOGIN_ROUTES = ['login', 'bindphonepage'];

/** Tabs by the addresses under which a login may have to lead back to them. */
const TAB_ADDRESSES = new Map<string, number>([
  ...tabRoutes.flatMap(({ name, initialParams: { pageId } }) => [
    [name, pageId] as const,
    [`tab?screen=${name}`, pageId] as const,
  ]),
  ['School', PageNames.UnivList],
  ['school', PageNames.UnivList],
]);

const NOWHERE: PreviousPage = { f_page: '', f_page_params: '' };

const rootRoutes = () => RootNavigation.getRootState()?.routes ?? [];

const pageIdOf = ({ name, params }: Route) =>
  typeof params?.pageId === 'number' ? params.pageId : getPageIdByRouteName(name);

const getPageIdByRouteName = (name: string): number | undefined =>
  SCREENS.find((screen) => screen.name === name)?.initialParams?.pageId;

/** The page id of a screen's address. */
function getIdByPageName(address: string): number {
  if (address.startsWith('square?')) return PageNames.CaseSquare;
  const [name] = address.split('?');
  const screen: RouteEntry | undefined = appRouters.find((route) => route.name === name);
  return TAB_ADDRESSES.get(address) ?? screen?.initialParams?.pageId ?? PageNames.Me;
}

/** The page id of the screen on show, for records of what lies over all screens. */
export function getCurrentPageId(fallback: number = PageNames.Me): number {
  const state = RootNavigation.getRootState();
  const active = getActiveRoute(state);
  const root = state?.routes?.[state.index ?? 0];
  if (!active || !root) return fallback;
  return (
    pageIdOf(active) ??
    getPageIdByRouteName(String(root.params?.screen)) ??
    getPageIdByRouteName(root.name) ??
    fallback
  );
}

/** Where the student came from: the screen below the one on show. */
export function getPreviousPageInfo(): PreviousPage {
  const state = RootNavigation.getRootState();
  const below = state?.routes?.[(state.index ?? 0) - 1];
  const route = below && getActiveRoute({ routes: [below] });
  if (!route) return NOWHERE;
  try {
    const query = toQueryString(route.params);
    const f_page_params = query ? `${route.name}?${query}` : route.name;
    return { f_page: pageIdOf(route) ?? '', f_page_params };
  } catch {
    // Half an emoji, cut off in a search word, can't be encoded.
    return NOWHERE;
  }
}

/** A login screen is open, so what comes after the login takes its place. */
export const isNeedCloseLoginPage = (): boolean =>
  rootRoutes().some(({ name }) => name === 'login');

/** A callback can't come back from an address. */
const isWritable = ([, value]: [string, unknown]) => value != null && typeof value !== 'function';

const writePair = ([key, value]: [string, unknown]) =>
  [key, typeof value === 'object' ? JSON.stringify(value) : String(value)]
    .map(encodeURIComponent)
    .join('=');

/** The address of the page on which a login started. */
export function getBeforeLoginUrl(): string {
  const routes = rootRoutes();
  if (routes.length < 2) return '';
  const login = routes.findIndex(({ name }) => LOGIN_ROUTES.includes(name));
  const target = login < 0 ? routes.at(-1) : routes[login - 1];
  if (!target) return '';
  const { name, params = {} } = target;
  if (name === 'webview') return String(params.url ?? '');
  if (name === 'tab') {
    return `tab?screen=${getActiveRoute(target.state)?.name ?? params.screen ?? 'home'}`;
  }
  const query = Object.entries(params).filter(isWritable).map(writePair);
  return query.length > 0 ? `${name}?${query.join('&')}` : name;
}

/** The page on which a login started, as the server wants it: a page id, or a web address. */
export function getPageId(url?: string): number | string {
  const address = url || getBeforeLoginUrl() || 'me';
  return address.startsWith('http')
    ? address
    : getIdByPageName(address.replace(/^pathar:\/\//, ''));
}
