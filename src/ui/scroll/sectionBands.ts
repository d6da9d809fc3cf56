import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';

export type Band<Id> = { id: Id; top: number; bottom: number };

/** Of the bands that the last sections share, where the page can't scroll far enough for their own. */
const END_BAND = 40;
const VIEW = HEIGHT - HEIGHT_NAVBAR - 84 - (IS_IOS ? HEIGHT_STATUSBAR : 0);

/**
 * The part of the page that belongs to each section: from its top to the next one's. Sections that have never
 * been laid out take no part.
 */
export function sectionBands<Id>(
  ids: readonly Id[],
  places: ReadonlyMap<Id, { top: number }>,
): Band<Id>[] {
  const found = ids.flatMap((id) => {
    const place = places.get(id);
    return place ? [{ id, top: place.top }] : [];
  });
  return found.map((section, index) => ({
    ...section,
    bottom: found[index + 1]?.top ?? Number.POSITIVE_INFINITY,
  }));
}

/**
 * The same for pages whose last sections are short: each gets a little of the last way, in their order. The last
 * one stays open, since a page may scroll a little further.
 */
export function fitToEnd<Id>(bands: readonly Band<Id>[], contentHeight: number): Band<Id>[] {
  const end = contentHeight - VIEW;
  return bands.map((band, index) => {
    if (band.bottom <= end) return band;
    const after = bands.length - index - 1;
    const bottom = end - after * END_BAND;
    const top = Math.min(band.top, bottom - END_BAND);
    return { id: band.id, top, bottom: after === 0 ? band.bottom : bottom };
  });
}

/** Where two bands overlap, the later section has the line. */
export const sectionAt = <Id>(bands: readonly Band<Id>[], line: number) =>
  bands.findLast(({ top, bottom }) => top < line && line < bottom)?.id;
