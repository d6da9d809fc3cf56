import { seasonOf } from '../data/calendar.ts';
import { dice } from '../data/dice.ts';
import { PROGRAMMES, type Programme, strictnessOf } from '../data/programmes.ts';

const FIRST_YEAR = 2022;
const LATEST = seasonOf(Date.now()) - 1;
const PLACES = 20;
const US = 12;
const UK = 7;
const HONG_KONG_AND_SINGAPORE = [10, 11];

/** Newest first. */
export const BOARD_YEARS = Array.from(
  { length: LATEST - FIRST_YEAR + 1 },
  (_, back) => LATEST - back,
);

/** The directions of the two American boards. */
const AMERICAN = [
  ['数据科学', '统计', '数学', '商业分析', '信息系统'],
  ['计算机', '人工智能', '软件工程', '电子电气'],
];

/**
 * A region's board of a year, best first. Type 1 goes by applications and type 2 by admissions; in America
 * they are data science and computing. Any other country stands for Hong Kong and Singapore.
 */
export function topBoard(country: number, year: number, type: number): Programme[] {
  if (!BOARD_YEARS.includes(year)) return [];
  const regions = country === US || country === UK ? [country] : HONG_KONG_AND_SINGAPORE;
  const weight = (one: Programme) =>
    strictnessOf(one) + dice(`board ${type} of ${one.id} in ${year}.`).between(0, 400) / 100;
  return PROGRAMMES.filter(
    ({ university, direction }) =>
      regions.includes(university.region.id) &&
      (country !== US || AMERICAN[type - 1]?.includes(direction.name)),
  )
    .sort((one, other) => weight(other) - weight(one))
    .slice(0, PLACES);
}

/** The badge on a programme's page. British programmes have that of their own boards. */
export function topBoardPlace(programme: Programme) {
  const country = programme.university.region.id;
  const boards =
    country === US
      ? [
          ['ds', '美国顶级DS项目榜'],
          ['cs', '美国顶级CS项目榜'],
        ]
      : [
          ['apply', '港新主申榜'],
          ['offer', '港新录取榜'],
        ];
  const badges = boards.flatMap(([ranktype, name], index) => {
    const place = topBoard(country, LATEST, index + 1).indexOf(programme) + 1;
    const title = `${LATEST}年${name}·第${place}名`;
    return place ? [{ title, country_ids: country, ranktype, year: LATEST }] : [];
  });
  return country === UK ? null : (badges[0] ?? null);
}
