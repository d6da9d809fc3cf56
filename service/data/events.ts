import { beijingTime } from '../rows/beijingTime.ts';
import { daysAgo } from './calendar.ts';
import { dice } from './dice.ts';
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

const COMPETITIONS = [
  ['美国大学生数学建模竞赛', '数学建模'],
  ['全国大学生英语竞赛', '语言'],
  ['“挑战杯”创业计划竞赛', '创新创业'],
  ['全国大学生市场调查与分析大赛', '商科'],
  ['全国大学生电子设计竞赛', '工科'],
  ['中国大学生计算机设计大赛', '计算机'],
].map(([name, cate_name], index) => ({
  id_compete: index + 1,
  name,
  cate_name,
  type: 1 + (index % 2),
}));

const COMPANIES = [
  ['远帆证券', '行业研究实习生', '投行部实习生', '量化分析实习生'],
  ['青禾咨询', '商业分析实习生'],
  ['星澜科技', '算法实习生', '产品经理实习生'],
  ['知行传媒', '内容运营实习生', '品牌策划实习生'],
  ['北辰会计师事务所', '审计实习生'],
].map(([company_name, ...jobs], index) => ({
  company_name,
  internship_type: index % 2 === 0 ? 1 : 2,
  jobs: jobs.map((job_name) => ({ job_name })),
}));

type DayEvents = {
  /** By type, from 1 on. */
  programmes: Programme[][];
  competition: typeof COMPETITIONS;
  internship: typeof COMPANIES;
};

const NOTHING: DayEvents = { programmes: [], competition: [], internship: [] };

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

/** Every form that a card can take is found today or tomorrow. Openings and deadlines come from the rounds. */
const TODAY: DayEvents = {
  programmes: [[], [], firstOf(6), firstOf(19, 2), [...firstOf(7), ...firstOf(26, 2)]],
  competition: COMPETITIONS.slice(0, 4),
  internship: COMPANIES.slice(0, 3),
};
const TOMORROW = {
  ...NOTHING,
  competition: COMPETITIONS.slice(0, 1),
  internship: COMPANIES.slice(1, 2),
};

function inventedOn(day: string): DayEvents {
  const { percent, between, pick } = dice(`${day} in the calendar`);
  if (percent(50)) return NOTHING;
  const some = <One>(all: One[], most: number) => [
    ...new Set(Array.from({ length: between(1, most) }, () => pick(all))),
  ];
  // In the running season openings and deadlines are those of the programmes' pages alone.
  const isInSeason = dayOf(daysAgo(200)) < day && day < dayOf(daysAgo(-200));
  return {
    programmes: [1, 2, 3, 4, 5].map((type) =>
      percent(50) && (type > 2 || !isInSeason) ? some(PROGRAMMES, 6) : [],
    ),
    competition: percent(40) ? some(COMPETITIONS, 3) : [],
    internship: percent(40) ? some(COMPANIES, 3) : [],
  };
}

/** `day` as "2026-03-05". Nothing is invented for the day after tomorrow. */
export function eventsOn(day: string): DayEvents {
  const ahead = [0, 1, 2].findIndex((days) => day === dayOf(daysAgo(-days)));
  const events = [TODAY, TOMORROW, NOTHING][ahead] ?? inventedOn(day);
  const programmes = [0, 1, 2, 3, 4].map((index) => [
    ...new Set([...(events.programmes[index] ?? []), ...(ROUNDS.get(day)?.[index] ?? [])]),
  ]);
  return { ...events, programmes };
}
