import type { CaseRecord } from '#/cards/records';
import { HEIGHT } from '#/core/device/layout';

// The pager is sized by these, and rows that aren't drawn leave just their room: nothing may grow beyond them.

export const ROW_GAP = 10;
export const FOCUS_ROW = 81;
/** Above the cases of the school list, and above what is recommended in its place. */
export const HINT = 40;
export const FOCUS_HEAD = 230;
const FOOTER = 35;

/** How far above and below the window rows are drawn. */
const REACH = 2 * HEIGHT;

export const caseHeight = ({ exp }: CaseRecord) => (exp ? 129 : 109);

const roomOf = (heights: readonly number[]) =>
  heights.reduce((sum, height) => sum + height + ROW_GAP, 0);

export const pageHeight = (head: number, heights: readonly number[]) =>
  head + roomOf(heights) + FOOTER;

/** The rows to draw while the window's top is at `top`, and the room of those before and after them. */
export function rowsInReach(heights: readonly number[], top: number) {
  let [from, to, y] = [0, 0, 0];
  for (const height of heights) {
    if (y < top + HEIGHT + REACH) to += 1;
    y += height + ROW_GAP;
    if (y < top - REACH) from += 1;
  }
  return { from, to, before: roomOf(heights.slice(0, from)), after: roomOf(heights.slice(to)) };
}
