/*
 * Draws a short note between two hairlines, as a row of fixed height.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { texts } from './texts';

/**
 * The whole height of the divider. The 10 of top padding lie inside the 38, leaving 28 for the
 * note, so a list that works out offsets adds this number and nothing more.
 */
export const SEEN_DIVIDER_HEIGHT = 38;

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
    height: SEEN_DIVIDER_HEIGHT,
    paddingTop: 10,
    pointerEvents: 'none',
  },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
