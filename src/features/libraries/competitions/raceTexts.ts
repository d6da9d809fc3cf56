/*
 * Turns the raw status, dates and classes of a competition into the words, colours, tags and time
 * steps that its card and page show. The status picks one of three fixed state objects, and the
 * enrolment line compares against these by identity.
 */
import { parseServerTime } from '#/core/time/serverTime';
import { DAY } from '../frame/cacheTimes';
import type { RaceDetailRecord, RaceListItem } from './records';

const COMING = { word: '即将报名', picture: 'will', color: '#FF8A4C' };
const OPEN = { word: '正在报名', picture: 'on', color: '#22C563' };
const CLOSED = { word: '报名结束', picture: 'end', color: '#A3AAB8' };

type Race = Omit<RaceListItem, 'id_compete'>;

/**
 * Status 2 gives index 0 and 3 gives index 1. Others, such as 1 with index -1 or a missing one
 * with NaN, find nothing and count as coming.
 */
export const stateOf = ({ join_status }: Race) => [OPEN, CLOSED][Number(join_status) - 2] ?? COMING;

/** The classes, then the level, then the warning that a piece of work is due. */
export const tagsOf = (classes: readonly string[], { rank_name, is_opus }: Race) =>
  [...new Set([...classes, rank_name ?? '', Number(is_opus) === 1 ? '报名时交作品' : ''])].filter(
    Boolean,
  );

export const cardTags = (race: Race) =>
  tagsOf((race.classes_text ?? '').split(',').slice(0, Number(race.is_opus) === 1 ? 1 : 2), race);

/** With `days`, the number and "天" follow the text. */
export function enrolmentLine(
  race: Race,
  now: number,
): { text: string; days?: number; color?: string } {
  const state = stateOf(race);
  if (state === CLOSED) return { text: '报名已结束' };

  const daysUntil = (time?: string | null) => Math.trunc((parseServerTime(time ?? '') - now) / DAY);
  // Asks for status 1 itself, as the coming state also covers unknown statuses, which count to the
  // end date.
  const isComing = Number(race.join_status) === 1;
  // Truncation drops the part of a day, and the + 1 makes up for it before a start: 30 hours ahead
  // counts as 2 days, while 30 hours to a deadline count as 1.
  const days = isComing ? daysUntil(race.start_enroll) + 1 : daysUntil(race.end_enroll);
  const event = isComing ? '开始' : '截止';
  if (days < 0 || Number.isNaN(days)) return { text: state.word };
  if (days === 0 && (isComing || state === OPEN)) return { text: `报名今天${event}` };
  return { text: `距报名${event}还剩`, days, color: (isComing ? COMING : OPEN).color };
}

/**
 * Adding 8 hours before dividing moves the change of day to midnight in Beijing: 16:00 UTC already
 * belongs to the next day.
 */
const dayInBeijing = (instant: number) => Math.floor((instant + 8 * 3_600_000) / DAY);

/** The dates that a competition has, in their order. One that can't be read keeps its place and stays active. */
export function timeline(race: RaceDetailRecord, now: number) {
  const step = (title: string, time?: string | null) => ({
    title,
    time,
    at: parseServerTime(time ?? ''),
  });
  const deadline = step('报名截止时间', race.end_enroll);
  const start = step('比赛开始时间', race.start_compete);
  // Comparisons with NaN are false, so an unreadable start or deadline leaves the deadline first,
  // and the negated test below keeps such a step active where a plain <= would not.
  return [
    step('报名开始时间', race.start_enroll),
    ...(start.at < deadline.at ? [start, deadline] : [deadline, start]),
    step('比赛结束时间', race.time_result),
  ]
    .filter(({ time }) => time)
    .map(({ title, time, at }) => ({
      title,
      time,
      active: !(dayInBeijing(now) > dayInBeijing(at)),
    }));
}
