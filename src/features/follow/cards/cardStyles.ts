import { StyleSheet } from 'react-native';
import { colors, radii } from '#/ui/theme';

export const RISE = colors.accent;
export const FALL = '#06CA76';
export const BOX = '#F6F7FC';

/** What the bodies of all updates are made of. */
export const cardStyles = StyleSheet.create({
  body: { gap: 10 },
  words: { gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: colors.title },
  text: { fontSize: 14, lineHeight: 21, color: colors.title },
  note: { fontSize: 11, lineHeight: 16, color: colors.faint },
  figure: { fontSize: 18, lineHeight: 26, fontWeight: '700', color: colors.title },
  box: { padding: 10, borderRadius: radii.m, backgroundColor: BOX },
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  rule: { width: 1, backgroundImage: 'linear-gradient(#D5DAE500, #D5DAE5, #D5DAE500)' },
  /** A marker's stroke behind the lower part of a text. */
  band: { position: 'absolute', left: 0, right: 0, bottom: 2, height: 8, borderRadius: 2 },
});
