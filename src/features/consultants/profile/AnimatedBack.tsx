import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ChevronLeft } from '#/ui/icons';
import { colors } from '#/ui/theme';
import { barAt } from '../barAt';

type Props = { size: number; scrollY: SharedValue<number> };

/** White over the page's picture. A black one comes over it as the bar gets its ground. */
export function AnimatedBack({ size, scrollY }: Props) {
  const black = useAnimatedStyle(() => ({ opacity: barAt(scrollY.get()).ground }));
  return (
    <View>
      <ChevronLeft size={size} strokeWidth={1.5} color={colors.white} />
      <Animated.View style={[StyleSheet.absoluteFill, black]}>
        <ChevronLeft size={size} strokeWidth={1.5} color="#000000" />
      </Animated.View>
    </View>
  );
}
