/*
 * Runs the WeChat binding screens inside a small navigator, with `post` mocked and the native
 * sharing module stubbed. A test sets `answer`, has WeChat authorise through the real
 * `authoriseWechat`, opens a stack of screens and presses the buttons a student would. It then
 * compares the sent fields, the toasts, the stored record and the routes that are left. `answer`,
 * `toasts` and the authorised identity live at module level, so they outlast a test unless
 * something resets them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PageNames } from '#/api/analytics/ids';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { UMShareModule } from '#/core/native/modules';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { authoriseWechat } from './authoriseWechat';
import { BindPhonePage } from './BindPhonePage';
import { BindWxPage } from './BindWxPage';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const Blank = () => null;

/**
 * The listener is added once for the whole file and keeps pushing into this array, so it is
 * emptied in place rather than replaced.
 */
const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

const RECORD = { id_guest: 7, token: 'new', bindstatus: 1 };
/**
 * Read when the request is made, so a test has to set it before it presses the confirming button.
 */
let answer: { code: number; message?: string; data?: object };
/**
 * The fields of the posts to one path, in the order of the calls; a post without fields counts as
 * an empty object.
 */
const sent = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields ?? {}] : []));

/**
 * Waits after the press, so that the promises it starts can settle before the next expectation.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

beforeEach(async () => {
  jest.useFakeTimers();
  // The student of the test before.
  await AsyncStorage.clear();
  createStores();
  toasts.length = 0;
  // Other paths are refused with 400. For the binding path the fields of `answer` overlay the
  // defaults, so `{ code: 3 }` arrives as code 3 with an empty message and empty data.
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path) => ({
      code: 400,
      message: '',
      data: {},
      ...(path === 'v1/user/wxbind' && answer),
    }));
});
afterEach(() => jest.useRealTimers());

/** Each entry is a screen, from the bottom to the top. */
async function open(...routes: { name: string; params?: object }[]) {
  drawScreens(
    {
      ...{ tab: Blank, userinfo: Blank, login: Blank, webview: Blank, univ: Blank },
      bindwxpage: BindWxPage,
      bindphonepage: BindPhonePage,
    },
    ...routes,
  );
  await wait();
}

/**
 * Lays the params beside the route's name, so a target can be written flat, as `{ name: 'univ',
 * id: '12' }`.
 */
const shown = () =>
  navigation.getRootState()?.routes.map(({ name, params }) => ({ name, ...params }));

/**
 * The stub answers at once with the platform's success status, so the identity is already there
 * when this returns. Call it before `open`, because the phone screen reads the identity as it
 * mounts.
 */
function authorise() {
  const identity = { unionid: 'union', iconurl: 'https://any.test/a', name: '小满' };
  jest
    .spyOn(UMShareModule, 'auth')
    .mockImplementationOnce((_, tell) => tell(IS_IOS ? 200 : 0, identity, ''));
  authoriseWechat(jest.fn(), jest.fn());
}

/**
 * The number is typed with spaces on purpose: the request is expected to carry it as
 * `86-13800138000`.
 */
async function bind() {
  type('请输入手机号', '138 0013 8000');
  type('请输入验证码', '123456');
  await press('确定');
}

/** The registration can only be left by finishing it. */
const form = (returnUrl: string) => ({
  name: 'webview',
  url: expect.stringMatching(
    new RegExp(`/register-form\\?time=\\d+&returnUrl=${encodeURIComponent(returnUrl)}$`),
  ),
  navBar: 'none',
  gesture: false,
});

