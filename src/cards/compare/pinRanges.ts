import type { StickyRange } from '#/ui/scroll/stickyAt';
import { CARDS_HEIGHT } from './sizes';

export const NO_END = 111_100;

/**
 * Between which scroll offsets each drawn section's header stays under the cards: until the next one arrives.
 * `places` are the headers' within the table, `top` is the table's within the page.
 */
export function pinRanges(places: readonly (number | undefined)[], top: number): StickyRange[] {
  const starts = places.map((place) => (place === undefined ? place : place + top - CARDS_HEIGHT));
  return starts.map((start, index) => {
    const next = starts[index + 1];
    return { offsetY: start ?? 0, endOffsetY: next === undefined ? NO_END : next - 1 };
  });
}
