/**
 * While a student scrolls, new rows on the server push old ones onto the next page: the same row then comes
 * twice, and needs a key of its own.
 */
export function uniqueKeys(ids: readonly (string | number)[]): string[] {
  const seen = new Map<string | number, number>();
  return ids.map((id) => {
    const times = seen.get(id) ?? 0;
    seen.set(id, times + 1);
    return times ? `${id}+${times}` : String(id);
  });
}
