/*
 * Checks the saved preferences, the school-selection reports and the case cards by calling the
 * handlers in `families` directly, without a server. Requests are made through `as`, which ties
 * them to one user. Tests that write register a number of their own, so that what one saves can't
 * change another's result, and the rest read existing accounts through `findUser`. Where a test
 * makes a report, the answer with its id is passed on as the fields of the next request.
 */
import { CASES } from '../data/cases.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { type Fields, Refusal } from '../family.ts';
import { findUser, register, type User } from '../students/users.ts';
import { families } from './index.ts';

/**
 * The user is fixed first and the path given later. `T` is only a cast: nothing checks the
 * answer's shape, and an unknown path gives undefined instead of throwing.
 */
const as =
  (user?: User) =>
  <T = Record<string, unknown>>(path: string, fields: Fields = {}) =>
    families[path]?.({ fields, user, headers: new Headers() }) as T;

const BACKGROUND = {
  bachelor_school_id: '6',
  buniv_name: '南京大学',
  bachelor_major_id: '101',
  bmajor_name: '金融学',
  gpa: '85',
};

// The saves go through three paths, and the reads through three more, so a path with a store of
// its own would show up here.
test('each save changes its own fields of the one record that all read', () => {
  const user = register('13511110001');
  const ask = as(user);
  ask('preference/create', { id_clss: '0,102' });
  ask('updateguestinfowithpre', { update_force: '1', ...BACKGROUND });
  // This second save sends 70, but 85 is expected further down: with `update_force` '1', a grade
  // that is already there must stay.
  ask('updateguestinfowithpre', { update_force: '1', ...BACKGROUND, gpa: '70' });
  ask('v2/case_square/save_preference', { intention_area: '7,0', other_forward_country: '80' });
  // A grade that isn't a number is refused. The checks that follow also show that the refused save
  // left the earlier fields alone.
  expect(ask('v2/case_square/save_preference', { gpa: '8a' })).toBeInstanceOf(Refusal);

  expect(ask('v2/case_square/getmydashboard').data).toEqual(user.info.preference_format?.data);
  // The zeros sent in '0,102' and '7,0' must be gone: only 102 is kept, and the area's title names
  // one region.
  expect(user.info.preference_format?.data).toMatchObject({
    id_clss: '102',
    id_clss_title: '会计',
    intention_area_title: '英国',
    other_forward_country_title: '荷兰',
  });
  expect(ask('mini/v2/major/gpacheck')).toMatchObject({ bmajor_class_id: 1, cust_gpa: '85' });
  // This save brings a college only, so area 7 from the earlier save must still be there
  // afterwards.
  ask('updateguestinfowithpre', { update_force: '2', college_id: '1', college_name: '清华大学' });
  expect(ask('preference/getPreference')).toMatchObject({ college_id: 1, areas: [{ id: 7 }] });
});

// Before a report is made the check answers with an empty object, and afterwards with the same id
// as the making did. The detail must give back the major and the grade with both decimals, 85.35.
test('only who made a report has one, and its id tells its background', () => {
  const ask = as(register('13511110002'));
  expect(ask('bachelorEval/checkgenerateReportForApp')).toEqual({});
  const made = ask('bachelorEval/generateReportForApp', { ...BACKGROUND, gpa: '85.35' });
  expect(ask('bachelorEval/checkgenerateReportForApp')).toEqual(made);
  expect(ask('bachelorEval/detail', made)).toMatchObject({ bachelor_major_id: 101, gpa: '85.35' });
});

test.each(['13800000001', '13800000002'])('the numbers of the report of %s agree', (mobile) => {
  const ask = as(findUser(mobile));
  // Gives the three numbers of the summary, one for each gear in the order 1, 2, 3, so that they
  // can be compared with the lists by position.
  const counts = (fields: Fields) =>
    ask<{ major_num: number }[]>('bachelorEval/summary', { eval_id: '1', ...fields }).map(
      ({ major_num }) => major_num,
    );
  // `group_type` '2' counts schools and '1' counts programmes. Each goes with its list and its
  // filter count.
  for (const [group_type, list, count] of [
    ['2', 'colleges', 'collegeFilterCount'],
    ['1', 'majors', 'majorFilterCount'],
  ]) {
    const gears = ['1', '2', '3'].map((level) => ({ eval_id: '1', level }));
    // Three sources must agree for each gear: the summary, the total of the list at that level,
    // and the filter count at that level.
    const totals = gears.map((fields) => ask(`bachelorEval/${list}`, fields).total);
    expect(counts({ group_type })).toEqual(totals);
    expect(gears.map((fields) => ask(`bachelorEval/${count}`, fields))).toEqual(totals);
  }
  // Index 1 is gear 2. Narrowed to one university, the summary must still find programmes there,
  // which shows that it heeds the filter without emptying the gear.
  expect(counts({ group_type: '1', univ_col_id: '7' })[1]).toBeGreaterThan(0);
});

