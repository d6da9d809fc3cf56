/** The scroll offsets that belong to a section's tab. */
type Band = { top: number; bottom: number };

const STEP = 30;

/** Sections that can't reach the top of the screen share the last stretch of scrolling, in their order. */
export function tabBands(
  places: readonly { top: number; height: number }[],
  largestOffset: number,
): Band[] {
  return places.map((place, index) => {
    const ownTop = place.top - STEP;
    const ownBottom = (places[index + 1]?.top ?? place.top + place.height) - STEP;
    const lastBottom = largestOffset - (places.length - index - 1) * STEP;
    const bottom = ownBottom > largestOffset ? lastBottom : ownBottom;
    const top = ownTop > largestOffset ? lastBottom - STEP : ownTop;
    return { top: top > bottom ? bottom - STEP : top, bottom };
  });
}

/** The place of the tab for an offset. Where two bands overlap, the later one holds. */
export function tabAt(bands: readonly Band[], offset: number) {
  const tab = bands.findLastIndex(({ top, bottom }) => bottom > offset && offset > top - STEP);
  return tab < 0 ? undefined : tab;
}

/** Where a tap on a tab scrolls to. */
export function offsetOfTab(bands: readonly Band[], index: number, end: number) {
  const { top = 0, bottom = 0 } = bands[index] ?? {};
  const isShortLast = index === bands.length - 1 && bottom - top < 40;
  return isShortLast ? end : Math.max(0, top - 5);
}
