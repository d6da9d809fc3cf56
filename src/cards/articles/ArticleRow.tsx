/*
 * Draws a pressable article row: a cover, a title of at most two lines, and a foot with a note and
 * the number of readers. The wrappers around it choose the title, cover, side and sizes, while the
 * foot and the label on the cover come from the record itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Eye } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { SignedOnlyLabel } from '#/ui/video/SignedOnlyLabel';
import type { ArticleRecord } from '../records';
import { texts } from '../texts';
import { beijingDay } from './beijingDay';

type Props = {
  /**
   * The day comes from `time`, or from `create_at` where `time` is empty or 0. `reading` is
   * checked against null, so 0 readers still show. `level_limit` may be text, as it goes through
   * `Number`: above 1 the cover gets its label, and a missing value gives NaN and no label.
   */
  data: ArticleRecord;
  onPress: () => void;
  title: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  cover: string;
  /**
   * Below 64 the label on the cover is the small one: a cover of 56 gets it, covers of 72 and 75
   * don't. It is also the least height of the texts, which pushes the foot down to the cover's
   * lower edge.
   */
  coverSize: number;
  /** The side on which the cover stands. */
  side: 'left' | 'right';
  /** Stands at the foot in place of the day. */
  note?: ReactNode;
  /**
   * Comes last in the list of styles, so it overrides the row's own, such as its vertical padding.
   */
  style?: StyleProp<ViewStyle>;
};

/** What all rows of articles have in common. */
export function ArticleRow({
  data: { time, create_at, reading, level_limit },
  onPress,
  title,
  titleStyle,
  cover,
  coverSize,
  side,
  note = <PlainText style={texts.note}>{beijingDay(time || create_at || '')}</PlainText>,
  style,
}: Props) {
  const size = { width: coverSize, height: coverSize };
  return (
    <Touchable onPress={onPress} style={[styles.row, side === 'right' && styles.mirrored, style]}>
      <PlainView style={[styles.cover, size]}>
        <CacheImage key={cover} source={{ uri: cover }} style={size} resizeMode="cover" />
        {Number(level_limit) > 1 && <SignedOnlyLabel isSmall={coverSize < 64} />}
      </PlainView>
      <PlainView style={[styles.texts, { minHeight: coverSize }]}>
        <PlainText numberOfLines={2} style={[texts.title, titleStyle]}>
          {title}
        </PlainText>
        <PlainView style={styles.foot}>
          <PlainView style={styles.note}>{note}</PlainView>
          {reading != null && (
            <>
              <Eye size={13} color={colors.faint} />
              <PlainText style={texts.note}>{reading}</PlainText>
            </>
          )}
        </PlainView>
      </PlainView>
    </Touchable>
  );
}

/**
 * `mirrored` only turns the direction round, so the cover stays first in the tree on both sides.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  mirrored: { flexDirection: 'row-reverse' },
  cover: { borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.page },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  note: { flex: 1, alignItems: 'flex-start' },
});
