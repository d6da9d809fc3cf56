const SERVER_TIME = /^(\d{4})-(\d{1,2})-(\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2}))?)?$/;
const BEIJING_OFFSET = 8 * 3_600_000;

/**
 * The instant of a server text such as "2026-03-01 09:30:00". The server writes Beijing time without
 * a zone, which a device elsewhere would read as its own. NaN for anything else.
 */
export function parseServerTime(text: string): number {
  const match = SERVER_TIME.exec(text.trim());
  if (!match) return Number.NaN;
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0] = match
    .slice(1)
    .map((part) => Number(part ?? 0));
  return Date.UTC(year, month - 1, day, hour, minute, second) - BEIJING_OFFSET;
}
