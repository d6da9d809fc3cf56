import { adaptW, HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';

export const TAB = { width: adaptW(80), height: adaptW(48) };
export const TAB_GAP = 10;

/** No page is lower than what the screen shows of it. */
export const LEAST_HEIGHT = HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR;

const LOW = 500;
const BELOW_ROWS = 60;

/** How high a page must be for its rows and its foot. */
export const pageHeight = (rows: number) => (rows < LOW ? LOW : rows + BELOW_ROWS);

/** Where the bar scrolls for a tab: the one before it and half of that before stay in sight. */
export const barOffset = (position: number) =>
  position > 2 ? (position - 2) * (TAB.width + TAB_GAP) + TAB.width / 2 - 10 : 0;

/** The bar rests this far below the top of the scroller, under the page's header. */
const STICKS_AT = 27;

/** How far the bar has to move down, in a block that starts at `top`, to stay in sight. */
export function barShift(scrollY: number, top: number) {
  'worklet';
  return Math.max(0, scrollY - Math.max(0, top - STICKS_AT));
}
