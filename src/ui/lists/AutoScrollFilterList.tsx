import { useCallback, useEffect, useRef } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import { clock } from '#/core/time/clock';
import { PinnableList } from './PinnableList';

const RETRY = 60;

type Props<Item> = Omit<FlatListProps<Item>, 'horizontal' | 'onScrollToIndexFailed'> & {
  /** Below 0: none. */
  selectedIndex?: number;
  /** Wait before a changed selection is centred, in milliseconds. */
  scrollDelay?: number;
};

/** A row of choices that brings the chosen one to its middle. */
export function AutoScrollFilterList<Item>({
  selectedIndex = -1,
  scrollDelay = 0,
  ...others
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const cancelRetry = useRef(() => {});
  const count = others.data?.length ?? 0;

  const centre = useCallback(
    (index: number) => {
      if (index >= 0 && index < count) {
        list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
      }
    },
    [count],
  );

  useEffect(() => {
    if (scrollDelay > 0) return clock.after(scrollDelay, () => centre(selectedIndex));
    centre(selectedIndex);
  }, [selectedIndex, scrollDelay, centre]);
  useEffect(() => () => cancelRetry.current(), []);

  return (
    <PinnableList
      {...others}
      ref={list}
      horizontal
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        // Close by, so that the list lays it out.
        const offset = Math.max(0, averageItemLength * (index - 1));
        list.current?.scrollToOffset({ offset, animated: false });
        cancelRetry.current();
        cancelRetry.current = clock.after(RETRY, () => centre(index));
      }}
    />
  );
}
