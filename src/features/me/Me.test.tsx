/*
 * Runs the Me screen against a table of answers by request path, on a fixed clock. `open` signs in
 * a student, or a guest with null, and then draws the screen. A test changes `server` before that
 * or between two steps, and the next request gets the new answer. From there the tests follow what
 * is shown, what is sent and where a tap leads.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import type { MeMenuEntry } from '#/api/records/app';
import type { FollowedSchool } from '#/api/records/home';
import { createStores } from '#/app/createStores';
import { MeiqiaModule } from '#/core/native/modules';
import { stores, type UserInfo } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { drawScreens } from '#test/drawScreens';
import { wait } from '#test/steps';
import { Me } from './Me';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const LIST = 'app/focus/frontend/Index/chooseFollowList';
const COUNT = 'app/focus/frontend/Index/followCountMajorByUninv';
const FOLLOW = 'focus/frontend/Index/follow';
const MENU = 'v1/user/index_v2';

const STUDENT = { id_guest: 7, token: 'xiaoman', nicker: '小满' };

/**
 * The first school and its second programme share the id 12, so an id alone doesn't say which of
 * them is meant.
 */
const SCHOOLS: FollowedSchool[] = [
  {
    id: 12,
    name: 'A&B学院',
    count_majors: 9,
    majors: [
      { id: 31, major_name: '金融学' },
      { id: 12, major_name: '会计学' },
    ],
  },
  { id: 13, name: '海湾大学', count_majors: 4, majors: [] },
];

const entry = (module_id: number, name: string, url: string, need_login = 0): MeMenuEntry => ({
  module_id,
  name,
  url,
  need_login,
});

/**
 * Read anew at each request, so a change applies from the next one on.
 */
let server: Record<string, { code: number; message?: string; data?: unknown }>;

/**
 * Finds the button by its accessible name and fails when there is none. The wait lets the answers
 * arrive before the test looks again.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(0);
};
/**
 * The store is changed in an action, as MobX wants it, and inside `act`, so that the screen is
 * drawn again before the test goes on.
 */
const signIn = (info: UserInfo | null) =>
  act(async () =>
    runInAction(() => {
      stores.userStore.info = info;
    }),
  );

async function open(info: UserInfo | null) {
  await signIn(info);
  drawScreens({ me: Me });
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-12T12:00:00+08:00') });
  createStores();
  // The login is replaced, so a guest's tap opens nothing and can be counted.
  jest.spyOn(stores.onePassStore, 'login').mockResolvedValue();
  jest.mocked(newRouteTo).mockClear();
  server = {
    [MENU]: { code: 0, data: { icons: [], menu: [], other: [] } },
    [LIST]: { code: 0, data: SCHOOLS },
    [COUNT]: { code: 0, data: { count: 2 } },
    [FOLLOW]: { code: 0, data: null },
  };
  // The table's entry is spread last, so it may name just a code and gets an empty message and {}
  // as data. A path without an entry is refused with 400.
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(
      async (path) => ({ code: 400, message: '', data: {}, ...server[path] }) as never,
    );
});
afterEach(() => jest.useRealTimers());

test('what a guest gets to by the menu', async () => {
  const icons = [
    entry(1, '积分商城', 'gift'),
    entry(2, '我的收藏', 'collection', 1),
    entry(3, '浏览历史', 'pathar://browsingHistory', 1),
    entry(4, '联系客服', 'pathar://kefu', 1),
  ];
  // The contract entry comes under `other`, which a guest doesn't get to see.
  server[MENU] = { code: 0, data: { icons, menu: [], other: [{ icons: [entry(5, '合同', '')] }] } };
  const show = jest.spyOn(MeiqiaModule, 'show');
  const showIos = jest.spyOn(MeiqiaModule, 'RNOpenMQVC');
  await open(null);
  expect(screen.queryByText('合同')).toBeNull();

  for (const { name } of icons) await press(name ?? '');
  // The mall opens directly and the history goes by the login page. Its target is encoded, %3F for
  // ? and %3D for =, so browsingHistory?type=1 stays one parameter. The favourites go to the
  // one-tap login instead, and customer service opens although its entry asks for a login.
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([
    ['gift'],
    ['login?module_tag=24&redirectUrl=browsingHistory%3Ftype%3D1'],
  ]);
  expect(jest.mocked(stores.onePassStore.login).mock.calls).toEqual([['collection']]);
  // Either native call will do, but there must be exactly one.
  expect(show.mock.calls.length + showIos.mock.calls.length).toBe(1);
});

