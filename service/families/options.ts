/*
 * Supplies the choices behind filters and pickers: regions with their cities and rankings, study
 * classes, trades, case filters, article types and area codes. Most answers are data tables with
 * fields renamed to what each screen expects, computed anew on each request. The region and case
 * filters do more, deriving their options from the universities and from today's date.
 */
import { AREA_CODES } from '../data/areaCodes.ts';
import { ARTICLE_CATEGORIES } from '../data/articles.ts';
import { seasonOf } from '../data/calendar.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { TRADES } from '../data/positions.ts';
import { REGIONS, type Region } from '../data/regions.ts';
import { UNIVERSITIES, UNIVERSITY_GROUPS } from '../data/universities.ts';
import type { Family } from '../family.ts';
import { rankingsOf } from '../find/rankBand.ts';

/**
 * Options are written as plain names and numbered afterwards from `first`, which is 1 unless
 * given. The project lengths start at 2, so their four options get the keys 2 to 5.
 */
const caseFilter = () => {
  // Worked out inside the function so that a long-running process moves on to the next season. A
  // season of 2026 offers 2026, 2025 and everything before 2025.
  const season = seasonOf(Date.now());
  return [
    { key: 'school_rank', name: '学校排名', options: ['qs排名', 'times', 'U.s.News'] },
    // The app knows no option 1 here.
    { key: 'edu_years', name: '项目时长', options: ['1年', '1-2年', '2年', '2年以上'], first: 2 },
    {
      key: 'year_aply',
      name: '申请季',
      options: [String(season), String(season - 1), `${season - 1}以前`],
    },
    { key: 'tag_news', name: '案例标签', options: UNIVERSITY_GROUPS },
  ].map(({ key, name, options, first = 1 }) => ({
    key,
    name,
    child: options.map((option, index) => ({ key: first + index, name: option })),
  }));
};

function regionOption(region: Region) {
  // Regions are compared as objects, so a university has to refer to the very entry in `REGIONS`;
  // a copy with the same id wouldn't match.
  const universities = UNIVERSITIES.filter((university) => university.region === region);
  // The set names each city once, in the order of its first university. A city has no number, so
  // its name serves as its id.
  const cities = new Set(universities.map(({ city }) => city));
  return {
    key: region.id,
    name: region.name,
    area: [...cities].map((name) => ({ id: name, name })),
    rank: rankingsOf(universities),
  };
}

/** The tables behind filters and pickers. */
export const options: Family = {
  'v2/collegeapp/getcondition': () => REGIONS.map(regionOption),

  'v1/category/class': () =>
    STUDY_CLASSES.map(({ id, name, directions }) => ({
      id,
      name,
      children: directions.map((direction) => ({ id: direction.id, name: direction.name })),
    })),

  'v3/collegeapp/positionPubtypes': () =>
    TRADES.map(({ id, name, positions }) => ({
      id,
      name_cate: name,
      children: positions.map((position) => ({
        id: position.id,
        name_subtype: position.name,
        desc_subtype: position.text,
      })),
    })),

  'mini/v2/case/newsIndexFilter': caseFilter,

  'v2/articleType': () =>
    [{ id: -1, name: '不限' }, ...ARTICLE_CATEGORIES].map(({ id, name }) => ({ type: id, name })),

  'v1/app/acode': () =>
    Object.fromEntries(AREA_CODES.map(({ letter, places }) => [letter, places])),
};
