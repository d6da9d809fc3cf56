/*
 * Scales its children from 0.3 to full size once they mount, through a shared value and without
 * further renders.
 */
import { type ReactNode, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/**
 * Damping below 2·√(80·1), about 17.9, lets the content overshoot its size before it settles.
 */
const SPRING = { damping: 10, stiffness: 80, mass: 1 };

/** Content that springs up to its size when it comes. */
export function SpringIn({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const size = useSharedValue(0.3);
  useEffect(() => size.set(withSpring(1, SPRING)), [size]);
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));

  return <Animated.View style={[style, grow]}>{children}</Animated.View>;
}
