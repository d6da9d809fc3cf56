import { useRef } from 'react';
import { clock } from '#/core/time/clock';

/**
 * Keeps a second tap from doing a thing twice. Further presses are ignored until `ms` have passed since the
 * last press ("press"), so that hammering a button acts once, or since the last one that ran ("run").
 */
export function usePressGuard<Args extends unknown[]>(
  action: (...args: Args) => void,
  ms = 600,
  since: 'press' | 'run' = 'press',
) {
  const cancelRelease = useRef<(() => void) | null>(null);

  return (...args: Args) => {
    const isHeld = cancelRelease.current !== null;
    if (!isHeld || since === 'press') {
      cancelRelease.current?.();
      cancelRelease.current = clock.after(ms, () => {
        cancelRelease.current = null;
      });
    }
    if (!isHeld) action(...args);
  };
}
