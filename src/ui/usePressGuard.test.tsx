import { renderHook } from '@testing-library/react-native';
import { usePressGuard } from './usePressGuard';

afterEach(() => jest.useRealTimers());

test.each([
  ['press', [0, 1600]],
  ['run', [0, 800, 1600]],
] as const)('presses at 0, 400, 800 and 1600 ms, guarded since the last %s', (since, expected) => {
  jest.useFakeTimers({ now: 0 });
  const ran: number[] = [];
  const { result } = renderHook(() => usePressGuard(() => ran.push(Date.now()), 600, since));
  for (const pause of [400, 400, 800, 0]) {
    result.current();
    jest.advanceTimersByTime(pause);
  }
  expect(ran).toEqual(expected);
});
