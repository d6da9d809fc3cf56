import type { UserInfo } from '#/account/types';

/** Undefined for a guest. */
type Student = UserInfo['id_guest'] | undefined;

/** For whom a screen's content was read. Another number starts the screen anew. */
export type Turn = {
  number: number;
  student: Student;
  /** "over": its student has signed out and still looks at it. "cleared": nothing is left of it. */
  state: 'open' | 'over' | 'cleared';
};

export const firstTurn = (student: Student): Turn => ({ number: 0, student, state: 'open' });

/**
 * Nothing that was read for one student, or for a guest after them, may reach the next one. A covered screen
 * waits until it is on top again: loading behind the login would only fail, and speak up there.
 */
export function nextTurn(turn: Turn, student: Student, isOnTop: boolean): Turn {
  if (turn.state === 'open') {
    if (student === turn.student) return turn;
    // Whoever has opened the screen as a guest is still the same person after the login.
    if (turn.number === 0 && turn.student === undefined) return { ...turn, student };
  }
  if (isOnTop && (student !== undefined || turn.state === 'cleared')) {
    return { number: turn.number + 1, student, state: 'open' };
  }
  const state = isOnTop ? 'over' : 'cleared';
  return turn.state === state ? turn : { ...turn, state };
}
