/*
 * Plays a panel's life against a count source whose answers the test releases by hand, so that
 * they can arrive out of order or without a number.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Changes, ListFilterQuery } from '../types';
import { useLiveCount } from './useLiveCount';

test('the number is the total until a tap is counted, then follows the newest question alone', async () => {
  const answers: Record<string, (count: number | undefined) => void> = {};
  const ask = (_: ListFilterQuery, { area_id = '' }: Changes) =>
    new Promise<number | undefined>((resolve) => {
      // Kept by the area asked for, so that each pending question can be answered on its own.
      answers[area_id] = resolve;
    });
  const { result, rerender } = renderHook(
    ({ count, follow }: { count: number; follow: boolean }) =>
      useLiveCount({}, count, ask, { follow }),
    { initialProps: { count: 400, follow: false } },
  );
  const tap = (area_id: string) => act(async () => void result.current.queryCount({ area_id }));
  const answer = (area_id: string, count?: number) => act(async () => answers[area_id]?.(count));
  const shown = () => result.current.innerCount;

  rerender({ count: 60, follow: false });
  expect(shown()).toBe(60);
  await tap('7');
  await tap('7,12');
  // The newer question is answered first; the 20 that arrives late for the older one must not
  // replace 35.
  await answer('7,12', 35);
  await answer('7', 20);
  expect(shown()).toBe(35);
  await tap('12');
  await answer('12');
  expect(shown()).toBe(35);

  rerender({ count: 50, follow: false });
  expect(shown()).toBe(35);
  // Following drops the counted 35, because 40 differs from the total last taken over, and the
  // total shows again.
  rerender({ count: 40, follow: true });
  expect(shown()).toBe(40);
});
