/*
 * Checks what follows the privacy consent and how the launch waits for an advertising id. The
 * tests are written for both platforms at once: expectations branch on IS_IOS, and answerWith
 * prepares the native modules of both. Fake timers let the waits be measured to the millisecond.
 */
import { NativeModules } from 'react-native';
import { EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { createStores } from '#/app/createStores';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import {
  DouyinModule,
  GDTModule,
  GetuiModule,
  OAIDPackageModule,
  RNPatharPushBridge,
} from '#/core/native/modules';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { appStorage } from '#/core/storage/appStorage';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/api/attribution/reportDy', () => ({ reportDy: jest.fn(async () => '') }));

const ID_MODULE = IS_IOS ? 'GDTModule' : 'OAIDPackageModule';
const NO_ID = { oaid: '', vaid: '', aaid: '' };

let store: AppStore;

/** What the phone says when it is asked for its advertising id. */
function answerWith(answer: 'none' | 'silence' | 'id' | 'error') {
  // The empty value between the two ids must be left out of the joined text, which gives
  // 2024,2025. The Android answer below is that very text, so one expectation fits both phones.
  jest.spyOn(GDTModule, 'getCaid').mockImplementation((tell) => {
    if (answer === 'error') throw new Error('no ids');
    const values = answer === 'id' ? ['2024', '', '2025'] : [''];
    if (answer !== 'silence') tell({ code: 0, data: values.map((value) => ({ value })) });
  });
  jest.spyOn(OAIDPackageModule, 'getIdsValid').mockImplementation(async () => {
    if (answer === 'error') throw new Error('no ids');
    // This promise never settles, so only the time limits of the code under test can end the wait.
    if (answer === 'silence') return new Promise(() => {});
    return answer === 'id' ? { oaid: '2024,2025', vaid: 'v', aaid: 'a' } : NO_ID;
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // An empty object is enough, as the wait only asks whether the module exists.
  NativeModules[ID_MODULE] = {};
  store = createStores().appStore;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  delete NativeModules[ID_MODULE];
});

test('the consent counts, the launch is recorded and the services start, also beside a broken one', async () => {
  // Push starts before Douyin, so Douyin's call count shows that a service that throws does not
  // stop the next one.
  const startPush = jest.spyOn(GetuiModule, 'startPush').mockImplementation(() => {
    throw new Error('push service');
  });
  const initDouyin = jest.spyOn(DouyinModule, 'initDouyin');
  jest
    .spyOn(RNPatharPushBridge, 'DeviceInfo_IOS')
    .mockResolvedValue({ idfv: 'vendor', idfa: 'ad', asaToken: 'token', trackingStatus: 3 });

  expect(await store.setDeviceId('device-4', true)).toBeUndefined();
  // setDeviceId does not wait for the iPhone's device info; this lets it arrive before idfv is
  // compared.
  await jest.advanceTimersByTimeAsync(0);

  expect(store).toMatchObject({
    deviceId: 'device-4',
    isAgreement: true,
    launchAnalyticsReady: true,
  });
  expect([DEVICE_INFO.deviceId, globals.AB_TEST]).toEqual(['device-4', 'b']);
  expect([store.androidid, store.idfv]).toEqual(IS_IOS ? ['', 'vendor'] : ['device-4', '']);
  expect(sendAnylysisData).toHaveBeenCalledWith({
    type: EventTypes.PageEvent,
    page: PageNames.Launch,
  });
  expect(reportDy).toHaveBeenCalled();
  expect([startPush, initDouyin].map(({ mock }) => mock.calls.length)).toEqual(
    IS_IOS ? [0, 0] : [1, 1],
  );
  expect(store.cidPollTimer).not.toBeNull();
});

test('a consent that Android can not store is none', async () => {
  jest.spyOn(appStorage, 'setItem').mockResolvedValue({ status: 500, key: '', value: null });
  // Android leaves before the consent is set, so no launch event is sent. The iPhone stores no
  // consent here and goes on.
  expect(await store.setDeviceId('device-4', true)).toBe(IS_ANDROID ? false : undefined);
  expect(store.isAgreement).toBe(IS_IOS);
  expect(jest.mocked(sendAnylysisData).mock.calls).toHaveLength(IS_IOS ? 1 : 0);
});

// After no id or an error the phone is asked again every 100 ms until 3000 have passed. Silence
// uses up the whole 3000 in one ask, and the pause of 100 ms after it makes 3100.
test.each([
  ['id', true, 0],
  ['none', false, 3000],
  ['silence', false, 3100],
  ['error', false, 3000],
] as const)('the launch waits for an advertising id: %s', async (answer, isKnown, time) => {
  answerWith(answer);
  const started = Date.now();
  const wait = store.waitAdvertisingIdReady().then((ready) => [ready, Date.now() - started]);
  await jest.runAllTimersAsync();
  expect(await wait).toEqual([isKnown, time]);
  expect(IS_IOS ? store.caid : store.oaid).toBe(isKnown ? '2024,2025' : '');
});

test('an id that comes after the launch is kept; without the module there is no wait', async () => {
  answerWith('none');
  const wait = store.waitAdvertisingIdReady();
  await jest.advanceTimersByTimeAsync(1000);
  answerWith('id');
  // The id turns up while the wait is still running, and the next ask, 100 ms on, finds it.
  await jest.advanceTimersByTimeAsync(100);
  expect(await wait).toBe(true);

  store = createStores().appStore;
  answerWith('none');
  delete NativeModules[ID_MODULE];
  // No timer is moved here, so the answer must come without the pause between two asks.
  expect(await store.waitAdvertisingIdReady()).toBe(false);
});
