import AsyncStorage from '@react-native-async-storage/async-storage';
import { configure } from 'mobx';
import { post } from '#/api/client/post';
import type { BaseConfig } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { createStores } from '#/app/createStores';
import { markNavigatorAllowed } from '#/app/outside/navigatorAllowed';
import { CacheManager } from '#/core/cache/CacheManager';
import { QUERY_PERSISTENCE_KEY } from '#/core/cache/queryClient';
import * as platform from '#/core/device/platform';
import * as apiHost from '#/core/settings/apiHostReady';
import { config } from '#/core/settings/config';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';

jest.mock('#/api/client/post');
jest.mock('#/core/settings/apiHostReady');
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));

const answer = (data: unknown) => ({ code: 0, message: '', data });

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  await appStorage.setItem('isAgreeAgreement', true);
  jest.mocked(post).mockResolvedValue(answer({}));
  configure({ safeDescriptors: false }); // so that a test can replace an operation
  createStores();
  markNavigatorAllowed();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<keyof AppStore>([
  'setDeviceId',
  'runIosLaunchPermissionFlow',
  'waitAdvertisingIdReady',
  'loadNewUserCreativeConfig',
  'getBaseConfig',
])('a throwing %s keeps nobody out of the app', async (step) => {
  jest.replaceProperty(platform, 'IS_IOS', true);
  jest.replaceProperty(platform, 'IS_ANDROID', false);
  const { appStore } = stores;
  const broken = jest.spyOn(appStore, step as 'init').mockImplementationOnce(() => {
    throw new Error('broken');
  });
  const runs = [appStore.init(), appStore.init()];
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await Promise.all(runs)).toEqual([true, null]);
  expect(broken).toHaveBeenCalled();
  expect(appStore.initialized).toBe('complete');
});

test('every request of a launch goes to the stored host', async () => {
  await appStorage.setItem('apiHost1', 'https://other/');
  const hosts = new Set<string>();
  jest.mocked(post).mockImplementation(async () => {
    hosts.add(globals.API_HOST);
    return answer({});
  });
  void stores.appStore.init();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([...hosts]).toEqual(['https://other/']);
  globals.API_HOST = config.apiBase;
});

test('an iPhone knows its id before the stored student may be asked for', async () => {
  jest.replaceProperty(platform, 'IS_IOS', true);
  jest.replaceProperty(platform, 'IS_ANDROID', false);
  await appStorage.setItem('appDeviceId', 'kept');
  const ready = jest
    .mocked(apiHost.markApiHostReady)
    .mockImplementation(() => DEVICE_INFO.deviceId);
  void stores.appStore.init();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ready).toHaveLastReturnedWith('kept');
});

describe('the configuration', () => {
  const load = async (cached: Partial<BaseConfig> | null, fresh: Partial<BaseConfig>) => {
    if (cached) await CacheManager.set({ key: 'appBaseConfig' }, cached);
    await AsyncStorage.setItem(QUERY_PERSISTENCE_KEY, 'queries');
    let duringRequest = {};
    jest.mocked(post).mockImplementation(async () => {
      duringRequest = { ...stores.appStore.abtest };
      return answer(fresh);
    });
    await stores.appStore.getBaseConfig();
    return {
      duringRequest,
      areQueriesKept: (await AsyncStorage.getItem(QUERY_PERSISTENCE_KEY)) !== null,
    };
  };

  test('the cached one holds until the fresh one comes; a missing group goes back to "a"', async () => {
    const { duringRequest } = await load(
      { abtest: { index: 'b', eval: 'b' } },
      { abtest: { index: 'b' } },
    );
    expect(duringRequest).toMatchObject({ index: 'b', eval: 'b' });
    expect(stores.appStore.abtest).toMatchObject({ index: 'b', eval: 'a' });
    expect(await CacheManager.get({ key: 'appBaseConfig' })).toEqual({ abtest: { index: 'b' } });
  });

  test.each([
    { cached: { t: '7' }, t: 7, areQueriesKept: true },
    { cached: { t: '7' }, t: '8', areQueriesKept: false },
    { cached: null, t: '9', areQueriesKept: false },
  ])('stamp $cached.t, then $t: queries kept $areQueriesKept', async ({ cached, t, ...kept }) => {
    expect(await load(cached, { t })).toMatchObject(kept);
    expect(globals.CACHE_TIME).toBe(String(t));
  });

  test('numbers may come as texts, and texts as numbers', async () => {
    const setEnabled = jest.spyOn(stores.wenjuanPopupStore, 'setEnabled');
    const texts = { 'login-setup': '1', 'show-wenjuan': '1' };
    await load(null, { wx_share_number: '5', config: texts, is_whitelist: 1, online: '0' });
    expect(globals.AB_TEST).toBe('1');
    expect(globals.CONFIG_ONLINE).toBe(false);
    expect(globals.SHARE_WX_USERNAME).toBe(config.miniPrograms['1001'].origin_id);
    expect(setEnabled).toHaveBeenLastCalledWith(true);
    expect(stores.appStore.isReview).toBe(false);

    await load(null, { wx_share_number: '0' });
    expect(globals.SHARE_WX_USERNAME).toBe(config.miniPrograms['1001'].origin_id);
    expect(stores.appStore.isReview).toBe(true);
  });
});
