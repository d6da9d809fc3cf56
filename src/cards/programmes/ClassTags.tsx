import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** A programme's class in blue and its direction in orange. */
export const ClassTags = ({ big, small }: { big?: string | null; small?: string | null }) => (
  <View style={styles.tags}>
    <Text style={styles.tag}>{big}</Text>
    <Text style={[styles.tag, styles.small]}>{small}</Text>
  </View>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', gap: 6 },
  tag: {
    height: 17,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 17,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  small: { color: colors.accent, backgroundColor: '#FFF1E8' },
});
