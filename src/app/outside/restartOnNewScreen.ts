import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { isBusy } from '#/account/user/isBusy';
import { crashReporter } from '#/core/crashes/crashReporter';
import { readShowModal } from '#/core/state/modalLocks';
import { clock } from '#/core/time/clock';
import { hasOpenScreen } from './hasOpenScreen';

const NEXT_LOOK = 1000;
/** So that nobody misses how an order ended, or that a form was sent. */
const READING_TIME = 5000;

function shortSide() {
  const { width, height } = Dimensions.get('screen');
  return Math.min(width, height);
}

/** A form may also lie over a tab: consultants have one for when they are away. */
const wouldLose = () => isBusy() || hasOpenScreen() || readShowModal();

async function untilIdle() {
  while (wouldLose()) {
    while (wouldLose()) await clock.sleep(NEXT_LOOK);
    await clock.sleep(READING_TIME);
  }
}

/**
 * All sizes are taken once at load, so the app starts anew when a phone is folded or unfolded. The window
 * says nothing of that: split screens and turned videos change it, too.
 */
export function restartOnNewScreen(): void {
  const first = shortSide();
  let isWaiting = false;

  Dimensions.addEventListener('change', async () => {
    if (isWaiting || shortSide() === first) return;
    isWaiting = true;
    await untilIdle();
    isWaiting = false;
    // It may have been folded back meanwhile.
    if (shortSide() !== first) reloadAppAsync().catch(crashReporter.captureException);
  });
}
