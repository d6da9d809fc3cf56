import { parseQueryString } from '#/core/queryString';
import { decodeText, unwrapAppLink } from './appLinks';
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

/** Detail pages go by the names of the screens that show them today. */
const normalizeNativeRouteUrl = (url: string) =>
  url.trim().replace(/^(univ|major|case)(?=\?|$)/, 'new$1');

/** One page has many addresses; this is the one that they share, if it has a screen. */
function normalizeGuestRouteUrl(url: string): string {
  const address = url.trim();
  const link = unwrapAppLink(address);
  if (link) return normalizeGuestRouteUrl(link.isWebPage ? decodeText(link.text) : link.text);
  const isWebPage = address.startsWith('http');
  return normalizeNativeRouteUrl((isWebPage && detailScreenOf(address)) || address);
}

/** Guests see the tabs, the search and one detail page; everything else opens after a login. */
export async function canOpenRouteWithoutLogin(url: string, signedIn: boolean): Promise<boolean> {
  if (signedIn) return true;
  const address = normalizeGuestRouteUrl(url);
  const [name = ''] = address.split('?');
  if (PUBLIC_ROUTES.has(name)) return true;
  const { id } = parseQueryString(address);
  if (!FREE_DETAIL_ROUTES.has(name) || !id) return false;
  const key = `${name}?id=${id}`;
  freeDetailKey ||= key;
  return freeDetailKey === key;
}
