/*
 * Runs the list and detail screens against a pretended server, with the real stores and query
 * cache behind them. Each test sets `server` and the signed-in user, opens a screen, lets fake
 * time pass with `wait`, and then checks what is drawn, which requests went out through `post`,
 * and which toasts, routes or copies followed. `beforeEach` renews the stores, cache and server,
 * so no test leans on an earlier one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ReactNode } from 'react';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { queryClient } from '#/core/cache/queryClient';
import { copyText } from '#/core/device/copyText';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { wait } from '#test/steps';
import { InternList } from './InternList';
import { InternshipDetail } from './InternshipDetail';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/core/device/copyText', () => ({ copyText: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const LIST = 'internship/list';
const SHOW = 'internship/show';
/**
 * `isign` decides between the two users: '0' is a student without a contract, true a signed
 * client.
 */
const STUDENT = { id_guest: 1, token: 'a', isign: '0' };
const CLIENT = { id_guest: 2, token: 'b', isign: true };

type Fields = Record<string, unknown>;
/**
 * Answers by path. A test may replace an entry or the whole table halfway, as the mocked `post`
 * looks it up at each call.
 */
let server: Record<string, (fields: Fields) => { code?: number; data?: unknown; delay?: number }>;

const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(0);
};
/**
 * Assigns a new `info` object each time, so even an equal user counts as a replaced record.
 */
const signIn = (info: object | null) =>
  act(async () => void runInAction(() => Object.assign(stores.userStore, { info })));
/**
 * The fields of each request to one path, in the order sent.
 */
const sent = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields as Fields] : []));

/**
 * The `OverlayHost` stands beside the page so that dialogs opened by it, such as the one with 复制,
 * can be found on the screen.
 */
const inApp = (page: ReactNode) => (
  <NavigationContainer>
    {page}
    <OverlayHost />
  </NavigationContainer>
);
const list = (type?: number) =>
  inApp(<InternList route={{ key: 'a', name: 'intern', params: { type } }} />);
const detail = (id: number) =>
  inApp(<InternshipDetail route={{ key: 'a', name: 'interndetail', params: { id } }} />);

/**
 * Signs in before the first render, so the screen never starts with another user. The 10 ms
 * outlast the list's delay of 5.
 */
async function open(page: ReturnType<typeof inApp>, user: object | null) {
  await signIn(user);
  render(page);
  await wait(10);
}

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets the recorded calls but not the implementations, so a test that needs a certain
  // answer has to set it itself.
  jest.clearAllMocks();
  createStores();
  queryClient.clear();
  server = {
    [LIST]: ({ internship_type }) => ({
      delay: 5,
      data: {
        data: [{ id: 1, internship_type, job_name: `岗位${internship_type}` }],
        last_page: 1,
      },
    }),
  };
  jest.mocked(post).mockImplementation(async (path, fields) => {
    // A path without an entry answers with code 0 and empty data; an entry overrides just the
    // parts it names.
    const { delay, ...answer } = server[path]?.(fields as Fields) ?? {};
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    return { code: 0, message: '', data: {}, ...answer } as never;
  });
});
afterEach(() => jest.useRealTimers());
afterAll(() => queryClient.clear());

test("a client's referrals reach nobody else, neither under the gate nor on the way out of it", async () => {
  await open(list(2), CLIENT);
  screen.getByText('岗位2');

  // Neither user may see referrals. The client's list was loaded a moment ago, so these steps
  // prove that it isn't drawn from the cache for somebody else.
  for (const [user, button, address] of [
    [null, '马上登录查看', 'login'],
    [STUDENT, '了解Orvane服务项目', 'serviceV2'],
  ] as const) {
    await signIn(user);
    await press(button);
    expect(newRouteTo).toHaveBeenLastCalledWith(address);
    expect(screen.queryByText('岗位2')).toBeNull();
  }
  // Still the client's one request: the gate must not ask the server on behalf of those it stops.
  expect(sent(LIST)).toHaveLength(1);

  // Type 0 leads out of the gate. The first check comes before the new answer, when a kept card
  // would show.
  screen.rerender(list(0));
  expect(screen.queryByText('岗位2')).toBeNull();
  await wait(10);
  screen.getByText('岗位1');
});

test('the search waits for a pause, forgets what was cleared, and takes the key once', async () => {
  await open(list(), STUDENT);
  const box = screen.getByLabelText('请搜索你感兴趣的实习');
  const type = async (text: string, ms: number) => {
    fireEvent.changeText(box, text);
    await wait(ms);
  };
  await type('金', 499);
  await type('', 600);
  await type('  ', 600);
  await type(' 算法 ', 600);
  await type('法务', 0);
  fireEvent(box, 'submitEditing');
  await type('法务部', 300);
  fireEvent(box, 'submitEditing');
  await wait(10);
  // The first '' is the load on opening. 金 is cleared after 499 ms and blanks count as empty, so
  // neither asks. 算法 goes out trimmed after its pause, and 法务 at once on the key. 法务部, submitted
  // 300 ms later, sends nothing by the end of the test.
  expect(sent(LIST).map(({ keyword }) => keyword)).toEqual(['', '算法', '法务']);
});

