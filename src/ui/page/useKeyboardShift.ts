import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Moves a form up while the keyboard shows, which leaves room for what drops down from its fields. */
export function useKeyboardShift(distance: number) {
  const shift = useSharedValue(0);
  useEffect(() => {
    const moveTo = (offset: number) => () => shift.set(withTiming(offset));
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', moveTo(-distance)),
      Keyboard.addListener('keyboardDidShow', moveTo(-distance)),
      Keyboard.addListener('keyboardDidHide', moveTo(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [shift, distance]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
}
