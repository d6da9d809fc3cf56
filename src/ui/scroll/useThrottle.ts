import { useLayoutEffect, useMemo, useRef } from 'react';
import { clock } from '#/core/time/clock';

/**
 * `run` as a function that acts at most once in `wait` milliseconds: at once for the first call, later calls
 * together at the next turn, with the newest arguments. It is the same function for as long as `watched` is.
 */
export function useThrottle<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait: number,
  watched: readonly unknown[] = [],
): (...args: Args) => void {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  const lastRun = useRef<number | null>(null);
  const cancel = useRef(() => {});

  return useMemo(() => {
    function act(args: Args) {
      lastRun.current = clock.now();
      latest.current(...args);
    }
    /** More than a whole wait can only be left when the clock was set back. */
    const rest = () => {
      const left = wait - (clock.now() - (lastRun.current ?? 0));
      return left > wait ? 0 : Math.max(0, left);
    };
    function plan(args: Args) {
      cancel.current();
      cancel.current = clock.after(rest(), () => (rest() > 0 ? plan(args) : act(args)));
    }
    return (...args) => (lastRun.current === null ? act(args) : plan(args));
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what is watched
  }, watched);
}
