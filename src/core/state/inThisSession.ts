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
  const isCurrent = watchSession();
  return (...args: Args): Result | undefined =>
    isCurrent() ? runInAction(() => fn(...args)) : undefined;
}

/** The same as a question, for work that goes on over several requests. */
export function watchSession(): () => boolean {
  const asked = session;
  return () => session === asked;
}
