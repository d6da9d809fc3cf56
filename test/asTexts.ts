/** An answer as some servers write it: with its numbers as text. */
export function asTexts<T>(value: T): T {
  const change = (one: unknown): unknown => {
    if (typeof one === 'number') return String(one);
    if (Array.isArray(one)) return one.map(change);
    if (typeof one !== 'object' || one === null) return one;
    return Object.fromEntries(Object.entries(one).map(([name, part]) => [name, change(part)]));
  };
  return change(value) as T;
}
