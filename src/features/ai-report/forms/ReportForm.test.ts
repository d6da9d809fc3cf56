/*
 * Tests ReportForm from pre-fill to report, with the network and the toasts mocked, and the GPA
 * formatter at the end. Most tests open a form filled from a served profile, act on it, and
 * compare the requests sent and the messages shown. Requests are known by the last part of their
 * path, and their order counts. Time is faked, so the lock after a report can be tested to the
 * millisecond.
 */
import { post } from '#/api/client/post';
import { startSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { formatGpaScore } from './formatGpaScore';
import type { FormParams } from './initData';
import { ReportForm } from './ReportForm';

// Jest lifts these calls above the imports, so ReportForm gets the mocks when it loads.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/core/toast/toast', () => ({ toast: { text: jest.fn(), info: jest.fn() } }));

const PROFILE = {
  buniv_id: 6,
  buniv_name: '南京大学',
  bmajor_id: 101,
  bmajor_name: '金融学',
  bmajor_class_id: 1,
  cust_gpa: '86',
};
/**
 * The same ids as in PROFILE, but as strings, the way a route carries them: '6' has to count as
 * the profile's 6. The GPA differs, 80 against 86.
 */
const ROUTE = {
  cust_school_id: '6',
  cust_school_name: '南京大学',
  cust_major_id: '101',
  cust_gpa: '80',
};
/**
 * The checks of school and major, in the order the form sends them; the two requests in REPORT
 * follow once both have passed.
 */
const [SCHOOL, MAJOR] = ['checkcollegeranklib', 'checkmajorclassconfiged'];
const REPORT = ['updateguestinfowithpre', 'generateReportForApp'];

const nameOf = (path: string) => path.split('/').pop();
const sent = () => jest.mocked(post).mock.calls.map(([path]) => nameOf(path));
/**
 * Lists the info toasts before the text ones, whatever their order in time.
 */
const said = () => [toast.info, toast.text].flatMap((kind) => jest.mocked(kind).mock.calls.flat());

/**
 * Answers gpacheck with the profile and other paths with eval_id 9, the id a successful generate()
 * returns. The refused path resolves with code 1 and a message; it does not throw, so this covers
 * refusals by the server and not network errors.
 */
function serve(profile: object, refused?: string) {
  Object.assign(stores, { userStore: { info: { token: 'token' } } });
  jest.mocked(post).mockImplementation(async (path) => {
    if (nameOf(path) === refused) return { code: 1, message: '不行', data: null };
    return { code: 0, message: '', data: nameOf(path) === 'gpacheck' ? profile : { eval_id: 9 } };
  });
}

async function open(profile: object, params: FormParams = {}, refused?: string) {
  serve(profile, refused);
  const form = new ReportForm('请输入GPA分数');
  await form.prefill(params);
  // Forgets the requests of the pre-fill, so sent() starts at the test's own action. mockClear
  // keeps the answers set up by serve; mockReset would drop them.
  jest.mocked(post).mockClear();
  return form;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// The third column shows how far the checks got before the gap was found: a missing major is
// noticed after the school's check, a bad GPA after both.
test.each([
  [{ buniv_name: null }, '请输入本科学校', []],
  [{ buniv_id: '' }, '请选择本科学校', []],
  [{ bmajor_id: null }, '请选择本科专业', [SCHOOL]],
  [{ cust_gpa: '' }, '请输入GPA分数', [SCHOOL, MAJOR]],
  [{ cust_gpa: '9.99' }, '请输入百分制成绩', [SCHOOL, MAJOR]],
])('a profile with %j is neither submitted nor saved', async (lack, message, requests) => {
  const form = await open({ ...PROFILE, ...lack });
  expect(await form.generate()).toBeUndefined();
  expect(form.checkedGuestInfo()).toBeUndefined();
  // Twice the same message: once from generate(), once from checkedGuestInfo(), which sends no
  // requests of its own.
  expect(said()).toEqual([message, message]);
  expect(sent()).toEqual(requests);
});

// The columns are the case's name, changes to the profile, route params, the refused path, the
// expected requests and the expected toasts. Ids that differ from the profile's go straight to the
// report, without the two checks.
test.each([
  ['the profile', {}, {}, undefined, [SCHOOL, MAJOR, ...REPORT], []],
  ['a GPA that is no number', { cust_gpa: '8a' }, {}, undefined, [SCHOOL, MAJOR, ...REPORT], []],
  ["a route with the profile's ids", {}, ROUTE, undefined, [SCHOOL, MAJOR, ...REPORT], []],
  [
    'a route with others',
    {},
    { ...ROUTE, cust_school_id: '7', cust_major_id: '2' },
    undefined,
    REPORT,
    [],
  ],
  [
    'a major without class',
    { bmajor_class_id: null },
    {},
    undefined,
    [SCHOOL],
    ['暂未提供该专业服务，敬请期待！'],
  ],
  ['a refused school', {}, {}, SCHOOL, [SCHOOL], ['不行']],
  ['a refused report', {}, {}, REPORT[1], [SCHOOL, MAJOR, ...REPORT], ['不行']],
])('submitting %s', async (_, profile, params, refused, requests, toasts) => {
  const form = await open({ ...PROFILE, ...profile }, params, refused);
  // A row that expects a toast expects no report id, so the toast column settles both.
  expect(await form.generate()).toBe(toasts.length ? undefined : 9);
  expect(sent()).toEqual(requests);
  expect(said()).toEqual(toasts);
});

// Type 1 is a school and type 2 a major. Picking the very school already set still empties the
// major, while the GPA stays.
test('what the picker hands back is not checked again, and a school clears the major', async () => {
  const form = await open(PROFILE);
  form.takePick({ type: 1, item: { id: 6, college_name: '南京大学' } });
  expect(form.values).toMatchObject({ cust_major_id: '', cust_gpa: '86' });
  form.takePick({ type: 2, item: { major_id: 101, major_name: '金融学' } });
  await form.generate();
  expect(sent()).toEqual(REPORT);
});

// The second of two calls in the same tick gets undefined. After the answer the lock holds at 999
// ms and is gone at 1000, and the attempt made in between doesn't prolong it.
test('one report at a time, from the first check until a second after its answer', async () => {
  const form = await open(PROFILE);
  expect(await Promise.all([form.generate(), form.generate()])).toEqual([9, undefined]);
  jest.advanceTimersByTime(999);
  expect(await form.generate()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(await form.generate()).toBe(9);
});

// The GPA is typed while the profile is still on its way. The school is filled in all the same,
// but 91 must survive both the profile's 86 and the route's 80.
test.each([{}, ROUTE])('a late pre-fill with %j leaves the typed GPA', async (params) => {
  serve(PROFILE);
  const form = new ReportForm('');
  const filled = form.prefill(params);
  form.typeGpa('91');
  await filled;
  expect(form.values).toMatchObject({ cust_school_id: '6', cust_gpa: '91' });
});

// A new session starts between the request and its answer, so the answer belongs to the session
// before and must be dropped.
test("the last student's profile fills nothing", async () => {
  serve(PROFILE);
  const form = new ReportForm('');
  const filled = form.prefill({});
  startSession();
  await filled;
  expect(form.values.cust_school_name).toBe('');
});

// 850 keeps its zero because it has no fraction, 80.05 because the zero isn't at the end. 0 is a
// score, whereas an empty string and null give a dash.
test('a GPA loses the zeros of its fraction only', () => {
  const scores = ['85.00', '85.50', '80.05', 850, 0, '', null].map(formatGpaScore);
  expect(scores).toEqual(['85', '85.5', '80.05', '850', '0', '-', '-']);
});
