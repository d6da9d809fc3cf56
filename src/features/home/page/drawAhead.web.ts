/**
 * A browser paints all drawn cards anew when one comes, and again when its picture does. So it holds few of them,
 * and gets a page of the feed in one go; it goes on scrolling meanwhile, on another thread.
 */
export const drawAhead = { screens: 1, cards: 20 };
