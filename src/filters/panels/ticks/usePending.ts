import { useState } from 'react';
import type { Ids } from './ticks';

/** A panel's own choice. It starts at the applied one, and again whenever that changes. */
export function usePending(applied: Ids) {
  const [pending, setPending] = useState(applied ?? '');
  const [seen, setSeen] = useState(applied);
  if (seen !== applied) {
    setSeen(applied);
    setPending(applied ?? '');
  }
  return [pending, setPending] as const;
}
