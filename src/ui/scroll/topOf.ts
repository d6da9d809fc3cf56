/** Phones report every move of a view. */
export const topOf = (_layoutEvent: object): number | null => null;
