/*
 * Lays out white titled cards and the tappable rows of cover, text and link that go into them.
 * Neither part keeps state, and the row leaves the tap to its caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** Things to read, under a title. */
export const ReadingCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * `color` tints only the link line; the text above it keeps the theme's colour.
 */
type RowProps = { cover?: string | null; text?: string | null; color: string; onPress: () => void };

/**
 * Keyed by its cover, the image is mounted afresh when the cover changes.
 */
export const ReadingRow = ({ cover, text, color, onPress }: RowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <CacheImage key={cover} source={{ uri: cover ?? '' }} style={styles.cover} />
    <View style={styles.texts}>
      <Text numberOfLines={3} style={styles.text}>
        {text}
      </Text>
      <Text style={[styles.link, { color }]}>{'阅读全文 >'}</Text>
    </View>
  </Touchable>
);

/**
 * Three lines of text take 3 × 19 = 57 and the link 17, together 74, which fits beside the cover's
 * 82. `space-between` then keeps the link at the bottom however short the text is.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 15,
    padding: 14,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  row: { flexDirection: 'row', gap: 12 },
  cover: { width: 82, height: 82, borderRadius: radii.s },
  texts: { flex: 1, justifyContent: 'space-between' },
  text: { fontSize: 13, lineHeight: 19, color: colors.text },
  link: { alignSelf: 'flex-end', fontSize: 12, lineHeight: 17 },
});
