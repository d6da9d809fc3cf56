/*
 * Turns two draggable knobs on one track into a range of values. Their places are shared values
 * counted in steps, from which knobs, bar and bubble texts follow without a render; the measured
 * width only supplies the points per step. Start values come in through an effect, and `useKnob`
 * moves the places under a finger. On release it hands both places back, and they become values
 * for the caller.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Text } from '#/ui/text/Text';
import { BUBBLE_ROOM, KnobBubble } from './KnobBubble';
import { SliderKnob } from './SliderKnob';
import { decimalsOf, type Knob, lastStep, placesFor, stepAt, valueAt } from './steps';
import { useKnob } from './useKnob';

type Size = 'small' | 'medium' | 'large';

type Props = {
  /** A whole number of steps apart. */
  min: number;
  max: number;
  step?: number;
  /** Of the knobs and the bar, where these have no size of their own. */
  styleSize?: Size | number;
  knobSize?: number;
  barHeight?: number;
  initialFromValue?: number;
  initialToValue?: number;
  /** Each time a knob is let go. */
  onChangeValue: (range: { min: number; max: number }) => void;
  /**
   * `undefined` falls back to the plain number, while an empty text stays empty.
   */
  labelFormatter?: (value: number) => string | undefined;
  showValueLabels?: boolean;
  showRangeLabels?: boolean;
  fromKnobColor?: string;
  toKnobColor?: string;
  inRangeBarColor?: string;
  outOfRangeBarColor?: string;
  rangeLabelsTextColor?: string;
  knobBubbleTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const SIZES = { small: 24, medium: 34, large: 44 };
const INSETS = { small: 12, medium: 24, large: 17 };

/** Steps above the last one with a number: they stand for "and more". */
const UNNAMED = ['31万', '32万'];

