import type { ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/**
 * Styles for the list's header and two views in it: the bar's ground stays at the screen's top, and the
 * controls stay where they are at the offset `pin`.
 */
export function usePinning(scrollY: SharedValue<number>, pin: number) {
  const header: ViewStyle = { zIndex: 1 };
  const ground = useAnimatedStyle(() => ({ transform: [{ translateY: scrollY.get() }] }));
  const controls = useAnimatedStyle(() => ({
    transform: [{ translateY: pin > 0 ? Math.max(0, scrollY.get() - pin) : 0 }],
  }));
  return { header, ground, controls };
}
