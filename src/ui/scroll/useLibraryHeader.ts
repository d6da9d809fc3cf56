import { useEffect, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { HEIGHT } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { type LibraryHeaderSizes, libraryLayout } from './libraryHeaderAt';

/** The list needs this long to bring the header to its small form. */
const SHRINKING = 260;

/**
 * Ties a library's list to its header: `<PagedList {...header.list}>` below, `<LibraryHeader header={header}>`
 * above it.
 */
export function useLibraryHeader(sizes: LibraryHeaderSizes) {
  const layout = libraryLayout(sizes);
  const { listTop, smallFrom } = layout;
  const ref = useRef<FlatList>(null);
  const scrollY = useSharedValue(0);
  const [listHeight, setListHeight] = useState(HEIGHT);
  const cancelOpening = useRef(() => {});
  useEffect(() => () => cancelOpening.current(), []);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const jump = (offset: number) => {
    ref.current?.scrollToOffset({ offset, animated: false });
    // The header follows at once, not at the next scroll event.
    scrollY.set(offset);
  };

  return {
    ...layout,
    sizes,
    scrollY,
    list: {
      ref,
      onScroll,
      scrollEventThrottle: 16,
      // Under another screen browsers report no height, and a short list would lose its small header.
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        if (layout.height > 0) setListHeight(layout.height);
      },
      // Even an empty list can be scrolled until the header is small.
      contentContainerStyle: { paddingTop: listTop, minHeight: listHeight + smallFrom },
    },
    /** For another query: to the top of the rows. A small header stays small. */
    resetScroll: () => jump(scrollY.get() >= smallFrom - 1 ? smallFrom : 0),
    scrollToSticky: () => jump(smallFrom),
    /** Opens a panel once the filter bar stands where the panel begins. */
    openFilterMenu(open: () => void) {
      cancelOpening.current();
      if (scrollY.get() >= smallFrom - 1) {
        open();
        return;
      }
      ref.current?.scrollToOffset({ offset: smallFrom, animated: true });
      cancelOpening.current = clock.after(SHRINKING, open);
    },
    /** The tab was tapped again before its panel opened. */
    cancelFilterMenu: () => cancelOpening.current(),
  };
}

export type LibraryHeaderControl = ReturnType<typeof useLibraryHeader>;
