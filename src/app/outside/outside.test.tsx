/*
 * Drives a freshly created store through simulated native events, links and app-state changes, and
 * checks what reaches the student. The fakes for analytics, notices, the chat, navigation and the
 * login append to one shared list, so comparing it checks content and order together. Each test
 * starts before the launch has ended, on fake timers; those that need a running app call
 * finishLaunch, and others move the clock by hand to hit a time limit. The helpers shape push
 * events as iOS or Android sends them, so the same cases run on either platform.
 */
import { runInAction } from 'mobx';
import { AppState, DeviceEventEmitter, Linking } from 'react-native';
import type { UserStore } from '#/account/user/UserStore';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import { api } from '#/api/catalogue';
import type { AppStore } from '#/app/AppStore';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { openMeiqia } from '#/core/native/openMeiqia';
import { stores } from '#/core/state/stores';
import { hideCard, shownCard } from '#/core/toast/toastCards';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { rewardShare } from '#/navigation/share/shareReward';
import { markNavigatorAllowed, navigatorAllowed } from './navigatorAllowed';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/api/attribution/reportDy', () => ({ reportDy: jest.fn(async () => '') }));
jest.mock('#/navigation/share/shareReward', () => ({ rewardShare: jest.fn() }));
jest.mock('#/core/native/openMeiqia', () => ({ openMeiqia: jest.fn() }));

type Message = { type?: string; extra?: string; title?: string; id_notice?: number };

let store: AppStore;
let changeAppState: (state: 'active' | 'background' | 'inactive') => void;
/** Records, screens and calls, in their order. */
let happened: unknown[];

const encode = (message: Message) => encodeURIComponent(JSON.stringify(message));

/**
 * Advancing by zero lets the promises that the listeners started settle, so a test can check the
 * result right after awaiting this.
 */
const raise = async (name: string, payload?: unknown) => {
  DeviceEventEmitter.emit(name, payload);
  await jest.advanceTimersByTimeAsync(0);
};

const tapPush = (payload: string) =>
  IS_IOS
    ? raise('clickRemoteNotification', { payload })
    : raise('receiveRemoteNotification', { type: 'notificationClicked', payload });

/**
 * Only the iPhone's event carries offLine here, so a push marked "YES" still shows its card on
 * Android.
 */
const receivePush = (payload: string, offLine = 'NO') =>
  raise('receiveRemoteNotification', {
    type: 'payload',
    ...(IS_IOS ? { userInfo: { payload, offLine } } : { payload }),
  });

function showNavigator(active: object = { name: 'home' }) {
  setRootNavigation({
    current: {
      getRootState: () => ({ routes: [active] }),
      navigate: (...args) => happened.push(args),
      goBack() {},
      resetRoot() {},
      dispatch() {},
    },
  });
}

/**
 * The order matters: marking the home tab's records as sent flushes a waiting push at once, and
 * that flush gives up unless the launch flag is set already.
 */
function finishLaunch() {
  markNavigatorAllowed();
  showNavigator();
  runInAction(() => {
    store.launchAnalyticsReady = true;
  });
  store.markHomeAnalyticsReady();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  happened = [];
  // Each test starts a new store, which subscribes again. Without this, the stores of earlier
  // tests would answer the same events and fill the list twice.
  DeviceEventEmitter.removeAllListeners();
  setRootNavigation({ current: null });
  // This flag and the navigation reference live in their modules and outlast a test, so both go
  // back to the state before the launch.
  runInAction(() => navigatorAllowed.set(false));
  hideCard();
  // Keeps the listener so that tests can change the app's state themselves. The spy has to be in
  // place before the store is created and started below.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((name, listener) => {
    if (name === 'change') changeAppState = listener;
    return { remove() {} };
  });
  // openPush doesn't look at the answer, so the page has to open even after this code 400.
  jest.spyOn(api, 'unReadAppMsgNo').mockImplementation(async (fields) => {
    happened.push(fields);
    return { code: 400, message: '', data: {} as never };
  });
  jest.mocked(sendAnylysisData).mockImplementation(async ({ button_id, module_name }) => {
    happened.push([button_id, module_name]);
  });
  jest.mocked(openMeiqia).mockImplementation(async (comment) => {
    happened.push(comment);
  });
  store = createStores().appStore;
  // The last step of opening an address. An address in the list by itself therefore means that it
  // was really opened.
  stores.onePassStore.login = async (url) => {
    happened.push(url);
  };
  // On Android a push shows no card unless the state is active.
  runInAction(() => {
    store.appState = 'active';
  });
  store.start();
});
afterEach(() => jest.useRealTimers());

