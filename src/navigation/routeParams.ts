import { parseQueryString } from '#/core/addresses/queryString';
import { isRecord } from '#/core/values/isRecord';
import { decodeText } from './appLinks';
import { isTab } from './tabs';

export type Params = Record<string, unknown>;

/** What a value from outside stands for. Nothing when it is of no use: the route's default then holds. */
type Reader = (value: unknown) => unknown;

/** Unencoded JSON may hold a "#", as colours do. */
const SCREEN_PARAMS = /([?&])screenParams=(\{[^&]*|[^&#]*)(&?)/;

const never: Reader = () => undefined;
const text: Reader = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
const onOrOff: Reader = (value) => {
  if (value === true || value === 'true') return true;
  return value === false || value === 'false' ? false : undefined;
};

const OF_EVERY_ROUTE: Record<string, Reader> = {
  pageId: (value) => (/^\d+$/.test(String(text(value))) ? Number(value) : undefined),
  wxPath: text,
  callBack: never,
};

const OF_ROUTE: Record<string, Record<string, Reader>> = {
  webview: {
    url: text,
    title: text,
    navBar: text,
    textColor: text,
    barColor: text,
    gesture: onOrOff,
    withShare: onOrOff,
    withRightBtn: onOrOff,
    showClose: onOrOff,
    showLoading: onOrOff,
  },
  // These are drawn as they come.
  report: { keyword: text },
  reportresult: { keyword: text },
  schoolmajorlist: { name: text },
  docread: { title: text },
  docsuccess: { title: text, points: text },
  gift: { reward_url: text, reward_name: text, replay_name: text, create_time: text },
  yasidetail: { barTitle: text },
  yasimyrecord: { title: text, question: text },
  // The navigator itself reads these.
  tab: {
    screen: (value) => (typeof value === 'string' && isTab(value) ? value : undefined),
    params: (value) => (isRecord(value) ? readParams('', value) : undefined),
    state: never,
  },
};

/** Anybody can write an address, so what the app itself counts on is brought into its form. The rest stays. */
export function readParams(route: string, params: Params): Params {
  const readers = new Map(Object.entries({ ...OF_EVERY_ROUTE, ...OF_ROUTE[route] }));
  return Object.fromEntries(
    Object.entries(params)
      .map(([name, value]) => [name, readers.has(name) ? readers.get(name)?.(value) : value])
      .filter(([, value]) => value !== undefined),
  );
}

/** Parameters that an address carries as one JSON object. Broken ones are none. */
function parseScreenParams(json: string): Params {
  try {
    const params: unknown = JSON.parse(decodeText(json));
    return isRecord(params) ? params : {};
  } catch {
    return {};
  }
}

/** What the address of a screen hands to it. */
export function routeParams(address: string): Params | undefined {
  const [route = ''] = address.split('?');
  if (route === address) return undefined;
  const json = `${route}?screenParams=`;
  const isJson = address.startsWith(json);
  return readParams(
    route,
    isJson ? parseScreenParams(address.slice(json.length)) : parseQueryString(address),
  );
}

/** What the address of a web page hands to the web view. Its `screenParams` may even name another page. */
export function webPageParams(url: string): Params {
  const screenParams = SCREEN_PARAMS.exec(url)?.[2];
  const { showLoading } = parseQueryString(url);
  return {
    url: url.replace(SCREEN_PARAMS, (_, before, _json, after) => (after ? before : '')),
    ...readParams('webview', parseScreenParams(decodeText(screenParams ?? ''))),
    ...(showLoading !== undefined && { showLoading: showLoading !== 'false' }),
  };
}
