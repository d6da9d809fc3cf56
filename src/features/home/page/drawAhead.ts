export const drawAhead = {
  /** So far the drawn cards reach beyond the view, at the least. */
  screens: 4,
  /** So many come together. */
  cards: 8,
};
