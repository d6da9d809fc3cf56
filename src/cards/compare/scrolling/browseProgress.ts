import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';

const BARS = HEIGHT_NAVBAR + 67 + (IS_IOS ? HEIGHT_STATUSBAR + 24 : 0);

/** How far down the table the student has come, in whole per cent. */
export function browseProgress(offset: number, contentHeight: number) {
  const way = contentHeight - HEIGHT + BARS;
  return way > 0 ? Math.trunc((offset * 100) / way) : 0;
}
