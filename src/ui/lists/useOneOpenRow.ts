import { useCallback, useRef } from 'react';
import type { SwipeableHandle } from './AppleStyleSwipeableRow';

/** The `onSwipeableWillOpen` of all rows of a list: the row that opens closes the one before. */
export function useOneOpenRow() {
  const open = useRef<SwipeableHandle>(null);
  return useCallback((row: SwipeableHandle) => {
    if (open.current !== row) open.current?.close();
    open.current = row;
  }, []);
}
