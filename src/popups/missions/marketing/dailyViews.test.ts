/*
 * Checks the daily view counts against the real storage wrapper, with the clock set so that a day
 * can end within a test.
 */
import { appStorage } from '#/core/storage/appStorage';
import { markPopupShown, updateMajorViewCount } from './dailyViews';

const KEY = 'MAJOR_VIEW_RECORD';
const view = (id: number) => updateMajorViewCount(KEY, id);

beforeEach(async () => {
  // Ten minutes before midnight on 1 March, as months count from 0.
  jest.useFakeTimers({ now: new Date(2026, 2, 1, 23, 50) });
  await appStorage.clearAll();
});
afterEach(() => jest.useRealTimers());

test('the fourth view of one programme on one day is enough, until the card has been shown', async () => {
  // The fourth view of 1 is the sixth call. All seven start together, so counting them out of turn
  // would lose views.
  const views = await Promise.all([1, 2, 1, 1, 2, 1, 1].map(view));
  expect(views).toEqual([false, false, false, false, false, true, true]);
  expect(await updateMajorViewCount('CASE_VIEW_RECORD', 1)).toBe(false);

  // At once, as when two pages load together.
  await Promise.all([markPopupShown(KEY), view(2)]);
  expect(await view(1)).toBe(false);
});

test('a card that an earlier version has shown today is not shown again', async () => {
  // With three views stored, the next would be enough; only isOpen holds it back.
  const record = { day: Date.now(), isOpen: false, data: { 1: 3 } };
  await appStorage.setItem(KEY, JSON.stringify(record));
  expect(await view(1)).toBe(false);
});

test('each day begins anew', async () => {
  await Promise.all([1, 1, 1, 1].map(view));
  await markPopupShown(KEY);
  jest.setSystemTime(new Date(2026, 2, 2, 0, 5));
  expect(await Promise.all([1, 1, 1, 1].map(view))).toEqual([false, false, false, true]);
});
