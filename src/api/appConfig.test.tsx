/*
 * Checks how the filter tables are cached, retried and refused, with `post` mocked and time faked.
 * Plain calls and the hook share one query client, so a request by either serves both, and its
 * cache is emptied before each test.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { clearPersistedQueryCache } from '#/core/cache/queryClient';
import { appConfig, useAppConfigCategoryClassQuery } from './appConfig';
import { post } from './client/post';

jest.mock('./client/post', () => ({ post: jest.fn() }));

const TABLE = { code: 0, message: '', data: [{ key: 7, name: '英国' }] };
const REFUSAL = { code: 1, message: '', data: {} };

const requests = () => jest.mocked(post).mock.calls.length;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(post).mockReset().mockResolvedValue(TABLE);
  await clearPersistedQueryCache();
});
afterEach(() => {
  // Without this, the offline row would leave the tests after it offline.
  onlineManager.setOnline(true);
  jest.useRealTimers();
});

test('a table is asked for once in 30 days, or after the cache was emptied', async () => {
  // Both calls start together and share one request.
  const [first, second] = await Promise.all([appConfig.options(), appConfig.options()]);
  expect([first, second]).toEqual([TABLE, TABLE]);
  // One millisecond short of 30 days the table still counts as fresh.
  await pass(30 * 24 * 3_600_000 - 1);
  await appConfig.options();
  expect(requests()).toBe(1);

  await pass(1);
  await appConfig.options();
  expect(requests()).toBe(2);

  await clearPersistedQueryCache();
  await appConfig.options();
  expect(requests()).toBe(3);
});

test.each([
  ['', '获取地区筛选项失败', true],
  ['网络似乎不太稳定，请稍后重试', '网络似乎不太稳定，请稍后重试', false],
])('four tries, also offline, then a refusal: "%s"', async (message, told, isOnline) => {
  onlineManager.setOnline(isOnline);
  jest.mocked(post).mockResolvedValue({ ...REFUSAL, message });
  const answer = appConfig.options();
  // Each pair is a wait and the number of requests made by its end. The pauses before the retries
  // are 1, 2 and 4 seconds, so 999 and 3999 stop just short of one.
  for (const [wait, tries] of [
    [0, 1],
    [999, 1],
    [1, 2],
    [2000, 3],
    [3999, 3],
    [1, 4],
  ] as const) {
    await pass(wait);
    expect(requests()).toBe(tries);
  }
  expect(await answer).toEqual({ code: 1, message: told, data: [] });

  // A refusal isn't kept as data, so the next call asks again.
  jest.mocked(post).mockResolvedValue(TABLE);
  expect(await appConfig.options()).toEqual(TABLE);
});

test('emptying the cache leaves nobody without an answer', async () => {
  // The first request never ends, so only a second one, started when the cache is emptied, can
  // answer both the call and the hook.
  jest.mocked(post).mockReturnValueOnce(new Promise(() => {}));
  const { result } = renderHook(useAppConfigCategoryClassQuery);
  const answer = appConfig.categoryClass();
  await pass(100);
  expect(result.current.isPending).toBe(true);

  await clearPersistedQueryCache();
  await pass(100);
  expect(await answer).toEqual(TABLE);
  expect(result.current.data).toEqual(TABLE);
  expect(requests()).toBe(2);
});

test('a sheet that opens asks again for classes that could not be had', async () => {
  jest.mocked(post).mockResolvedValue(REFUSAL);
  const { result, rerender } = renderHook(useAppConfigCategoryClassQuery, { initialProps: false });
  // Long enough for all four tries, whose pauses add up to 7 seconds.
  await pass(10_000);
  expect(result.current.isError).toBe(true);

  jest.mocked(post).mockResolvedValue(TABLE);
  rerender(true);
  await pass(100);
  expect(result.current.data).toEqual(TABLE);
});
