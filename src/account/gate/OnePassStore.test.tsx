/*
 * Tests the login gate from outside, with a scripted kit as the carrier, a mocked `post` as the
 * server and a clock that moves when told. Navigation, toasts, the callback and login events all
 * land in `happened`, so one comparison checks what took place and in which order. The kit's
 * `calls` and listeners and the modal lock show whether a login is still going on. `beforeEach`
 * renews this shared state; most page tests then start with `openPage` and play the carrier's
 * events with `raise`.
 */
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import type { CarrierEventName } from '#/core/native/RNAliOnepass';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { getGlobalModalLockNames, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { appRouters } from '#/navigation/routes';
import type { UserInfo } from '../types';
import { OnePassStore } from './OnePassStore';
import { scriptedKit } from './scriptedKit';

// Jest lifts these mocks above the imports, so the store and its helpers get them too.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

const RECORD = { id_guest: 7, token: 'new' };
/**
 * Must equal the store's own `LOCK`, which isn't exported.
 */
const LOCK = 'onepass-auth-page';

/** Screens that open, toasts, callbacks and login events, in their order. */
let happened: unknown[];
/**
 * Names of the open screens, the top one last. The navigation state is built from it when asked,
 * so a test may change it after the page has opened.
 */
let below: string[];
let now = Date.now();

/**
 * Nobody is signed in while `info` is null; the gate looks for a token in it.
 */
const userStore = {
  info: null as UserInfo | null,
  async updateUser(record: UserInfo) {
    userStore.info = record;
  },
  setRatingModalVisible() {},
};

const callBack = () => happened.push('callback');
/**
 * Also lets pending promises run. Without an argument it does just that and leaves the clock where
 * it is.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

// Registered once for all tests. The handlers look the variable up when called, so they write to
// the new array that `beforeEach` makes.
events.on('toast', ({ text }) => happened.push(text));
events.on('eventEmitter', ({ type, payload }) => happened.push([type, payload]));

beforeEach(() => {
  // The router drops the same address within a second.
  now += 60_000;
  jest.useFakeTimers({ now });
  createStores();
  happened = [];
  below = ['tab'];
  setRootNavigation({
    current: {
      navigate: (...args) => happened.push(args),
      // Flattens an action to its type and the values of its payload, the form that `push` and the
      // `REPLACE` and `POP` rows expect.
      dispatch: ({ type, payload }) => happened.push([type, ...Object.values(payload ?? {})]),
      getRootState: () => ({
        routes: below.map((name) => ({ name })),
        index: below.length - 1,
        routeNames: appRouters.map(({ name }) => name),
      }),
      goBack() {},
      resetRoot() {},
    },
  });
  // Comes after `createStores`, so that the fake user store has the last word.
  Object.assign(stores, { userStore });
  userStore.info = null;
  jest.mocked(sendAnylysisData).mockClear();
  // The reset also drops one-time answers that an earlier test left unused. By default the one-key
  // login succeeds and other paths get 400.
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path) => ({
      code: path === 'v1/user/onekeylogin' ? 0 : 400,
      message: '',
      data: RECORD,
    }));
});
afterEach(() => jest.useRealTimers());

const phoneLogin = (params: object) => [
  'login',
  { authPageMode: 'full', redirectUrl: undefined, callBack: null, showClose: true, ...params },
  { pop: true },
];
const push = (name: string, params?: object) => ['PUSH', name, params];

describe('the gate', () => {
  const university = push('newuniv', { id: '5' });
  test.each<[string, string | undefined, { force?: true }, unknown[]]>([
    ['guest', 'follow', {}, phoneLogin({ redirectUrl: 'follow' })],
    ['guest', 'searchv2', {}, push('searchv2')],
    ['guest', 'searchv2', { force: true }, phoneLogin({ redirectUrl: 'searchv2' })],
    ['guest', '', {}, phoneLogin({ redirectUrl: '' })],
    ['student', 'univ?id=5', {}, university],
    ['student', 'univ?id=5', { force: true }, university],
    ['student', undefined, {}, phoneLogin({})],
  ])('%s to %p %p', async (who, target, { force = false }, opened) => {
    // An undefined argument takes the constructor's default, `RNAliOnepass`. The phone logins
    // expected here need `startOnePass` to answer false with it.
    const gate = new OnePassStore(undefined);
    userStore.info = who === 'student' ? RECORD : null;
    void gate.login(target, null, {}, true, force);
    await wait(999);
    // 999 ms after the first login this still counts as the same tap and is dropped. It doesn't
    // start the second anew: at 1000 ms the next one passes.
    void gate.login('follow');
    await wait();
    expect(happened).toEqual([opened]);

    await wait(1);
    void gate.login('follow');
    await wait();
    expect(happened).toHaveLength(2);
  });

  test('a clock that was set back keeps nobody out', async () => {
    const gate = new OnePassStore(undefined);
    await gate.login('');
    // The time since the last login is now minus an hour. Were a negative span not let through,
    // the gate would stay shut until the clock had caught up.
    jest.setSystemTime(Date.now() - 3_600_000);
    await gate.login('');
    expect(happened).toHaveLength(2);
  });
});

/** A login whose one-key page is open. */
async function openPage(target?: string, isClick = false, kit = scriptedKit()) {
  const gate = new OnePassStore(kit.kit);
  // Not awaited: the login settles after the page's first event or after ten seconds of silence,
  // and the clock stands still here. `force` makes it log in also for addresses that guests may
  // open.
  void gate.login(target, callBack, { module_tag: 4 }, true, true, isClick);
  await wait();
  return { ...kit, gate };
}

const asked = { redirectUrl: 'follow', callBack, module_tag: 4 };
const SWITCHED = '一键登录失败，已切换验证码登录';

// A login that goes on keeps its lock and both listeners; one that has ended has neither. With the
// same code, 600008, a toast comes just for the student who chose to log in.
test.each<[CarrierEventName, string, boolean, unknown[], string[], boolean]>([
  // event, code, chosen by the student; what happens, what the kit is told, whether the login goes on
  ['onTokenSuccess', '600001', false, [], [], true],
  ['onTokenSuccess', '700002', false, [], [], true],
  ['onTokenSuccess', '700000', false, [], [], false],
  ['onTokenSuccess', 'guide_weixin', false, [], ['quitLoginPage'], false],
  ['onTokenSuccess', 'guide_phone', false, [phoneLogin(asked)], ['quitLoginPage'], false],
  [
    'onTokenSuccess',
    '600002',
    false,
    [phoneLogin(asked)],
    ['hideLoginLoading', 'quitLoginPage'],
    false,
  ],
  ['onTokenSuccess', '600017', false, [SWITCHED, phoneLogin(asked)], ['quitLoginPage'], false],
  ['onTokenFailed', '700000', true, [], [], false],
  [
    'onTokenFailed',
    '600008',
    false,
    [phoneLogin(asked)],
    ['hideLoginLoading', 'quitLoginPage'],
    false,
  ],
  [
    'onTokenFailed',
    '600008',
    true,
    ['请开启移动网络，再使用一键登录', phoneLogin(asked)],
    ['hideLoginLoading', 'quitLoginPage'],
    false,
  ],
  [
    'onTokenFailed',
    '600015',
    true,
    ['请求超时，已切换验证码登录', phoneLogin(asked)],
    ['hideLoginLoading', 'quitLoginPage'],
    false,
  ],
])('%s %s, chosen: %p', async (name, code, isClick, follows, told, goesOn) => {
  const { raise, calls, ...kit } = await openPage('follow', isClick);
  expect(getGlobalModalLockNames()).toEqual([LOCK]);
  // Emptied in place, because the kit goes on writing to this same array. The calls that opened
  // the page are dropped.
  calls.length = 0;
  raise(name, code);
  // Long enough for a delayed close, and for the limit on silence, which must not strike once an
  // event has come.
  await wait(10_000);
  expect(happened).toEqual(follows);
  expect(calls).toEqual(told);
  expect(getGlobalModalLockNames()).toEqual(goesOn ? [LOCK] : []);
  expect(kit.listening()).toHaveLength(goesOn ? 2 : 0);
});

test('who has seen the page is told why it fails', async () => {
  const { raise } = await openPage('follow');
  // This event reports the page as shown and turns `isClick` on, though the login was started
  // without it. Hence the toast below.
  raise('onTokenSuccess', '600001');
  await wait();
  raise('onTokenFailed', '600011');
  await wait();
  expect(happened).toEqual([SWITCHED, phoneLogin(asked)]);
});

const signedIn = ['callback', ['login', RECORD]];
const form = (returnUrl: string) => ({
  url: expect.stringMatching(`/register-form\\?time=\\d+&module_tag=4&returnUrl=${returnUrl}$`),
  navBar: 'none',
  gesture: false,
});

// Without a login screen on top the target is pushed; with one it takes that screen's place, or
// the screen is popped when there is no target. A new account gets the registration form instead.
test.each([
  ['univ?id=5', 0, ['tab'], [push('newuniv', { id: '5' })]],
  ['univ?id=5', 0, ['tab', 'login'], [['REPLACE', 'newuniv', { id: '5' }]]],
  [undefined, 0, ['tab'], []],
  [undefined, 0, ['tab', 'login'], [['POP', 1]]],
  ['univ?id=5', 1, ['tab'], [push('webview', form('univ%3Fid%3D5'))]],
  [undefined, 1, ['tab', 'login'], [['REPLACE', 'webview', form('undefined')]]],
])('a confirmed login to %p, new account: %p, over %p', async (target, isNew, stack, opened) => {
  const { raise, calls, gate, ...kit } = await openPage(target);
  below = stack;
  const record = { ...RECORD, regform_show: isNew };
  // The server refuses the first proof. The page must stay open with its listeners, so that the
  // second proof can still sign the student in.
  jest.mocked(post).mockResolvedValueOnce({ code: 3, message: '已过期', data: {} });
  raise('onTokenSuccess', '600000', 'first');
  await wait();
  expect(calls.at(-1)).toBe('hideLoginLoading');
  expect(happened).toEqual([]);
  // The lock is already free here although the login goes on, unlike after the events that merely
  // show the page.
  expect(getGlobalModalLockNames()).toEqual([]);

  jest.mocked(post).mockResolvedValueOnce({ code: 0, message: '', data: record });
  raise('onTokenSuccess', '600000', 'second');
  await wait();
  const [, fields = {}] = jest.mocked(post).mock.calls[1] ?? [];
  // Entries are compared as arrays to check their order too: the first two with their values, the
  // rest by name.
  expect(Object.entries(fields).slice(0, 2)).toEqual([
    ['accesstoken', 'second'],
    ['channel', 1],
  ]);
  expect(Object.keys(fields).slice(2)).toEqual([
    'register_url',
    'module_tag',
    'promotion_code',
    'share_user',
  ]);
  expect(happened).toEqual([signedIn[0], ['login', record], ...opened]);
  expect(calls.at(-1)).toBe('quitLoginPage');
  expect(kit.listening()).toEqual([]);
  // With this reset the next login starts the carrier afresh.
  expect(gate.hasRequest).toBe(false);
});

test('an answer that comes after that to a newer login signs nobody in', async () => {
  const { raise } = await openPage();
  // Holds for the first request alone. The second gets the default answer at once, so the token
  // `late` arrives three seconds after somebody has signed in and must change nothing.
  jest.mocked(post).mockImplementationOnce(async () => {
    await clock.sleep(3_000);
    return { code: 0, message: '', data: { ...RECORD, token: 'late' } };
  });
  raise('onTokenSuccess', '600000', 'first');
  await wait();
  raise('onTokenSuccess', '600000', 'second');
  await wait(3_000);
  expect(happened).toEqual(signedIn);
});

test('starts at the same time share one', async () => {
  const { kit, calls } = scriptedKit();
  const gate = new OnePassStore(kit);
  // The second call gets the promise of the first. The third, below, finds the kit ready and asks
  // it nothing, so the four steps appear once.
  expect(await Promise.all([gate.startOnePass(), gate.startOnePass()])).toEqual([true, true]);
  expect(await gate.startOnePass()).toBe(true);
  expect(calls).toEqual(['init', 'checkEnvAvailable', 'prefetch', 'getOperatorType']);
});

test('a phone without a carrier logs in by number, and the carrier is asked for again', async () => {
  // The kit starts without trouble but names no carrier. Being ready takes both `hasRequest` and a
  // name, so the next start runs `init` again.
  const { kit, calls } = scriptedKit({}, '');
  const gate = new OnePassStore(kit);
  await gate.login('follow', callBack, { module_tag: 4 });
  expect(happened).toEqual([phoneLogin(asked)]);
  await gate.startOnePass();
  expect(calls.filter((call) => call === 'init')).toHaveLength(2);
});

describe.each(['silent', 'refuse'] as const)('a carrier that answers "%s"', (manner) => {
  test.each(['init', 'getOperatorType', 'setDialogUIConfig', 'onePass'] as const)(
    'to %s sends the student to the phone login',
    async (operation) => {
      const kit = scriptedKit({ [operation]: manner });
      const gate = new OnePassStore(kit.kit);
      void gate.login('follow', callBack, { module_tag: 4 }, true, false, true, 'dialog');
      // One millisecond short of the limit on silence, so nothing may have opened yet. A refusal
      // needs no waiting.
      await wait(manner === 'silent' ? 9_999 : 0);
      expect(happened).toHaveLength(manner === 'silent' ? 0 : 1);
      await wait(2_000);
      expect(happened).toEqual([phoneLogin({ ...asked, authPageMode: 'dialog' })]);
      expect(getGlobalModalLockNames()).toEqual([]);

      // The listeners are gone by now, so even a valid proof can't open a second way in.
      kit.raise('onTokenSuccess', '600000', 'late');
      await wait();
      expect(happened).toHaveLength(1);
    },
  );

  test('when a number is checked is a failure', async () => {
    const { kit, listening } = scriptedKit({ getVerifyToken: manner });
    // The catch is attached at once, before the clock moves, so the rejection never goes
    // unhandled.
    const outcome = new OnePassStore(kit).getVerifyToken().catch(() => 'failed');
    await wait(10_000);
    expect(await outcome).toBe('failed');
    expect(listening()).toEqual([]);
  });
});

test('a page that never tells anything is given up, also by a later login', async () => {
  const { gate, calls } = await openPage('follow');
  await wait(5_000);
  // Takes the place of the first login, whose silence ends five seconds later and must pass
  // unnoticed because `params` is a new object. The second has its own ten seconds, so a single
  // phone login opens, for `me`.
  void gate.login('me', callBack, { module_tag: 4 }, true, true);
  await wait(9_999);
  expect(happened).toEqual([]);
  await wait(1);
  expect(happened).toEqual([phoneLogin({ ...asked, redirectUrl: 'me' })]);
  expect(calls.at(-1)).toBe('quitLoginPage');
});

test.each([
  ['onVerifyTokenSuccess', '600000', { code: '600000', msg: '', token: 'proof' }],
  ['onVerifyTokenSuccess', '600011', 'failed'],
  ['onVerifyTokenFailed', '600011', 'failed'],
] as const)('a checked number: %s %s', async (name, code, result) => {
  const kit = scriptedKit();
  const outcome = new OnePassStore(kit.kit).getVerifyToken().catch(() => 'failed');
  // The start and the check of the phone must be through before the event is raised, or nobody is
  // listening yet.
  await wait();
  kit.raise(name, code, 'proof');
  expect(await outcome).toEqual(result);
  expect(kit.listening()).toEqual([]);
});

test.each([
  ['full', 'a', IS_IOS ? 'setUIConfig' : 'setDialogUIConfig', 366, '认证服务由中国电信提供'],
  ['dialog', 'a', 'setDialogUIConfig', 366, '认证服务由中国电信提供'],
  [
    'dialog',
    'b',
    'setDialogUIConfig',
    IS_IOS ? 366 : 425,
    IS_IOS ? '认证服务由中国电信提供' : '中国电信提供认证服务',
  ],
] as const)('the %s page in group %s', async (mode, group, operation, dialogHeight, sloganText) => {
  globals.AB_TEST = group;
  // iPhones draw no native page over an open layer.
  setGlobalModalLock('share', true);
  const kit = scriptedKit();
  void new OnePassStore(kit.kit).login('', null, {}, false, false, true, mode);
  // On iPhones the store first waits for `closeOpenLayers`, and the page opens at 500 ms.
  // Elsewhere it is open by now and the other layer keeps its lock.
  await wait(499);
  expect(kit.calls.includes('onePass')).toBe(!IS_IOS);
  await wait(1);
  expect(kit.calls.slice(-2)).toEqual([operation, 'onePass']);
  expect(getGlobalModalLockNames()).toEqual(IS_IOS ? [LOCK] : ['share', LOCK]);
  expect(kit.page()).toMatchObject({ dialogHeight, sloganText, hideNavBackItem: true });
});

test('records say what the carrier and the server told, and how the phone was connected', async () => {
  const head = '手机号一键登录';
  const network = '网络-cellular isConnected-true';
  const place = `运营商-中国电信,${network}`;
  // The start breaks off at `prefetch`, before the carrier's name is asked, so the first record
  // has an empty name.
  const { kit } = scriptedKit({ prefetch: 'refuse' });
  await new OnePassStore(kit).startOnePass();

  const { raise } = await openPage('follow');
  // Kept for the first request, which the proof causes; 600001 sends none. The refusal gets a
  // record of its own, right after that of the proof.
  jest.mocked(post).mockResolvedValueOnce({ code: 3, message: '已过期', data: {} });
  raise('onTokenSuccess', '600001');
  await wait();
  raise('onTokenSuccess', '600000', 'proof');
  await wait();
  raise('onTokenFailed', '600015');
  await wait();

  const records = jest.mocked(sendAnylysisData).mock.calls.map(([event]) => event);
  expect(records.map(({ type, module_name }) => [type, module_name])).toEqual([
    [1, `${head}Fail:运营商-,${network},code-600011,msg-prefetch failed`],
    [0, `${head}:全弹窗,code-600001,msg-,${place}`],
    [1, `${head}:全弹窗,code-600000,msg-,${place}`],
    [9, `${head}Fail:全弹窗,接口返回码-3,接口返回信息-已过期`],
    [1, `${head}Fail:全弹窗,code-600015,msg-,${place}`],
  ]);
  expect(records.at(-1)).toMatchObject({ page: 148, button_id: 108, abtest: globals.AB_TEST });
});
