import { seasonOf } from './calendar.ts';
import { dice } from './dice.ts';
import { type Direction, STUDY_CLASSES } from './directions.ts';
import { UNIVERSITIES, type University } from './universities.ts';

/** In the order in which a university's page names them. */
export const BRANDS = ['QS', 'U.S.News', 'Times'] as const;

export type Brand = (typeof BRANDS)[number];

/** One year's edition of a ranking: of whole universities, or in one subject. */
export type Board = { id: number; brand: Brand; year: number; subject?: Direction };

type Edition = Omit<Board, 'id'>;

const NEWEST = seasonOf(Date.now());

/** Newest first. */
export const RANK_YEARS = Array.from({ length: 10 }, (_, back) => NEWEST - back);

/** What is ranked beside whole universities: the first directions of the four main classes. */
export const RANKED_SUBJECTS = STUDY_CLASSES.slice(0, 4).flatMap(({ directions }) =>
  directions.slice(0, 3),
);

/** The overall rankings come first, their newest editions as 1 to 3. Only QS ranks subjects. */
export const BOARDS: Board[] = [
  ...RANK_YEARS.flatMap((year) => BRANDS.map((brand) => ({ brand, year }))),
  ...RANK_YEARS.flatMap((year) =>
    RANKED_SUBJECTS.map((subject) => ({ brand: 'QS' as const, year, subject })),
  ),
].map((board, index) => ({ id: index + 1, ...board }));

/** The home page's entry names the newest QS edition so. */
const NEWEST_QS = 7032;

export const boardById = (id: number) =>
  BOARDS.find((board) => board.id === (id === NEWEST_QS ? 1 : id));

export const boardOf = (brand: Brand, year = NEWEST, subject?: Direction) =>
  BOARDS.find((one) => one.brand === brand && one.year === year && one.subject === subject);

type Ranked = Pick<University, 'id' | 'name' | 'classes' | 'qs' | 'usNews' | 'times'>;

const todaysRank = ({ qs, usNews, times }: Ranked, brand: Brand) =>
  ({ QS: qs, 'U.S.News': usNews, Times: times })[brand];

/**
 * Ranks wander from today's into the past; every seventh university came late into the rankings, and every
 * fifth missed a year. 0 for none.
 */
function drawnRank(university: Ranked, { brand, year, subject }: Edition): number {
  const { id, name, classes } = university;
  const today = todaysRank(university, brand);
  const back = NEWEST - year;
  const isTaught = !subject || classes.length === 0 || classes.includes(subject.studyClass.name);
  const isMissing = (id % 7 === 0 && back > 5) || (id % 5 === 0 && back === 3);
  if (!today || !isTaught || isMissing) return 0;

  const { between } = dice(`${brand} ranks of ${name} in ${subject?.name ?? 'all'}`);
  let rank = subject ? Math.round((today * between(50, 180)) / 100) + between(0, 12) : today;
  for (let step = 0; step < back; step += 1) {
    const reach = Math.ceil(rank / 8);
    rank = Math.max(1, rank + between(-reach, reach + 1));
  }
  return rank;
}

const bestRanks = new Map<string, number>();

function bestRank(edition: Edition) {
  const { brand, year, subject } = edition;
  const name = [brand, year, subject?.id].join();
  const ranks = () => UNIVERSITIES.map((one) => drawnRank(one, edition)).filter(Boolean);
  const best = bestRanks.get(name) ?? Math.min(...ranks());
  bestRanks.set(name, best);
  return best;
}

/** A university's place in an edition, 0 for none. Somebody is always the first. */
export function rankOf(university: Ranked, edition: Edition): number {
  const rank = drawnRank(university, edition);
  return rank && rank <= bestRank(edition) ? 1 : rank;
}
