/*
 * Lays out one book as a row: the cover on the left and, to its right, the title, an optional tag
 * and the counts. The text column stretches to the cover's height and the counts have an automatic
 * top margin, so they sit at the bottom however short the title is. A tag raises the title's limit
 * from two lines to three.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { countsText } from './bookTexts';
import type { HandbookItem } from './records';

/**
 * The `cover` prop takes its names from these keys, so a new size added here can be asked for at
 * once.
 */
const COVERS = { large: { width: 90, height: 123 }, small: { width: 65, height: 90 } };

type Props = {
  book: HandbookItem;
  cover?: keyof typeof COVERS;
  /** Under the title. */
  tag?: ReactNode;
  /** At the end of the counts. */
  note?: string;
};

/** A book's cover beside its title and counts. */
export function BookSummary({ book, cover = 'large', tag, note }: Props) {
  return (
    <View style={styles.row}>
      <SizedPicture source={book.cover_hb} {...COVERS[cover]} style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={tag ? 3 : 2} style={styles.title}>
          {book.name_hb}
        </Text>
        {tag}
        <Text style={styles.counts}>
          {note ? `${countsText(book)} | ${note}` : countsText(book)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, gap: spaces.m },
  cover: { borderWidth: 1, borderColor: '#F0F0F0' },
  texts: { flex: 1, gap: spaces.s, paddingVertical: 2 },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '500', color: colors.title },
  counts: { marginTop: 'auto', fontSize: 12, lineHeight: 17, color: colors.faint },
});