const ME = ['tab', { screen: 'me' }, { pop: true }];

// An address is trimmed, and a blank one opens nothing. The bare "100%" breaks URI decoding, so
// the payload is then read undecoded. An unknown type or an unreadable text leads to the "me" tab.
test.each<[string, unknown[]]>([
  [encode({ type: 'HTML', extra: ' report ' }), [[ClickTypes.IosMessgeCenter, 'report'], 'report']],
  [encode({ type: 'HTML', extra: ' ' }), []],
  [encode({ type: 'TEXT' }), [['notifyMsg', { type: 6, name: '奖励消息' }]]],
  [
    encode({ type: 'TEXT', id_notice: 7 }),
    [{ id_notice: 7 }, ['notifyMsg', { type: 6, name: '奖励消息' }]],
  ],
  [encode({ type: 'CHAT' }), ['通过个推消息打开']],
  [encode({ type: 'ORDER' }), []],
  [encode({ type: 'new' }), [ME]],
  ['{"type":"HTML","extra":"100%"}', [[ClickTypes.IosMessgeCenter, '100%'], '100%']],
  ['no message', [ME]],
])('the tapped push %s opens its page, also when it starts the app', async (payload, expected) => {
  await tapPush(payload);
  // A minute before the launch ends costs nothing, since the limited retries begin only once the
  // navigator is allowed.
  await jest.advanceTimersByTimeAsync(60_000);
  finishLaunch();
  await jest.advanceTimersByTimeAsync(0);
  expect(happened).toEqual(expected);

  happened = [];
  await tapPush(payload);
  expect(happened).toEqual(expected);
});

// The second tap overwrites the one pending address, so "report" is lost on purpose. The home
// tab's records alone release nothing, even after ten seconds; the address opens once setDeviceId
// has completed the launch side too.
test('a pushed address waits for the records of the launch and the home tab; a newer one replaces it', async () => {
  markNavigatorAllowed();
  showNavigator();
  await tapPush(encode({ type: 'HTML', extra: 'report' }));
  await tapPush(encode({ type: 'HTML', extra: 'univ?id=5' }));
  store.markHomeAnalyticsReady();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(happened).toEqual([]);

  await store.setDeviceId('device-4');
  await jest.advanceTimersByTimeAsync(0);
  expect(happened.slice(-2)).toEqual([[ClickTypes.IosMessgeCenter, 'univ?id=5'], 'univ?id=5']);
  expect(happened).not.toContain('report');
});

// Twelve retries of 250 ms make 3000 ms, counted from the permission and not from the link. A
// navigator that appears at 2999 ms is found by the last check at 3000 ms; one at 3001 ms is too
// late, and the link is dropped.
test.each([
  [2999, ['report']],
  [3001, []],
])('a navigator that comes after %i ms', async (time, expected) => {
  await raise('ulink', 'report');
  await jest.advanceTimersByTimeAsync(60_000);
  markNavigatorAllowed();
  await jest.advanceTimersByTimeAsync(time);
  showNavigator();
  await jest.advanceTimersByTimeAsync(1000);
  expect(happened).toEqual(expected);
});

const INSTALL = { t: 'K7', path: 'univ?id=5' };

// "toString" is a name that plain objects inherit, so it must not pass for a known shortcut. Deep
// links arrive as objects or as JSON text, and the bound data of an installation may be JSON text
// within that text.
test.each<[string, unknown, unknown[]]>([
  ['shortcut', 'course', ['enhance']],
  ['shortcut', 'toString', []],
  ['pathar', 'pathar://report', ['pathar://report']],
  ['deeplink', '{broken', []],
  [
    'deeplink',
    { type: 'douyin', linkUrl: 'app://ad?clickid=c&track_id=d' },
    [[ClickTypes.Deeplink, 'douyin://app://ad?clickid=c&track_id=d']],
  ],
  [
    'deeplink',
    JSON.stringify({
      type: 'openinstall',
      channelCode: 'wx',
      channelBindData: JSON.stringify(INSTALL),
    }),
    [[ClickTypes.Deeplink, `openinstall://wx?${JSON.stringify(INSTALL)}`], 'univ?id=5'],
  ],
])('%s %j', async (name, payload, expected) => {
  finishLaunch();
  await raise(name, payload);
  expect(happened).toEqual(expected);
});

