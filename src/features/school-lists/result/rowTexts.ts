import { isSet } from '#/core/values/isSet';
import type { TargetDirection } from '../listQuery';
import type { SchoolListRow } from './SchoolListSearch';

/** The first of a programme's directions that the student has asked for. */
export const askedDirection = (
  { major_small_name }: SchoolListRow,
  target: readonly TargetDirection[],
) => major_small_name?.split('，').find((own) => target.some(({ name }) => name === own)) ?? '';

/** The points that are lacking; nothing unless both are numbers. */
export function scoreGap({ score_require }: SchoolListRow, score: string) {
  const gap = score && isSet(score_require) ? Number(score_require) - Number(score) : Number.NaN;
  return Number.isNaN(gap) ? '' : gap.toFixed(2);
}