test('signed clients have five entries of their own, whose dots go when they are tapped', async () => {
  const own = [1, 2, 3, 4, 5, 6].map((id) => entry(id, `服务${id}`, `service${id}`));
  // Just the second entry has a dot, so the label is found once before the tap and not at all
  // after it.
  const other = [{ icons: own.map((one) => ({ ...one, is_show_red: one.module_id === 2 })) }];
  server[MENU] = { code: 0, data: { icons: [], menu: [], other } };
  // Without this entry the request would be refused with 400 like other unknown paths.
  server['v1/readAction'] = { code: 0 };
  await open({ ...STUDENT, isign: 1 });
  expect(screen.getAllByText(/^服务/)).toHaveLength(5);
  expect(screen.getByLabelText('有新内容')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('服务2'));
  await wait(0);
  expect(newRouteTo).toHaveBeenCalledWith('service2');
  expect(screen.queryByLabelText('有新内容')).toBeNull();
});

test('a programme goes alone, a school with its programmes', async () => {
  await open(STUDENT);
  await press('管理');
  await press('移出会计学');
  expect(screen.getByText('确定移出选校清单?')).toBeOnTheScreen();
  await press('狠心移出');
  await wait(1000);
  expect(screen.queryByText('会计学')).toBeNull();
  expect(screen.getByText('金融学')).toBeOnTheScreen();

  await press('移出A&B学院');
  // The 2 is the server's count. The list itself has one programme left under this school by now.
  expect(within(screen.getByText(/移除学校将同时移除其下/)).getByText('2')).toBeOnTheScreen();
  // Cancelling sends nothing: the requests checked below are the two confirmed removals.
  await press('取消');
  await wait(1000);
  expect(screen.getByText('A&B学院')).toBeOnTheScreen();

  await press('移出A&B学院');
  await press('确认移出');
  await wait(1000);
  expect(screen.queryByText('金融学')).toBeNull();
  expect(screen.getByText('海湾大学')).toBeOnTheScreen();
  const given = jest.mocked(post).mock.calls.filter(([path]) => path === FOLLOW);
  // Both removals name the id 12; type 2 is the programme and type 1 the school.
  expect(given.map(([, fields]) => fields)).toEqual([
    { focus_item_id: 12, type: 2, status: 0 },
    { focus_item_id: 12, type: 1, status: 0 },
  ]);
});

test('a refused removal says why and changes nothing', async () => {
  const text = jest.spyOn(toast, 'text');
  server[FOLLOW] = { code: 1, message: '请稍后再试' };
  // The count is refused as well, and the question still opens and can be confirmed.
  server[COUNT] = { code: 400 };
  await open(STUDENT);
  await press('管理');
  await press('移出海湾大学');
  await press('确认移出');
  await wait(1000);
  expect(text.mock.calls).toEqual([['请稍后再试']]);
  expect(screen.getByText('海湾大学')).toBeOnTheScreen();
  // The button still says that managing is under way, so the refusal hasn't ended it.
  expect(screen.getByText('完成')).toBeOnTheScreen();
});

test('the next student sees nothing of the last one', async () => {
  await open(STUDENT);
  expect(screen.getByText('海湾大学')).toBeOnTheScreen();
  // The second student's list is refused, so any school still on the screen would be the first
  // one's.
  server[LIST] = { code: 400 };
  await signIn({ id_guest: 8, token: 'yuanxing' });
  await wait(0);
  expect(screen.queryByText('海湾大学')).toBeNull();
  expect(screen.queryByText('管理')).toBeNull();
});

test('a list that has not come is no empty list', async () => {
  server[LIST] = { code: 400 };
  await open({ ...STUDENT, preference_format: { data: { gpa: '88' } } } as UserInfo);
  expect(screen.queryByText('去选校')).toBeNull();
  server[LIST] = { code: 0, data: [] };
  // The retry brings a list that is really empty, and now the invitation to choose schools
  // appears.
  await press('加载失败，点击重试');
  expect(screen.getByText('去选校')).toBeOnTheScreen();
});

test("a school's name reaches the page of its programmes whole", async () => {
  server[LIST] = { code: 0, data: [{ ...SCHOOLS[0], majors: null }] };
  await open(STUDENT);
  fireEvent.press(screen.getByText(/还没选择专业/));
  // Unencoded, the & in the school's name would end the parameter after the A.
  expect(newRouteTo).toHaveBeenCalledWith(
    `schoolmajorlist?id=12&name=${encodeURIComponent('A&B学院专业列表')}`,
  );
});

test('a page that could not load tries again', async () => {
  server[MENU] = { code: 400 };
  await open(null);
  expect(screen.getByText('加载失败了')).toBeOnTheScreen();
  // The menu is served from now on, so the refresh can bring the guest's page.
  server[MENU] = { code: 0, data: { icons: [], menu: [], other: [] } };
  await press('刷新');
  expect(screen.getByText('点击登录')).toBeOnTheScreen();
});
