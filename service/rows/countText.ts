/** A count as students read it: "860", "1.2万". */
export const countText = (count: number) =>
  count < 10_000 ? String(count) : `${Math.round(count / 1_000) / 10}万`;
