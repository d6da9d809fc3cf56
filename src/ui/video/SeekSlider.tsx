import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Props = {
  value: SharedValue<number>;
  minimum: SharedValue<number>;
  maximum: SharedValue<number>;
  /** What has loaded already, as a second track. */
  buffered?: SharedValue<number>;
  disabled?: boolean;
  /** The name for screen readers. */
  label: string;
  /** Of the way behind the knob, and of the track. */
  color?: string;
  trackColor?: string;
  /** In place of the white disc. */
  knob?: ReactNode;
  /** Writes the value above the knob while it is held. */
  bubble?: (value: number) => string;
  /** Every value on the way. */
  onSlide?: (value: number) => void;
  /** The value at which the finger left. */
  onSlideEnd?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** In percent: screen readers hear of the value, and the slider is drawn anew, only so often. */
const TOLD_STEP = 5;

/**
 * A track with a knob that follows the finger. Its numbers live on the display thread, so a playing sound or
 * video moves it without drawing its screen again.
 */
export function SeekSlider({
  value,
  minimum,
  maximum,
  buffered,
  disabled = false,
  label,
  color = colors.white,
  trackColor = '#FFFFFF4D',
  knob = <View style={styles.knob} />,
  bubble,
  onSlide,
  onSlideEnd,
  style,
}: Props) {
  const width = useSharedValue(0);
  /** While a finger holds the knob, what plays doesn't move it. */
  const held = useSharedValue<number | null>(null);
  const [heldValue, setHeldValue] = useState<number | null>(null);
  const [percent, setPercent] = useState(0);

  const share = (at: number) => {
    'worklet';
    const length = maximum.get() - minimum.get();
    return length > 0 ? Math.min(1, Math.max(0, (at - minimum.get()) / length)) : 0;
  };

  const slideTo = (at: number) => {
    setHeldValue(at);
    onSlide?.(at);
  };
  const endAt = (at: number) => {
    setHeldValue(null);
    onSlideEnd?.(at);
  };
  const follow = ({ x }: { x: number }) => {
    'worklet';
    if (width.get() === 0) return;
    const part = Math.min(1, Math.max(0, x / width.get()));
    const at = minimum.get() + part * (maximum.get() - minimum.get());
    held.set(at);
    scheduleOnRN(slideTo, at);
  };
  const release = () => {
    'worklet';
    const at = held.get();
    if (at === null) return;
    value.set(at);
    held.set(null);
    scheduleOnRN(endAt, at);
  };

  const pan = usePanGesture({
    enabled: !disabled,
    // What moves up or down scrolls the page.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onActivate: follow,
    onUpdate: follow,
    onFinalize: release,
  });
  const tap = useTapGesture({ enabled: !disabled, onActivate: follow, onFinalize: release });

  useAnimatedReaction(
    () => TOLD_STEP * Math.round((100 / TOLD_STEP) * share(held.get() ?? value.get())),
    (percent, last) => {
      if (percent !== last) scheduleOnRN(setPercent, percent);
    },
  );

  const passed = useAnimatedStyle(() => ({ width: `${100 * share(held.get() ?? value.get())}%` }));
  const loaded = useAnimatedStyle(() => ({ width: `${100 * share(buffered?.get() ?? 0)}%` }));
  const place = useAnimatedStyle(() => ({ left: `${100 * share(held.get() ?? value.get())}%` }));

  return (
    <GestureDetector gesture={useCompetingGestures(pan, tap)} touchAction="pan-y">
      <View
        role="slider"
        aria-label={label}
        aria-disabled={disabled}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        style={[styles.slider, style]}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <Animated.View style={[styles.part, { backgroundColor: trackColor }, loaded]} />
          <Animated.View style={[styles.part, { backgroundColor: color }, passed]} />
        </View>
        <Animated.View style={[styles.place, place]}>
          {bubble && heldValue !== null && (
            <View style={styles.bubble}>
              <Text style={styles.bubbleText}>{bubble(heldValue)}</Text>
            </View>
          )}
          {knob}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  slider: { justifyContent: 'center', height: 44 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  part: { position: 'absolute', left: 0, height: '100%' },
  /** No width of its own, so that a knob of any size stands over its value. */
  place: { position: 'absolute', width: 0, alignItems: 'center', pointerEvents: 'none' },
  knob: { width: 14, height: 14, borderRadius: 7, backgroundColor: colors.white },
  bubble: {
    position: 'absolute',
    bottom: 24,
    width: 72,
    paddingVertical: 4,
    borderRadius: radii.s,
    backgroundColor: '#000000B3',
  },
  bubbleText: { fontSize: 12, textAlign: 'center', color: colors.white },
});
