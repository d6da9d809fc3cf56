import { ARTICLES, type Article } from '../data/articles.ts';
import { seasonOf } from '../data/calendar.ts';
import { CASES } from '../data/cases.ts';
import { type dice, nth } from '../data/dice.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { FEE, updatesOf } from '../data/programmeUpdates.ts';
import { boardOf, RANK_YEARS, RANKED_SUBJECTS, rankOf } from '../data/ranks.ts';
import { intakesOf, stepsOf } from '../data/rounds.ts';
import type { University } from '../data/universities.ts';
import { articleRow } from '../rows/articleRow.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';

/** What can change: a university, or one of its programmes. */
export type Target = { university: University; programme?: Programme };

/** `module_type` says what the content holds. */
export type News = { module_type: number; title?: string; num?: number; content: unknown };

/** `edition` counts a target's news of one kind from 0, so that each takes another form. `time` is when it appears. */
export type Writer = (
  target: Target,
  edition: number,
  roll: ReturnType<typeof dice>,
  time: number,
) => News;

const season = seasonOf(Date.now());

const nameOf = ({ university, programme }: Target) => university.name + (programme?.cname ?? '');

/** One about the target's university, as long as there are any. */
function articleFor(
  { university, programme }: Target,
  edition: number,
  isFit: (one: Article) => unknown,
) {
  const all = ARTICLES.filter((one) => !one.caseId && isFit(one));
  const about = all.filter(({ title }) => title.includes(university.name));
  /** Another programme's articles may name its subject. */
  const isForeign = ({ programme: subject }: Article, text: string) =>
    programme &&
    subject &&
    subject.direction !== programme.direction &&
    [subject.direction.name, subject.cname].some((name) => text.includes(name));
  const own = about.filter((one) => !isForeign(one, one.title));
  const fit = [own, about].find(({ length }) => length > 0) ?? all;
  const one = nth(fit, (programme ?? university).id + edition);
  const { title, abstract, id, article_kind, video_length } = articleRow(one);
  const desc = [abstract, ...one.paragraphs.filter((text) => text !== abstract)]
    .filter((text) => !isForeign(one, text))
    .slice(0, 1 + (id % 3))
    .join('');
  return { one, video_length, text: { title, desc, article_id: id, article_kind } };
}

export const article: Writer = (target, edition) => {
  const { one, text } = articleFor(target, edition, ({ video }) => !video);
  const length = nth([3, 1, 0, 4], target.university.id + edition);
  const images = Array.from({ length }, (_, index) =>
    one.cover.replace(/\.png$/, `${index || ''}.png`),
  );
  return { module_type: 0, content: { ...text, images } };
};

export const film: Writer = (target, edition) => {
  const isUpright = edition % 2 === 1;
  const { one, text, video_length } = articleFor(
    target,
    edition,
    ({ video }) => video?.isPortrait === isUpright,
  );
  const video_cover = isUpright ? one.cover.replace('750x500', '500x750') : one.cover;
  return { module_type: 1, content: { ...text, video_cover, video_length } };
};

/** Years in which a subject wasn't ranked, counted back from the newest: the first, inner ones, most. */
const UNRANKED = [
  [8, 9],
  [3, 4],
  [3, 4, 5, 6, 7, 8, 9],
];

export const ranking: Writer = (target, edition, roll, time) => {
  const { university } = target;
  const subject = edition > 0 ? nth(RANKED_SUBJECTS, edition) : undefined;
  const gaps = subject ? nth(UNRANKED, edition - 1) : [];
  const places = RANK_YEARS.map((year, back) => {
    const board = boardOf('QS', year, subject);
    return board && !gaps.includes(back) ? rankOf(university, board) : 0;
  });
  if (!places[0]) return article(target, edition + 1, roll, time);
  const title = `${university.name}最新QS${subject ? `${subject.name}学科` : '世界大学'}排名第${places[0]}位`;
  const ranks = Object.fromEntries(RANK_YEARS.map((year, back) => [year, places[back]]));
  return { module_type: 2, content: { title, ranks } };
};

/** The most that one update tells. */
const OFFERS = 5;

/** Each offer is told once, the latest first. */
export const offersOf = (universityId: number, edition: number) =>
  CASES.filter(({ programme }) => programme.university.id === universityId)
    .slice(edition * OFFERS, (edition + 1) * OFFERS)
    .map((one) => caseRecord(one));

