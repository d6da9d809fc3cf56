import { clock } from './clock';

/** Runs work that nobody waits for, after `ms`; the answer cancels it. Phones scroll on a thread of their own. */
export const afterScrolling = (ms: number, run: () => void) => clock.after(ms, run);
