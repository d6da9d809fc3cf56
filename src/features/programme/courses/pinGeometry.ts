import { adaptW, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, PD_14, WIDTH } from '#/core/device/layout';

export const SEARCH_HEIGHT = adaptW(36);
export const CONTROLS_PADDING = adaptW(8);

const FULL_WIDTH = WIDTH - 2 * PD_14;
/** Between the back icon and the share icon. */
const PINNED_WIDTH = WIDTH - adaptW(44) - adaptW(94);
const PINNED_SHIFT = adaptW(44) - PD_14;
const STAGE = adaptW(36);

/** The offset at which the search box has reached the middle of the header bar. */
export const getStickyListOffset = (heroHeight: number, searchHeight = SEARCH_HEIGHT) =>
  Math.ceil(heroHeight + CONTROLS_PADDING - HEIGHT_STATUSBAR - (HEIGHT_NAVBAR - searchHeight) / 2);

/** On its way into the bar the search box first narrows, then moves aside for the back icon. */
export function searchBoxAt(scrollY: number, pin: number) {
  'worklet';
  const way = (from: number, to: number) =>
    scrollY <= from ? 0 : scrollY >= to ? 1 : (scrollY - from) / (to - from);
  const start = Math.max(0, pin - 2 * STAGE);
  const narrow = Math.max(start, pin - STAGE);
  return {
    width: FULL_WIDTH + (PINNED_WIDTH - FULL_WIDTH) * way(start, narrow),
    shift: PINNED_SHIFT * way(narrow, pin),
  };
}
