/**
 * The width of each of `count` tiles that stand in a row which wraps. A hair less than they could have: phones add
 * rounded widths, and where that comes to more than the row, the last tile would fall into the next one.
 */
export const shareOfRow = (count: number) => `${99.9 / count}%` as const;