// Both links and the oaidReady event each send a report, which makes three. The installation's
// code replaces "t1", and its missing path opens nothing.
test('what an advertisement carries goes into the next attribution report', async () => {
  await raise('deeplink', { type: 'douyin', linkUrl: 'app://ad?clickid=c&track_id=d' });
  expect(store).toMatchObject({ clickid: 'c', trackid: 'd', promotion_code: 't1' });
  await raise('deeplink', { type: 'openinstall', channelBindData: { t: 'K7' } });
  expect(store.promotion_code).toBe('K7');
  await raise('oaidReady', { oaid: 'o', vaid: 'v' });
  expect(store).toMatchObject({ oaid: 'o', vaid: 'v', aaid: '' });
  expect(jest.mocked(reportDy).mock.calls).toEqual([[true], [true], [true]]);
});

test('the chat counts its messages; a share to Xiaohongshu is confirmed once', async () => {
  for (const name of ['chat', 'xhsshare', 'chat', 'xhsshare']) await raise(name);
  await jest.advanceTimersByTimeAsync(500);
  expect(store).toMatchObject({ chatMessageNum: 2, message: { type: 'CHAT', show: true } });
  expect(rewardShare).toHaveBeenCalledTimes(1);
});

const NEWS = encode({ type: 'HTML', title: '新消息', extra: 'report' });

// The two flags say whether the card shows on Android and on iOS. Only Android holds back a push
// while the app is away or just after a tap, so iOS shows the card in those cases.
test.each<[string, () => Promise<void>, boolean, boolean]>([
  ['in the app', () => receivePush(NEWS), true, true],
  ['sent while the phone was offline', () => receivePush(NEWS, 'YES'), true, false],
  [
    'while the app is away',
    () => {
      changeAppState('background');
      return receivePush(NEWS);
    },
    false,
    true,
  ],
  [
    'tapped just before',
    async () => {
      await tapPush(NEWS);
      await jest.advanceTimersByTimeAsync(4999);
      await receivePush(NEWS);
    },
    false,
    true,
  ],
  [
    'tapped 5 s before',
    async () => {
      await tapPush(NEWS);
      await jest.advanceTimersByTimeAsync(5000);
      await receivePush(NEWS);
    },
    true,
    true,
  ],
])('a push shows a card: %s', async (_, act, onAndroid, onIos) => {
  await act();
  expect(shownCard.get()?.text1).toBe((IS_IOS ? onIos : onAndroid) ? '新消息' : undefined);
});

// The address of a card is not a pending push, so it opens with the card's own click record and
// without the one for tapped notifications.
test('the card leaves after 4 s; a tap on it opens its page', async () => {
  finishLaunch();
  await receivePush(NEWS);
  shownCard.get()?.onPress?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(happened).toEqual([[ClickTypes.OpenPushMessage, 'report'], 'report']);
  expect(shownCard.get()).toBeNull();

  await receivePush(NEWS);
  await jest.advanceTimersByTimeAsync(3999);
  expect(shownCard.get()).not.toBeNull();
  await jest.advanceTimersByTimeAsync(1);
  expect(shownCard.get()).toBeNull();
});

// An object or null is filtered out of the message. The tap is still recorded, with an empty
// address.
test('a card shows texts only, and without an address it opens nothing', async () => {
  finishLaunch();
  await receivePush(JSON.stringify({ type: 'HTML', title: {}, descript: '新消息', extra: null }));
  expect(shownCard.get()).toMatchObject({ text1: undefined, text2: '新消息' });
  shownCard.get()?.onPress?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(happened).toEqual([[ClickTypes.OpenPushMessage, '']]);
});

