import { useCallback, useRef } from 'react';

/** Fields that a screen keeps without drawing them, and the function that merges others into them. */
export function useMergedRef<T extends object>(initial: T) {
  const ref = useRef(initial);
  const merge = useCallback((fields: Partial<T>) => {
    ref.current = { ...ref.current, ...fields };
  }, []);
  return [ref, merge] as const;
}
