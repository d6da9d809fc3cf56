import { runInAction } from 'mobx';

let session = 0;

/** Every login and every sign-out begins one. */
export function startSession(): void {
  session += 1;
}

/**
 * Taken before a request, it gives back `fn` as one change of the stores that does nothing once somebody else
 * has signed in or out: an answer must never reach a student who didn't ask for it.
 */
export function inThisSession<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const asked = session;
  return (...args: Args): Result | undefined =>
    session === asked ? runInAction(() => fn(...args)) : undefined;
}
