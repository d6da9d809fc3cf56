/*
 * Makes and reads the school-selection reports, and picks the cases shown beside their form. A
 * report isn't stored as a whole: its id is worked out from school, major and grade, and
 * `evaluationOf` turns the id back into an evaluation. `select` then gives its schools and
 * programmes, which the lists, counts and summary share, so their numbers agree for the same
 * filters. The only state kept here is the id of each user's latest report.
 */
import { type AdmissionCase, CASES } from '../data/cases.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import { REGIONS } from '../data/regions.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { gearOf } from '../find/chanceOf.ts';
import {
  type Evaluation,
  evalIdOf,
  evaluationOf,
  FIRST_REPORT,
  type Rated,
  select,
  testAccountOf,
} from '../find/evaluation.ts';
import { evaluatedSchool, majorRow, schoolRow } from '../rows/evaluationRows.ts';
import { studyOf } from '../students/studying.ts';
import { perUser } from '../students/users.ts';
import { homeById } from './background.ts';

const GEARS = [1, 2, 3];
/** The app's sort id. */
const BY_RANK = 1;

/**
 * The holder starts out empty, or with the first report for a test account. Making a report writes
 * into this same object, and the check path returns it as it is.
 */
const latestOf = perUser((user): { eval_id?: number } =>
  testAccountOf(user) ? { eval_id: FIRST_REPORT } : {},
);

/**
 * Wraps a handler so that it runs only for a signed-in user and an id that gives an evaluation for
 * that user. Any other id is refused before `answer` is called.
 */
const ofReport = (answer: (evaluation: Evaluation, fields: Fields) => unknown) =>
  forUser(({ user, fields }) => {
    const evaluation = evaluationOf(fields.eval_id, user);
    return evaluation ? answer(evaluation, fields) : new Refusal('选校报告不存在');
  });

const inGear = <Row extends Rated>(rows: Row[], gear: number) =>
  rows.filter(({ chance }) => gearOf(chance) === gear);

function detail(evaluation: Evaluation) {
  const { home, major, gpa } = evaluation;
  const { schools, programmes } = select(evaluation, { sort: BY_RANK });
  // Only directions that occur among the report's programmes are offered, and a class left without
  // any is dropped, so the filter has no choice that leads nowhere.
  const directions = new Set(programmes.map(({ programme }) => programme.direction));
  const named = ({ id, name }: { id: number; name: string }) => ({ id, name });
  return {
    bachelor_school_id: home.id,
    bachelor_school_name: home.name,
    bachelor_major_id: major.id,
    bachelor_major_name: major.name,
    gpa: String(gpa),
    aggregate_data: {
      all_univ: schools.map((row) => ({ ...schoolRow(row), area_id: row.university.region.id })),
      all_areas: REGIONS.map(named),
      all_class: STUDY_CLASSES.map((studyClass) => ({
        ...named(studyClass),
        children: studyClass.directions.filter((one) => directions.has(one)).map(named),
      })).filter(({ children }) => children.length > 0),
    },
  };
}

/**
 * The highest limit must come first, because the first one reached wins: 82 misses 85 but reaches
 * 80 and becomes '80_85', while exactly 85 is '85_up'.
 */
const BANDS = [
  [85, '85_up'],
  [80, '80_85'],
  [75, '75_80'],
  [0, '75_down'],
] as const;

const bandOf = (gpa: number) => BANDS.find(([least]) => gpa >= least)?.[1];

const CARDS = 5;

/** The newest case of each band, then the newest of the others. */
function acrossBands(cases: AdmissionCase[]) {
  // "Newest" rests on the order of `cases`, as `find` takes the first match. A band without a case
  // adds nothing. The Set drops the second copy of the cases already picked, so with four bands
  // filled there is room for one more card.
  const firsts = BANDS.flatMap(([, band]) => cases.find(({ gpa }) => bandOf(gpa) === band) ?? []);
  return [...new Set([...firsts, ...cases])].slice(0, CARDS);
}