// The columns are the title's ending, the redirect, the page id to report, `new_user` and the one
// route that should remain. In the last row there is no redirect, so the form's return address
// comes from the page before the login, here the home tab.
test.each([
  ['nowhere', undefined, PageNames.Home, 0, { name: 'tab', screen: 'home' }],
  ['a tab', 'square', PageNames.CaseSquare, 0, { name: 'tab', screen: 'square' }],
  ['a page', 'univ?id=12', PageNames.Univ, 0, { name: 'univ', id: '12' }],
  ['the registration', 'univ?id=12', PageNames.Univ, 1, form('univ?id=12')],
  ['the registration, from a tab', undefined, PageNames.Home, 1, form('tab?screen=home')],
])(
  'a WeChat login is completed and leads to %s',
  async (_, redirectUrl, page, new_user, target) => {
    answer = { code: 0, data: { ...RECORD, new_user } };
    // Returns the token stored at the moment of the call. The result 'new' thus proves that the
    // record was in the store before the callback ran.
    const callBack = jest.fn(() => stores.userStore.info?.token);
    const identity = { unionid: 'union', avatar: 'https://any.test/a', nicker: '小满' };
    authorise();
    // The `unionid` in the params is a decoy: the request must carry 'union', which came from
    // WeChat.
    await open(
      { name: 'tab' },
      { name: 'login' },
      { name: 'bindphonepage', params: { unionid: 'other', module_tag: 4, redirectUrl, callBack } },
    );
    await bind();

    // The order is part of the request's sign.
    const mobile = '86-13800138000';
    const fields = { mobile, captcha: '123456', ...identity, module_tag: 4, register_url: page };
    // `toEqual` ignores the order of an object's keys, so both sides are compared as lists of
    // entries.
    expect(sent('v1/user/wxbind').map(Object.entries)).toEqual([Object.entries(fields)]);
    expect(callBack.mock.results).toEqual([{ type: 'return', value: 'new' }]);
    expect(shown()).toEqual([target]);
  },
);

test('a signed-in student binds WeChat and stands where it began', async () => {
  answer = { code: 0, data: { ...RECORD, wechat: 1 } };
  // Two answers are queued: the first press is cancelled with -1, the second succeeds.
  const auth = jest.spyOn(UMShareModule, 'auth');
  auth.mockImplementationOnce((_, tell) => tell(-1, {}, 'cancelled'));
  auth.mockImplementationOnce((_, tell) =>
    tell(IS_IOS ? 200 : 0, { unionid: 'union', name: '小满', iconurl: '' }, ''),
  );
  stores.userStore.info = { id_guest: 7, token: 'old', mobile: '13800138000' };
  await open({ name: 'tab' }, { name: 'userinfo' }, { name: 'bindwxpage' });

  await press('绑定微信');
  expect(toasts).toEqual(['绑定失败，请重试']);
  await press('绑定微信');
  // The WeChat screen has been replaced by the phone screen, so it is absent from the stack.
  expect(shown()?.map(({ name }) => name)).toEqual(['tab', 'userinfo', 'bindphonepage']);
  expect(screen.getByDisplayValue('13800138000')).toBeOnTheScreen();

  type('请输入验证码', '123456');
  await press('确定');
  expect(stores.userStore.info).toMatchObject({ token: 'new', wechat: 1 });
  expect(shown()?.map(({ name }) => name)).toEqual(['tab', 'userinfo']);
});

// The last two rows lean on the mock's defaults: an empty message brings the general refusal, and
// code 0 without a token counts as an error.
test.each([
  [{ code: 0, message: '该手机号已绑定', data: { bindstatus: 0 } }, '该手机号已绑定'],
  [{ code: 3, message: '验证码错误' }, '验证码错误'],
  [{ code: 3 }, '非法请求'],
  [{ code: 0 }, '操作错误！'],
])('%j signs nobody in and keeps what was typed', async (refusal, text) => {
  answer = refusal;
  authorise();
  await open({ name: 'tab' }, { name: 'login' }, { name: 'bindphonepage', params: {} });
  await bind();
  expect(toasts).toEqual([text]);
  expect(stores.userStore.info).toBeNull();
  expect(screen.getByDisplayValue('138 0013 8000')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('123456')).toBeOnTheScreen();
});

// Going back unmounts the screen, which forgets the identity. The second opening finds none and
// closes, although its params hold a `unionid`.
test('an authorisation serves one opening, and without one the screen closes', async () => {
  authorise();
  await open({ name: 'tab' }, { name: 'bindphonepage', params: {} });
  await press('返回');
  act(() => navigation.navigate('bindphonepage', { unionid: 'other' }));
  await wait();
  expect(shown()).toEqual([{ name: 'tab' }]);
});
