import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * For a tap that has to wait for something before it opens a layer. Taps during the wait do nothing, and the
 * layer doesn't open if the student has left the screen meanwhile.
 */
export function useWhileHere() {
  const running = useRef<object | null>(null);
  useFocusEffect(
    useCallback(
      () => () => {
        running.current = null;
      },
      [],
    ),
  );

  return async <Ready>(prepare: () => Promise<Ready>, open: (ready: Ready) => void) => {
    if (running.current) return;
    const run = {};
    running.current = run;
    try {
      const ready = await prepare();
      if (running.current === run) open(ready);
    } finally {
      if (running.current === run) running.current = null;
    }
  };
}
