/*
 * Runs AttributionReporter on fresh stores with a mocked sender, so each test can see what would
 * leave the device and when. The setup supplies a device id, the consent, an advertising id and a
 * click id, which is enough for an Android report; the tests then take away or change one of
 * these. Each test needs its own reporter, because the last reported key and the retry count live
 * in the instance.
 */
import { createStores } from '#/app/createStores';
import * as platform from '#/core/device/platform';
import { OAIDPackageModule, OpenInstallModule } from '#/core/native/modules';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { postAsIs } from '../client/post';
import { AttributionReporter } from './AttributionReporter';

jest.mock('../client/post');
// With __esModule set, the namespace import is this very object, so the iPhone test can replace
// IS_ANDROID on it and the reporter reads the new value.
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));

const sent = jest.mocked(postAsIs);
/**
 * The reporter makes this answer itself when the key is unchanged; no request stands behind it.
 */
const REPORTED = { code: 0, data: null, message: '归因已上报' };
const accepted = { code: 0, data: null, message: '' };

let reporter: AttributionReporter;

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  jest.replaceProperty(DEVICE_INFO, 'deviceId', 'device');
  Object.assign(stores.appStore, { isAgreement: true, oaid: 'oaid', clickid: 'click' });
  // The reset also drops an implementation set by an earlier test, such as the one that refuses
  // every report.
  sent.mockReset().mockResolvedValue(accepted);
  reporter = new AttributionReporter();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the same ids go out once, also for two callers at once; a changed one goes out again', async () => {
  // The first call sets its running promise before the second one starts. The second waits, looks
  // again and finds the same key, which force does not get past.
  const both = Promise.all([reporter.report(false), reporter.report(true)]);
  expect(await both).toEqual([accepted, REPORTED]);
  expect(sent).toHaveBeenCalledTimes(1);
  const [path, fields, headers] = sent.mock.calls[0] ?? [];
  expect(path).toBe('ad/attribute');
  // Joined entries check the order too; a name followed by a bare comma has an empty value.
  expect(Object.entries(fields ?? {}).join(' ')).toBe(
    'device_id,device idfv, idfa, android_id,device package_name,com.halvenor.patharapp caid, oaid,oaid vaid, aaid, asa_token,',
  );
  expect(headers).toMatchObject({ env: 0, androidId: 'device', clickId: 'click', oaid: 'oaid' });

  stores.appStore.clickid = 'another';
  expect(await reporter.report(false)).toEqual(accepted);
});

test('an install code that turns up is kept and reported at once', async () => {
  jest
    .spyOn(OpenInstallModule, 'getChannelData')
    .mockResolvedValue({ channelBindData: '{"t":"K7"}' });
  await reporter.report(false);
  await jest.runAllTimersAsync();
  expect(stores.appStore.promotion_code).toBe('K7');
  // The first report read the empty code before the module answered; the stored code changes the
  // key, so a second one goes out.
  expect(sent.mock.calls.map(([, , headers]) => headers?.promotionCode)).toEqual(['', 'K7']);
});

test('refused reports are repeated after 2, 10 and 30 s; a forced one starts the count again', async () => {
  const started = Date.now();
  const times: number[] = [];
  sent.mockImplementation(async () => {
    times.push((Date.now() - started) / 1000);
    return JSON.parse('{"code":"0"}'); // Only the number is success here.
  });
  await reporter.report(false);
  await jest.advanceTimersByTimeAsync(3000);
  await reporter.report(true);
  await jest.advanceTimersByTimeAsync(600_000);
  // The retry after 2 s is refused and plans one for 12 s, which the forced report at 3 s cancels.
  // Its own retries follow at 3+2, 5+10 and 15+30, and then the delays are used up.
  expect(times).toEqual([0, 2, 3, 5, 15, 45]);
});

test('a phone that never tells its advertising id delays the report by 12 s, then it is left out', async () => {
  stores.appStore.oaid = '';
  const phone = jest
    .spyOn(OAIDPackageModule, 'getDeviceIds')
    .mockReturnValue(new Promise(() => {}));
  const result = jest.fn();
  reporter.report(false).then(result);
  await jest.advanceTimersByTimeAsync(11_999);
  expect(result).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(result).toHaveBeenCalledWith('');
  // A missing id is no failure, so no retry is planned and the next call has to ask the phone
  // again.
  expect(jest.getTimerCount()).toBe(0);

  phone.mockResolvedValue({ oaid: 'late', vaid: '', aaid: 'a' });
  expect(await reporter.report(false)).toEqual(accepted);
  expect(stores.appStore).toMatchObject({ oaid: 'late', vaid: '', aaid: 'a' });
});

test('nothing leaves the device before the consent and without a device id', async () => {
  stores.appStore.isAgreement = false;
  expect(await reporter.report(true)).toBe('');
  stores.appStore.isAgreement = true;
  // The setup replaced this property, so restoreAllMocks also undoes the plain assignment.
  DEVICE_INFO.deviceId = 'unknown';
  expect(await reporter.report(true)).toBe('');
  expect(sent).not.toHaveBeenCalled();
});

test('an iPhone reports by its vendor id alone', async () => {
  jest.replaceProperty(platform, 'IS_ANDROID', false);
  // The advertising id from the setup does not help here: off Android only idfv counts.
  expect(await reporter.report(false)).toBe('');
  stores.appStore.idfv = 'vendor';
  expect(await reporter.report(false)).toEqual(accepted);
  expect(sent.mock.calls[0]?.[1]).toMatchObject({ idfv: 'vendor', android_id: '' });
});