// Whole seconds count, so 95,900 ms become 95, and the count starts anew on return: 10, not 105.
// "inactive" and "background" in a row make one record.
test('leaving and coming back are recorded, with the page and the seconds between', async () => {
  showNavigator({ name: 'univ', params: { id: '5' } });
  await jest.advanceTimersByTimeAsync(95_900);
  for (const state of ['inactive', 'background', 'active'] as const) changeAppState(state);
  await jest.advanceTimersByTimeAsync(10_000);
  changeAppState('inactive');
  changeAppState('background');
  const page = { module_name: 'univ?id=5' };
  expect(jest.mocked(sendAnylysisData).mock.calls).toMatchObject([
    [{ type: EventTypes.BackgroundEvent, browsing_time: 95, ...page }],
    [{ type: EventTypes.ForegroundEvent, ...page }],
    [{ type: EventTypes.BackgroundEvent, browsing_time: 10, ...page }],
  ]);
  expect(store.appState).toBe('background');
});

// The pair holds running totals: calls right after the return, then after a change to the "me"
// tab. [0, 1] means that the exam put the question off. Ten minutes from 23:55 cross midnight and
// clear is_sign; from 23:45 they end at 23:55 and change nothing.
test.each([
  ['an hour', '2026-03-01T09:00+08:00', 60, 'home', [1, 1], true],
  ['midnight in Beijing', '2026-03-01T23:55+08:00', 10, 'home', [1, 1], false],
  ['ten minutes', '2026-03-01T23:45+08:00', 10, 'home', [0, 0], true],
  ['an hour away from an exam', '2026-03-01T09:00+08:00', 60, 'mockstart', [0, 1], true],
] as const)(
  'after %s: whether the profile is asked for, there and on the next tab',
  (_, time, minutes, name, asked, isSigned) => {
    const { popupSchedulerStore } = stores;
    const ask = jest.fn();
    const userStore = { info: {}, is_sign: true, init: ask } as unknown as UserStore;
    stores.userStore = userStore;
    popupSchedulerStore.syncRoute({ key: name, name });
    jest.setSystemTime(new Date(time));
    changeAppState('inactive');
    changeAppState('background');
    jest.setSystemTime(new Date(time).getTime() + minutes * 60_000);
    changeAppState('active');
    const atOnce = ask.mock.calls.length;
    popupSchedulerStore.syncRoute({ key: 'me', name: 'me' });
    expect([atOnce, ask.mock.calls.length]).toEqual(asked);
    expect(userStore.is_sign).toBe(isSigned);
  },
);

// "二" is dropped because "一" still holds the box. Once that is closed, "三" replaces it in the
// queue, and being replaced must not hide the newer message. Nothing becomes active until the
// store is initialized; blocking then dismisses the popup, which clears the show flag.
test('the message box keeps its message until it closes; a newer one takes the place of a waiting one', () => {
  const scheduler = stores.popupSchedulerStore;
  scheduler.register('message-box', { category: 'function', priority: 1, render: () => null });
  store.pushMessage({ title: '一' });
  store.pushMessage({ title: '二' });
  expect(store.message).toMatchObject({ title: '一', type: 'CHAT', show: true });

  store.onCloseMessage();
  store.pushMessage({ title: '三' });
  expect(scheduler.activeId).toBeNull();
  runInAction(() => {
    store.initialized = 'complete';
  });
  scheduler.refresh();
  expect(scheduler.activePopup?.payload).toMatchObject({ message: { title: '三' } });
  scheduler.setBlocked('share', true);
  expect(store.message.show).toBe(false);
});

test('without the bridge the system hands over the first link and the later ones', async () => {
  // Mocked before the second start, which asks for the first link. Of the two later links, the
  // "exp" address opens nothing.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('pathar://univ?id=5');
  const listen = jest.spyOn(Linking, 'addEventListener');
  store.start();
  finishLaunch();
  await jest.advanceTimersByTimeAsync(0);
  for (const url of ['exp://192.168.1.2:8081', 'pathar://report'])
    listen.mock.lastCall?.[1]({ url });
  await jest.advanceTimersByTimeAsync(0);
  expect(happened).toEqual(['pathar://univ?id=5', 'pathar://report']);
});
