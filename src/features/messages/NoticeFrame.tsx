import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** The place of one message in its list, under the time at which it came. */
export function NoticeFrame({ time, children }: { time: string; children: ReactNode }) {
  return (
    <View style={styles.frame}>
      <Text style={styles.time}>{time}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: PD_20 },
  time: {
    paddingVertical: 12,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.faint,
  },
});
