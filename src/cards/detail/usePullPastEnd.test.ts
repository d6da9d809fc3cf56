/*
 * Steps a faked clock through the pull rule.
 */
import { pullPastEnd } from './usePullPastEnd';

/**
 * 625 plus the visible 375 is the full width of 1000, so `past` is the distance beyond the end.
 */
const pulled = (past: number) => ({
  contentOffset: { x: 625 + past, y: 0 },
  contentSize: { width: 1000, height: 100 },
  layoutMeasurement: { width: 375, height: 100 },
});

test('a pull counts from its distance on, and not within three seconds of the opening or the last one', () => {
  jest.useFakeTimers();
  const isPulled = pullPastEnd(30);
  const after = (ms: number, past: number) => {
    jest.advanceTimersByTime(ms);
    return isPulled(pulled(past));
  };
  // The short pull at 3000 ms doesn't start a new pause, so the next one counts at once.
  expect([after(2999, 30), after(1, 29), after(0, 30), after(2999, 90), after(1, 90)]).toEqual([
    false,
    false,
    true,
    false,
    true,
  ]);
  jest.useRealTimers();
});
