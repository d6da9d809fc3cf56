/*
 * Runs the analytics gate against app states and device models. Each row holds the answers of both
 * platforms, and the platform of the test run picks the one to compare, so a single run covers one
 * column.
 */
import type { AppStore } from '#/app/AppStore';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { canSendAnalytics } from './canSendAnalytics';

const AGREED = { isAgreement: true, androidid: 'a1' };

// Consent and id count on Android only, so without them iOS stays at true; the OPPO rule holds on
// both.
test.each<[string, Partial<AppStore>, string, { android: boolean; ios: boolean }]>([
  ['consent and id', AGREED, 'Mi 14', { android: true, ios: true }],
  ['no consent', { ...AGREED, isAgreement: false }, 'Mi 14', { android: false, ios: true }],
  ['no id', { ...AGREED, androidid: '' }, 'Mi 14', { android: false, ios: true }],
  ['an unknown id', { ...AGREED, androidid: 'unknown' }, 'Mi 14', { android: false, ios: true }],
  ['OPPO, not configured', AGREED, 'OPPO Find', { android: false, ios: false }],
  [
    'OPPO, under review',
    { ...AGREED, finishConfig: true, isReview: true },
    'OPPO Find',
    { android: false, ios: false },
  ],
  ['OPPO', { ...AGREED, finishConfig: true }, 'OPPO Find', { android: true, ios: true }],
])('%s', (_, state, deviceModel, may) => {
  createStores();
  // Fields that a row leaves out keep the values of the new store, as `finishConfig` does in the
  // first OPPO row.
  Object.assign(stores.appStore, state);
  jest.spyOn(DEVICE_INFO, 'deviceModel', 'get').mockReturnValue(deviceModel);
  expect(canSendAnalytics()).toBe(IS_IOS ? may.ios : may.android);
});
