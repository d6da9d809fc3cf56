import type { LandingAd } from '#/api/records/app';
import { clock } from '#/core/time/clock';
import { parseServerTime } from '#/core/time/serverTime';

const ONE_DAY = 24 * 3_600_000;

/** An ad may show until a day after its end. Without an end it never shows. */
export const isAdCurrent = ({ end_time }: LandingAd): boolean =>
  clock.now() < parseServerTime(end_time ?? '') + ONE_DAY;
