/*
 * Draws an orange border around a spot and lets it swell and fade without end. One shared value
 * runs between 0 and 1, and colour, opacity and scale are all derived from it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { rectStyle } from './rectStyle';
import type { Spot } from './roundedRectPath';

export const GUIDE_ORANGE = '#FF7938';

type Props = {
  target: Spot;
  /** By which part of its size it swells. */
  growth: number;
};

/** Asks for a tap on what it frames. */
export function PulsingFrame({ target, growth }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const there = withTiming(1, { duration: 900, easing: Easing.inOut(Easing.quad) });
    // -1 repeats forever, and `true` runs every second pass backwards, so the frame shrinks
    // smoothly instead of jumping back.
    progress.set(withRepeat(there, -1, true));
  }, [progress]);

  // With a growth of 0.05, halfway gives an opacity of 0.725 and a scale of 1.025.
  const pulse = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], ['rgba(229,229,229,0.75)', GUIDE_ORANGE]),
    opacity: 0.45 + 0.55 * progress.get(),
    transform: [{ scale: 1 + growth * progress.get() }],
  }));
  return <Animated.View style={[styles.frame, rectStyle(target), pulse]} />;
}

const styles = StyleSheet.create({ frame: { borderWidth: 2, pointerEvents: 'none' } });
