import { useEffect, useEffectEvent } from 'react';
import { clock } from '#/core/time/clock';

/**
 * Runs `work` once the watched values have stayed the same for `wait` milliseconds; also that long after the
 * screen has opened. For work that must not run at the opening, or must run on the first press, see
 * `usePressGuard`.
 */
export function useDebounce(work: () => void, wait = 0, watched: readonly unknown[] = []) {
  const runLatest = useEffectEvent(work);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what is watched
  useEffect(() => clock.after(wait, () => runLatest()), watched);
}
