import { parseServerTime } from '#/core/time/serverTime';
import { DAY } from '../frame/cacheTimes';
import type { InternshipListItem } from './records';

/** A deadline holds for its whole day, a referral for a week. What is over has no date. */
export function dateLine({ internship_type, internship_time }: InternshipListItem, now: number) {
  const date = internship_time ?? '';
  const age = now - parseServerTime(date);
  if (Number(internship_type) === 1) return age > DAY ? { word: '已截止' } : { date, word: '截止' };
  return age > 7 * DAY ? { word: '已失效' } : { date, word: '发布' };
}
