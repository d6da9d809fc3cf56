import { useState } from 'react';
import { stores } from '#/core/state/stores';

/**
 * A key for a form that the next student must find empty. It stays when a guest logs in, who is still the
 * same person. For use in an observer.
 */
export function useStudentTurn(): number {
  const token = stores.userStore.info?.token;
  const [last, setLast] = useState({ token, turn: 0 });
  if (token === last.token) return last.turn;
  const turn = last.turn + (last.token ? 1 : 0);
  setLast({ token, turn });
  return turn;
}
