import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Another app, a call or the control centre. `onLeave` has to keep its identity. */
export function useLeavingForeground(onLeave: () => void) {
  useEffect(() => {
    const watch = AppState.addEventListener('change', (state) => {
      if (state !== 'active') onLeave();
    });
    return () => watch.remove();
  }, [onLeave]);
}
