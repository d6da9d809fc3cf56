/*
 * Tests the fetchers of majorCache against a mocked API: how long an entry stays fresh, how often
 * a failing request is repeated, and what becomes of incomplete course data. Fake timers stand in
 * for the half hour and for the pauses between attempts.
 */
import { api } from '#/api/catalogue';
import { queryClient } from '#/core/cache/queryClient';
import { majorCache } from './majorCache';

jest.mock('#/api/catalogue', () => ({
  api: { getMajrBaseV2: jest.fn(), getMajorCourseList: jest.fn() },
}));

const details = jest.mocked(api.getMajrBaseV2);
const answer = (data: unknown) => ({ code: 0, message: '', data });

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  // The query client is shared by the whole module, so an entry left by one test would answer the
  // next without a request.
  queryClient.clear();
});
afterEach(() => jest.useRealTimers());

test('a programme is asked for once in half an hour, however its id is written', async () => {
  details.mockResolvedValue(answer({ univ_name: '牛津大学' }));
  // Both ids give the same key, and the second call joins the request that is already running.
  await Promise.all([majorCache.detail(123), majorCache.detail('123')]);
  jest.advanceTimersByTime(29 * 60_000);
  expect((await majorCache.detail('123')).data).toEqual({ univ_name: '牛津大学' });
  expect(details).toHaveBeenCalledTimes(1);

  // 29 and 2 minutes make 31, past the 30 for which an entry is fresh.
  jest.advanceTimersByTime(2 * 60_000);
  await majorCache.detail(123);
  expect(details).toHaveBeenCalledTimes(2);
});

test.each([
  [answer(null), '获取专业信息失败'],
  [{ code: 2, message: '已下架', data: {} }, '已下架'],
])('%j is tried four times and ends as a failure', async (sent, message) => {
  details.mockResolvedValue(sent);
  const result = majorCache.detail(1);
  // The attempts start at 0, 1, 3 and 7 seconds, as the pause doubles each time; one millisecond
  // before the seventh second there are three.
  await jest.advanceTimersByTimeAsync(6999);
  expect(details).toHaveBeenCalledTimes(3);
  await jest.advanceTimersByTimeAsync(1);
  expect(await result).toMatchObject({ code: 1, message });
  expect(details).toHaveBeenCalledTimes(4);
});

test.each([null, { course_list: {}, course_statistics: [{ label: null }], directions: null }])(
  'courses %j are empty lists',
  async (data) => {
    jest.mocked(api.getMajorCourseList).mockResolvedValue(answer(data));
    expect((await majorCache.courseList(1)).data).toEqual({
      course_description: '',
      course_list: [],
      course_statistics: [],
      directions: [],
    });
  },
);
