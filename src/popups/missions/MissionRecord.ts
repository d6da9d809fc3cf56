import type { Loose } from '#/core/values/Loose';
import { withNumbers } from '#/core/values/withNumbers';
import { withoutNulls } from '#/core/values/withoutNulls';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** A mission as the server sets it, and how far this device has come with it. */
export type MissionRecord = {
  /** 1 asks for notifications, 2 is for guests, 32 and 33 offer a call after few and after many visits. */
  id: number;
  /** 0: switched off. */
  status: number;
  /** Whom it is for: 1 those in `test_uid`, 4 and 5 whom the server's rules admit, else everybody. */
  work_object: number;
  test_uid: number[];
  /** Hits needed, and the time within which they count. */
  num: number;
  range: number;
  /** For so long it doesn't show again. */
  rate: number;
  /** For so long no mission for guests shows again. */
  whole_date: number;
  /** When the hits were. */
  timeLine: number[];
  /** When it was shown last. */
  finishTime: number | null;
  /** Its prompt is up. */
  show: boolean;
};

export const newMission = (id: number, settings: Partial<MissionRecord> = {}): MissionRecord => ({
  id,
  status: 0,
  work_object: 3,
  test_uid: [],
  num: 3,
  range: 12 * HOUR,
  rate: 7 * DAY,
  whole_date: DAY,
  timeLine: [],
  finishTime: null,
  show: false,
  ...settings,
});

export const newPhoneMission = (id: 32 | 33) =>
  newMission(id, { num: id === 32 ? 3 : 8, range: DAY, rate: DAY });

/** With what is stored or comes from the server. Neither knows whether the prompt is up. */
export const withSettings = (
  mission: MissionRecord,
  settings: Loose<MissionRecord> | undefined,
): MissionRecord => ({
  ...mission,
  ...withNumbers(
    withoutNulls(settings),
    'id',
    'status',
    'work_object',
    'num',
    'range',
    'rate',
    'whole_date',
  ),
  show: mission.show,
});

/** The server gives the range of a phone mission in seconds or in milliseconds. */
export function inMilliseconds(settings: Loose<MissionRecord> | undefined) {
  const { range } = settings ?? {};
  return range && range < HOUR ? { ...settings, range: range * 1000 } : settings;
}
