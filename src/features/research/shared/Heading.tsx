import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = { title: string; inset?: number; children?: ReactNode };

/** The title of a block, and what stands at its right. */
export const Heading = ({ title, inset = 12, children }: Props) => (
  <View style={[styles.row, { marginHorizontal: inset }]}>
    <View style={styles.mark} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 18, marginBottom: 12 },
  mark: { width: 3, height: 15, borderRadius: 2, backgroundColor: colors.brand },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
});
