import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

/** Numbers on their way to new ones. Without a duration, or as another count of them, they are there at once. */
export function useTween(aim: readonly number[], duration: number): readonly number[] {
  const [shown, setShown] = useState(aim);

  const start = useEffectEvent(() => {
    if (!duration || shown.length !== aim.length) return setShown(aim);
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) =>
      setShown(aim.map((to, place) => to + ((shown[place] ?? to) - to) * (1 - value))),
    );
    const way = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: false });
    way.start();
    return () => way.stop();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the numbers count, not their list
  useEffect(() => start(), [aim.join()]);

  return duration && shown.length === aim.length ? shown : aim;
}
