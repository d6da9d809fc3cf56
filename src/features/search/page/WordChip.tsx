/*
 * Draws one tappable word as a chip and provides the wrapping row that such chips stand in.
 */
import { StyleSheet } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** A word to search for. Chips stand in a row that wraps. */
export const WordChip = ({ word, onPress }: { word: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.chip}>
    <Text numberOfLines={1} style={styles.word}>
      {word}
    </Text>
  </Touchable>
);

export const chipRows = { flexDirection: 'row', flexWrap: 'wrap' } as const;

/**
 * foldedCount relies on these sizes: 8 + 8 of padding and 10 of margin make its 26 per chip, and
 * the font size its 12 per letter. Change them together.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '95%',
    height: 24,
    justifyContent: 'center',
    marginRight: 10,
    marginBottom: 10,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    backgroundColor: colors.fill,
  },
  word: { fontSize: adaptW(12), lineHeight: adaptW(17), color: colors.title },
});
