import { clock } from './clock';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Replaces the first run of each letter: y M d H m s, q for the quarter, S for milliseconds. */
export function formatDate(pattern = 'yyyy-MM-dd', date = new Date(clock.now())): string {
  const fields: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/H+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
    [/S/, date.getMilliseconds()],
  ];
  return fields.reduce(
    (text, [run, value]) =>
      text.replace(run, ({ length }) => (length > 1 ? twoDigits(value) : String(value))),
    pattern.replace(/y+/, ({ length }) => String(date.getFullYear()).slice(-length)),
  );
}

/** A date whose local fields show what clocks `offset` hours from UTC show at `time`. */
export function getTimeByZone(offset = 8, time: number | string | Date = clock.now()): Date {
  const there = new Date(new Date(time).getTime() + offset * 3_600_000);
  // Field by field: moving the instant by the device's offset of today is wrong in the other half
  // of a year with summer time.
  return new Date(
    there.getUTCFullYear(),
    there.getUTCMonth(),
    there.getUTCDate(),
    there.getUTCHours(),
    there.getUTCMinutes(),
    there.getUTCSeconds(),
    there.getUTCMilliseconds(),
  );
}

/** A duration as "00:61:40": minutes are not carried into hours. */
export function formatSecondTime(seconds: number | string): string {
  const whole = Math.trunc(Number.parseFloat(String(seconds))) || 0;
  return `00:${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}
