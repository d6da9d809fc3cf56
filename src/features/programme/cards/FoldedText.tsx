import { StyleSheet } from 'react-native';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { colors } from '#/ui/theme';

/** A paragraph of a programme's page, with 展开 at the end of its last line. */
export const FoldedText = ({ lines = 4, children }: { lines?: number; children: string }) => (
  <MutiRowText numberOfLines={lines} textStyle={folded.text} btnStyle={folded.button}>
    {children}
  </MutiRowText>
);

export const folded = StyleSheet.create({
  text: { marginBottom: 0, fontSize: 14, lineHeight: 24, color: colors.text },
  button: { position: 'absolute', right: 0, bottom: 0, marginBottom: 0 },
});
