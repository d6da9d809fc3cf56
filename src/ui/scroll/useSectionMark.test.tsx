/*
 * Calls the handlers of `useSectionMark` by hand, with no scroll view attached, and records the
 * marks they cause.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSectionMark } from './useSectionMark';

test('a tapped tab keeps the mark on the way to its section, until the page rests or is dragged', () => {
  jest.useFakeTimers();
  const marks: number[] = [];
  const { result, unmount } = renderHook(() =>
    useSectionMark<number>({
      sectionAt: (offset, { contentHeight }) => (offset < contentHeight ? offset : undefined),
      offsetOf: (id) => id,
      onMark: (id) => marks.push(id),
    }),
  );
  const { scroller, follow, goTo } = result.current;
  scroller.onContentSizeChange(375, 100);
  // A height of 0 is ignored and 100 stays: offset 1 is marked, while 100 isn't below 100 and
  // marks nothing.
  scroller.onContentSizeChange(0, 0);
  for (const offset of [1, 100]) follow(offset);
  expect(marks).toEqual([1]);

  goTo(9);
  follow(5);
  // Time alone ends the lead of a tap that moved nothing: 5 was swallowed, 8 counts.
  act(() => jest.advanceTimersByTime(1000));
  follow(8);
  goTo(3);
  scroller.onScrollBeginDrag();
  follow(4);
  expect(marks).toEqual([1, 9, 8, 3, 4]);

  unmount();
  follow(7);
  expect(marks).toHaveLength(5);
  jest.useRealTimers();
});
