import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a page is scrolled beyond a line. The screen is drawn anew only when that changes. */
export function useIsPast(scrollY: SharedValue<number>, line: number): boolean {
  const [isPast, setPast] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > line,
    (is, was) => {
      if (is !== was) scheduleOnRN(setPast, is);
    },
  );
  return isPast;
}
