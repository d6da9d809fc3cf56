import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** An animated number that swings in from 0 to each new value. What is no number counts as 0. */
export function useSwing(value: number) {
  const [shown] = useState(() => new Animated.Value(0));
  const toValue = Number.isFinite(value) ? value : 0;
  useEffect(() => {
    shown.setValue(0);
    const swing = Animated.spring(shown, {
      toValue,
      friction: 5,
      tension: 35,
      useNativeDriver: false,
    });
    swing.start();
    return () => swing.stop();
  }, [shown, toValue]);
  return shown;
}
