/** Decodes an address that arrived encoded as a whole. The stamp of its name is long gone. */
export function addTimestamp(url: string): string {
  if (!url.startsWith('https%3A%2F%2F')) return url;
  try {
    return decodeURIComponent(url);
  } catch {
    return url;
  }
}
