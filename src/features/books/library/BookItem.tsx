/*
 * Makes a book summary pressable as a whole. `look` decides two things apart from each other:
 * anything but `row` gets the margins and rounded corners of a card, while `shelf` alone adds the
 * reading progress, so a shelf item is a card with a note.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { colors, radii, spaces } from '#/ui/theme';
import { BookSummary } from '../BookSummary';
import { readShareText } from '../bookTexts';
import type { HandbookItem } from '../records';

type Props = {
  data: HandbookItem;
  /** On the shelf it is a card that says how much was read. */
  look?: 'row' | 'card' | 'shelf';
  onPress: () => void;
};

export const BookItem = ({ data, look = 'row', onPress }: Props) => (
  <Touchable
    activeOpacity={1}
    onPress={onPress}
    style={[styles.row, look !== 'row' && styles.card]}
  >
    <BookSummary book={data} note={look === 'shelf' ? readShareText(data) : undefined} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { padding: spaces.m, backgroundColor: colors.white },
  card: { marginTop: spaces.m, marginHorizontal: spaces.m, borderRadius: radii.m },
});
