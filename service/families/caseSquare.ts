/*
 * Serves the admission case square: counts, case lists by model and chip, suggestions of what to
 * follow, and collections of cases. For the filter tabs and the list, casesOf picks the cases by
 * the student's studies and follows, and squareRow shapes those on the page. The suggestions draw
 * on two fixed lists of schools and programmes, and continue by two cursors that the client sends
 * back. Collections are found by id and don't depend on the user.
 */
import { type AdmissionCase, CASES } from '../data/cases.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { type Family, type Fields, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { durationText } from '../rows/durationText.ts';
import { followedSchools, isFollowed, PROGRAMME, SCHOOL } from '../students/follows.ts';
import { studyOf } from '../students/studying.ts';
import type { User } from '../students/users.ts';

const DAY = 24 * 3_600_000;

/**
 * The window runs back from this moment in steps of 24 hours, so one day means the last 24 hours
 * and not the calendar day before.
 */
const isWithin = (days: number) => (one: AdmissionCase) =>
  one.publishedAt > Date.now() - days * DAY;

const inRegions = ({ programme }: AdmissionCase, user?: User) =>
  idsIn(studyOf(user).intention_area).includes(String(programme.university.region.id));

const inDirections = ({ programme }: AdmissionCase, user?: User) =>
  idsIn(studyOf(user).id_clss).includes(String(programme.direction.id));

/**
 * If the student's university isn't in the list, the tier is undefined and matches no case that
 * has one.
 */
const ofSameTier = ({ home }: AdmissionCase, user?: User) =>
  home.tier === HOME_UNIVERSITIES.find(({ id }) => id === studyOf(user).college_id)?.tier;

/**
 * The key comes back from the client as search_option. The tests take the user because similarity
 * and intended regions depend on the student, while the others look at the case alone.
 */
const CHIPS: [key: string, name: string, holds: (one: AdmissionCase, user?: User) => boolean][] = [
  ['all', '全部', () => true],
  ['background', '背景相似', ofSameTier],
  ['area', '意向地区', inRegions],
  ['qs50', 'QS前50', ({ programme }) => programme.university.qs <= 50],
  ['low_gpa', '低分高录', ({ gpa, programme }) => gpa < programme.average],
  // All programmes here lead to a master's degree.
  ['phd', '博士录取', () => false],
];

/** Counts and lists both come from here. */
function casesOf(model: unknown, user?: User, chip: unknown = 'all'): AdmissionCase[] {
  // This model and the next ignore the chip and keep the order of CASES, as scoring is just for
  // recommendations.
  if (model === 'sameschool') {
    return CASES.filter(({ home }) => home.name === studyOf(user).college_name);
  }
  if (model === 'dreamschool') {
    return CASES.filter(({ programme }) => isFollowed(user, SCHOOL, programme.university.id));
  }
  // An unknown chip leaves holds undefined, so no case passes and the list is empty. The default
  // applies when no chip is given at all.
  const [, , holds] = CHIPS.find(([key]) => key === chip) ?? [];
  // A case in an intended region and an intended direction scores 2, one that meets a single wish
  // scores 1, and the rest 0.
  const score = (one: AdmissionCase) =>
    Number(inRegions(one, user)) + Number(inDirections(one, user));
  // The filter returns a new array, so sorting leaves CASES as it was. Cases with equal scores
  // keep their order there.
  return CASES.filter((one) => holds?.(one, user)).sort((one, other) => score(other) - score(one));
}

const countsOf = (cases: AdmissionCase[]) => ({
  total_count: cases.length,
  sevendays_count: cases.filter(isWithin(7)).length,
});

/** Not every student has sent the letter or told of experiences, and only the first hundred ranks are named. */
function squareRow(one: AdmissionCase, user?: User) {
  const { university, cname } = one.programme;
  // Ids divisible by 7 get no letter and those divisible by 4 no experiences: case 8 lacks the
  // text, case 14 the letter and case 28 both.
  const row = caseRecord(one, user);
  return {
    ...row,
    avatar_news: one.id % 7 ? contentUrl(`letter/900x1000/${university.abbr} ${one.id}.png`) : '',
    auniv_news: university.name,
    majr_news: cname,
    qs_sort: university.qs <= 100 ? university.qs : 0,
    is_sevendays: Number(isWithin(7)(one)),
    exp: one.id % 4 ? row.exp : '',
  };
}

const schoolRow = ({ id, logo, name, ename, region, groups, qs }: University) => ({
  id,
  type: SCHOOL,
  logo,
  univ_name: name,
  univ_ename: ename,
  tags: [region.name, `QS第${qs}名`, ...groups],
});

/**
 * The cursors of the recommendations are positions in this list and the next, so both must keep
 * their order between calls.
 */
const SCHOOL_ROWS = UNIVERSITIES.slice(0, 15).map(schoolRow);

