/*
 * Plays the login page through its visible texts on fake timers and checks which requests leave,
 * which toasts appear and which screens end up open. The replaced post looks its reply up in
 * answers by full path and holds it back by delay, so a test sets these two before the request
 * they should shape. openLogin puts the page on top of a blank tab, and logIn and openCaptcha
 * bring it to a known state. What post was called with is read back through asked, which filters
 * and shortens the record.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PageNames } from '#/api/analytics/ids';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { UMShareModule } from '#/core/native/modules';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { authorisedWechat } from '../binding/authoriseWechat';
import { OnePassStore } from '../gate/OnePassStore';
import { scriptedKit } from '../gate/scriptedKit';
import { LoginPage } from './LoginPage';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const RECORD = { id_guest: 7, token: 'new' };
const Blank = () => null;

const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

/** What the login screen asks the server for. */
const LOGIN_PATHS = /signin|verifyphonelogin|captcha|wxlogin/;
/**
 * Builds a new list on each call, with calls outside the login left out and the path shortened:
 * 'v1/user/signin' becomes 'signin'. A call without fields counts as {}.
 */
const asked = () =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) =>
      LOGIN_PATHS.test(path) ? [[path.replace('v1/user/', ''), fields ?? {}] as const] : [],
    );
/**
 * Keyed by full path and spread over a default reply of code 400, so a path that a test does not
 * fill in is refused.
 */
let answers: Record<string, object>;
let delay: number;

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

async function openLogin(params: object = {}, kit?: ReturnType<typeof scriptedKit>) {
  // Must come before the page mounts, since OtherLogins reads the carrier once on mounting.
  stores.onePassStore = new OnePassStore(kit?.kit);
  drawScreens({
    tab: Blank,
    login: LoginPage,
    webview: Blank,
    bindphonepage: Blank,
    follow: Blank,
  });
  await wait();
  // showClose true releases the back gesture; the tab below gives goBack somewhere to land.
  act(() => navigation.navigate('login', { showClose: true, ...params }));
  await wait();
}

const screens = () => navigation.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  // Emptied in place, because the toast listener above keeps pushing to this same array.
  toasts.length = 0;
  answers = {};
  delay = 0;
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path) => {
      // The delay is read when a request starts, the answer only after the sleep.
      if (delay) await clock.sleep(delay);
      return { code: 400, message: '', data: {}, ...answers[path] };
    });
  stores.appStore.config = { config: { 'login-setup': 1 }, html: {} };
  jest.spyOn(UMShareModule, 'auth').mockImplementation((_platform, answer) => {
    answer(IS_IOS ? 200 : 0, { unionid: 'union', name: '小满', iconurl: 'https://any.test/a' }, '');
  });
});
afterEach(() => jest.useRealTimers());

const MOBILE = '86-13800138000';
const source = { register_url: PageNames.Home, module_tag: 4, promotion_code: '', share_user: '' };

/** Without a carrier an SMS comes at once. */
async function openCaptcha() {
  await press('验证并登录');
  await press('同意并继续');
  expect(asked().splice(0)).toEqual([['captcha/send', { mobile: MOBILE }]]);
  // Taking items out of asked()'s list leaves the mock's own record as it was. This clears the
  // record, so later counts start at zero, and keeps the scripted implementation.
  jest.mocked(post).mockClear();
}

/**
 * A plain toggle: after openCaptcha it withdraws the consent given in the dialog, while in logIn,
 * on a fresh form, the same press gives it.
 */
const untick = () => fireEvent.press(screen.getByRole('checkbox'));

/** What a student can do without having agreed, and the one request that follows. */
test.each<[string, () => Promise<void>, string, object]>([
  [
    'the carrier',
    () => press('验证并登录'),
    'verifyphonelogin',
    { mobile: MOBILE, accessCode: 'proof', ...source },
  ],
  [
    'a password',
    async () => {
      await press('账号密码登录');
      type('请输入密码', 'student1');
      await press('立即登录');
    },
    'signin',
    { mobile: MOBILE, password: 'student1', ...source },
  ],
  [
    'a code',
    async () => {
      await openCaptcha();
      untick();
      type('请输入验证码', '123456');
      await press('立即登录');
    },
    'signin',
    { mobile: MOBILE, captcha: '123456', ...source },
  ],
  [
    'another code',
    async () => {
      await openCaptcha();
      await wait(60_000);
      untick();
      await press('重新获取');
    },
    'captcha/send',
    { mobile: MOBILE },
  ],
  [
    'WeChat',
    async () => {
      fireEvent.press(screen.getByLabelText('微信登录'));
    },
    'wxlogin',
    { unionid: 'union', ...source },
  ],
])('%s waits for the agreement, then follows once', async (_, act, path, fields) => {
  const kit = scriptedKit();
  answers['v1/user/verifyphonelogin'] = { code: 0, data: RECORD };
  await openLogin({ module_tag: 4 }, path === 'verifyphonelogin' ? kit : undefined);
  type('请输入手机号', '13800138000');
  // Here act is the table's function, which hides the imported one.
  await act();
  expect(asked()).toEqual([]);

  await press('同意并继续');
  // Matters to the carrier case; in the others this kit was not handed to the store.
  kit.raise('onVerifyTokenSuccess', '600000', 'proof');
  await wait(1_000);
  expect(asked()).toEqual([[path, fields]]);
  // toEqual ignores the order of keys and passes over undefined ones, so both are checked by
  // comparing the key lists.
  expect(Object.keys(asked()[0]?.[1] ?? {})).toEqual(Object.keys(fields));
});

