/*
 * Holds the styles the square's cards share. They are listed in style arrays, where later entries
 * win, or spread into a card's own sheet, as `mark` is.
 */
import { StyleSheet } from 'react-native';
import { colors, radii } from '#/ui/theme';

export const cardStyles = StyleSheet.create({
  card: { padding: 10, borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: 10 },
  wide: { flex: 1 },
  block: { flex: 1, justifyContent: 'space-between' },
  subtitle: { fontSize: 12, lineHeight: 18, color: colors.faint },
  /** On a mark that lies over a picture. */
  mark: { fontSize: 8, lineHeight: 12, textAlign: 'center', color: colors.white },
});
