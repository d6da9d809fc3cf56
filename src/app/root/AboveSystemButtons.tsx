import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { IS_ANDROID } from '#/core/device/platform';
import { colors } from '#/ui/theme';

/**
 * Android lets the app draw under the system's own buttons, where nobody could tap it. There it ends above them,
 * and nothing inside has to think of them. An iPhone only draws a thin line, for which screens leave some room.
 */
export function AboveSystemButtons({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  if (!IS_ANDROID) return children;
  const inside = {
    frame: { ...frame, height: frame.height - insets.bottom },
    insets: { ...insets, bottom: 0 },
  };
  return (
    <View style={[styles.area, { paddingBottom: insets.bottom }]}>
      {/* Measures anew what the system covers: nothing at the bottom. */}
      <SafeAreaProvider initialMetrics={inside}>{children}</SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: colors.white } });