test('codes come once a minute, also while the student reads the SMS elsewhere', async () => {
  answers['v1/user/captcha/send'] = { code: 0 };
  await openLogin();
  type('请输入手机号', '13800138000');
  await openCaptcha();
  expect(toasts).toEqual(['验证码已发送，请注意查收！']);
  await press('重新获取60s');
  await wait(1_000);
  await press('重新获取59s');
  // The phone halts the app's timers meanwhile.
  jest.setSystemTime(Date.now() + 40_000);
  // setSystemTime moves the clock without firing timers. A count worked out from the time gives 60
  // − 1 − 40 − 1 = 18, while one that took a second off per tick would show 58.
  await wait(1_000);
  await press('重新获取18s');
  expect(asked()).toEqual([]);
  await wait(18_000);
  await press('重新获取');
  expect(asked()).toHaveLength(1);
});

test('the sixth digit submits once, and a refusal leaves everything as it was', async () => {
  answers['v1/user/signin'] = { code: 3, message: '验证码错误' };
  await openLogin();
  type('请输入手机号', '13800138000');
  await openCaptcha();
  type('请输入验证码', '1234567');
  // Pressing at 200 ms comes before the automatic submit, which is due 300 ms after the sixth
  // digit. The single request below shows that the two do not add up.
  await wait(200);
  await press('立即登录');
  await wait(1_000);
  expect(asked()).toHaveLength(1);
  expect(toasts.at(-1)).toBe('验证码错误');
  // The seventh digit was cut off, and the refusal did not empty the field.
  expect(screen.getByDisplayValue('123456')).toBeOnTheScreen();

  // Dropping to five digits first makes the next change a new arrival at six.
  type('请输入验证码', '12345');
  type('请输入验证码', '123457');
  await wait(299);
  expect(asked()).toHaveLength(1);
  await wait(1);
  expect(asked()).toHaveLength(2);
});

/** Logs in by password, the shortest way. */
async function logIn() {
  // The password field exists in this mode only, so the switch comes before typing.
  await press('账号密码登录');
  type('请输入手机号', '13800138000');
  type('请输入密码', 'student1');
  untick();
  await press('立即登录');
  await wait(500);
}

test.each([
  ['a known student', {}, ['tab', 'follow']],
  ['a new one', { new_user: 1 }, ['tab', 'webview']],
])('%s is led on', async (_, flags, opened) => {
  answers['v1/user/signin'] = { code: 0, data: { ...RECORD, ...flags } };
  // Checked inside the callback, to show that the record is stored before the caller hears of the
  // login.
  const callBack = jest.fn(() => expect(stores.userStore.info?.token).toBe('new'));
  await openLogin({ redirectUrl: 'follow', callBack });
  await logIn();
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(screens()).toEqual(opened);
});

test.each([
  [4_000, 1_000],
  [2_000, 4_000],
])('of two logins whose answers take %i and %i ms the newer one counts', async (...delays) => {
  await openLogin();
  jest.mocked(post).mockImplementation(async (path) => {
    // Read before shift and before the sleep, so a token belongs to the order of asking, not of
    // answering. The second login starts about 500 ms after the first: with 4000 and 1000 the
    // older answer comes last, at 4000 against 1500; with 2000 and 4000 it comes first, at 2000
    // against 4500.
    const isFirst = delays.length === 2;
    if (path === 'v1/user/signin') await clock.sleep(delays.shift() ?? 0);
    return { code: 0, message: '', data: { ...RECORD, token: isFirst ? 'first' : 'second' } };
  });
  await logIn();
  expect(screen.getByText('登录中...')).toBeOnTheScreen();
  act(() => navigation.goBack());
  await wait();
  act(() => navigation.navigate('login', { showClose: true }));
  await wait();
  await logIn();
  await wait(5_000);
  expect(stores.userStore.info?.token).toBe('second');
  expect(screens()).toEqual(['tab']);
});

test('who reads the agreement meanwhile is led on afterwards', async () => {
  answers['v1/user/signin'] = { code: 0, data: RECORD };
  await openLogin({ redirectUrl: 'follow' });
  delay = 1_000;
  await logIn();
  await press('《隐私政策》');
  await wait(1_000);
  expect(stores.userStore.info?.token).toBe('new');
  // Signed in, yet the login page stays put while another screen covers it; it gives way to the
  // target once it is on top again.
  expect(screens()).toEqual(['tab', 'login', 'webview']);
  act(() => navigation.goBack());
  await wait();
  expect(screens()).toEqual(['tab', 'follow']);
});

test('a WeChat account without a number gets one first', async () => {
  answers['v1/user/wxlogin'] = { code: 0, data: { bindstatus: 0 } };
  await openLogin({ redirectUrl: 'follow' });
  untick();
  fireEvent.press(screen.getByLabelText('微信登录'));
  await wait();
  expect(screens()).toEqual(['tab', 'login', 'bindphonepage']);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ redirectUrl: 'follow' });
  // The WeChat answer is kept outside the route params, where the binding code can fetch it.
  expect(authorisedWechat()).toMatchObject({ unionid: 'union' });
});
