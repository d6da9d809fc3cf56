import { useState } from 'react';
import type { Changes } from '../types';

/**
 * A panel's working query: each tap changes it by the panel's rule and asks for the count of what it would
 * leave. Nothing reaches the screen until the student confirms.
 */
export function useTaps<State, Tap>(
  start: () => State,
  rule: (state: State, tap: Tap) => { state: State; count: Changes },
  queryCount: (changes: Changes) => void,
) {
  const [state, setState] = useState(start);
  const tap = (what: Tap) => {
    const next = rule(state, what);
    setState(next.state);
    queryCount(next.count);
  };
  return [state, tap] as const;
}
