import { isRecord } from '#/core/isRecord';
import { parseQueryString } from '#/core/queryString';
import { decodeText } from './appLinks';

/** Parameters that an address carries as one JSON object. Broken ones are none. */
export function parseScreenParams(text: string): Record<string, unknown> {
  try {
    const params: unknown = JSON.parse(decodeText(text));
    return isRecord(params) ? params : {};
  } catch {
    return {};
  }
}

/**
 * Addresses know only texts. Screens get those, but page ids are compared with numbers, and the switches
 * of the web view would all be on.
 */
export function readParam(route: string, name: string, text: string): unknown {
  if (name === 'pageId' && /^\d+$/.test(text)) return Number(text);
  if (route === 'webview' && (text === 'true' || text === 'false')) return text === 'true';
  return text;
}

/** What the address of a screen hands to it. */
export function routeParams(address: string): Record<string, unknown> | undefined {
  const [route = ''] = address.split('?');
  if (route === address) return undefined;
  const json = `${route}?screenParams=`;
  if (address.startsWith(json)) return parseScreenParams(address.slice(json.length));
  const texts = Object.entries(parseQueryString(address));
  return Object.fromEntries(texts.map(([name, text]) => [name, readParam(route, name, text)]));
}
