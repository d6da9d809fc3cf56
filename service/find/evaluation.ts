import { HOME_MAJORS, type HomeMajor } from '../data/homeMajors.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';
import { homeById } from '../families/background.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { studying } from '../students/studying.ts';
import { TEST_ACCOUNTS } from '../students/testAccounts.ts';
import type { User } from '../students/users.ts';
import { chanceOf, gearOf, HOPELESS, REACH } from './chanceOf.ts';
import { findProgrammes } from './findProgrammes.ts';

/** What a school-selection report was made from. */
export type Evaluation = { home: HomeUniversity; major: HomeMajor; gpa: number };

export type Rated = { university: University; chance: number };
export type RatedProgramme = Rated & { programme: Programme };
export type RatedSchool = Rated & { programmes: number };

export const FIRST_REPORT = 1;

const [HOME_PLACE, MAJOR_PLACE] = [1e9, 1e5];

/** The app keeps reports for days, so the id says it all and outlives this service. */
export const evalIdOf = (home: number, major: number, gpa: number) =>
  home * HOME_PLACE + major * MAJOR_PLACE + Math.round(gpa * 100);

export const testAccountOf = (user: User) =>
  TEST_ACCOUNTS.find(({ info }) => info.mobile === user.info.mobile);

function inputsOf(id: number, user: User): number {
  const account = testAccountOf(user);
  if (id !== FIRST_REPORT || !account) return id;
  const { college_id, major_id, gpa } = studying(...account.studies).preference_format.data;
  return evalIdOf(college_id, major_id, Number(gpa));
}

export function evaluationOf(eval_id: unknown, user: User): Evaluation | undefined {
  const inputs = inputsOf(Number(eval_id), user);
  const home = homeById(Math.floor(inputs / HOME_PLACE));
  const majorId = Math.floor((inputs % HOME_PLACE) / MAJOR_PLACE);
  const major = HOME_MAJORS.find((one) => one.id === majorId);
  return home && major && { home, major, gpa: (inputs % MAJOR_PLACE) / 100 };
}

/** Everything that a report recommends: what is near the student's subject or of its class. */
const recommended = ({ home, major, gpa }: Evaluation): RatedProgramme[] =>
  PROGRAMMES.filter(
    ({ direction }) => direction.studyClass === major.studyClass || major.near.includes(direction),
  ).map((programme) => ({
    programme,
    university: programme.university,
    chance: chanceOf(programme, { home, gpa }),
  }));

/** A school has the chance of its middle programme, and so one gear, whatever the filter. */
const schoolsOf = (rows: RatedProgramme[]): RatedSchool[] =>
  [...Map.groupBy(rows, ({ university }) => university)].map(([university, own]) => {
    const chances = own.map(({ chance }) => chance).sort((one, other) => one - other);
    return { university, chance: chances[own.length >> 1] ?? 0, programmes: own.length };
  });

const rankOf = ({ university }: Rated) => university.qs || 9_999;

/** The student's own subject comes first, then those near it, and others of its class. */
const distanceFrom =
  ({ near }: HomeMajor) =>
  ({ programme: { direction } }: RatedProgramme) => {
    if (near.includes(direction)) return direction === near[0] ? 0 : 1;
    return 2;
  };

/** By distance: what a student has a chance of goes before the rest of its class. */
const [PLACES, HOPELESS_PLACES] = [
  [0, 1, 2],
  [3, 3, 4],
];

/** The closest first, and among them the best that are worth a try. */
function bestFirst<Row extends Rated>(rows: Row[], distance: (row: Row) => number) {
  const isHopeless = ({ chance }: Row) => chance < HOPELESS;
  const place = (row: Row) => (isHopeless(row) ? HOPELESS_PLACES : PLACES)[distance(row)] ?? 0;
  const missing = ({ chance }: Row) => Math.max(0, REACH - chance);
  // The famous ones are the last that a weak student should try.
  const rank = (row: Row) => (isHopeless(row) ? -rankOf(row) : rankOf(row));
  return rows.toSorted(
    (one, other) =>
      place(one) - place(other) || missing(one) - missing(other) || rank(one) - rank(other),
  );
}

/** By the app's sort ids, least first. */
const ORDERS: Record<string, (row: Rated) => number> = {
  1: rankOf,
  2: (row) => -rankOf(row),
  3: ({ chance }) => chance,
  4: ({ chance }) => -chance,
};

/** Rows come in the order that they keep until the student chooses another. */
function arranged<Row extends Rated>(rows: Row[], { level, sort }: Fields): Row[] {
  const place = ORDERS[String(sort)] ?? (() => 0);
  return rows
    .filter(({ chance }) => !Number(level) || gearOf(chance) === Number(level))
    .sort((one, other) => place(one) - place(other));
}

/** What a filter leaves of a report. Lists, summaries and live counts all come from here. */
export function select(evaluation: Evaluation, fields: Fields) {
  const all = recommended(evaluation);
  const isSchool = anyOf(fields.univ_col_ids ?? fields.univ_col_id);
  const found = new Set(findProgrammes(fields));
  const left = all.filter((row) => found.has(row.programme) && isSchool(row.university.id));
  const distance = distanceFrom(evaluation.major);
  const nearness = new Map<University, number>();
  for (const row of left) {
    const least = nearness.get(row.university) ?? Infinity;
    // Schools that teach anything near the subject count as equally near.
    nearness.set(row.university, Math.min(least, Math.max(1, distance(row))));
  }
  const schools = schoolsOf(all).filter(({ university }) => nearness.has(university));
  const programmes = bestFirst(left, distance);
  // The student looks for the own subject, however hard it is.
  const own = programmes.filter((row) => distance(row) === 0).slice(0, 1);
  return {
    programmes: arranged([...new Set([...own, ...programmes])], fields),
    schools: arranged(
      bestFirst(schools, ({ university }) => nearness.get(university) ?? 0),
      fields,
    ),
  };
}
