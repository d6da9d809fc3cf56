/** The dark blue at the top of a consultant's pages. */
export const NIGHT = '#14295C';
