import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { texts } from './texts';

/** Follows the row for which `isLastSeen` holds. */
export function SeenDivider() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={texts.note}>以上内容已浏览</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    paddingBottom: 6,
    pointerEvents: 'none',
  },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
