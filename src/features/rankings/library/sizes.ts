import { HEIGHT, HEIGHT_HEADER } from '#/core/device/layout';

export const TOP_HEIGHT = HEIGHT / 3;
export const BAR_TOP = TOP_HEIGHT + 10;
export const BAR_HEIGHT = 85;
/** Of the newest rankings and the bar, which lie over the lists. */
export const BLOCK_HEIGHT = TOP_HEIGHT + 100;
/** From this offset on the bar stays under the header. */
export const PIN_OFFSET = BAR_TOP - HEIGHT_HEADER;
/** The first row stands right under the pinned bar. */
export const SECTION_OFFSET = PIN_OFFSET + 8;
/** The time that a list needs to get there. */
export const PINNING_TAKES = 500;
