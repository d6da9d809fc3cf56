import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for a component's whole life, which does what its newest `action` does: for what is memoised. */
export function useLasting<Args extends unknown[]>(action: (...args: Args) => void) {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  return useCallback((...args: Args) => void latest.current(...args), []);
}
