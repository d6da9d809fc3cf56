/*
 * Draws a small clock beside a faint text, which is passed on without parsing or formatting; the
 * clock is there even when the text is null.
 */
import { StyleSheet } from 'react-native';
import { Clock } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';

/** When a case was published, as the server writes it. */
export const CaseDate = ({ text }: { text?: string | null }) => (
  <PlainView style={styles.row}>
    <Clock size={11} color={colors.faint} />
    <PlainText style={styles.text}>{text}</PlainText>
  </PlainView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
