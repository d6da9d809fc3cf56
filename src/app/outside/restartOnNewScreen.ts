import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { isBusy } from '#/account/user/isBusy';
import { crashReporter } from '#/core/crashes/crashReporter';
import { WIDTH } from '#/core/device/layout';
import { readShowModal } from '#/core/state/modalLocks';
import { clock } from '#/core/time/clock';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { RouteName } from '#/navigation/routes';
import { isTab } from '#/navigation/tabs';

const NEXT_LOOK = 1000;
/** So that nobody misses how an order ended, or that a form was sent. */
const READING_TIME = 5000;

function shortSide() {
  const { width, height } = Dimensions.get('screen');
  return Math.min(width, height);
}

/** Pages that are only read. The app opens at its tabs, so these go only where the new edge cuts them off. */
const TO_READ: readonly string[] = [
  'article',
  'case',
  'newcase',
  'newmajor',
  'newuniv',
] satisfies RouteName[];

const mayGo = ({ name }: { name: string }) =>
  name === 'tab' || isTab(name) || (shortSide() < WIDTH && TO_READ.includes(name));

const hasOpenPage = () => !(RootNavigation.getRootState()?.routes ?? []).every(mayGo);

/** A form may also lie over a tab: consultants have one for when they are away. */
const wouldLose = () => isBusy() || hasOpenPage() || readShowModal();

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
