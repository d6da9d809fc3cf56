import { dice } from './dice.ts';
import { type Direction, STUDY_CLASSES } from './directions.ts';
import { UNIVERSITIES, type University } from './universities.ts';

export type Programme = {
  id: number;
  university: University;
  direction: Direction;
  cname: string;
  ename: string;
  /** The university's own department. */
  school: string;
  months: number;
  /** For the whole programme, in the region's money and in yuan. */
  fee: number;
  feeYuan: number;
  /** The lowest total that each exam needs; nobody asks for one where it is empty. */
  languages: { ielts?: number; toefl?: number; newToefl?: number; pte?: number; cet6?: number };
  /** The mark that it asks for, in percent, before `expectedGpa` looks at the home university. */
  average: number;
  hasInterview: boolean;
  isNew: boolean;
  hasEarlyRound: boolean;
  hasCamp: boolean;
  startsInSpring: boolean;
  views: number;
};

const COUNT = 400;

/** Nothing is known of it but its name and a few facts. */
export const BARE_PROGRAMME = 400;

/** British and Australian universities keep lists of the Chinese ones, with a mark for each. */
export const keepsList = ({ university }: Pick<Programme, 'university'>) =>
  ['英国', '澳大利亚'].includes(university.region.name);

/** Further down the ranking these lists ask for less than universities elsewhere do. */
const reliefOf = (university: University) =>
  keepsList({ university }) && university.qs > 70 ? 5 : 0;

/** How hard it is to get in: the average that it would ask without such a list. */
export const strictnessOf = ({ average, university }: Programme) => average + reliefOf(university);

/** What the exams ask for where IELTS asks for the first. */
const SCORES = [
  { ielts: 6, toefl: 80, newToefl: 4, pte: 54 },
  { ielts: 6.5, toefl: 92, newToefl: 4.5, pte: 62 },
  { ielts: 7, toefl: 100, newToefl: 5, pte: 69 },
];

/** One of each main class that the university teaches, then others of all its classes. */
function directionsOf({ name, classes }: University, count: number): Direction[] {
  const { pick } = dice(`directions of ${name}`);
  const taught = STUDY_CLASSES.filter((one) => !classes.length || classes.includes(one.name));
  const chosen = new Set(taught.slice(0, 4).map(({ directions }) => pick(directions)));
  while (chosen.size < count) chosen.add(pick(pick(taught).directions));
  return [...chosen];
}

const slots = UNIVERSITIES.flatMap((university, index) => {
  const base = Math.floor(COUNT / UNIVERSITIES.length);
  const count = index < COUNT % UNIVERSITIES.length ? base + 1 : base;
  return directionsOf(university, count).map((direction) => ({ university, direction }));
});

export const PROGRAMMES: Programme[] = slots.map(({ university, direction }, index) => {
  const { pick, percent, between } = dice(`programme ${index}`);
  const { region, qs, usNews } = university;
  const { studyClass } = direction;
  // Architects study longest.
  const months = direction.name === '建筑' ? 36 : pick(region.months);
  const dearness = (studyClass.name === '商科' ? 1.25 : 1) * (qs <= 50 ? 1.15 : 1);
  const fee = Math.round((region.tuition * dearness * Math.max(12, months)) / 12 / 500) * 500;
  const level = (qs <= 30 ? 1 : 0) + (['法学', '社科', '教育'].includes(studyClass.name) ? 1 : 0);
  const isChinese = region.name.startsWith('中国');
  return {
    id: index + 1,
    university,
    direction,
    cname: `${direction.cname}${studyClass.degree}`,
    ename: `${region.name === '美国' ? studyClass.usDegree : studyClass.edegree} in ${direction.ename}`,
    school: studyClass.school,
    months,
    fee,
    feeYuan: Math.round(fee * region.yuan),
    languages: percent(4) ? {} : { ...SCORES[level], ...(isChinese && { cet6: 430 + level * 30 }) },
    // American universities choose more strictly than their QS rank tells.
    average:
      Math.round(88 - Math.min(usNews * 3 || qs, 300) / 25) - reliefOf(university) + between(-1, 1),
    // The first programme has a little of everything.
    hasInterview: percent(30) || index === 0,
    isNew: percent(10),
    hasEarlyRound: percent(15) || index === 0,
    hasCamp: (isChinese && percent(20)) || index === 0,
    startsInSpring: percent(12),
    views: between(300, 9_000),
  };
});
