const NOT_FOR_ADDRESSES = new Set(['pageId', 'wxPath']);

function decodePair(pair: string): [string, string] {
  const [key = '', value = ''] = pair.split('=');
  try {
    return [decodeURIComponent(key), decodeURIComponent(value)];
  } catch {
    return [key, value];
  }
}

/** What follows the last "?", because addresses of the app may carry another address before it. */
export function parseQueryString(url: string): Record<string, string> {
  const query = url.startsWith('?') ? url.slice(1) : url.split('?').slice(1).pop();
  return query ? Object.fromEntries(query.split('&').map(decodePair)) : {};
}

function textOf(value: unknown): string {
  if (typeof value !== 'object') return String(value);
  try {
    return value ? JSON.stringify(value) : '';
  } catch {
    return String(value);
  }
}

export function toQueryString(params: unknown): string {
  if (typeof params !== 'object' || !params || Array.isArray(params)) return '';
  return Object.entries(params)
    .filter(([key, value]) => value !== undefined && !NOT_FOR_ADDRESSES.has(key))
    .map((pair) => pair.map((part) => encodeURIComponent(textOf(part))).join('='))
    .join('&');
}
