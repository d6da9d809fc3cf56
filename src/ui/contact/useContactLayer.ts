import { useState } from 'react';
import { useLayer } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';

/** A layer that keeps pop-ups away until its way out has ended, for what follows it then. */
export function useContactLayer<Value>(lock: string) {
  const layer = useLayer<Value>();
  const [isDrawn, setDrawn] = useState(false);
  // Not when it is asked for: closed again at once it never comes up, and no way out would free the lock.
  if (layer.isOpen && !isDrawn) setDrawn(true);
  useModalLock(lock, isDrawn, { numbered: true });

  return { ...layer, onHidden: () => setDrawn(false) };
}