/** Picks a range of tuition with two knobs. */
export function RangeSlider({
  min,
  max,
  step = 1,
  styleSize = 'medium',
  knobSize,
  barHeight,
  initialFromValue,
  initialToValue,
  onChangeValue,
  labelFormatter,
  showValueLabels = true,
  showRangeLabels = true,
  fromKnobColor = '#00a2ff',
  toKnobColor = '#00a2ff',
  inRangeBarColor = 'rgb(100,100,100)',
  outOfRangeBarColor = 'rgb(200,200,200)',
  rangeLabelsTextColor = 'rgb(60,60,60)',
  knobBubbleTextStyle,
  containerStyle,
}: Props) {
  const base = typeof styleSize === 'number' ? styleSize : SIZES[styleSize];
  // A size given as a number takes the small inset, however large it is.
  const inset = typeof styleSize === 'number' ? INSETS.small : INSETS[styleSize];
  // The knob is at least as high as the bar: a `knobSize` of 20 with a `barHeight` of 30 gives 30.
  const size = Math.max(knobSize ?? base, barHeight ?? 0);
  const bar = barHeight ?? base / 3;

  const scale = { min, max, step };
  const last = lastStep(scale);
  const [width, setWidth] = useState(0);
  // 320 points over 32 steps give 10. Until the track is measured this is 0 and both knobs sit at
  // the start, which `shown` hides.
  const unit = width / last;
  const from = useSharedValue(0);
  const to = useSharedValue(last);
  // Depends on the three numbers and not on `scale`, which is a new object in each render. With
  // that, the render after a touch would put the knobs back to their start values under the
  // finger.
  useEffect(() => {
    // The upper knob's present place goes in as the fallback: start values of 10 and 10 are no
    // range, so it stays where it is, but within the scale.
    const places = placesFor({ min, max, step }, initialFromValue, initialToValue, to.get());
    from.set(places.from);
    to.set(places.to);
  }, [min, max, step, initialFromValue, initialToValue, from, to]);

  // Stays set after release, so the knob touched last remains on top and can be grasped again
  // where the two overlap.
  const [touched, setTouched] = useState<Knob>();
  const options = {
    places: { from, to },
    last,
    unit,
    onTouch: setTouched,
    // A resting upper knob may lie between steps, and `stepAt` rounds it outwards: from 0 in steps
    // of 1, places 3 and 10.4 report 3 and 11.
    onRelease: (places: Record<Knob, number>) =>
      onChangeValue({
        min: valueAt(scale, stepAt('from', places.from)),
        max: valueAt(scale, stepAt('to', places.to)),
      }),
  };
  const fromKnob = useKnob('from', options);
  const toKnob = useKnob('to', options);

  // Written in advance: a knob on its way can't ask the screen's own code for them.
  const texts = Array.from({ length: last + 1 }, (_, steps) => {
    // The index counts steps and is not the value: with a `min` of 10 and a `step` of 5, entry 2
    // is the text for 20.
    const value = valueAt(scale, steps);
    const text = labelFormatter?.(value) ?? value.toFixed(decimalsOf(step));
    return UNNAMED.includes(text) ? '' : text;
  });
  // Read through `stepAt` like the reported value, so that the bubble shows during a drag what a
  // release there would give.
  const fromText = useDerivedValue(() => texts[stepAt('from', from.get())] ?? '');
  const toText = useDerivedValue(() => texts[stepAt('to', to.get())] ?? '');

  const shown = useAnimatedStyle(() => ({
    opacity: withTiming(width > 0 ? 1 : 0, { duration: 64 }),
  }));
  // The strip spans the whole track and is scaled from its left end: a lower knob at 8 of 32
  // covers a quarter.
  const below = useAnimatedStyle(() => ({ transform: [{ scaleX: from.get() / last }] }));
  // Scaled from the right end: an upper knob at 24 of 32 leaves a quarter covered.
  const above = useAnimatedStyle(() => ({ transform: [{ scaleX: 1 - to.get() / last }] }));

  const elevationOf = (knob: Knob) => {
    // At equal height the knob drawn later, the upper one, lies on top.
    if (!touched) return 3;
    return touched === knob ? 6 : 5;
  };
  const out = { backgroundColor: outOfRangeBarColor };
  // Half of each cap sticks out past the track, so the bar runs on under a knob at the end: size
  // 44 gives 22 points, 11 of them outside.
  const cap = [
    styles.cap,
    out,
    { width: size / 2, marginHorizontal: -size / 4, borderRadius: bar },
  ];
  return (
    <GestureHandlerRootView style={[{ paddingHorizontal: inset }, containerStyle]}>
      <Animated.View style={shown}>
        <View
          onLayout={({ nativeEvent }) => setWidth((known) => known || nativeEvent.layout.width)}
          style={[styles.track, { height: size, marginTop: showValueLabels ? BUBBLE_ROOM : 0 }]}
        >
          <View style={{ height: bar, backgroundColor: inRangeBarColor }}>
            <View style={[cap, styles.start]} />
            <View style={[cap, styles.end]} />
            <Animated.View style={[styles.out, styles.fromStart, out, below]} />
            <Animated.View style={[styles.out, styles.fromEnd, out, above]} />
          </View>
          <SliderKnob
            label="最低"
            gesture={fromKnob.gesture}
            place={from}
            unit={unit}
            size={size}
            color={fromKnobColor}
            elevation={elevationOf('from')}
          >
            {showValueLabels && (
              <KnobBubble text={fromText} scale={fromKnob.bubble} textStyle={knobBubbleTextStyle} />
            )}
          </SliderKnob>
          <SliderKnob
            label="最高"
            gesture={toKnob.gesture}
            place={to}
            unit={unit}
            size={size}
            color={toKnobColor}
            elevation={elevationOf('to')}
          >
            {showValueLabels && (
              <KnobBubble text={toText} scale={toKnob.bubble} textStyle={knobBubbleTextStyle} />
            )}
          </SliderKnob>
        </View>
        {showRangeLabels && (
          <View style={styles.labels}>
            <Text style={[styles.label, { color: rangeLabelsTextColor }]}>{min}</Text>
            <Text style={[styles.label, { color: rangeLabelsTextColor }]}>30万以上</Text>
          </View>
        )}
      </Animated.View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center' },
  cap: { position: 'absolute', height: '100%' },
  start: { left: 0 },
  end: { right: 0 },
  out: { ...StyleSheet.absoluteFill },
  fromStart: { transformOrigin: 'left' },
  fromEnd: { transformOrigin: 'right' },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 },
  label: { fontSize: 10, lineHeight: 14 },
});
