const SERVER_TIME =
  /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?)?$/;
const WITH_ZONE = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(\.\d+)?(Z|[+-]\d{2}:\d{2})$/;
const BEIJING_OFFSET = 8 * 3_600_000;

const TIMESTAMP = /^\d{9,13}$/;
/** Later than this it can't be a count of seconds. */
const MILLISECONDS = 1e11;

/** What a database keeps where there is no date. */
export const isEmptyDate = (time: number | string) => String(time).startsWith('0000-00-00');

/**
 * The instant of a server time: a count, or a text such as "2026-03-01 09:30:00". The server writes Beijing
 * time without a zone, which a device elsewhere would read as its own. NaN for anything else: `Date.parse`
 * would find a date in "截止 2026", and each engine another.
 */
export function parseServerTime(time: number | string): number {
  const text = String(time).trim();
  if (typeof time === 'number' || TIMESTAMP.test(text)) {
    const count = Number(time);
    return count * (count < MILLISECONDS ? 1_000 : 1);
  }
  if (WITH_ZONE.test(text)) return Date.parse(text.replace(/\.\d+/, ''));
  const [, ...parts] = SERVER_TIME.exec(text) ?? [];
  const [year = 0, month = 0, day = 0, hour, minute, second] = parts.map((part) =>
    Number(part ?? 0),
  );
  if (!month || !day) return Number.NaN;
  return Date.UTC(year, month - 1, day, hour, minute, second) - BEIJING_OFFSET;
}
