/*
 * Joins the universities abroad and those at home into one list of a common shape, and turns one
 * entry into a full column of a comparison. comparedSchool() spreads the short candidate row, the
 * school's own fields, its rank history and its scores into one object, so on a shared key the
 * later part wins. A rank of 0 stands for no rank in each of these steps.
 */
import { dice } from '../data/dice.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { boardOf, RANK_YEARS, RANKED_SUBJECTS, rankOf } from '../data/ranks.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { feesOf } from './universityPage.ts';

/** Of the leading universities at home, in the order of their table. */
const HOME_RANKS = [17, 14, 49, 47, 30, 103, 132, 319, 186, 305, 276, 324];
const YEARS = [...RANK_YEARS].reverse();
/**
 * scores() cuts the last two words for some schools, so a new indicator must go before employment.
 */
const INDICATORS =
  'academic employer ts_ratio citation if_ratio is_ratio irn employment sustainability'.split(' ');

/** Type 1 lies abroad, type 2 at home. Their ids overlap. */
export const SCHOOLS = [
  ...UNIVERSITIES.map((university) => ({
    ...university,
    type: 1,
    own: {
      univ: university.id,
      area: university.region.name,
      univ_tag: [...university.groups, ...(university.qs <= 100 ? ['世界百强大学'] : [])],
      ...feesOf(university),
    },
  })),
  ...HOME_UNIVERSITIES.map(({ id, name, logo, province, tier }, index) => ({
    id,
    name,
    logo,
    qs: HOME_RANKS[index] ?? 0,
    usNews: 0,
    times: 0,
    classes: [],
    type: 2,
    own: { college_id: id, area: `中国${province}`, univ_tag: [`${tier}院校`] },
  })),
];

type School = (typeof SCHOOLS)[number];

export const candidateRow = ({ id, type, name, logo, qs }: School) => ({
  id,
  type,
  univ_cname: name,
  logo,
  sort: qs,
});

function rankIn(
  school: School,
  ...edition: [year?: number, subject?: (typeof RANKED_SUBJECTS)[0]]
) {
  const board = boardOf('QS', ...edition);
  return board ? rankOf(school, board) : 0;
}

function history(school: School) {
  // A 0 becomes null, so that a year without a rank stays a gap and can't pass for the best one in
  // min.
  const ranks = YEARS.map((year) => rankIn(school, year) || null);
  const known = ranks.filter((rank) => rank !== null);
  // Math.min() of no numbers is Infinity, so a school without ranks leaves before min and max are
  // taken.
  if (known.length === 0) return { chart: { year_list: YEARS, ranks }, tags: [] };
  const [min, max] = [Math.min(...known), Math.max(...known)];
  // known[0] is the first rank in the order of YEARS. A smaller number is better: from 30 to 17 is
  // a rise of 13.
  const rise = (known[0] ?? 0) - school.qs;
  return {
    chart: { year_list: YEARS, ranks, min, max },
    tags: [`历史最高第${min}名`, rise > 0 ? `累计上升${rise}名` : `始终保持前${max}名`],
  };
}

/** The better the rank, the higher the scores. Every fourth school has not reported the last two. */
function scores({ id, name, qs }: School) {
  if (!qs) return {};
  const { between } = dice(`scores of ${name}`);
  // Rank 1 gives 100; rank 101 gives 100 - 3.2 * 10 ** 0.97, about 70.1.
  const overall = 100 - 3.2 * Math.sqrt(qs - 1) ** 0.97;
  const near = () => Math.min(100, Math.max(5, overall + between(-140, 60) / 10)).toFixed(1);
  const reported = id % 4 === 0 ? INDICATORS.slice(0, -2) : INDICATORS;
  return {
    overall: Math.max(15, overall).toFixed(1),
    ...Object.fromEntries(reported.map((field) => [field, near()])),
  };
}

/**
 * pros keeps at most eight subjects in which the school ranks from 1 to 100, the best first.
 */
export const comparedSchool = (school: School) => ({
  ...candidateRow(school),
  ...school.own,
  ranklibid: boardOf('QS')?.id,
  pros: RANKED_SUBJECTS.map((subject) => ({
    rank: rankIn(school, undefined, subject),
    cname_rs: subject.name,
  }))
    .filter(({ rank }) => rank > 0 && rank <= 100)
    .sort((one, other) => one.rank - other.rank)
    .slice(0, 8),
  ...history(school),
  ...scores(school),
});
