import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';

export type TableScroll = ReturnType<typeof useTableScroll>;

/** The two offsets of a `TableScroller`, and what steers it. `onRest` follows the end of a fling. */
export function useTableScroll(onRest?: (offset: number, contentHeight: number) => void) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [isLocked, setLocked] = useState(false);
  const [height, setHeight] = useState(0);
  const contentHeight = useRef(0);
  const sideways = useRef<Animated.ScrollView>(null);
  const { phases, scrollTo } = useScrollPhases({
    onSettled: (flung) => {
      if (flung) onRest?.(y.get(), contentHeight.current);
    },
  });

  return {
    x,
    y,
    /** Of the part on show. */
    height,
    isLocked,
    setLocked,
    scrollTo: (offset: number) => scrollTo({ x: x.get(), y: offset, animated: true }),
    /** For another content in the same scroller. */
    toStart() {
      setLocked(false);
      x.set(0);
      y.set(0);
      sideways.current?.scrollTo({ x: 0, animated: false });
      scrollTo({ x: 0, y: 0, animated: false });
    },
    sideways,
    upright: {
      ...phases,
      scrollEnabled: !isLocked,
      scrollEventThrottle: 16,
      showsVerticalScrollIndicator: false,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        // A covered screen has no height in browsers; a shorter table would lose its offset.
        if (layout.height > 0) setHeight(layout.height);
      },
      onContentSizeChange(_width: number, measured: number) {
        contentHeight.current = measured;
      },
    },
  };
}
