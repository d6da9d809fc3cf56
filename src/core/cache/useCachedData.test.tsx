/*
 * Renders the hook over the real `CacheManager`, with a made-up server answer. Each test starts
 * with `open`, which prepares the stored record, mounts the hook and waits until the first load
 * has ended. After that the tests compare what is shown, what is stored and what the callbacks
 * heard.
 */
import { act, renderHook } from '@testing-library/react-native';
import { withData } from '../values/withData';
import { CacheManager } from './CacheManager';
import { useCachedData } from './useCachedData';

const OK = { code: 0, message: '', data: 'fresh' };
const REFUSED = { code: 400, message: '', data: '' };

/**
 * The three fields that a screen draws from. They are compared with `toMatchObject`, so the
 * functions in the result don't matter.
 */
const shown = (state: string | null, loadingStatus: string, isFromCache: boolean) => ({
  state,
  loadingStatus,
  isFromCache,
});

/** Opens the screen and lets its loads end. */
async function open(answer: typeof OK, cached: string | null) {
  // Records outlive a test, and one left by the test before would count as a hit here.
  await CacheManager.clear();
  // Null means no record at all, whereas an empty text is stored as a record.
  if (cached !== null) await CacheManager.set({ key: 'adviser' }, cached);
  const options = {
    cacheKey: 'adviser',
    fetchData: jest.fn(async () => answer),
    onCacheHit: jest.fn(),
    onDataFetched: jest.fn(),
  };
  const { result } = renderHook(() => useCachedData(options));
  // The read of the cache is still pending at this point, so even with a record the first picture
  // is an empty one.
  expect(result.current).toMatchObject(shown(null, 'loading', false));
  await settle();
  return { result, options };
}

/**
 * Real time passes inside `act`, so the awaits of a load finish and their state changes are drawn
 * before the test goes on.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

// After the title come the server's answer, the record before the load, what is shown and the
// record afterwards. Only a success with data replaces the record. An empty record is no hit:
// nothing is shown from it and a refusal ends in `error`, yet it stays stored.
test.each([
  ['a fresh answer', OK, 'old', shown('fresh', 'success', false), 'fresh'],
  ['a refusal with a record', REFUSED, 'old', shown('old', 'success', true), 'old'],
  ['a success without data', { ...OK, data: '' }, 'old', shown('old', 'success', true), 'old'],
  ['a refusal without one', REFUSED, null, shown(null, 'error', false), null],
  ['a refusal with an empty record', REFUSED, '', shown(null, 'error', false), ''],
])('%s', async (_case, answer, cached, expected, kept) => {
  const { result, options } = await open(answer, cached);
  expect(result.current).toMatchObject(expected);
  expect(await CacheManager.get({ key: 'adviser' })).toBe(kept);
  expect(options.onCacheHit.mock.calls).toEqual(cached ? [[cached]] : []);
  // The callback gets the answer as `withData` returns it, not the raw one.
  expect(options.onDataFetched).toHaveBeenCalledWith(withData(answer));
});

test('a failed refresh says so and keeps what is on show', async () => {
  const { result, options } = await open(OK, null);
  // Set after `open`, so the first load succeeds and only the refresh fails.
  options.fetchData.mockRejectedValueOnce(new Error('broken'));
  await act(() => result.current.refresh());
  expect(result.current).toMatchObject(shown('fresh', 'error', false));
});

test('the answer to an earlier load comes too late', async () => {
  const { result, options } = await open(OK, null);
  // The promise runs its callback at once, so this placeholder is replaced before anybody calls
  // it.
  let answerFirst = (_answer: typeof OK) => {};
  options.fetchData.mockReturnValueOnce(
    new Promise((resolve) => {
      answerFirst = resolve;
    }),
  );
  await act(async () => {
    // A refresh skips the cache and calls `fetchData` before its first wait. So this one surely
    // takes the pending promise, and the next one gets the usual answer.
    const first = result.current.refresh();
    await result.current.refresh();
    answerFirst({ ...OK, data: 'late' });
    await first;
  });
  expect(result.current).toMatchObject(shown('fresh', 'success', false));
});
