import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export type FixedLeftProps = Omit<ViewProps, 'style'> & {
  scrollX: SharedValue<number>;
  /** Its distance from the left edge. */
  left?: number;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its place while a `TableScroller` moves sideways; its neighbours pass under it. */
export function FixedLeftView({ scrollX, left: _left, style, ...others }: FixedLeftProps) {
  const pinned = useAnimatedStyle(() => {
    const offset = Math.max(0, scrollX.get());
    return { zIndex: offset > 0 ? 5 : 1, transform: [{ translateX: offset }] };
  });
  return <Animated.View {...others} style={[style, pinned]} />;
}
