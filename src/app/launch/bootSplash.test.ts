import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { type Breadcrumb, crashReporter } from '#/core/crashes/crashReporter';
import * as platform from '#/core/device/platform';
import { RNPatharPushBridge } from '#/core/native/modules';
import { stores, type UserInfo } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { records } from '#/core/touchDiagnostics/records';
import { splashScreen } from './splashScreen';

jest.mock('#/api/client/post');
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));

let startedAt: number;
let isVisible: boolean;
let log: string[];

/** Seconds since the start, and what happened. */
const note = (event: string) => log.push(`${(Date.now() - startedAt) / 1000} ${event}`);

function noteBreadcrumb({ message, data }: Breadcrumb) {
  if (message.startsWith('boot_splash_hidden')) note(`gone: ${data?.close_reason}`);
}

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: [] });
  startedAt = Date.now();
  log = [];
  isVisible = true;
  jest.spyOn(splashScreen, 'isVisible').mockImplementation(() => isVisible);
  jest.spyOn(splashScreen, 'hide').mockImplementation(async () => {
    note('hide');
    isVisible = false;
  });
  crashReporter.attach({
    addBreadcrumb: noteBreadcrumb,
    captureMessage: (text) => note(text),
  });
  createStores();
  stores.userStore.info = { id_guest: 1, token: 'token' } satisfies UserInfo;
  stores.appStore.beginBootSplashLaunch();
});
afterEach(() => {
  crashReporter.attach(null);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const AD = { id: 7, img: 'https://picture', end_time: '2099-01-01 00:00:00' };

/** What the ad's view does one second later. */
const finishImage = (reason: string) => () =>
  setTimeout(() => stores.appStore.hideBootSplashAfterLaunchReady(reason), 1000);

type Row = { name: string; ads: () => unknown; view?: () => void; expected: string[] };

test.each<Row>([
  {
    name: 'no ad',
    ads: () => [],
    expected: ['0 hide', '0 gone: startup_ready_without_landing_ad'],
  },
  {
    name: 'an ad that is over',
    ads: () => [{ ...AD, end_time: '2020-01-01 00:00:00' }],
    expected: ['0 hide', '0 gone: startup_ready_without_landing_ad'],
  },
  {
    name: 'an ad whose picture comes',
    ads: () => [AD],
    view: finishImage('landing_ad_image_loaded'),
    expected: ['1 hide', '1 gone: landing_ad_image_loaded'],
  },
  {
    name: 'an ad whose picture never comes',
    ads: () => [AD],
    expected: ['8 hide', '8 gone: landing_ad_fallback_timeout'],
  },
  {
    name: 'a request that throws',
    ads: () => Promise.reject(new Error('broken')),
    expected: ['0 hide', '0 gone: post_init_failed'],
  },
  {
    name: 'a request that is never answered',
    ads: () => new Promise(() => {}),
    expected: ['3 hide', '3 gone: startup_ready_without_landing_ad'],
  },
])('the splash goes once: $name', async ({ ads, view, expected }) => {
  jest.mocked(post).mockImplementation(async (path) => ({
    code: 0,
    message: '',
    data: path === 'v1/app/ads/landing' ? await ads() : [],
  }));
  void stores.appStore.postInit();
  view?.();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(log).toEqual(expected);
  expect(stores.appStore.adShow).toBe(false);
});

test('a splash that no launch takes away goes after ten seconds', async () => {
  await jest.advanceTimersByTimeAsync(30_000);
  expect(log).toEqual([
    '10 boot_splash_close_timeout',
    '10 hide',
    '10 gone: startup_timeout',
    '10 boot_splash_closed_after_timeout',
  ]);
});

test('the type of a pop-up is a number, however it comes', async () => {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: { type: '1' } });
  await stores.appStore.postInit();
  expect(stores.appStore.popup).toEqual({ type: 1 });
});

test('an ad shows once on a device', async () => {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: [AD] });
  await stores.appStore.postInit();
  expect(stores.appStore).toMatchObject({ adShow: true, ad: AD });
  stores.appStore.closeFullScreenAd();
  await stores.appStore.postInit();
  expect(stores.appStore.adShow).toBe(false);
});

test('no ad covers a page that the student has begun to use', async () => {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: [AD] });
  const touches = jest.replaceProperty(records, 'pageTouches', { at: 1, count: 1 });
  await stores.appStore.postInit();
  touches.restore();
  expect(stores.appStore.adShow).toBe(false);
});

test('requests at the same time are one; that of an older launch leaves the new one alone', async () => {
  const { appStore } = stores;
  jest.spyOn(splashScreen, 'hide').mockImplementation(async () => {
    note('hide');
    await new Promise((resolve) => setTimeout(resolve, 1000));
  });
  const answers = ['first', 'second'].map((reason) =>
    appStore.hideBootSplashAfterLaunchReady(reason),
  );
  await jest.advanceTimersByTimeAsync(1000);
  expect(await Promise.all(answers)).toEqual([true, true]);
  expect(log).toEqual(['0 hide', '1 gone: first']);

  appStore.beginBootSplashLaunch();
  const older = appStore.hideBootSplashAfterLaunchReady('older');
  appStore.beginBootSplashLaunch();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await older).toBe(true);
  expect(appStore.bootSplashHidden).toBe(false);
  expect(log.slice(2)).toEqual(['1 hide']);
});

test('a hide that fails is reported and tried again at the next request', async () => {
  jest.spyOn(splashScreen, 'hide').mockRejectedValueOnce(new Error('busy'));
  expect(await stores.appStore.hideBootSplashAfterLaunchReady('first')).toBe(false);
  expect(await stores.appStore.hideBootSplashAfterLaunchReady('second')).toBe(true);
  expect(log).toEqual(['0 boot_splash_hide_failed', '0 hide', '0 gone: second']);
});

test('an iPhone asks for one thing after the other, and for the network until it is allowed', async () => {
  jest.replaceProperty(platform, 'IS_IOS', true);
  jest.replaceProperty(platform, 'IS_ANDROID', false);
  jest.spyOn(RNPatharPushBridge, 'waitNetworkPermissionReady').mockImplementation(async () => {
    note('network');
    return { allowed: Date.now() - startedAt > 500, timedOut: true };
  });
  jest.spyOn(RNPatharPushBridge, 'requestTrackingAuthorization').mockImplementation(async () => {
    note('tracking');
    throw new Error('refused');
  });
  jest
    .spyOn(RNPatharPushBridge, 'registerPushAuthorization')
    .mockImplementation(() => void note('notifications'));

  void stores.appStore.hideBootSplashAfterLaunchReady('ready');
  await jest.advanceTimersByTimeAsync(5000);
  expect(log).toEqual([
    '0 network',
    '0.3 network',
    '0.6 network',
    '0.6 tracking',
    '0.6 hide',
    '0.6 gone: ready',
    '1.2 notifications',
  ]);
});