/** The closest circle of students that has enough cases. Only the best-known universities have their own. */
function sceneOf(home?: HomeUniversity) {
  // Universities are compared as objects, so `home` must be the very one that the cases point to.
  // A '985' university with only two cases falls through to its tier, and without a known home the
  // tier matches no case, which leaves the 'hot' scene with all cases.
  const ofSchool = CASES.filter((one) => one.home === home);
  if (home?.tier === '985' && ofSchool.length >= 3) return ['same_school', ofSchool] as const;
  const ofTier = CASES.filter((one) => one.home.tier === home?.tier);
  return ofTier.length > 0 ? (['same_rank', ofTier] as const) : (['hot', CASES] as const);
}

/** The last card tells neither rank nor average, as some of the server's do. */
function caseCard({ id, student, programme, homeMajor, gpa }: AdmissionCase, index: number) {
  // Only the card at index 4 lacks the two figures, so with fewer than five cases every card has
  // them.
  const { name, ename, qs } = programme.university;
  return {
    case_id: id,
    segment: bandOf(gpa),
    cname_news: student,
    univ_name: name,
    univ_ename: ename,
    majr_news: programme.cname,
    cmajr_news: homeMajor,
    ...(index < CARDS - 1 && { qs_rank: qs, gpa_percent_score: gpa.toFixed(2) }),
  };
}

/** The school-selection reports, and the cases shown beside their form. */
export const evaluations: Family = {
  'bachelorEval/generateReportForApp': forUser(({ user, fields }) => {
    const gpa = Number(fields.gpa);
    // Written as a negation so that NaN is refused too: every comparison with NaN is false. 0 is
    // refused and 100 is accepted.
    if (!(gpa > 0 && gpa <= 100)) return new Refusal('请输入正确的百分制成绩');
    const eval_id = evalIdOf(
      Number(fields.bachelor_school_id),
      Number(fields.bachelor_major_id),
      gpa,
    );
    // The id is tried out before it is kept, so a background that gives no evaluation leaves the
    // user's latest report unchanged.
    if (!evaluationOf(eval_id, user)) return new Refusal('暂未提供该背景的选校服务');
    latestOf(user).eval_id = eval_id;
    return { eval_id };
  }),
  'bachelorEval/checkgenerateReportForApp': ({ user }) => (user ? latestOf(user) : {}),
  'bachelorEval/detail': ofReport(detail),

  'bachelorEval/summary': ofReport((evaluation, fields) => {
    const { schools, programmes } = select(evaluation, fields);
    // Anything but '2' counts programmes. All three gears are in the answer, with 0 for an empty
    // one.
    const rows: Rated[] = String(fields.group_type) === '2' ? schools : programmes;
    return GEARS.map((level) => ({ level, major_num: inGear(rows, level).length }));
  }),
  'bachelorEval/colleges': ofReport((evaluation, fields) =>
    pageOf(select(evaluation, fields).schools.map(schoolRow), fields),
  ),
  'bachelorEval/majors': ofReport((evaluation, fields) =>
    pageOf(select(evaluation, fields).programmes.map(majorRow), fields),
  ),
  'bachelorEval/collegeFilterCount': ofReport(
    (evaluation, fields) => select(evaluation, fields).schools.length,
  ),
  'bachelorEval/majorFilterCount': ofReport(
    (evaluation, fields) => select(evaluation, fields).programmes.length,
  ),
  'bachelorEval/evalDetailForUniv': ofReport((evaluation, { univ_col_id = 0 }) => {
    // Only the university is passed on, so other filters in the request don't narrow this page.
    // The university itself is read from the first programme found, and without one the answer is
    // an empty object.
    const { programmes } = select(evaluation, { univ_col_id });
    const university = programmes[0]?.university;
    if (!university) return {};
    return {
      univ_info: { ...evaluatedSchool(university), qs: university.qs },
      major_res: Object.fromEntries(
        GEARS.map((gear) => [gear, inGear(programmes, gear).map(majorRow)]),
      ),
    };
  }),

  'app/newerPop/cases': ({ user }) => {
    const { college_id, college_name } = studyOf(user);
    // The scene and its cases are chosen together, so the name that the app gets fits the cards
    // shown.
    const [scene_type, cases] = sceneOf(homeById(college_id));
    return { user_buniv_name: college_name, scene_type, cases: acrossBands(cases).map(caseCard) };
  },
};
