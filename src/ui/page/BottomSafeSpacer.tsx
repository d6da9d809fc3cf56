import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '#/ui/theme';

/** Keeps a screen's last content clear of the home indicator. */
export function BottomSafeSpacer({ backgroundColor = colors.white }: { backgroundColor?: string }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: Math.max(0, bottom - 10), backgroundColor }} />;
}
