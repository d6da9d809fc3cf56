/*
 * Tests the check of a home university on three levels: the hook alone, the section around it with
 * a changing account, and the sentences of gpaAnswer. The API and the toasts are mocked and the
 * timers are fake, so each test decides what the server answers and when. Most hook tests then
 * read the college ids sent to searchUnivListAppFull, as these show which checks were really
 * started and in which order.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import type { UserInfo } from '#/account/types';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { press, wait } from '#test/steps';
import { GpaSection } from './GpaSection';
import { gpaAnswer } from './gpaAnswer';
import { useGpaCheck } from './useGpaCheck';

jest.mock('#/api/catalogue', () => ({
  api: { getSchools: jest.fn(), getUserSchoolInfo: jest.fn(), searchUnivListAppFull: jest.fn() },
}));
jest.mock('#/core/toast/toast', () => ({ toast: { text: jest.fn(), info: jest.fn() } }));

const PEKING = { id: 1, college_name: '北京大学' };
const POSTS = { id: 2, college_name: '北京邮电大学' };
const OWN = { buniv_id: 3, buniv_name: '深圳大学' };
const student = () => ({ token: 'token', id_guest: 5 }) as UserInfo;
const ok = (data: unknown) => ({ code: 0, message: '', data });
const checks = jest.mocked(api.searchUnivListAppFull);
const checkedIds = () => checks.mock.calls.map(([fields]) => fields?.college_id);

/**
 * Renders the hook for programme 7. The default profile names no university, so no check starts by
 * itself and the recorded ids come from the test's own steps. The returned type function sets what
 * the school search will find before it types, then waits for the suggestions.
 */
function open(user: UserInfo | null, profile: object = {}) {
  jest.mocked(api.getUserSchoolInfo).mockResolvedValue(ok(profile));
  const hook = renderHook((who: UserInfo | null) => useGpaCheck(7, who), { initialProps: user });
  const type = async (text: string, found: object[]) => {
    jest.mocked(api.getSchools).mockResolvedValue(ok(found));
    act(() => hook.result.current.type(text));
    await wait(600);
  };
  return { ...hook, type };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // An empty object is a successful answer without matches. Clearing the mocks keeps their
  // implementations, so the defaults are set anew here for each test.
  checks.mockResolvedValue(ok({}));
  jest.mocked(api.getSchools).mockResolvedValue(ok([]));
});
afterEach(() => jest.useRealTimers());

// Typing keeps the id of an earlier pick, which is why the rows with a pick get past the demand to
// choose a school. With suggestions there, an exact name wins among several (id 1) and a single
// suggestion is taken even if the text is only part of its name (id 2); two without an exact match
// are refused.
test.each([
  [false, '', [], '请先填写本科学校', []],
  [false, '北京大学', [PEKING], '请选择本科学校', []],
  [true, '火星', [], '请先选择本科学校', []],
  [true, '北京', [PEKING, POSTS], '请选择本科院校', []],
  [true, '北京大学', [PEKING, POSTS], undefined, [1]],
  [true, '邮电', [POSTS], undefined, [2]],
])('picked before: %s, "%s" with %j', async (hasPicked, text, found, message, ids) => {
  const { result, type } = open(student());
  if (hasPicked) await act(async () => result.current.pick(PEKING));
  // The pick has started a check of its own; forgetting it leaves only those that the search
  // starts.
  checks.mockClear();
  await type(text, found);
  await act(async () => void result.current.search());

  // The hook's own objections go through toast.text and those of resolveSchool through toast.info,
  // so both are gathered. With no toast at all the first entry is undefined, as the last two rows
  // expect.
  const toasts = [toast.text, toast.info].flatMap((kind) => jest.mocked(kind).mock.calls.flat());
  expect(toasts[0]).toBe(message);
  expect(checkedIds()).toEqual(ids);
});

