export const LABEL_WIDTH = 90;
export const LIVE_COLUMN = 150;
export const STILL_COLUMN = 120;
/** Of the row of cards, and of a section's header. */
export const CARDS_HEIGHT = 170;
export const HEADER_HEIGHT = 32;
