import AsyncStorage from '@react-native-async-storage/async-storage';
import { post } from '#/api/client/post';
import type { MeMenuEntry } from '#/api/records/app';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const entry = (module_id: number, is_show_red = true): MeMenuEntry => ({ module_id, is_show_red });
const MENU = {
  menu: [entry(1), entry(2, false)],
  icons: [entry(3)],
  other: [{ icons: [entry(4), entry(1)] }],
  ad: [],
  booth_adviser: null,
};

const serverAnswers = (code: number, data: unknown = {}) =>
  jest.mocked(post).mockResolvedValue({ code, message: '', data });

beforeEach(async () => {
  await AsyncStorage.clear();
  createStores();
});

test('menus show from the cache without a network, and an error only where nothing is held', async () => {
  serverAnswers(400);
  await stores.appStore.getMenu();
  expect(stores.appStore.initStatus).toBe('error');

  serverAnswers(0, MENU);
  await stores.appStore.getMenu(true);
  createStores();
  serverAnswers(400);
  await stores.appStore.getMenu();
  expect(stores.appStore).toMatchObject({ initStatus: 'success', bottomBarDots: { me: 4 } });
});

test('menus that were asked for by another student change nothing', async () => {
  serverAnswers(0, MENU);
  const loading = stores.appStore.getMenu(true);
  void stores.userStore.updateUser({ id_guest: 2, token: 't' });
  await loading;
  expect(stores.appStore.menu).toEqual([]);
});

test('a red dot goes when the server has taken note, from the list that it was in', async () => {
  serverAnswers(0, MENU);
  const { appStore } = stores;
  await appStore.getMenu(true);
  serverAnswers(1);
  await appStore.closeRedDot(entry(4), 1, 0);
  expect(appStore.bottomBarDots.me).toBe(4);
  serverAnswers(0);
  await appStore.closeRedDot(entry(4), 1, 0);
  expect(appStore.bottomBarDots.me).toBe(3);
  expect(appStore.other[0]?.icons.map(({ is_show_red }) => is_show_red)).toEqual([false, true]);
});
