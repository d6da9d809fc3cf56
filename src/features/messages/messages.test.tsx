/*
 * Drives the message centre and the single category page from taps down to the requests they send.
 * The post function is replaced by a lookup in the server table, whose entries the tests exchange
 * while a page is open. Time is faked, so delayed answers come in an exact order that wait
 * controls. Stores and table are built anew before each test, and the shared query cache is
 * cleared after it, since otherwise lists of one test would be served in the next.
 */
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { createRef, type ReactNode } from 'react';
import { FlatList } from 'react-native';
import { ClickTypes, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { queryClient } from '#/core/cache/queryClient';
import { stores } from '#/core/state/stores';
import { loadingToast, toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { MsgCenter } from './MsgCenter';
import { NotifyMsg } from './NotifyMsg';
import { msgCenterKeys } from './queries';

// Jest hoists these mocks above the imports, so the pages already load with them.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const CATEGORIES = 'msg/catelistV2';
const LIST = 'msg/showlist';
const MARK = 'msg/show';
const MARK_ALL = 'msg/totalRead';
const ENTER = 'app/msg/recordMsgCenterEnter';
const STUDENT = { id_guest: 1, token: 'a' };

type Fields = Record<string, unknown>;
type Answer = { code?: number; data?: unknown; delay?: number };
/**
 * Answers by path. What an entry returns is laid over a successful envelope, so { code: 1 } is a
 * refusal, and a path without an entry succeeds with empty data.
 */
let server: Record<string, (fields: Fields) => Answer>;

/**
 * The asynchronous variant also lets promise callbacks run between the timers, which the chain
 * from request to render needs.
 */
const wait = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};
/**
 * Replaces the profile in one MobX action; null makes the student a guest.
 */
const signIn = async (info: object | null) => {
  await act(async () => void runInAction(() => Object.assign(stores.userStore, { info })));
  await wait();
};
/**
 * The fields of each request to one path, in the order sent.
 */
const sent = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields as Fields] : []));
const marks = () => screen.queryAllByText('NEW').length;
const list = () => screen.UNSAFE_getByType(FlatList).props;
/**
 * Nothing scrolls in a test, so the handler of the list is called directly.
 */
const reachEnd = async () => {
  act(() => void list().onEndReached());
  await wait();
};

/**
 * Unread and openable unless the given fields, spread last, say otherwise.
 */
const notice = (id: number, fields: Fields = {}) => ({
  id_notice: id,
  title_notice: `消息${id}`,
  url_notice: `univ?id=${id}`,
  is_new: true,
  msg_type: 2,
  ...fields,
});
/**
 * One message per page, numbered like the page: page 2 holds only 消息2. The last page comes as
 * text.
 */
const pages = ({ page }: Fields) => ({
  data: { data: [notice(Number(page))], current_page: page, last_page: '3' },
});
/**
 * Without is_read it counts as unread, and its group has no heading.
 */
const COLLEGE = {
  read_id: 1,
  title: '开放申请',
  cate_id: 1424,
  items: [{ title: null, child: [{ title: '金融学', link: 'major?id=1' }] }],
};

const Stack = createNativeStackNavigator();
/**
 * Lets a test put the cover screen over the page and take it away again.
 */
const navigator = createRef<NavigationContainerRef<{ cover: undefined }>>();
const Cover = () => null;
const inApp = (page: ReactNode) => (
  <NavigationContainer ref={navigator}>
    <Stack.Navigator>
      <Stack.Screen name="page">{() => page}</Stack.Screen>
      <Stack.Screen name="cover" component={Cover} />
    </Stack.Navigator>
    <OverlayHost />
  </NavigationContainer>
);
const centre = (type?: string) =>
  inApp(<MsgCenter route={{ key: 'a', name: 'msgcenter', params: { pageId: 11, type } }} />);
/**
 * Each call makes a new params object, so a rerender with the same type still looks like a new
 * push.
 */
const single = (type?: string) =>
  inApp(<NotifyMsg route={{ key: 'a', name: 'notifyMsg', params: { type } }} />);

/**
 * The sign-in comes before the render, so the first render already knows the student.
 */
