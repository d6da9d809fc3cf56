/*
 * Runs `useThrottle` on a fake clock, through bursts, pauses and a clock that is set back.
 */
import { renderHook } from '@testing-library/react-native';
import { useThrottle } from './useThrottle';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

// Each run is [time, argument]. In the burst, 90 replaces 30 and 60 and runs at 100; 150 then
// waits the 50 ms left until 200.
test.each([
  [
    'a burst',
    [0, 30, 60, 90, 150],
    [
      [0, 0],
      [100, 90],
      [200, 150],
    ],
  ],
  [
    'a pause',
    [0, 500],
    [
      [0, 0],
      [500, 500],
    ],
  ],
])('at most one run in 100 ms: %s', (_, calls, runs) => {
  const ran: number[][] = [];
  const { result } = renderHook(() => useThrottle((at: number) => ran.push([Date.now(), at]), 100));
  for (const at of calls) {
    jest.advanceTimersByTime(at - Date.now());
    const before = ran.length;
    result.current(at);
    // Only the very first call runs at once; even after a long pause a later one goes through a
    // timer.
    expect(ran.length - before).toBe(at ? 0 : 1);
  }
  jest.advanceTimersByTime(1000);
  expect(ran).toEqual(runs);
});

test.each([50, 3_600_000])(
  'a clock set back by %i ms in a burst: the last call still runs',
  (back) => {
    const run = jest.fn();
    const { result } = renderHook(() => useThrottle(run, 100));
    result.current('first');
    jest.advanceTimersByTime(30);
    result.current('last');
    jest.setSystemTime(Date.now() - back);
    jest.advanceTimersByTime(200);
    expect(run.mock.calls).toEqual([['first'], ['last']]);
  },
);
