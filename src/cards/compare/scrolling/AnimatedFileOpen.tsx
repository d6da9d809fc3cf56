import { memo } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ChevronDown } from '#/ui/icons';
import { colors } from '#/ui/theme';

type Props = {
  scrollY: SharedValue<number>;
  /** From where its header is pinned. */
  offsetY: number;
  /** True while the section panel is closed. */
  open: boolean;
};

/** The arrow of a section's header, which shows only while the header is pinned. */
export const AnimatedFileOpen = memo(function AnimatedFileOpen({ scrollY, offsetY, open }: Props) {
  const shown = useAnimatedStyle(() => ({ opacity: scrollY.get() > offsetY ? 1 : 0 }));
  return (
    <Animated.View
      style={[{ marginLeft: 5, transform: [{ rotate: open ? '0deg' : '180deg' }] }, shown]}
    >
      <ChevronDown size={10} strokeWidth={4} color={colors.title} />
    </Animated.View>
  );
});
