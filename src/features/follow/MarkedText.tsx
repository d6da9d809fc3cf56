import { StyleSheet, View } from 'react-native';
import { texts } from '#/cards/texts';
import type { Icon } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** A small fact of a row, behind the icon that says what it is. */
export const MarkedText = ({ icon: Mark, text }: { icon: Icon; text?: string | number | null }) => (
  <View style={styles.row}>
    <Mark size={12} color={colors.faint} />
    <Text numberOfLines={1} style={[texts.note, styles.text]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { flexShrink: 1 },
});
