import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { systemApp } from '#/core/native/systemApp';
import { events } from '#/core/state/events';
import { startSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { wait } from '#test/steps';
import { OverlayHost } from '../layers/OverlayHost';
import type { CollectionType } from './CollectionType';
import { DetailFooter } from './DetailFooter';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const STATUS = 'focus/frontend/Index/getFollowStatus';
const FOLLOW = 'focus/frontend/Index/follow';
const COUNT = 'app/focus/frontend/Index/followCountMajorByUninv';

/** What the server answers. A path that is held answers only when it is let go. */
let server: Record<string, { code: number; message?: string; data?: unknown }>;
let held: Record<string, (() => void)[]>;
let logIn: () => void;
const changes = jest.fn();
const Stack = createNativeStackNavigator();
let navigation: ReturnType<typeof createNavigationContainerRef<Record<string, undefined>>>;
events.on('followStatusChange', changes);

const hold = (path: string) => {
  held[path] = [];
};
const letGo = (path: string) =>
  act(async () => {
    for (const answer of held[path] ?? []) answer();
    delete held[path];
  });
const signIn = (token: string | null) =>
  act(async () =>
    runInAction(() => {
      stores.userStore.info = token ? { id_guest: 5, token } : null;
    }),
  );
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/** The statuses that the server was given. */
const followCalls = () =>
  jest
    .mocked(post)
    .mock.calls.filter(([path]) => path === FOLLOW)
    .map(([, fields]) => fields?.status);

async function open(type: CollectionType = 1, token: string | null = 'xiaoman') {
  await signIn(token);
  navigation = createNavigationContainerRef<Record<string, undefined>>();
  const followRoute = () => stores.popupSchedulerStore.syncRoute(navigation.getCurrentRoute());
  render(
    <>
      <NavigationContainer ref={navigation} onReady={followRoute} onStateChange={followRoute}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="detail">
            {() => <DetailFooter cid={15} collectType={type} />}
          </Stack.Screen>
          <Stack.Screen name="registration">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </>,
  );
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  // Students are asked once to allow notifications; from then on a follow is confirmed by its notice.
  stores.pushStore.notificationFollowPromptHandledThisLaunch = true;
  jest.spyOn(stores.onePassStore, 'login').mockImplementation(async (_target, callBack) => {
    logIn = () => void callBack?.();
  });
  changes.mockClear();
  held = {};
  server = { [STATUS]: { code: 0, data: { is_follow: 0 } }, [FOLLOW]: { code: 0, data: null } };
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path) => {
      const answer = { code: 400, message: '', data: {}, ...server[path] };
      await new Promise<void>((resolve) => (held[path] ? held[path].push(resolve) : resolve()));
      return answer;
    });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['before the server has said whether it is followed', 0, [1]],
  ['after it', 0, [1]],
  ['after it, when it was followed already', 1, []],
])('a guest follows by logging in; the login reports back %s', async (order, is_follow, sent) => {
  await open(1, null);
  await press('关注');
  expect(followCalls()).toEqual([]);

  server[STATUS] = { code: 0, data: { is_follow } };
  hold(STATUS);
  await signIn('xiaoman');
  if (order.startsWith('after')) await letGo(STATUS);
  await act(async () => logIn());
  await letGo(STATUS);

  expect(followCalls()).toEqual(sent);
  expect(screen.getByText('已关注')).toBeOnTheScreen();
  expect(screen.queryAllByText('已加入选校清单')).toHaveLength(sent.length);
  expect(changes).not.toHaveBeenCalled();
});

test('a guest who registers is asked to allow notifications once back on the page', async () => {
  jest.spyOn(systemApp, 'mayNotify').mockResolvedValue(false);
  const { pushStore } = stores;
  pushStore.notificationFollowPromptHandledThisLaunch = false;
  await open(1, null);
  await press('关注');
  act(() => navigation.navigate('registration'));
  await signIn('xiaoman');
  await act(async () => logIn());
  expect(followCalls()).toEqual([1]);
  expect(pushStore.notificationMission.show).toBe(false);

  await act(async () => navigation.goBack());
  expect(pushStore.notificationMission.show).toBe(true);
});

