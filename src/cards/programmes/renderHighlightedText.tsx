import { StyleSheet } from 'react-native';
import { PlainText } from '#/ui/lists/PlainText';
import { colors } from '#/ui/theme';

/** A note on one line, with every run of digits picked out. */
export const renderHighlightedText = (text: string) => (
  <PlainText numberOfLines={1} style={styles.note}>
    {text.split(/([0-9]+)/).map((piece, place) =>
      place % 2 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <PlainText key={place} style={styles.digits}>
          {piece}
        </PlainText>
      ) : (
        piece
      ),
    )}
  </PlainText>
);

const styles = StyleSheet.create({
  note: { flexShrink: 1, fontSize: 11, lineHeight: 18, color: '#2C2D2E' },
  digits: { color: colors.accent },
});
