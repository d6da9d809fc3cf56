/*
 * Decides which sections the comparison has and which of them a scroll offset falls in. The same
 * menu must serve both questions, because a section ends where the next one in the menu begins.
 */
import { HEIGHT_HEADER } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import type { UnivPkItem } from './records';

export const BASICS = { id: 0, name: '基本信息' };
export const COSTS = { id: 1, name: '留学费用' };
export const TREND = { id: 2, name: 'QS排名趋势' };
export const SCORES = { id: 3, name: 'QS排名指标' };

export type Section = typeof BASICS;

export const hasCosts = (records: readonly UnivPkItem[]) =>
  records.some(
    ({ tuition_fee_text, room_fee_text, living_fee_text }) =>
      isSet(tuition_fee_text?.fee) || isSet(room_fee_text?.fee) || isSet(living_fee_text?.fee),
  );

/**
 * With no records yet the costs stay in the menu; they drop out once there are records and none
 * has a fee.
 */
export const menuOf = (records: readonly UnivPkItem[]) =>
  records.length === 0 || hasCosts(records)
    ? [BASICS, COSTS, TREND, SCORES]
    : [BASICS, TREND, SCORES];

/** The section at a scroll offset. Between two there is a band of none, so that the mark doesn't flicker. */
export function sectionAt(
  y: number,
  menu: readonly Section[],
  places: ReadonlyMap<number, { top: number }>,
) {
  // A section not yet measured gives NaN, which fails every comparison, so it can't be matched by
  // mistake.
  const topOf = ({ id }: Section) => places.get(id)?.top ?? Number.NaN;
  return menu.find((section, index) => {
    const next = menu[index + 1];
    // If the next section's top is 600 below the header, this one ends at 477 and the next starts
    // at 566.
    const lower = index === 0 ? 0 : topOf(section) - HEIGHT_HEADER - 34;
    const upper = next ? topOf(next) - HEIGHT_HEADER - 123 : Number.POSITIVE_INFINITY;
    return lower <= y && y < upper;
  });
}
