/*
 * Frames a group of samples: a line on top, the name in small faint text, then the children as
 * given. Without children only the line and the name remain.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** One state of a piece with its name above. */
export function Case({ name, children }: { name: string; children?: ReactNode }) {
  return (
    <View style={styles.case}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  case: { borderTopWidth: 1, borderColor: colors.line, paddingVertical: 8 },
  name: { paddingHorizontal: 14, fontSize: 12, color: colors.faint },
});
