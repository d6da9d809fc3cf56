import { useEffect, useState } from 'react';
import { useAppStore } from '#/core/state/useStores';
import { clock } from './clock';

/** While the launch picture fades, the first page gets its cards. */
const FADE = 300;

/** For observers: what the first page can do without is drawn after it. */
export function useIsLaunchOver(): boolean {
  const { bootSplashHidden, initialized } = useAppStore();
  // A picture that failed to go must not keep anything away for good.
  const hasEnded = bootSplashHidden || initialized === 'complete' || initialized === 'error';
  const [isOver, setIsOver] = useState(hasEnded);
  useEffect(() => {
    if (hasEnded) return clock.after(FADE, () => setIsOver(true));
  }, [hasEnded]);
  return isOver;
}
