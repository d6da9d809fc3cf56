import { beijingTime } from '../rows/beijingTime.ts';
import { daysAgo } from './calendar.ts';
import { COMPETITIONS } from './competitions.ts';
import { dice } from './dice.ts';
import { INTERNSHIPS } from './internships.ts';
import { PROGRAMMES, type Programme } from './programmes.ts';
import { stepsOf } from './rounds.ts';

/** In the order of their ids, from 1. The first five belong to programmes. */
export const EVENT_TYPES = [
  ['major_start', '开放申请'],
  ['major_end', '截止申请'],
  ['major_interview', '面试时间'],
  ['major_research', '推研时间'],
  ['major_offer', '发布录取'],
  ['competition', '竞赛报名'],
  ['internship', '实习招聘'],
].map(([key = '', name = ''], index) => ({ id: index + 1, key, name }));

const dayOf = (time: number) => beijingTime(time).slice(0, 10);

export const programmesOf = (universityId: number) =>
  PROGRAMMES.filter(({ university }) => university.id === universityId);

const firstOf = (universityId: number, count = 1) => programmesOf(universityId).slice(0, count);

/** The programmes whose pages name an opening, and those that name a deadline, by day. */
const ROUNDS = new Map<string, [Programme[], Programme[]]>();
for (const programme of PROGRAMMES) {
  for (const { at, round } of stepsOf(programme)) {
    const lists = ROUNDS.get(dayOf(at)) ?? [[], []];
    lists[round === 0 ? 0 : 1].push(programme);
    ROUNDS.set(dayOf(at), lists);
  }
}

const competitionsOn = (day: string) =>
  COMPETITIONS.flatMap(({ id, name, classes, opensAt, closesAt }) => {
    const type = [opensAt, closesAt].map(dayOf).indexOf(day) + 1;
    return type ? [{ id_compete: id, name, cate_name: classes[0]?.name, type }] : [];
  });

/** A company's own posts and its referrals are two entries. */
function companiesOn(day: string) {
  const posts = INTERNSHIPS.filter(({ time }) => dayOf(time) === day);
  return posts.flatMap((post) => {
    const alike = posts.filter(({ company, way }) => company === post.company && way === post.way);
    const jobs = alike.map(({ title }) => ({ job_name: title }));
    return alike[0] === post
      ? [{ company_name: post.company, internship_type: post.way, jobs }]
      : [];
  });
}

/** By type, from 1 on. Openings and deadlines come from the rounds. */
const TODAY = [[], [], firstOf(6), firstOf(19, 2), [...firstOf(7), ...firstOf(26, 2)]];

function inventedOn(day: string): Programme[][] {
  const { percent, between, pick } = dice(`${day} in the calendar`);
  if (percent(50)) return [];
  // In the running season openings and deadlines are those of the programmes' pages alone.
  const isInSeason = dayOf(daysAgo(200)) < day && day < dayOf(daysAgo(-200));
  return [1, 2, 3, 4, 5].map((type) =>
    percent(50) && (type > 2 || !isInSeason)
      ? Array.from({ length: between(1, 6) }, () => pick(PROGRAMMES))
      : [],
  );
}

/** `day` as "2026-03-05". Nothing is invented for the next two days. */
export function eventsOn(day: string) {
  const ahead = [0, 1, 2].findIndex((days) => day === dayOf(daysAgo(-days)));
  const invented = [TODAY, [], []][ahead] ?? inventedOn(day);
  const programmes = [0, 1, 2, 3, 4].map((index) => [
    ...new Set([...(invented[index] ?? []), ...(ROUNDS.get(day)?.[index] ?? [])]),
  ]);
  return { programmes, competition: competitionsOn(day), internship: companiesOn(day) };
}
