/*
 * Checks that a scroll to the pin is repeated when the pin moves soon afterwards, and is left
 * alone later. The scroller is mocked, so the targets asked for are the whole result.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useSquareScroll } from './useSquareScroll';

const mockScrollTo = jest.fn();
jest.mock('#/ui/scroll/useScrollPhases', () => ({
  useScrollPhases: () => ({ phases: {}, scrollTo: mockScrollTo }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a move to the pin follows a late board, but only while it lasts', () => {
  const { result } = renderHook(() => useSquareScroll(() => {}));
  const layOutAt = (y: number) => {
    const event = { nativeEvent: { layout: { x: 0, y, width: 375, height: 900 } } };
    act(() => result.current.caseArea.onLayout(event as LayoutChangeEvent));
  };
  layOutAt(300);
  result.current.scrollToPin();
  layOutAt(408);
  act(() => jest.advanceTimersByTime(2000));
  layOutAt(500);
  // Each target is the pin plus 2. The layout at 500 comes 2000 ms after the last move, past the
  // 1000 ms in which it would be followed.
  expect(mockScrollTo.mock.calls.map(([{ y }]) => y)).toEqual([302, 410]);
});
