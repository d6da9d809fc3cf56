import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { TableScrollerProps } from './TableScroller';

const BOTH_WAYS = { overflowX: 'auto', overscrollBehavior: 'none' } as ViewStyle;
const CONTENT: ViewStyle = { alignSelf: 'flex-start', minWidth: '100%' };

/** One scroller for both directions: only in such a one does the browser itself keep things in place. */
export function TableScroller({ scroll: { x, y, upright }, children }: TableScrollerProps) {
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    x.set(contentOffset.x);
    y.set(contentOffset.y);
  });
  return (
    <Animated.ScrollView
      {...upright}
      onScroll={onScroll}
      style={BOTH_WAYS}
      contentContainerStyle={CONTENT}
    >
      {children}
    </Animated.ScrollView>
  );
}
