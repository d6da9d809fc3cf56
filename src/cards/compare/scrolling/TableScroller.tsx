/*
 * Nests an upright scroller in a sideways one and writes their offsets into the shared values `x`
 * and `y`. Pinned views and headers follow those values without a React render.
 */
import type { ReactNode } from 'react';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { TableScroll } from './useTableScroll';

export type TableScrollerProps = { scroll: TableScroll; children: ReactNode };

/** Scrolls both ways. What shall not move sideways stands in a `FixedLeftView`. */
export function TableScroller({
  scroll: { x, y, sideways, upright },
  children,
}: TableScrollerProps) {
  const onSideways = useAnimatedScrollHandler(({ contentOffset }) => x.set(contentOffset.x));
  const onUpright = useAnimatedScrollHandler(({ contentOffset }) => y.set(contentOffset.y));
  // `sideways` lets `toStart` reset this outer scroller; the inner one is steered through the
  // props in `upright`.
  return (
    <Animated.ScrollView
      ref={sideways}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onSideways}
    >
      <Animated.ScrollView {...upright} overScrollMode="never" onScroll={onUpright}>
        {children}
      </Animated.ScrollView>
    </Animated.ScrollView>
  );
}
