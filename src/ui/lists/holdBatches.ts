import { InteractionManager } from 'react-native-web';
import { clock } from '#/core/time/clock';

const REST = 200;
const LONGEST = 1_000;

let scrolledAt = 0;
let isHolding = false;

/**
 * For each scroll event of a browser. The lists' batches wait for "interactions", so they come when the scroll
 * rests, or once a second. A gap in view doesn't wait.
 */
export function holdBatches() {
  scrolledAt = clock.now();
  if (isHolding) return;
  isHolding = true;
  const until = scrolledAt + LONGEST;
  const handle = InteractionManager.createInteractionHandle();
  const stop = clock.every(REST, () => {
    if (clock.now() < Math.min(scrolledAt + REST, until)) return;
    stop();
    InteractionManager.clearInteractionHandle(handle);
    // Held again any sooner, the waiting batches would never get their turn.
    InteractionManager.runAfterInteractions(() => {
      isHolding = false;
    });
  });
}