test('a refused filter ends in the failure view without the old cards, and 刷新 mends it', async () => {
  await open(list(), CLIENT);
  // Kept so that the same table can come back before 刷新 is pressed.
  const working = server;
  server = { [LIST]: () => ({ code: 1 }) };
  screen.rerender(list(2));
  await wait(8000);
  expect(screen.queryByText('岗位1')).toBeNull();
  server = working;
  await press('刷新');
  await wait(10);
  screen.getByText('岗位2');
});

// The third column says whether the post's sections are drawn, the fourth what the button leads
// to. They are separate: a guest reads a post of way 1 in full but is still sent to the login for
// its address. Ways come as numbers and as strings, and both must count alike.
test.each([
  [1, null, true, 'login'],
  ['2', null, false, 'login'],
  [2, STUDENT, false, '签约学员才可以查看!'],
  ['2', { ...STUDENT, isign: 0 }, false, '签约学员才可以查看!'],
  [1, STUDENT, true, 'hr@a.cn'],
  ['2', CLIENT, true, 'hr@a.cn'],
])('a post of way %p for %j', async (internship_type, user, isOpen, outcome) => {
  const info = jest.spyOn(toast, 'info');
  // The null `session` checks that a gap in the answer doesn't break the drawing.
  server[SHOW] = () => ({ data: { internship_type, post_way: 'hr@a.cn', session: null } });
  await open(detail(1), user);
  expect(screen.queryByText('岗位职责') !== null).toBe(isOpen);

  await press(/^查看投递/);
  if (screen.queryByText('复制')) await press('复制');
  // Routes, toasts and copies are gathered into one list, so the comparison also fails if a second
  // outcome happens beside the expected one.
  const calls = [jest.mocked(newRouteTo), info, jest.mocked(copyText)].flatMap(({ mock }) =>
    mock.calls.map(([text]) => text),
  );
  expect(calls).toEqual([outcome]);
});

test.each([
  [true, 'text', '复制成功'],
  [false, 'error', '复制失败'],
] as const)('a clipboard that answers %s', async (isCopied, kind, text) => {
  const shown = { text: jest.spyOn(toast, 'text'), error: jest.spyOn(toast, 'error') };
  jest.mocked(copyText).mockResolvedValue(isCopied);
  server[SHOW] = () => ({ data: { post_way: 'hr@a.cn' } });
  await open(detail(1), STUDENT);
  await press('查看投递方式');
  await press('复制');
  await wait(300);
  expect(shown[kind]).toHaveBeenCalledWith(text);
  // Together the two toasts may come just once, so success and failure can't both be told.
  expect(shown.text.mock.calls.length + shown.error.mock.calls.length).toBe(1);
});

test('another post keeps nothing of the last, and only another student asks again during a load', async () => {
  const info = jest.spyOn(toast, 'info');
  // Post 2 answers after 900 ms and post 3 after 100, so the answer for the post already left
  // arrives last.
  server[SHOW] = ({ id }) =>
    id === 1
      ? { data: { job_name: '甲', post_way: 'hr@a.cn' } }
      : { delay: id === 2 ? 900 : 100, data: { job_name: `岗位${id}` } };
  await open(detail(1), STUDENT);
  await press('查看投递方式');

  screen.rerender(detail(2));
  screen.rerender(detail(3));
  await signIn({ ...STUDENT });
  await signIn(CLIENT);
  await wait(1000);
  // The copied STUDENT adds no request, as the same question is already under way. CLIENT adds the
  // second 3, because another student may get another answer.
  expect(sent(SHOW).map(({ id }) => id)).toEqual([1, 2, 3, 3]);
  screen.getByText('岗位3');
  // The dialog opened for post 1 must not stay over post 3, which has no address of its own.
  expect(screen.queryByText('复制')).toBeNull();
  await press('查看投递方式');
  expect(info).toHaveBeenCalledWith('暂无投递方式');
});

test('a post that comes with a notice shows both', async () => {
  const error = jest.spyOn(toast, 'error');
  server[SHOW] = () => ({ code: 10001, message: '该岗位已截止', data: { job_name: '甲' } });
  await open(detail(1), STUDENT);
  screen.getByText('甲');
  expect(error).toHaveBeenCalledWith('该岗位已截止');
});
