import { clock } from '#/core/time/clock';
import { isPopupDisplayBlocked } from './isPopupDisplayBlocked';

/** How often somebody who waits for a quiet moment looks again. */
export const IDLE_CHECK = 500;

/**
 * Runs once as soon as nothing lies over the pages: for what comes up by itself, without the scheduler.
 * The answer cancels it.
 */
export function whenPopupsIdle(run: () => void): () => void {
  let cancel = () => {};
  const look = () => {
    if (isPopupDisplayBlocked()) cancel = clock.after(IDLE_CHECK, look);
    else run();
  };
  look();
  return () => cancel();
}
