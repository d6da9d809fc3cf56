import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../theme';
import { Text } from './Text';

type Props = Pick<ViewProps, 'style' | 'children'> & { title: string };

/** A block's title behind a blue stroke, and what stands at its right. */
export const MarkedHeading = ({ title, style, children }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.mark} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 3, height: 15, borderRadius: 2, backgroundColor: colors.brand },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
});
