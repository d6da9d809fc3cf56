import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a page has reached an offset. Only the crossing leaves the display thread. */
export function useIsScrolledTo(scrollY: SharedValue<number>, offset: number) {
  const [isThere, setThere] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() >= offset,
    (now, before) => {
      if (now !== before) scheduleOnRN(setThere, now);
    },
  );
  return isThere;
}