/** The first programme of each university; the very first has its university's id. */
const PROGRAMME_ROWS = UNIVERSITIES.slice(0, 18).flatMap((university) => {
  const programme = PROGRAMMES.find((one) => one.university === university);
  // A university without programmes is skipped, so there may be fewer rows than universities.
  if (!programme) return [];
  const { id, cname, ename, direction, months } = programme;
  // The school's row must be spread first: id, type and tags are then replaced by the programme's
  // own, which the follow check needs.
  return {
    ...schoolRow(university),
    id,
    type: PROGRAMME,
    major_cname: cname,
    major_ename: ename,
    tags: [direction.studyClass.name, direction.name, durationText(months)],
  };
});

const OF_EACH_KIND = 5;

function recommendations(fields: Fields, user?: User) {
  // A missing or unreadable cursor starts from the beginning.
  const [schoolsFrom = 0, programmesFrom = 0] = [fields.college_cursor, fields.major_cursor].map(
    (cursor) => Number(cursor) || 0,
  );
  const schools = SCHOOL_ROWS.slice(schoolsFrom, schoolsFrom + OF_EACH_KIND);
  const programmes = PROGRAMME_ROWS.slice(programmesFrom, programmesFrom + OF_EACH_KIND);
  // The cursors move by the rows really given, not by a fixed step. With 15 schools, cursor 10
  // gives five rows and becomes 15, and has_college turns to 0. From there on the school part is
  // empty while programmes may still follow.
  const college_cursor = schoolsFrom + schools.length;
  const major_cursor = programmesFrom + programmes.length;
  // Schools and programmes alternate. When one list runs short, its places are undefined here and
  // get dropped below, so the other's rows close up.
  const inTurn = Array.from({ length: OF_EACH_KIND }, (_, at) => [schools[at], programmes[at]]);
  return {
    list: inTurn
      .flat()
      .flatMap((row) => (row ? { ...row, focused: isFollowed(user, row.type, row.id) } : [])),
    college_cursor,
    major_cursor,
    has_college: Number(college_cursor < SCHOOL_ROWS.length),
    has_major: Number(major_cursor < PROGRAMME_ROWS.length),
  };
}

const BRITISH = CASES.filter(({ programme }) => programme.university.region.name === '英国');

/** What the editors have put together. */
const COLLECTIONS = [
  { id: 1, name: '英国名校', read_num: 12_860, cases: BRITISH.slice(0, 52) },
  { id: 2, name: '日本名校', read_num: 96, cases: [] },
];

/**
 * Finds the collection before the answer runs, so the answers can count on having one. An unknown
 * id is refused.
 */
const inCollection =
  (answer: (collection: (typeof COLLECTIONS)[number], fields: Fields) => unknown): Family[string] =>
  ({ fields }) => {
    const collection = COLLECTIONS.find(({ id }) => id === Number(fields.id));
    return collection ? answer(collection, fields) : new Refusal('该合集不存在');
  };

export const caseSquare: Family = {
  'v2/case_square/show': () => ({
    ...countsOf(CASES),
    yesterday_count: CASES.filter(isWithin(1)).length,
    thirtydays_count: CASES.filter(isWithin(30)).length,
    newest_cases: CASES.slice(0, 10).map(({ id, student, home, programme, publishedAt }) => ({
      id_news: id,
      logo_univ: programme.university.logo,
      descrip_news: `恭喜${home.name}${student}获得${programme.university.name}${programme.cname}offer`,
      format_time: beijingTime(publishedAt).slice(5, 10),
    })),
  }),

  'v2/case_square/case_filter': ({ user }) => {
    const { college_name } = studyOf(user);
    const followsAny = user !== undefined && followedSchools(user).length > 0;
    // A model is null if the student has nothing to base it on, such as no home university or no
    // followed school. A count of zero still comes as an object.
    return {
      recommend_case: countsOf(casesOf('Recommend', user)),
      sameschool_case: college_name
        ? { ...countsOf(casesOf('sameschool', user)), college_name }
        : null,
      dreamschool_case: followsAny ? countsOf(casesOf('dreamschool', user)) : null,
      subfilter: user ? CHIPS.map(([key, name]) => ({ key, name })) : [],
    };
  },

  'v2/case_square/case_list': ({ fields, user }) => {
    // Paging comes before shaping, so rows are built just for the cases on the page.
    const page = pageOf(casesOf(fields.case_model, user, fields.search_option), fields);
    return { ...page, data: page.data.map((one) => squareRow(one, user)) };
  },

  'v2/case_square/recommendList': ({ fields, user }) => recommendations(fields, user),

  'case_collect/show': inCollection(({ cases, ...collection }) => ({
    ...collection,
    big_pic: contentUrl('orv-app/square/caselist_bg.png'),
    small_pic: contentUrl('orv-app/share-logo.png'),
    case_count: cases.length,
  })),

  'case_collect/caselist': inCollection(({ cases }, fields) => {
    // caseRecord gets no user here, unlike in the square's list, so the rows are the same for
    // everyone.
    const rows = cases.map((one) => ({
      ...caseRecord(one),
      univrank_news: `QS世界排名第${one.programme.university.qs}`,
    }));
    return pageOf(rows, fields);
  }),
};