test('a guest logs in to search, but not to pick', async () => {
  const login = jest.fn();
  Object.assign(stores, { onePassStore: { login } });
  const { result, type } = open(null);
  await type('北京', [PEKING, POSTS]);
  act(() => void result.current.search());
  expect(login).toHaveBeenCalledWith('', undefined, { module_tag: 4 });
  // A pick goes straight to the check without looking for a token, while the search above stopped
  // at the login.
  await act(async () => result.current.pick(POSTS));
  expect(checkedIds()).toEqual([2]);
  expect(api.getUserSchoolInfo).not.toHaveBeenCalled();
});

test('after the login the field holds what the guest has typed; the next student finds it empty', async () => {
  const onePassStore = { login: jest.fn() };
  const userStore = observable<{ info: UserInfo | null }>({ info: null });
  Object.assign(stores, { onePassStore, userStore });
  const signIn = async (id_guest: number, profile: object) => {
    jest.mocked(api.getUserSchoolInfo).mockResolvedValue(ok(profile));
    // The new id overrides the 5 that student() brings, and the fresh info object makes the
    // observers render again.
    act(() => runInAction(() => Object.assign(userStore, { info: { ...student(), id_guest } })));
    await wait(600);
  };
  const props = { id: '7', info: {}, postAnalyticsData() {}, openClue() {} };
  render(<GpaSection {...props} />);
  const field = () => screen.getByPlaceholderText('请输入本科学校');

  fireEvent.changeText(field(), '北京');
  press('查询');
  // Pressing search as a guest allows the profile's school to answer after the login. This profile
  // has none, so the typed text stays.
  await signIn(5, {});
  expect(field().props.value).toBe('北京');
  await signIn(6, {});
  expect(field().props.value).toBe('');
  // Student 7 gets a fresh check, and the profile's school 3 starts the only request of the whole
  // test.
  await signIn(7, OWN);
  expect(checkedIds()).toEqual([3]);
});

test('the own school is checked at once, and never again over a chosen one', async () => {
  const { result, rerender } = open(student(), OWN);
  await wait();
  expect(result.current).toMatchObject({ school: { college_name: '深圳大学' }, matches: {} });
  act(() => result.current.chooseAgain());
  // A new user object with the same content runs the profile effect again; the touched flag has to
  // stop it from checking school 3 a second time.
  rerender(student());
  await wait();
  expect(result.current.matches).toBeNull();
  await act(async () => result.current.pick(PEKING));
  rerender(student());
  await wait();
  expect(checkedIds()).toEqual([3, 1]);
});

test('a late answer replaces neither a newer one nor what was typed since', async () => {
  // The first two checks take 900 ms each, later ones answer at once. setTimeout hands its third
  // argument to the resolver.
  const late = () => new Promise<ReturnType<typeof ok>>((end) => setTimeout(end, 900, ok({})));
  checks.mockImplementationOnce(late).mockImplementationOnce(late);
  const { result, type } = open(student(), OWN);
  await wait();
  await type('北', []);
  // 600 ms of typing and these 300 make 900, so the answer about the profile's school has arrived
  // by now and was dropped because of the keystroke.
  await wait(300);
  expect(result.current).toMatchObject({ school: { college_name: '北' }, matches: null });

  act(() => result.current.pick(PEKING));
  // This check answers at once, the one for the school before it only after 900 ms, when its turn
  // is no longer the latest.
  act(() => result.current.pick(POSTS));
  await wait(900);
  expect(result.current.school).toEqual(POSTS);
});

// A score of '0' counts as none, though it is a text. toEqual treats an undefined score like a
// missing one.
test.each([
  [{ can: { total: 1, data: [{ score_require: 85 }] } }, 'S申请U的GPA分数要求为', '85'],
  [
    { can: { total: 1, data: [{ score_require: '0' }] } },
    'S申请U要求: 专业未明确具体学位等级要求，需要联系学校招生办',
    undefined,
  ],
  [{ can: { total: 0 }, cant: { total: 1 } }, 'U不接受S的申请', undefined],
  [{ can: null }, 'U针对S没有明确的list要求', undefined],
])('%j reads %s', (matches, text, score) => {
  expect(gpaAnswer(matches, 'S', 'U')).toEqual({ text, score });
});
