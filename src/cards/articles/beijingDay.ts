import { formatDate, getTimeByZone } from '#/core/formatDate';
import { parseServerTime } from '#/core/serverTime';

/** Later than this it can't be a count of seconds. */
const MILLISECONDS = 1e11;

/** The day that a server time names, on devices everywhere. What isn't a time stays as it is written. */
export function beijingDay(time: number | string): string {
  const instant =
    typeof time === 'string' ? parseServerTime(time) : time * (time < MILLISECONDS ? 1_000 : 1);
  return Number.isNaN(instant) ? String(time) : formatDate('yyyy-MM-dd', getTimeByZone(8, instant));
}