test('what one student follows is not followed for the next', async () => {
  server[STATUS] = { code: 0, data: { is_follow: 1 } };
  await open();
  expect(screen.getByText('已关注')).toBeOnTheScreen();
  await signIn(null);
  expect(screen.getByText('关注')).toBeOnTheScreen();

  await press('关注');
  server[STATUS] = { code: 400 };
  await signIn('xiaoman');
  await act(async () => logIn());
  await signIn(null);
  server[STATUS] = { code: 0, data: { is_follow: 0 } };
  await signIn('another');
  expect(followCalls()).toEqual([]);
});

test('two quick presses follow once, and an older answer of the server changes nothing', async () => {
  hold(STATUS);
  await open(10);
  hold(FOLLOW);
  await press('收藏');
  await press('收藏');
  await letGo(FOLLOW);
  await letGo(STATUS);
  expect(followCalls()).toEqual([1]);
  expect(screen.getByText('已收藏')).toBeOnTheScreen();
  expect(changes.mock.calls).toEqual([[{ id: 15, type: 10, isFollow: true }]]);
  await wait(3000);
  expect(screen.queryByText('收藏成功')).toBeNull();
});

test('a refusal is told, and the next press tries again', async () => {
  const error = jest.spyOn(toast, 'error');
  server[FOLLOW] = { code: 1, message: '清单已满' };
  await open();
  await press('关注');
  await press('关注');
  expect(error.mock.calls).toEqual([['清单已满'], ['清单已满']]);
  expect(screen.getByText('关注')).toBeOnTheScreen();
  expect(changes).not.toHaveBeenCalled();
});

test('a school is given up together with its programmes, whose number may come late', async () => {
  server[STATUS] = { code: 0, data: { is_follow: 1 } };
  server[COUNT] = { code: 0, data: { count: 3 } };
  hold(COUNT);
  await open();
  await press('已关注');
  await wait(100);
  expect(screen.getByText(/移除学校将同时移除其下\s专业，确认移除？/)).toBeOnTheScreen();
  await letGo(COUNT);
  expect(screen.getByText(/移除学校将同时移除其下3\s个专业，确认移除？/)).toBeOnTheScreen();
  await press('取消');
  await wait(500);
  expect(followCalls()).toEqual([]);

  hold(COUNT);
  await press('已关注');
  await wait(100);
  await press('确认移出');
  expect(followCalls()).toEqual([0]);
  expect(screen.getByText('已移出选校清单')).toBeOnTheScreen();
  expect(screen.getByText('关注')).toBeOnTheScreen();
  await letGo(COUNT);
  expect(followCalls()).toEqual([0]);
});

test.each([0, 100])(
  '%d ms after the tap, a question stays off the page that is opened',
  async (ms) => {
    server[STATUS] = { code: 0, data: { is_follow: 1 } };
    hold(COUNT);
    await open();
    await press('已关注');
    await wait(ms);
    await act(async () => navigation.navigate('registration'));
    await wait(500);
    expect(screen.queryByText('移出选校清单?')).toBeNull();
    await act(async () => navigation.goBack());
    await press('已关注');
    await wait(100);
    expect(screen.getByText('移出选校清单?')).toBeOnTheScreen();
  },
);

test('a follow that is answered after a logout is told to nobody', async () => {
  await open();
  hold(FOLLOW);
  await press('关注');
  startSession();
  await signIn('another');
  await letGo(FOLLOW);
  expect(changes).not.toHaveBeenCalled();
  expect(screen.queryByText('已加入选校清单')).toBeNull();
});

test.each<[string, CollectionType, CollectionType, boolean, string]>([
  ['a programme that went with its school', 2, 1, false, '关注'],
  ['a school that came with its programme', 1, 2, true, '已关注'],
])('%s shows it', async (_what, type, changed, isFollow, words) => {
  server[STATUS] = { code: 0, data: { is_follow: Number(!isFollow) } };
  await open(type);
  server[STATUS] = { code: 0, data: { is_follow: Number(isFollow) } };
  await act(async () => events.emit('followStatusChange', { id: 1, type: changed, isFollow }));
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test('it hears of changes elsewhere, whether ids are texts or numbers', async () => {
  await open(2);
  const tell = (type: string) =>
    act(async () => events.emit('followStatusChange', { id: '15', type, isFollow: true }));
  await tell('1');
  expect(screen.getByText('关注')).toBeOnTheScreen();
  await tell('2');
  expect(screen.getByText('已关注')).toBeOnTheScreen();
});

test('a status without data counts as not followed', async () => {
  server[STATUS] = { code: 0, data: null };
  await open();
  await press('关注');
  expect(followCalls()).toEqual([1]);
});
