/*
 * Drives the whole list through made-up native events, since nothing is really laid out in a test.
 * `show` renders it, gives the scroller a height and returns functions that stand for what the
 * device or the student would do.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MasonryList } from './MasonryList';

const SCREEN = 600;

const keyOf = (id: string) => id;
/**
 * The colon lets a test count the drawn cards by their text.
 */
const draw = (id: string, index: number) => <Text>{`${index}: ${id}`}</Text>;

function show(data: string[]) {
  const onEndReached = jest.fn();
  const list = (items: string[]) => (
    <MasonryList
      data={items}
      keyOf={keyOf}
      draw={draw}
      cardHeight={100}
      onRefresh={() => {}}
      onEndReached={onEndReached}
    />
  );
  render(list(data));
  const scroller = screen.UNSAFE_getByType(require('react-native').ScrollView);
  // The near-end check does nothing before it has this height. No layout is fired for the header,
  // so the window itself keeps the view it began with.
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: SCREEN } } });
  return {
    onEndReached,
    change: (items: string[]) => screen.rerender(list(items)),
    grow: (height: number) => fireEvent(scroller, 'contentSizeChange', 375, height),
    // The content height of a scroll event would only go to onScroll, so 0 does no harm; the
    // near-end check uses the height from `grow`.
    scroll: (y: number) =>
      fireEvent.scroll(scroller, {
        nativeEvent: { contentOffset: { y }, contentSize: { height: 0 } },
      }),
    settle: () => fireEvent(scroller, 'momentumScrollEnd'),
  };
}

// keyOf gives both the same key, while React and the columns tell cards apart by key.
test('two subjects with one number both have their card', () => {
  show(['12', '12']);
  expect(screen.getAllByText(/12/)).toHaveLength(2);
});

test('a list shows the cards on top first; the others follow, and none that is far away', () => {
  jest.useFakeTimers();
  const many = (name: string) => Array.from({ length: 100 }, (_, index) => `${name} ${index}`);
  const drawn = () => screen.getAllByText(/:/).length;
  const { change } = show(many('stand-in'));
  const first = drawn();
  // Still within the head start of 500 ms, so no batch may have come.
  act(() => jest.advanceTimersByTime(400));
  expect(drawn()).toBe(first);

  change(many('school'));
  expect(screen.getByText('0: school 0')).toBeOnTheScreen();
  expect(drawn()).toBe(first);
  act(() => jest.advanceTimersByTime(1000));
  expect(drawn()).toBeGreaterThan(2 * first);
  expect(drawn()).toBeLessThan(70);
  jest.useRealTimers();
});

// The end is near when at most 0.6 × 600 = 360 is left below the view. At 1000 there are 2000 -
// 1000 - 600 = 400 left, at 1100 only 300. After growing to 4000 it takes the scroll to 3200,
// which leaves 200, to ask again.
test('the end asks once for each height, and again when a scroll ends there', () => {
  const { onEndReached, grow, scroll, settle } = show(['1']);
  grow(2000);
  scroll(1000);
  expect(onEndReached).toHaveBeenCalledTimes(0);
  scroll(1100);
  scroll(1200);
  grow(2000);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  act(settle);
  expect(onEndReached).toHaveBeenCalledTimes(2);
  grow(4000);
  act(settle);
  expect(onEndReached).toHaveBeenCalledTimes(2);
  scroll(3200);
  expect(onEndReached).toHaveBeenCalledTimes(3);
});
