/** The last group may be shorter. */
export const inGroupsOf = <Item>(size: number, items?: readonly Item[] | null): Item[][] =>
  Array.from({ length: Math.ceil((items?.length ?? 0) / size) }, (_, index) =>
    (items ?? []).slice(index * size, (index + 1) * size),
  );
