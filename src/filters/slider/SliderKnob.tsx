import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { contentUrl } from '#/core/addresses/contentUrl';

/** A finger needs more than the knob. */
const REACH = 40;

type Props = {
  label: string;
  gesture: PanGesture;
  place: SharedValue<number>;
  /** Of a step, in points. */
  unit: number;
  size: number;
  color: string;
  /** The knob touched last lies over the other. */
  elevation: number;
  /** Above it. */
  children?: ReactNode;
};

export function SliderKnob({
  label,
  gesture,
  place,
  unit,
  size,
  color,
  elevation,
  children,
}: Props) {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * unit }] }));
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        role="slider"
        aria-label={label}
        style={[styles.reach, { zIndex: elevation }, moved]}
      >
        <View style={[styles.knob, round, { elevation, backgroundColor: color }]}>
          <Image source={contentUrl('orv-app/univ-list/icon-range.png')} style={round} />
          {children}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    left: -REACH / 2,
    width: REACH,
    height: REACH,
    justifyContent: 'center',
    alignItems: 'center',
  },
  // The finger moves what lies around it. A mouse would drag the picture away instead.
  knob: { alignItems: 'center', pointerEvents: 'none' },
});
