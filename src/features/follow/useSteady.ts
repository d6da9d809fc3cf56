import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for as long as the screen lives, which runs the newest `run`: memoised rows can hold it. */
export function useSteady<Args extends unknown[]>(run: (...args: Args) => unknown) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => void latest.current(...args), []);
}
