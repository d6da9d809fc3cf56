import { usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HIDDEN } from './KnobBubble';
import { canStand, type Knob, type Places, restPlace } from './steps';

type Options = {
  places: Record<Knob, SharedValue<number>>;
  last: number;
  /** Of a step, in points. */
  unit: number;
  onTouch: (knob: Knob) => void;
  onRelease: (places: Places) => void;
};

const GROW = { duration: 150 };

/** One knob under a finger. Everything but touch and release happens on the display thread. */
export function useKnob(knob: Knob, { places, last, unit, onTouch, onRelease }: Options) {
  const bubble = useSharedValue(HIDDEN);
  /** From the finger to the start of the scale, in points. */
  const grip = useSharedValue(0);
  /** Where the finger wants the knob, which may be where it can't stand. */
  const wanted = useSharedValue<number | null>(null);

  const current = (): Places => {
    'worklet';
    return { from: places.from.get(), to: places.to.get() };
  };
  const gesture = usePanGesture({
    minDistance: 0,
    onBegin: ({ absoluteX }) => {
      'worklet';
      const place = places[knob].get();
      wanted.set(place);
      grip.set(absoluteX - place * unit);
      bubble.set(withTiming(1, GROW));
      scheduleOnRN(onTouch, knob);
    },
    onUpdate: ({ absoluteX }) => {
      'worklet';
      const place = (absoluteX - grip.get()) / unit;
      wanted.set(place);
      if (canStand(knob, place, current(), last)) places[knob].set(place);
    },
    // Of a tap and of a drag that something else has ended, too.
    onFinalize: () => {
      'worklet';
      const place = wanted.get();
      if (place === null) return;
      wanted.set(null);
      places[knob].set(restPlace(knob, place, current(), last));
      bubble.set(withTiming(HIDDEN, GROW));
      scheduleOnRN(onRelease, current());
    },
  });
  return { gesture, bubble };
}
