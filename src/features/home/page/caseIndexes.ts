const CASE = '3';

/** For each card its place among the cases, which colours them in turn. */
export function caseIndexes(cards: readonly { obj_type: unknown }[]): number[] {
  let last = -1;
  return cards.map(({ obj_type }) => {
    if (String(obj_type) === CASE) last += 1;
    return last;
  });
}
