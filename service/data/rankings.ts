import { SCHOOLS } from '../rows/comparedSchool.ts';
import { HOME_UNIVERSITIES, type HomeUniversity } from './homeUniversities.ts';
import { PROGRAMMES, type Programme, strictnessOf } from './programmes.ts';
import {
  BRANDS,
  type Brand,
  boardById,
  boardOf,
  RANK_YEARS,
  RANKED_SUBJECTS,
  rankOf,
} from './ranks.ts';
import { UNIVERSITIES, type University } from './universities.ts';

export const CATEGORIES = { 1208: '综合排名', 1209: '专业排名', 1210: '其他排名' };

/** Who publishes, by the numbers that the app knows: 1 is QS. */
export const PUBLISHERS = [
  { id: 1, name: 'QS', reach: '世界大学', color: '#F0820F', light: '#FFBE5C' },
  { id: 2, name: 'U.S.News', reach: '美国大学', color: '#1F5BDB', light: '#62A6FF' },
  { id: 3, name: 'Times', reach: '英国大学', color: '#7A45D6', light: '#B792FA' },
  { id: 4, name: 'Orvane', reach: '', color: '#0E9384', light: '#4FD1B5' },
] as const;

export type Publisher = (typeof PUBLISHERS)[number];

/** A university abroad or at home, or a programme with its university. */
export type Place = {
  rank: number;
  university?: University;
  home?: HomeUniversity;
  programme?: Programme;
};

/** A ranking over all its years. */
export type Ranking = {
  category: keyof typeof CATEGORIES;
  publisher: Publisher;
  /** Without the year. */
  title: string;
  /** A subject or another kind of ranking, in its group. */
  kind?: { id: number; name: string; group: string };
  /** Newest first. */
  years: number[];
  idOf: (year: number) => number;
  placesIn: (year: number) => Place[];
};

export type Edition = { id: number; year: number; ranking: Ranking };

/** How many editions each brand has published, overall and of subjects. */
const RUNS: Record<Brand, [number, number]> = { QS: [10, 10], 'U.S.News': [6, 2], Times: [3, 0] };

/** A view of the ranks that the universities' own pages show. */
function brandRanking(brand: Brand, subject?: (typeof RANKED_SUBJECTS)[number]): Ranking {
  const publisher = PUBLISHERS.find(({ name }) => name === brand) ?? PUBLISHERS[0];
  return {
    category: subject ? 1209 : 1208,
    publisher,
    title: `${brand}${publisher.reach}${subject ? `${subject.name}专业` : ''}排名`,
    kind: subject && { id: subject.id, name: subject.name, group: subject.studyClass.name },
    years: RANK_YEARS.slice(0, RUNS[brand][subject ? 1 : 0]),
    idOf: (year) => boardOf(brand, year, subject)?.id ?? year * 1_000 + (subject?.id ?? 0),
    placesIn: (year) =>
      SCHOOLS.map((school) => ({
        rank: rankOf(school, { brand, year, subject }),
        ...(school.type === 1
          ? { university: UNIVERSITIES[school.id - 1] }
          : { home: HOME_UNIVERSITIES[school.id - 1] }),
      })).filter(({ rank }) => rank > 0),
  };
}

const OWN = { category: 1210, publisher: PUBLISHERS[3] } as const;
const [NEWEST = 0] = RANK_YEARS;

/** The edition that holds the ranks of the cases' home universities. */
export const HOME_EDITION = 501;

const AT_HOME: Ranking = {
  ...OWN,
  title: '中国大学排名',
  kind: { id: 37, name: '中国大学排名', group: '院校排名' },
  years: RANK_YEARS.slice(0, 2),
  idOf: (year) => HOME_EDITION + NEWEST - year,
  // The year before, every fourth stood where its neighbour stands now.
  placesIn: (year) =>
    HOME_UNIVERSITIES.map((home, index) => {
      const swapped = year < NEWEST && index % 4 > 1 ? HOME_UNIVERSITIES[index ^ 1] : home;
      return { home, rank: (swapped ?? home).rank };
    }),
};

const BUSINESS: Ranking = {
  ...OWN,
  title: '全球商科硕士项目排名',
  kind: { id: 38, name: '商科硕士项目排名', group: '项目排名' },
  years: [NEWEST],
  idOf: () => 511,
  placesIn: () =>
    PROGRAMMES.filter(({ direction }) => direction.studyClass.name === '商科')
      .sort((one, other) => strictnessOf(other) - strictnessOf(one) || other.views - one.views)
      .slice(0, 50)
      .map((programme, index) => ({
        programme,
        university: programme.university,
        rank: index + 1,
      })),
};

export const RANKINGS: Ranking[] = [
  ...BRANDS.map((brand) => brandRanking(brand)),
  ...BRANDS.flatMap((brand) => RANKED_SUBJECTS.map((subject) => brandRanking(brand, subject))),
  AT_HOME,
  BUSINESS,
];

/** Newest first. */
export const EDITIONS: Edition[] = RANK_YEARS.flatMap((year) =>
  RANKINGS.filter(({ years }) => years.includes(year)).map((ranking) => ({
    id: ranking.idOf(year),
    year,
    ranking,
  })),
);

export const editionById = (id: number) =>
  EDITIONS.find((edition) => edition.id === (boardById(id)?.id ?? id));
