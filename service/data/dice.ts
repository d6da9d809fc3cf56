/** The item at `index`, beginning again after the last. */
export function nth<T>(items: readonly T[], index: number): T {
  const item = items[index % items.length];
  if (item === undefined) throw new Error('nothing to choose from');
  return item;
}

/** Choices that look random and are the same at each start: `name` says whose they are. */
export function dice(name: string) {
  let state = 7;
  for (const letter of name) state = (state * 31 + letter.charCodeAt(0)) % 2_147_483_647;
  /** The classic generator of Park and Miller. */
  const next = () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
  next();
  const between = (low: number, high: number) => low + Math.floor(next() * (high - low + 1));
  return {
    between,
    /** True in so many of a hundred cases. */
    percent: (share: number) => next() * 100 < share,
    pick: <T>(items: readonly T[]): T => nth(items, between(0, items.length - 1)),
  };
}
