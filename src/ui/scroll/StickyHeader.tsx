import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type StickyRange, stickyAt } from './stickyAt';

type Props = Omit<ViewProps, 'style'> &
  Partial<StickyRange> & {
    /** The page's scroll offset. */
    scrollY: SharedValue<number>;
    /** The block's ground while it is pinned. */
    color?: string;
    style?: StyleProp<ViewStyle>;
  };

/**
 * A block inside a scrolling page that stays on its line while the page goes on. Stacked blocks get the next
 * one's offset, less one, as their end.
 */
export function StickyHeader({
  scrollY,
  offsetY = 1,
  endOffsetY = 100_000,
  color,
  style,
  ...others
}: Props) {
  const zIndex = Number(StyleSheet.flatten(style)?.zIndex ?? 0);
  const sticky = useAnimatedStyle(() => {
    const { isPinned, shift } = stickyAt(scrollY.get(), { offsetY, endOffsetY });
    return {
      ...(color && { backgroundColor: isPinned ? color : 'transparent' }),
      zIndex: isPinned ? Math.max(50, zIndex) : zIndex,
      transform: [{ translateY: shift }],
    };
  });
  return <Animated.View {...others} style={[style, sticky]} />;
}
