/*
 * Runs `useDebounce` on a fake clock: one run follows the mount, another follows the last change,
 * and unmounting drops a run still waiting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDebounce } from './useDebounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('debounced work runs after the opening and after the last change, with the newest values', () => {
  const run = jest.fn();
  const { rerender, unmount } = renderHook(
    ({ word }: { word: string }) => useDebounce(() => run(word), 600, [word]),
    { initialProps: { word: '' } },
  );
  const type = (word: string, pause: number) => {
    rerender({ word });
    act(() => jest.advanceTimersByTime(pause));
  };
  type('', 600);
  for (const word of ['o', 'ox', 'oxf']) type(word, 100);
  type('oxfo', 599);
  expect(run.mock.calls).toEqual([['']]);
  // The same word leaves `watched` equal, so the wait isn't started again and ends at 599 + 1 =
  // 600 ms.
  type('oxfo', 1);
  expect(run.mock.calls).toEqual([[''], ['oxfo']]);
  type('oxfor', 100);
  unmount();
  jest.advanceTimersByTime(1000);
  expect(run).toHaveBeenCalledTimes(2);
});
