import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { WIDTH } from '#/core/device/layout';

/** Lets a row fade out to the right. `onLeft` isn't called when something else has taken the row away before. */
export function useLeaving(onLeft: () => void) {
  const gone = useSharedValue(0);
  const leavingStyle = useAnimatedStyle(() => ({
    opacity: 1 - gone.get(),
    transform: [{ translateX: gone.get() * WIDTH }],
  }));
  const leave = () =>
    gone.set(
      withTiming(1, { duration: 300 }, (isFinished) => {
        if (isFinished) scheduleOnRN(onLeft);
      }),
    );
  return { leavingStyle, leave };
}
