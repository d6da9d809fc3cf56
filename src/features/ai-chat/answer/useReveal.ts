import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '#/core/time/clock';

/**
 * How many of `count` pieces stand: the first at once, one more every `period`. `onEnd` follows one period after
 * the last. It goes by the clock, so slow timers skip ahead. What isn't live stands whole and reports nothing.
 */
export function useReveal(
  count: number,
  period: number,
  isLive: boolean,
  onEnd: () => void,
): number {
  const [shown, setShown] = useState(1);
  const isOver = useEffectEvent((elapsed: number) => {
    setShown(Math.floor(elapsed / period) + 1);
    if (elapsed < count * period) return false;
    onEnd();
    return true;
  });

  useEffect(() => {
    if (!isLive || isOver(0)) return;
    const start = clock.now();
    let ticks = 0;
    const stop = clock.every(period, () => {
      ticks += 1;
      // A timer may come a moment early, and the device's clock may be set back.
      if (isOver(Math.max(ticks * period, clock.now() - start))) stop();
    });
    return stop;
  }, [isLive, period]);

  return isLive ? Math.min(shown, count) : count;
}