async function open(page: ReturnType<typeof inApp>, user: object | null = STUDENT) {
  await signIn(user);
  render(page);
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  // Must come before the spies below, which it would otherwise remove.
  jest.restoreAllMocks();
  jest.clearAllMocks();
  jest.spyOn(toast, 'text');
  jest.spyOn(toast, 'error');
  createStores();
  server = {
    [CATEGORIES]: () => ({
      data: [
        { type: 5, name: '系统', read_point: true },
        { type: '7', name: '院校', read_point: true },
      ],
    }),
    [LIST]: pages,
    'notice/msg/index': () => ({ data: { data: [COLLEGE], last_page: 1 } }),
  };
  // The table is read at the moment of the request: a later change of an entry doesn't affect an
  // answer already under way.
  jest.mocked(post).mockImplementation(async (path, fields) => {
    const { delay, ...answer } = server[path]?.(fields as Fields) ?? {};
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    return { code: 0, message: '', data: {}, ...answer } as never;
  });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

describe.each([
  ['the centre', centre],
  ['a single category', single],
])('%s', (_, page) => {
  test('a tap is recorded, marks what is unread and opens the address', async () => {
    const data = [
      notice(1),
      notice(2, { is_new: false }),
      notice(3, { url_notice: null }),
      notice(4),
      notice(5, { is_expire: true }),
    ];
    server[LIST] = () => ({ data: { data, last_page: 1 } });
    server[MARK] = ({ id }) => ({ code: id === 4 ? 1 : 0 });
    await open(page('2'));
    // Messages 1, 3 and 4. The second has been read, and the expired fifth shows no mark although
    // its is_new is true.
    expect(marks()).toBe(3);

    // The first message is tapped twice: the second tap is recorded and opens the address again,
    // but sends no further mark.
    for (const id of [1, 1, 2, 3, 4, 5]) await press(`消息${id}`);
    const taps = jest
      .mocked(sendAnylysisData)
      .mock.calls.map(([event]) => event)
      .filter(({ button_id }) => button_id === ClickTypes.MsgDetail);
    expect(taps.map(({ related_id }) => related_id)).toEqual([1, 1, 2, 3, 4]);
    // The second was read before and the fifth is expired, so neither is sent.
    expect(sent(MARK)).toEqual([{ id: 1 }, { id: 3 }, { id: 4 }]);
    // The third has no address and brings the toast checked below instead.
    expect(jest.mocked(newRouteTo).mock.calls.flat()).toEqual(
      [1, 1, 2, 4].map((id) => `univ?id=${id}`),
    );
    expect(jest.mocked(toast.text).mock.calls).toEqual([['消息路径不存在']]);
    // The server refused the fourth, so its mark stays; 1 and 3 have lost theirs.
    expect(marks()).toBe(1);
  });

  test('a mark that answers late changes nothing for the next student', async () => {
    // Half a second is enough for the next student to sign in and load a list with a message of
    // the same id.
    server[MARK] = () => ({ delay: 500 });
    await open(page());
    await press('消息1');
    act(() => stores.userStore.logout());
    await signIn({ id_guest: 2, token: 'b' });
    await wait(500);
    expect(marks()).toBe(1);
  });
});

test.each([
  [CATEGORIES, '获取消息分类失败'],
  [LIST, '获取消息列表失败'],
])('a refusal of %s shows, and 刷新 loads both', async (path, text) => {
  // A copy, because the next line changes the table itself.
  const good = { ...server };
  server[path] = () => ({ code: 1 });
  // 'many' is no number, so the centre falls back to category 5, as the request below shows.
  await open(centre('many'));
  expect(screen.queryByText(/系统|消息1/)).toBeNull();
  expect(jest.mocked(toast.error).mock.calls).toEqual([[text]]);

  server = good;
  jest.mocked(post).mockClear();
  await press('刷新');
  // Only one of the two was refused, yet both are requested again.
  expect(sent(CATEGORIES)).toHaveLength(1);
  expect(sent(LIST)).toEqual([{ type: 5, page: 1, page_size: 20 }]);
  screen.getByText('消息1');
});

test('a mark reaches its own list, whichever tab or page has come meanwhile, and leaves it as old as it was', async () => {
  await open(centre());
  await reachEnd();
  server[MARK] = () => ({ delay: 100 });
  // The mark is answered after 100 ms, the third page after 300. That page is asked for while 消息2
  // still counts as unread, so its answer could bring the old state back.
  server[LIST] = (fields) => ({ ...pages(fields), delay: 300 });
  await press('消息2');
  await reachEnd();
  await wait(300);
  screen.getByText('消息3');
  // Messages 1 and 3; the second stays read after the page has arrived.
  expect(marks()).toBe(2);

  // The type is given as text here and as a number by the page; both lead to the same key.
  const age = () => queryClient.getQueryState(msgCenterKeys.list(1, '5'))?.dataUpdatedAt;
  const loadedAt = age();
  await press('消息1');
  // Changes the tab before the mark for 消息1 is answered, so the answer has to find a list that is
  // no longer shown.
  await press('院校');
  await wait(100);
  // This is the unread college message.
  expect(marks()).toBe(1);
  await press('金融学');
  expect(sent('notice/msg/read')).toEqual([{ read_id: 1 }]);
  expect(marks()).toBe(0);

  // Only a tap clears a point for good.
  screen.getByLabelText('有未读消息');
  await press('系统');
  expect(screen.queryByLabelText('有未读消息')).toBeNull();
  // Only 消息3 is left, so the mark for 消息1 did reach its list.
  expect(marks()).toBe(1);
  // An unchanged time shows that patching didn't make the list count as freshly loaded.
  expect(age()).toBe(loadedAt);
});

test('marking all runs once, reaches every list and reloads only the categories', async () => {
  const markAll = async () => {
    // The pause lets the confirmation come up before it is answered.
    fireEvent.press(screen.getByLabelText('清除未读'));
    await wait(500);
    await press('确定');
  };
  await open(centre('7'));
  // Visiting both tabs puts both lists in the cache, which the end of the test relies on.
  await press('系统');
  server[MARK_ALL] = () => ({ code: 1 });
  await markAll();
  expect(toast.error).toHaveBeenCalledWith('设置全部消息已读失败');
  expect(marks()).toBe(1);

  jest.mocked(post).mockClear();
  server[MARK_ALL] = () => ({ delay: 2000 });
  await markAll();
  // The first request takes two seconds, so this second confirmation falls into it and must send
  // nothing.
  await markAll();
  await wait(2000);
  expect(marks()).toBe(0);
  await press('院校');
  screen.getByText('金融学');
  expect(marks()).toBe(0);
  // One request to mark all and one for the categories: the college list was corrected in the
  // cache, without loading it again.
  expect(jest.mocked(post).mock.calls.map(([path]) => path)).toEqual([MARK_ALL, CATEGORIES]);
});

test('a guest is asked to log in, but only while the centre is in front', async () => {
  await open(centre(), null);
  screen.getByText('登录提示');
  expect(sent(CATEGORIES)).toEqual([]);
  await press('确定');
  // On iOS the login opens 600 ms after the confirmation.
  await wait(600);
  expect(newRouteTo).toHaveBeenCalledWith('login');

  act(() => stores.userStore.setNewBadge(3));
  await signIn(STUDENT);
  // Same token with another profile field, so the entry is recorded only once.
  await signIn({ ...STUDENT, nicker: '小李' });
  screen.getByText('消息1');
  expect(stores.userStore.new_badge).toBe(0);
  expect(sent(ENTER)).toHaveLength(1);

  act(() => navigator.current?.navigate('cover'));
  // The token goes while another screen covers the centre, so the prompt waits until the way back.
  await signIn(null);
  await wait(500);
  expect(screen.queryByText('登录提示')).toBeNull();
  act(() => navigator.current?.goBack());
  await wait();
  screen.getByText('登录提示');
  act(() => navigator.current?.navigate('cover'));
  await wait(500);
  expect(screen.queryByText('登录提示')).toBeNull();
});

// The type stays 6, so only the new params object can cause the restart, seen as a second request
// for page 1.
test('a push whose page is open already starts it from the first page', async () => {
  await open(single('6'));
  await reachEnd();
  screen.getByText('消息2');
  screen.rerender(single('6'));
  await wait();
  expect(screen.queryByText('消息2')).toBeNull();
  expect(sent(LIST).map(({ page }) => page)).toEqual([1, 2, 1]);
});

test('a pull overtakes a further page, another category both, and the indicator goes with the screen', async () => {
  await open(single('6'));
  // Page 2 takes two seconds and page 1 answers at once, so the pull finishes first.
  server[LIST] = (fields) => ({ ...pages(fields), delay: fields.page === 2 ? 2000 : 0 });
  await reachEnd();
  screen.getByText('正在加载更多数据...');
  act(() => list().refreshControl.props.onRefresh());
  await wait();
  await wait(1000);
  expect(loadingToast.shown).toBeNull();
  await wait(1000);
  // The overtaken page 2 is due by now and must not be added to the refreshed list.
  expect(screen.queryByText('消息2')).toBeNull();
  await reachEnd();
  // Reaching the end again asks for page 2, not 3.
  expect(sent(LIST).map(({ page }) => page)).toEqual([1, 2, 1, 2]);

  server[LIST] = () => ({ code: 1 });
  // Changes the category while page 2 of the old one is under way. Neither its messages nor a
  // second toast may appear.
  screen.rerender(single('5'));
  await wait(2000);
  expect(screen.queryByText(/消息\d/)).toBeNull();
  expect(jest.mocked(toast.text).mock.calls).toEqual([['请求失败']]);

  server[LIST] = () => ({ code: 1, delay: 3000 });
  await press('刷新');
  await wait(500);
  expect(loadingToast.shown?.text).toBe('加载中');
  // Removes the page while its request is still running.
  screen.rerender(inApp(null));
  await wait(1000);
  expect(loadingToast.shown).toBeNull();
  await wait(2000);
  // The refusal arrives after the page has gone and brings no further toast.
  expect(toast.text).toHaveBeenCalledTimes(1);
});