export const offers: Writer = (target, edition, roll, time) => {
  const all = offersOf(target.university.id, edition);
  if (all.length === 0) return article(target, edition + 2, roll, time);
  return { module_type: 3, num: all.length, content: all.slice(0, 3) };
};

/** Only British universities have to tell these. */
export const admissions: Writer = (target, edition, roll, time) => {
  const [now, before] = (target.programme ? ukAdmissionsOf(target.programme) : []).slice(edition);
  if (!now) return article(target, edition + 3, roll, time);
  const figure = (name: string, field: keyof typeof now) => ({
    [`${name}Num`]: Number(now[field]),
    [`${name}Compare`]: before
      ? Number((Number(now[field]) - Number(before[field])).toFixed(1))
      : '',
  });
  return {
    module_type: 4,
    content: {
      year: now.particular_year,
      title: `${nameOf(target)}公布${now.particular_year}年中国学生申请与录取数据`,
      ...figure('applicants', 'apply_count_cn'),
      ...figure('admissions', 'admission_count_cn'),
      ...figure('acceptanceRate', 'accept_rate_cn'),
    },
  };
};

export const rounds: Writer = (target, edition, roll, time) => {
  const intakes = target.programme ? intakesOf(target.programme) : [];
  if (intakes.length === 0) return deadline(target, edition, roll, time);
  const content = intakes.map(({ year, season: enroll_time, batches }) => ({
    year,
    enroll_time,
    children: batches.map(({ kind, label, steps }) => ({
      label,
      head: Number(kind !== 'regular'),
      children: steps.map(({ at, round }) => ({
        time: beijingTime(at).slice(0, 10),
        labelRound: round,
      })),
    })),
  }));
  return { module_type: 6, content };
};

function feeNews(programme: Programme, previousFee: number, currentFee: number): News {
  const { university } = programme;
  const isRise = currentFee > previousFee;
  return {
    module_type: 5,
    title: `${nameOf({ university, programme })}${isRise ? '公布' : '下调'}${season}年学费`,
    content: {
      previousFee,
      currentFee,
      money_type: university.region.coin,
      isRise,
      rise: Math.abs(currentFee - previousFee),
    },
  };
}

function languageNews(programme: Programme, before: number, total: number): News {
  const skills = ['Listening', 'reading', 'writing', 'speaking'].flatMap((skill) => [
    [skill, total - 0.5],
    [`${skill}Increase`, total - before],
  ]);
  return {
    module_type: 7,
    content: {
      title: `${nameOf({ university: programme.university, programme })}更新语言要求`,
      name: '雅思',
      ename: 'IELTS',
      total,
      totalIncrease: total - before,
      ...Object.fromEntries(skills),
    },
  };
}

/** New fees and language requirements, as the programme's page has them. */
export const changesOf = (programme: Programme) =>
  updatesOf(programme).flatMap(({ field, at, figures }) => {
    if (!figures) return [];
    const write = field === FEE ? feeNews : languageNews;
    return [{ at, news: write(programme, ...figures) }];
  });

/** The first three of a university's programmes speak for it. */
export const leadingProgrammes = (university: University) =>
  PROGRAMMES.filter((one) => one.university === university).slice(0, 3);

/** What comes next at that time, as the programme's page and the calendar have it. */
export function nextStep({ university, programme }: Target, time: number) {
  return (programme ? [programme] : leadingProgrammes(university))
    .flatMap(stepsOf)
    .filter(({ at }) => at > time)
    .sort((one, other) => one.at - other.at)[0];
}

export const deadline: Writer = (target, edition, roll, time) => {
  const step = nextStep(target, time);
  if (!step) return article(target, edition + 4, roll, time);
  const isStart = step.round === 0;
  const what = nameOf(target) + (target.programme ? '' : '部分硕士项目');
  const [month, day] = beijingTime(step.at).slice(5, 10).split('-').map(Number);
  return {
    module_type: 8,
    content: {
      tip_type: isStart ? 'start' : 'end',
      content: `${what}将于${month}月${day}日${isStart ? '开放申请，建议提前准备好成绩单和推荐信。' : '截止本轮申请，请尽快检查材料并提交。'}`,
    },
  };
};