test('a report begins with the subject, and keeps all that another order has', () => {
  const ask = as(findUser('13800000002'));
  type Page = { data: { major_detail_name: string }[]; total: number };
  const rows = (sort: string) => ask<Page>('bachelorEval/majors', { eval_id: '1', sort });
  const first = rows('').data.map(({ major_detail_name }) => major_detail_name);
  const software = HOME_MAJORS.find(({ name }) => name === '软件工程')?.near ?? [];
  // `first` is the expected part here: each direction on the first page must be among those near
  // the subject, though not all near ones need to appear.
  expect(software.map(({ name }) => name)).toEqual(expect.arrayContaining(first));
  expect(first[0]).toBe('软件工程');
  // Another sort may move rows but not drop them, so both totals have to be equal.
  expect(rows('').total).toBe(rows('1').total);
});

test('no report sends a law student to other classes', () => {
  const ask = as(register('13511110005'));
  const law = HOME_MAJORS.find(({ name }) => name === '法学');
  const made = ask('bachelorEval/generateReportForApp', {
    ...BACKGROUND,
    bachelor_major_id: law?.id,
  });
  // The large page size brings up to 400 rows into one answer, so the check reaches well beyond
  // the usual first page.
  const { data } = ask<{ data: { cname_cate: string }[] }>('bachelorEval/majors', {
    ...made,
    page_size: '400',
  });
  expect(new Set(data.map(({ cname_cate }) => cname_cate))).toEqual(new Set(['法学']));
});

test('a weak report opens on schools and programmes within reach', () => {
  const ask = as(register('13511110004'));
  const made = ask('bachelorEval/generateReportForApp', {
    ...BACKGROUND,
    bachelor_school_id: '45',
    gpa: '78',
  });
  for (const list of ['colleges', 'majors']) {
    const { data } = ask<{ data: { success_rate: string }[] }>(`bachelorEval/${list}`, made);
    // `parseInt` reads the leading number of the rate and ignores the text after it. The lowest of
    // the first five must then be at least 25.
    const first = data.slice(0, 5).map(({ success_rate }) => Number.parseInt(success_rate, 10));
    expect(Math.min(...first)).toBeGreaterThanOrEqual(25);
  }
});

test('schools near the subject come first, but by rank in the filter', () => {
  const ask = as(register('13511110003'));
  const strong = { ...BACKGROUND, gpa: '95' };
  const made = ask('bachelorEval/generateReportForApp', strong);
  type School = { id: number; qs_rank: number };
  const schools = (sort?: string) =>
    ask<{ data: School[] }>('bachelorEval/colleges', { ...made, sort, page_size: '100' }).data;
  const near = HOME_MAJORS.find(({ id }) => id === Number(strong.bachelor_major_id))?.near ?? [];
  // Tells for each school, in the order of the list, whether it has a programme in a direction
  // near the subject.
  const isNear = schools().map(({ id }) =>
    PROGRAMMES.some(
      ({ university, direction }) => university.id === id && near.includes(direction),
    ),
  );
  // Sorting the flags with true first must change nothing: [true, true, false] passes, while
  // [true, false, true] doesn't.
  expect(isNear).toEqual([...isNear].sort((one, other) => Number(other) - Number(one)));
  // Both kinds of school must occur. With only one kind, the order check above would hold for any
  // order.
  expect(new Set(isNear).size).toBe(2);

  const { aggregate_data } = ask<{ aggregate_data: { all_univ: School[] } }>(
    'bachelorEval/detail',
    made,
  );
  const ranks = (rows: School[]) => rows.map(({ qs_rank }) => qs_rank);
  // The filter's schools follow the same order as the list under sort 1. Ranks are compared rather
  // than ids, so schools of equal rank may change places.
  expect(ranks(aggregate_data.all_univ)).toEqual(ranks(schools('1')));
});

// Each row holds the scene, the account, what the home university of every case must match, and
// the least number of different grade bands among the cards.
test.each([
  ['same_school', '13800000001', { name: '南京大学' }, 2],
  ['same_rank', '13800000002', { tier: '普通本科' }, 2],
  ['hot', '', {}, 4],
])('the cards of the scene %s agree with their cases', (scene, mobile, home, bands) => {
  const { scene_type, cases } = as(findUser(mobile))<{
    scene_type: string;
    cases: { case_id: number; segment: string; gpa_percent_score?: string }[];
  }>('app/newerPop/cases');
  expect(scene_type).toBe(scene);
  expect(new Set(cases.map(({ segment }) => segment)).size).toBeGreaterThanOrEqual(bands);
  for (const { case_id, gpa_percent_score } of cases) {
    // A card without a grade spreads undefined, which adds nothing, so only its home university is
    // checked. The others must also show the grade of their case.
    expect(CASES.find(({ id }) => id === case_id)).toMatchObject({
      home,
      ...(gpa_percent_score && { gpa: Number(gpa_percent_score) }),
    });
  }
});
