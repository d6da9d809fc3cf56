import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IOS } from '#/core/device/platform';

const BAR = 55;

/** The tab bar lies over the tabs' screens, which keep this much free at their bottom. */
export function useTabBarHeight(): number {
  const { bottom } = useSafeAreaInsets();
  return BAR + (IS_IOS ? Math.max(0, bottom - 10) : bottom);
}
