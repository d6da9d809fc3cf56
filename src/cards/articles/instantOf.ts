import { parseServerTime } from '#/core/time/serverTime';

/** Later than this it can't be a count of seconds. */
const MILLISECONDS = 1e11;

/** When an article came out, however the server writes it. NaN for what isn't a time. */
export const instantOf = (time: number | string): number =>
  typeof time === 'string' ? parseServerTime(time) : time * (time < MILLISECONDS ? 1_000 : 1);
