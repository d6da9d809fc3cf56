/*
 * Checks that RankList asks for its next page when a drag without momentum comes to rest near the
 * end, with layout and scroll events simulated.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { wait } from '#test/steps';
import { RankList } from './RankList';
import { useListsInStep } from './useListsInStep';

test('a list that is dragged slowly to its end loads its next page', async () => {
  jest.useFakeTimers();
  const more = jest.fn();
  const list = { items: [], total: 0, status: 'success', end: false } as const;
  const [scroller] = renderHook(() => useListsInStep(0)).result.current.scrollers;
  render(
    <RankList
      list={{ ...list, isReloading: false, hasFailed: false, more, reload: more }}
      scroller={scroller}
      canScroll
      goDetail={() => {}}
      onRefresh={() => {}}
    />,
  );
  const rows = screen.UNSAFE_getByType(FlatList);
  fireEvent(rows, 'layout', { nativeEvent: { layout: { height: 600 } } });
  fireEvent(rows, 'contentSizeChange', 375, 2000);
  // The offset is set by hand because no real scrolling moves it here; the wait gives the list
  // time to count as settled.
  const dragTo = async (offset: number) => {
    fireEvent(rows, 'scrollBeginDrag');
    scroller.offset.set(offset);
    fireEvent(rows, 'scrollEndDrag');
    await wait(200);
  };
  // 1000 + 600 leaves 400 of the 2000 points below the view, too many to load more.
  await dragTo(1000);
  expect(more).toHaveBeenCalledTimes(0);
  // 1380 + 600 leaves 20, which is within the list's limit of 50.
  await dragTo(1380);
  expect(more).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
