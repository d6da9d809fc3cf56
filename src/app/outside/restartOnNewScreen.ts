import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { isBusy } from '#/account/user/isBusy';
import { crashReporter } from '#/core/crashes/crashReporter';
import { clock } from '#/core/time/clock';

const NEXT_LOOK = 1000;
/** So that nobody misses how an exam or an order ended. */
const READING_TIME = 5000;

function shortSide() {
  const { width, height } = Dimensions.get('screen');
  return Math.min(width, height);
}

async function untilIdle() {
  while (isBusy()) {
    while (isBusy()) await clock.sleep(NEXT_LOOK);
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
