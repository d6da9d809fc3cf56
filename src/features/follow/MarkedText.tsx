import { StyleSheet } from 'react-native';
import { texts } from '#/cards/texts';
import type { Icon } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';

/** A small fact of a row, behind the icon that says what it is. */
export const MarkedText = ({ icon: Mark, text }: { icon: Icon; text?: string | number | null }) => (
  <PlainView style={styles.row}>
    <Mark size={12} color={colors.faint} />
    <PlainText numberOfLines={1} style={[texts.note, styles.text]}>
      {text}
    </PlainText>
  </PlainView>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { flexShrink: 1 },
});
