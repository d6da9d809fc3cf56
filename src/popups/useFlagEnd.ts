import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onClose` when a flag that was seen set falls: a pop-up that a store's flag shows ends with it. */
export function useFlagEnd(flag: boolean, onClose: () => void) {
  const wasSet = useRef(false);
  const end = useEffectEvent(onClose);

  useEffect(() => {
    if (wasSet.current && !flag) end();
    wasSet.current = flag;
  }, [flag]);
}
