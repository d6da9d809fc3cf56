import { addTimestamp } from '#/core/addresses/addTimestamp';
import { readAddress } from './readAddress';
import { type Params, routeParams, webPageParams } from './routeParams';
import { tabRoutes } from './tabs';
import { detailScreenOf } from './webSites';

const PUBLIC_ROUTES = new Set<string>([
  'tab',
  ...tabRoutes.map(({ name }) => name),
  'School',
  'school',
  'searchv2',
  'searchresultv2',
  'debugpage',
]);

const FREE_DETAIL_ROUTES = new Set(['newuniv', 'newmajor', 'newcase', 'article']);

/** The one detail page that guests may read, until the app is closed: a login doesn't renew it. */
let freeDetailKey = '';

/** Guests see the tabs, the search and one detail page; everything else opens after a login. */
export function isOpenToGuests(route: string, params: Params = {}): boolean {
  if (PUBLIC_ROUTES.has(route)) return true;
  // The kit's sample pages, in the one bundle that has them.
  if (process.env.EXPO_PUBLIC_SAMPLES === '1' && 'sample' in params) return true;
  if (route === 'webview') {
    const detail = detailScreenOf(addTimestamp(String(params.url)));
    return detail !== undefined && isScreenOpenToGuests(detail);
  }
  const name = route.replace(/^(univ|major|case)$/, 'new$1');
  const { id } = params;
  const hasId = (typeof id === 'string' && id !== '') || typeof id === 'number';
  if (!FREE_DETAIL_ROUTES.has(name) || !hasId) return false;
  const key = `${name}?id=${id}`;
  freeDetailKey ||= key;
  return freeDetailKey === key;
}

function isScreenOpenToGuests(address: string): boolean {
  const [route = ''] = address.split('?');
  return isOpenToGuests(route, routeParams(address));
}

/** The same for an address in any of its forms, by the route and the parameters that it would open. */
export async function canOpenRouteWithoutLogin(url: string, signedIn: boolean): Promise<boolean> {
  if (signedIn) return true;
  const { kind, address } = readAddress(url.trim());
  if (kind === 'webPage') return isOpenToGuests('webview', webPageParams(address));
  return kind === 'screen' && isScreenOpenToGuests(address);
}
