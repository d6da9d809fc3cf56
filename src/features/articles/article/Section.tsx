import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** One of the things that follow an article's body. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 10 },
  bar: { width: 3, height: 15, borderRadius: 1.5, backgroundColor: colors.brand },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
});
