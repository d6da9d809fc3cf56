import { useState } from 'react';
import { useLayer } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';

/** A layer that keeps pop-ups away until its way out has ended, for what follows it then. */
export function useContactLayer<Value>(lock: string) {
  const { open, ...layer } = useLayer<Value>();
  const [isDrawn, setDrawn] = useState(false);
  useModalLock(lock, isDrawn, { numbered: true });

  return {
    ...layer,
    open(value: Value) {
      setDrawn(true);
      open(value);
    },
    onHidden: () => setDrawn(false),
  };
}
