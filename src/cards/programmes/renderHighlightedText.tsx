import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';

/** A note on one line, with every run of digits picked out. */
export const renderHighlightedText = (text: string) => (
  <Text numberOfLines={1} style={styles.note}>
    {text.split(/([0-9]+)/).map((piece, place) =>
      place % 2 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Text key={place} style={styles.digits}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({
  note: { flexShrink: 1, fontSize: 11, lineHeight: 18, color: '#2C2D2E' },
  digits: { color: '#FF701A' },
});
