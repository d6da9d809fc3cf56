import { clock } from '#/core/time/clock';
import { formatDate, getTimeByZone } from '#/core/time/formatDate';
import { isEmptyDate, parseServerTime } from '#/core/time/serverTime';

/** "5分钟前", and the day in Beijing for what is older. Two days have no words of their own, three have. */
export function relativeTime(time?: number | string | null, now = clock.now()): string {
  if (!time || isEmptyDate(time)) return '';
  const instant = parseServerTime(time);
  if (Number.isNaN(instant)) return String(time);

  const seconds = Math.trunc((now - instant) / 1_000);
  const minutes = Math.trunc(seconds / 60);
  const hours = Math.trunc(minutes / 60);
  const days = Math.trunc(hours / 24);
  if (seconds < 60) return `${Math.max(1, seconds)}秒前`;
  if (minutes < 60) return `${minutes}分钟前`;
  if (hours < 24) return `${hours}小时前`;
  if (days === 1 || days === 3) return `${days}天前`;

  const day = getTimeByZone(8, instant);
  const isThisYear = day.getFullYear() === getTimeByZone(8, now).getFullYear();
  return formatDate(isThisYear ? 'MM月dd日' : 'yyyy年MM月dd日', day);
}
