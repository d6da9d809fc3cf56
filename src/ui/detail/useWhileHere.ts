import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { toast } from '#/core/toast/toast';
import { useModalLock } from '../layers/useModalLock';

/**
 * For a tap that has to wait for something before it opens a layer. Taps during the wait do nothing, and the
 * layer doesn't open if the student has left the screen meanwhile. No pop-up comes in between.
 */
export function useWhileHere() {
  const running = useRef<object | null>(null);
  const [isWaiting, setWaiting] = useState(false);
  useModalLock('waiting-tap', isWaiting);
  const end = useCallback(() => {
    if (running.current) toast.hide();
    running.current = null;
    setWaiting(false);
  }, []);
  useFocusEffect(useCallback(() => end, [end]));

  return async <Ready>(prepare: () => Promise<Ready>, open: (ready: Ready) => void) => {
    if (running.current) return;
    const run = {};
    running.current = run;
    setWaiting(true);
    toast.loading('加载中...');
    let isHere = false;
    let ready: Ready;
    try {
      ready = await prepare();
    } finally {
      isHere = running.current === run;
      if (isHere) end();
    }
    if (isHere) open(ready);
  };
}
