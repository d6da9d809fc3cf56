import { formatDate, getTimeByZone } from '#/core/time/formatDate';
import { instantOf } from './instantOf';

/** The day that a server time names, on devices everywhere. What isn't a time stays as it is written. */
export function beijingDay(time: number | string): string {
  const instant = instantOf(time);
  return Number.isNaN(instant) ? String(time) : formatDate('yyyy-MM-dd', getTimeByZone(8, instant));
}
