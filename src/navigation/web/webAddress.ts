function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** The parsed address, if it is one that a web view may open: "javascript:…" would run as the app itself. */
export function webAddress(address: string): URL | undefined {
  const url = parse(address);
  return url && /^https?:$/.test(url.protocol) ? url : undefined;
}

/** Scheme, host and port of a page. Pages without an address of their own have the origin "null". */
export const originOf = (address: string): string => webAddress(address)?.origin ?? 'null';
