/** Decodes an address that arrived encoded as a whole. The stamp of its name is long gone. */
export function addTimestamp(url: string): string {
  if (!/^https?%3A%2F%2F/i.test(url)) return url;
  try {
    return decodeURIComponent(url);
  } catch {
    return url;
  }
}
