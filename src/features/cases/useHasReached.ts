import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a page is scrolled to `offset` or beyond. Only the crossing leaves the display thread. */
export function useHasReached(scrollY: SharedValue<number>, offset: number): boolean {
  const [hasReached, setReached] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() >= offset,
    (now, before) => {
      if (now !== before) scheduleOnRN(setReached, now);
    },
  );
  return hasReached;
}
