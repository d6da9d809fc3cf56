/*
 * Puts the school's emblem and name on the left and the view count on the right, in one line below
 * a card.
 */
import { StyleSheet } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { Eye } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors } from '#/ui/theme';

/**
 * Used for the request and for the style, so the emblem is asked for in the size it is shown.
 */
const EMBLEM = { width: 16, height: 16 };

/** Whose card it is, and how many have seen it. */
export function CardFooter({ info }: { info: WaterfallItem }) {
  // The emblem's address is also its key: a different school mounts a new image instead of reusing
  // the one that held the last emblem.
  const { school_emblem, school_name, view_count } = info;
  return (
    <PlainView style={styles.row}>
      <CacheImage
        key={school_emblem}
        source={{ uri: optimizedImage(school_emblem, EMBLEM) }}
        style={styles.emblem}
      />
      <PlainText numberOfLines={1} style={[styles.text, styles.school]}>
        {school_name}
      </PlainText>
      <Eye size={14} strokeWidth={1.6} color={colors.faint} />
      <PlainText style={styles.text}>{view_count}</PlainText>
    </PlainView>
  );
}

/**
 * The name takes all the spare width. A long one is cut short, while the eye and the count stay
 * whole at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3, marginTop: 2 },
  emblem: {
    ...EMBLEM,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  text: { fontSize: 11, lineHeight: 16, color: colors.faint },
  school: { flex: 1 },
});
