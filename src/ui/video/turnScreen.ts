import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Turns the whole app. Browsers refuse, there it stays as it is. */
export function turnScreen(to: 'portrait' | 'landscape') {
  const lock = to === 'landscape' ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP;
  lockAsync(lock).catch(() => {});
}
