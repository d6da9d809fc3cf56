import { clock } from '#/core/time/clock';
import { isPopupDisplayBlocked } from './isPopupDisplayBlocked';

type Options = { isBlocked?: () => boolean; tickMs?: number };

/**
 * Runs once when `duration` has passed, not counting the time in which something lay over the page: that long
 * a student has really looked at it. The answer cancels it.
 */
export function startPopupAwareTimer(
  callback: () => void,
  duration: number,
  { isBlocked = () => isPopupDisplayBlocked(), tickMs = 100 }: Options = {},
): () => void {
  let left = duration;
  let lastTick = clock.now();
  let cancel = () => {};

  const wait = () => {
    cancel = clock.after(Math.min(Math.max(tickMs, 1), Math.max(left, 1)), tick);
  };
  const tick = () => {
    const now = clock.now();
    if (!isBlocked()) left -= now - lastTick;
    lastTick = now;
    if (left > 0) wait();
    else callback();
  };
  wait();
  return () => cancel();
}
