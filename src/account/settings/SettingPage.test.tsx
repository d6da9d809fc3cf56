/*
 * Renders the settings page with real stores and checks which rows it offers, where they lead and
 * what a logout does. `open` prepares the stores and draws the page, and `press` acts on it by a
 * button's name. Requests and navigation are mocked, so a destination is read from the calls to
 * `newRouteTo`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { IS_ANDROID } from '#/core/device/platform';
import { UMShareModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { SettingPage } from './SettingPage';

// Every request succeeds with empty data, so no test depends on a network.
jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn(), navigateReplace() {} }));
jest.mock('#/ui/page/useGoBack', () => ({ useGoBack: () => () => {} }));

const STUDENT = { id_guest: 7, token: 'token' };

/**
 * The order matters: the stores are created anew, then filled, and only then does the page render.
 * `html` holds the addresses that may replace the built-in ones.
 */
function open(info: typeof STUDENT | null, html: object = {}) {
  createStores();
  stores.userStore.info = info;
  stores.appStore.config = { config: {}, html };
  stores.onePassStore.login = jest.fn(async () => {});
  render(
    <NavigationContainer>
      <SettingPage />
      <OverlayHost />
    </NavigationContainer>,
  );
}
/**
 * `getByRole` throws unless exactly one button matches, so a missing row fails the test at the
 * press.
 */
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

/**
 * Rows that are expected on Android alone.
 */
const LEGAL = IS_ANDROID ? ['第三方共享信息清单', '隐私政策', '用户协议'] : [];

test.each([
  ['a guest', null, ['个人信息', '修改密码', '授权管理', ...LEGAL, '关于我们']],
  [
    'a student',
    STUDENT,
    [
      ...['个人信息', '修改密码', '消息设置', '偏好设置', '授权管理', ...LEGAL],
      ...['关于我们', '注销账号', '退出登录'],
    ],
  ],
])('what %s can open', async (_case, info, rows) => {
  open(info);
  // Compares the missing names with an empty list, so a failure says which rows are absent. The
  // count after it catches rows that shouldn't be there.
  expect(rows.filter((name) => !screen.queryByRole('button', { name }))).toEqual([]);
  // And the way back.
  expect(screen.getAllByRole('button')).toHaveLength(rows.length + 1);

  // A guest is sent to log in, and the page that was wanted goes along as the argument.
  await press('个人信息');
  if (info) expect(newRouteTo).toHaveBeenCalledWith('usersetting');
  else expect(stores.onePassStore.login).toHaveBeenCalledWith('usersetting');
});

const OWN = 'https://any.test/page';

type Link = [row: string, html: object, address: string];
const shared = '第三方共享信息清单';
const ANDROID_LINKS: Link[] = [
  [shared, {}, `${config.contentHost}/third_party_shared_list.html?t=20241109`],
  [shared, { 'third-party-shared-list-url': OWN }, OWN],
];

// An empty `url` must fall back to the built-in address just as a missing one does.
test.each<Link>([
  ['关于我们', {}, `${config.shareHost}/about`],
  ['关于我们', { 'setup-about': { url: '' } }, `${config.shareHost}/about`],
  ['关于我们', { 'setup-about': { url: OWN } }, OWN],
  ...(IS_ANDROID ? ANDROID_LINKS : []),
])('%s with %j', async (row, html, address) => {
  open(null, html);
  await press(row);
  expect(newRouteTo).toHaveBeenLastCalledWith(address);
});

test('a logout can be thought over, and reaches the whole app', async () => {
  // Listens before the page is drawn, so no event can slip past.
  const heard = jest.fn();
  const stop = events.on('eventEmitter', heard);
  const deleteOauth = jest.spyOn(UMShareModule, 'deleteOauth');
  open(STUDENT);
  await press('退出登录');
  // Backing out must leave the user record as it was.
  await press('取消');
  expect(stores.userStore.info).toEqual(STUDENT);

  // The dialog has closed, so the row is pressed again to reach the confirmation.
  await press('退出登录');
  await press('退出');
  expect(stores.userStore.info).toBeNull();
  expect(heard).toHaveBeenCalledWith({ type: 'logout', payload: {} });
  // Both attempts are counted here: a single call on Android shows that the cancelled one made
  // none.
  expect(deleteOauth.mock.calls).toEqual(IS_ANDROID ? [[2]] : []);
  expect(newRouteTo).toHaveBeenLastCalledWith('home');
  stop();
});
