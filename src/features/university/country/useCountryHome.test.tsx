/*
 * Checks the name, status and toasts of useCountryHome for copies on both sides of the half-hour
 * lifetime and for three kinds of answer. Each case stores a copy, moves the fake clock, mounts
 * the hook while the request is held open, and reads the name before and after the answer is let
 * go.
 */
import { act, renderHook } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { CacheManager } from '#/core/cache/CacheManager';
import { toast } from '#/core/toast/toast';
import { useCountryHome } from './useCountryHome';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const NEW = { code: 0, message: '', data: { cname: '新' } };
const REFUSED = { code: 1, message: '繁忙', data: null };
const EMPTY = { code: 0, message: 'ok', data: null };

afterEach(jest.useRealTimers);

// 29 minutes are 1,740,000 ms, inside the lifetime of 1,800,000 ms; 31 minutes are 1,860,000 ms
// and past it.
test.each([
  { minutes: 29, answer: NEW, shown: ['旧', '新'], status: 'success', toasts: [] },
  { minutes: 29, answer: REFUSED, shown: ['旧', '旧'], status: 'success', toasts: [] },
  { minutes: 31, answer: NEW, shown: [undefined, '新'], status: 'success', toasts: [] },
  {
    minutes: 31,
    answer: REFUSED,
    shown: [undefined, undefined],
    status: 'error',
    toasts: [['繁忙']],
  },
  {
    minutes: 31,
    answer: EMPTY,
    shown: [undefined, undefined],
    status: 'error',
    toasts: [['出错了，请重试']],
  },
])(
  'a copy of $minutes minutes and code $answer.code',
  async ({ minutes, answer, shown, status, toasts }) => {
    // The clock must be fake before the copy is stored, so that its age is counted on the clock
    // moved below.
    jest.useFakeTimers();
    const said = jest.spyOn(toast, 'text').mockClear();
    await CacheManager.set({ key: 'areaHomepage-7', version: '1.0.0' }, { cname: '旧' });
    jest.advanceTimersByTime(minutes * 60_000);
    // The request stays pending until letGo runs, so what the cache alone gives can be read first.
    let letGo = () => {};
    jest.mocked(post).mockReturnValue(
      new Promise((resolve) => {
        letGo = () => resolve(answer as never);
      }),
    );

    const { result } = renderHook(() => useCountryHome(7));
    await act(async () => {});
    const before = result.current.country.cname;
    await act(async () => letGo());

    expect([before, result.current.country.cname]).toEqual(shown);
    expect(result.current.status).toBe(status);
    expect(said.mock.calls).toEqual(toasts);
  },
);
