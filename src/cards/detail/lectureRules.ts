import { WIDTH } from '#/core/device/layout';

/** A card with the gap after it. */
export const LECTURE_STEP = 200;

/** The card that plays where the strip rests. Browsers rest at fractions. */
export const lectureAt = (offset: number) =>
  Math.max(0, Math.floor(Math.round(offset) / LECTURE_STEP));

/** Whether a strip that begins at `top` is in view of a page that rests at `offset`. */
export const isStripInView = (offset: number, top: number) =>
  offset > top - WIDTH - 120 && offset < top + 150;
