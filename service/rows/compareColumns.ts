import { isMetropolis } from '../data/cities.ts';
import { positionsFor } from '../data/positions.ts';
import type { Programme } from '../data/programmes.ts';
import { boardOf } from '../data/ranks.ts';
import { intakesOf } from '../data/rounds.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { yearlyFee } from '../find/findProgrammes.ts';
import { beijingTime } from './beijingTime.ts';
import { durationText } from './durationText.ts';
import { feeText } from './feeText.ts';
import { languageRows } from './languageRows.ts';
import { marksText } from './marksText.ts';
import { interviewText } from './programmeAdvice.ts';
import { feesOf } from './universityPage.ts';

/** Nobody knows what it costs. */
const WITHOUT_FEES = 400;
const AMERICA = 12;
const AHEAD = { regular: 0, early: 1, camp: 2 };

const those = (...texts: (string | number | boolean | undefined)[]) =>
  texts.filter((text) => typeof text === 'string');

/** One for each batch. A regular one has no label at all. */
const timelinesOf = (programme: Programme) =>
  intakesOf(programme).flatMap(({ year, season, batches }) =>
    batches.map(({ kind, label, steps }) => ({
      year,
      enroll_time: season,
      enroll_time_origin: season === '秋' ? 9 : 1,
      ahead: AHEAD[kind],
      ...(kind !== 'regular' && { label }),
      children: steps.map(({ at, round, isGlobal }) => ({
        time: beijingTime(at).slice(0, 10),
        labelRound: round,
        global: Number(isGlobal),
      })),
    })),
  );

function rankFields({ id, qs, usNews, times, region, groups }: University) {
  const leads = UNIVERSITIES.every((one) => one.region !== region || one.qs >= qs);
  return {
    univ_col_id: id,
    qsid: boardOf('QS')?.id,
    usnewsid: boardOf('U.S.News')?.id,
    timesid: boardOf('Times')?.id,
    rank: {
      qs,
      usnews: usNews,
      times,
      qs_tag: groups[0] ?? '',
      us_tag: usNews && usNews <= 30 ? '全美TOP30' : '',
    },
    rank_tags: those(
      qs <= 10 && '世界十强名校',
      qs <= 10 && leads && `${region.name}排名第1`,
      times && times <= 20 && '英国本土前20',
    ),
  };
}

function feeFields(programme: Programme, isCheapest: boolean) {
  if (programme.id === WITHOUT_FEES) return {};
  const { region } = programme.university;
  const { room_fee_text: room, living_fee_text: living } = feesOf(programme.university);
  return {
    apply_fee: `${Math.round(700 / region.yuan / 5) * 5}${region.coin}`,
    edu_fee: { value: feeText(programme), tags: those(isCheapest && '学费最低') },
    room_fee: room.fee && `${room.fee}${room.coin}`,
    living_fee: living.fee && `${living.fee}${living.coin}`,
  };
}

const EXAM_FIELDS: Record<string, string> = {
  雅思: 'ielts',
  托福: 'toefl',
  '托福（新版）': 'toefl_new',
  PTE: 'PTE',
  六级: 'CET6',
};

/** Those of the programme's own page. American programmes ask for entrance tests too. */
function languageFields(programme: Programme) {
  const country_id = programme.university.region.id;
  const isBusiness = programme.direction.studyClass.name === '商科';
  const exams = languageRows(programme).map(({ name, ac, segments }) => {
    const [first] = segments;
    // Some exams ask only for a total.
    const own = first?.reading === '/' ? { total: first.total } : { ...first, min: first?.reading };
    const scores = ac ? { ...own, segments } : {};
    return [EXAM_FIELDS[name], { country_id, ac, ...scores }];
  });
  return {
    ...Object.fromEntries(exams),
    GRE: country_id === AMERICA ? { country_id, ac: 1, total: 315 } : null,
    GMAT: country_id === AMERICA && isBusiness ? { country_id, ac: 1, total: 680 } : null,
  };
}

function column(programme: Programme, company: Programme[]) {
  const { id, university, direction, months, hasInterview, startsInSpring } = programme;
  const { name, city, region, qs } = university;
  const others = company.filter((one) => one !== programme);
  const isLeast = (measure: (one: Programme) => number) =>
    others.length > 0 && others.every((other) => measure(programme) < measure(other));
  const isCheapest = id !== WITHOUT_FEES && isLeast(yearlyFee);
  const isEasiest = isLeast((one) => one.average);
  const jobs = positionsFor(direction.name).map((position) => position.name);

  return {
    id,
    imageurl: university.logo,
    univ_name: name,
    major_cname: programme.cname,
    country_id: region.id,
    tags: those(
      isLeast((one) => one.university.qs) && 'QS排名最高',
      isCheapest && '学费最低',
      isEasiest && '均分要求最低',
      qs <= 50 && 'QS前50',
      months <= 12 && '一年毕业',
      isMetropolis(city) && '实习机会多',
      programme.hasEarlyRound && '有提前批',
      startsInSpring && '可春季入学',
      !hasInterview && '无需面试',
    ),
    location: {
      value: region.name.endsWith(city) ? region.name : `${region.name}/${city}`,
      tags: those(isMetropolis(city) && '国际大都市'),
    },
    ...rankFields(university),
    class_name: `${direction.studyClass.name}/${direction.name}`,
    edu_years: durationText(months),
    in_month: startsInSpring ? '9月、1月' : '9月',
    special: programme.isNew ? '' : `${programme.school}开设，以${direction.name}实践项目结业`,
    career: jobs.slice(0, 3).join('、'),
    job_title: jobs
      .slice(0, 2)
      .map((job, index) => `${job} ${42 - index * 15 - (id % 7)}%`)
      .join('\n'),
    ...feeFields(programme, isCheapest),
    bachelor_limit: region.name === '英国' ? '二等一学位' : '本科学士学位',
    gpa: { value: marksText(programme), tags: those(isEasiest && '要求最低') },
    ...languageFields(programme),
    include_interview: interviewText(programme),
    apptime_v2: timelinesOf(programme),
  };
}

/** Programmes side by side, each with what it has over the others, and every intake that one of them has. */
export function compareColumns(programmes: Programme[]) {
  const data = programmes.map((programme) => column(programme, programmes));
  const intakes = data
    .flatMap(({ apptime_v2 }) => apptime_v2)
    .sort((one, other) => one.year - other.year || other.ahead - one.ahead)
    .map(({ year, enroll_time, enroll_time_origin, ahead, label }) => ({
      key: `${year}_${enroll_time}_${ahead}`,
      year,
      enroll_time,
      enroll_time_origin,
      ahead,
      ahead_label: label,
    }));
  return { data, appTimeCompair: [...new Map(intakes.map((one) => [one.key, one])).values()] };
}
