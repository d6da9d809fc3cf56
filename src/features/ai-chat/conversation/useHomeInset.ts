import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IOS } from '#/core/device/layout';

/** By how much an iPhone's home indicator lifts the bottom bar. */
export function useHomeInset() {
  const { bottom } = useSafeAreaInsets();
  return IS_IOS ? Math.max(0, bottom - 10) : 0;
}
