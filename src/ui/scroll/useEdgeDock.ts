import { useEffect } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type DockPlace, type DockSide, restPlace, tuckedX } from './edgeDock';
import { tuckMotion } from './tuckMotion';

type Options = {
  /** Where the button starts. When it changes later, the button goes there. */
  place: DockPlace;
  from: DockSide;
  /** Whether the page scrolls: the button then stands half behind its edge. Left out, it never does. */
  tuck?: boolean;
  /** After a drag: where the button will rest. */
  onRest?: (place: DockPlace) => void;
};

/**
 * A floating button that a finger can drag anywhere and that goes to the nearer edge of the screen. Everything
 * happens on the display thread. The frame takes `style` last and lies in a `GestureDetector` with `gesture`.
 */
export function useEdgeDock({ place, from, tuck, onRest }: Options) {
  const x = useSharedValue(place.x);
  const y = useSharedValue(place.y);
  const opacity = useSharedValue(1);
  const origin = useSharedValue(place);
  const isTucking = useSharedValue(false);
  const upwards = from === 'bottom' ? -1 : 1;

  const gesture = usePanGesture({
    // From where the button is: it may have been caught on its way to the edge.
    onActivate: () => {
      'worklet';
      isTucking.set(false);
      origin.set({ x: x.get(), y: y.get() });
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      x.set(origin.get().x + translationX);
      y.set(origin.get().y + translationY * upwards);
    },
    onDeactivate: () => {
      'worklet';
      const rest = restPlace({ x: x.get(), y: y.get() }, from);
      y.set(withSpring(rest.y));
      x.set(withSpring(rest.x));
      // At once: a page that scrolls before then, or is left, ends the spring.
      if (onRest) scheduleOnRN(onRest, rest);
    },
  });

  useEffect(() => {
    isTucking.set(false);
    x.set(withSpring(place.x));
    y.set(withSpring(place.y));
  }, [place.x, place.y, x, y, isTucking]);
  useEffect(() => {
    if (tuck === undefined) return;
    isTucking.set(true);
    x.set(tuckMotion.slide(tuckedX(x.get(), tuck)));
    opacity.set(tuckMotion.fade(tuck ? 0.5 : 1));
  }, [tuck, x, opacity, isTucking]);

  const { on, off } = tuckMotion.styles;
  const style = useAnimatedStyle(() => ({
    ...(isTucking.get() ? on : off),
    left: 0,
    [from]: 0,
    opacity: opacity.get(),
    transform: [{ translateX: x.get() }, { translateY: y.get() * upwards }],
  }));
  return { gesture, style };
}
