import { formatDate, getTimeByZone } from '#/core/time/formatDate';
import { isEmptyDate, parseServerTime } from '#/core/time/serverTime';

/** The day that a server time names, on devices everywhere. What isn't a time stays as it is written. */
export function beijingDay(time: number | string): string {
  if (isEmptyDate(time)) return '';
  const instant = parseServerTime(time);
  return Number.isNaN(instant) ? String(time) : formatDate('yyyy-MM-dd', getTimeByZone(8, instant));
}
