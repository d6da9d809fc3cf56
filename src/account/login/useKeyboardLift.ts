import { useEffect } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { IS_IOS } from '#/core/device/platform';

/** iPhones tell how high the keyboard will be, and before it comes. */
const SYSTEM = IS_IOS
  ? ({
      show: 'keyboardWillShow',
      hide: 'keyboardWillHide',
      duration: 250,
      lift: ({ endCoordinates }: KeyboardEvent) => endCoordinates.height * 0.6,
    } as const)
  : ({
      show: 'keyboardDidShow',
      hide: 'keyboardDidHide',
      duration: 300,
      lift: () => 140,
    } as const);

/** Slides the screen up while the keyboard is open, so that the form stays in view. */
export function useKeyboardLift() {
  const offset = useSharedValue(0);

  useEffect(() => {
    const move = (to: number) =>
      offset.set(withTiming(to, { duration: SYSTEM.duration, easing: Easing.out(Easing.quad) }));
    const subscriptions = [
      Keyboard.addListener(SYSTEM.show, (event) => move(-SYSTEM.lift(event))),
      Keyboard.addListener(SYSTEM.hide, () => move(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [offset]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
