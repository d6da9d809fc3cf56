/*
 * Draws a university's places in the rankings, in the order that `rankOrder` from the `TableLook`
 * context gives. `RankCell` turns each part into a note, a small `RankTag` or a `RankCard` with a
 * background picture, and skips parts without a value. A press goes through `open`, which reads
 * the column's id for that ranking and hands it to `onRank` with the address of the detail page.
 * Without `onRank` the places are drawn but cannot be pressed.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type Ranking, TableLook } from '../TableLook';
import type { CellProps } from '../visibleSections';
import { RANK_BROWN, RankTag } from './RankTag';
import { TagBox } from './TagsBox';

/** By the number of tags under the first line. */
const GROUNDS = [
  { name: 'one', live: 26, still: 24.83 },
  { name: 'two', live: 46.2, still: 44.2 },
  { name: 'three', live: 68.9, still: 65.9 },
] as const;

type CardProps = {
  ranking: Ranking;
  rank: number | string;
  tags: readonly string[];
  onPress?: () => void;
};

function RankCard({ ranking, rank, tags, onPress }: CardProps) {
  const { isStill } = use(TableLook);
  // The index is the number of tags: none takes "one", a single tag takes "two" with a height of
  // 46.2 live or 44.2 still. More than two tags would fall back to the lowest ground and not fit,
  // so callers must cut the list first.
  const { name, live, still } = GROUNDS[tags.length] ?? GROUNDS[0];
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      style={isStill ? { width: 110, height: still } : { width: 115, height: live }}
    >
      <AwaitedPicture path={`orv-app/common/${name}_bg.png`} style={StyleSheet.absoluteFill} />
      <View style={styles.firstLine}>
        <AwaitedPicture
          path={`orv-app/common/${ranking}.png`}
          style={ranking === 'qs' ? styles.narrowLogo : styles.logo}
        />
        <Text numberOfLines={1} style={styles.text}>
          第<Text style={styles.rank}>{rank}</Text>名
        </Text>
        <AwaitedPicture path="orv-app/common/rank_arrow.png" style={styles.arrow} />
      </View>
      {tags.map((tag) => (
        <Text key={tag} numberOfLines={1} style={styles.tag}>
          {tag}
        </Text>
      ))}
    </Touchable>
  );
}

/** The places of a programme's university, each leading to its line in that ranking. */
export function RankCell({ column }: CellProps) {
  const { rankOrder, tagColors, onRank, isStill } = use(TableLook);

  // The field name is built from the ranking, so `qs` reads `qsid`. A new ranking needs a field
  // named the same way.
  const open = (ranking: Ranking) => {
    const id = column[`${ranking}id`];
    onRank?.(id, addressTo('rankdetail', { id, index: column.univ_col_id, indexType: 1 }));
  };

  const parts = rankOrder.map((part) => {
    const value = column.rank?.[part];
    if (!isSet(value)) return null;
    if (part === 'qs_tag' || part === 'us_tag') {
      return <TagBox key={part} text={String(value)} {...tagColors} style={styles.note} />;
    }
    // Stays undefined without `onRank`, which is what disables the card and turns the tag into a
    // plain view.
    const onPress = onRank && (() => open(part));
    if (part === 'times') {
      // A still table leaves this place out altogether, even when it has a value.
      return isStill ? null : <RankTag key={part} type={part} rank={value} onPress={onPress} />;
    }
    // Only the `qs` card carries tags, and at most two, the most that `GROUNDS` has a picture for.
    // For other rankings, or with no tags at all, the fallback gives an empty list.
    const tags = (part === 'qs' && column.rank_tags?.slice(0, 2)) || [];
    return <RankCard key={part} ranking={part} rank={value} tags={tags} onPress={onPress} />;
  });
  return <View style={[styles.parts, isStill && styles.shifted]}>{parts}</View>;
}

const styles = StyleSheet.create({
  parts: { alignItems: 'flex-start', gap: 4 },
  shifted: { marginLeft: -5 },
  note: { width: 105, maxWidth: 105 },
  firstLine: { flexDirection: 'row', alignItems: 'center', height: 25, paddingHorizontal: 4 },
  logo: { width: 42, height: 16 },
  narrowLogo: { width: 24, height: 16 },
  text: { flex: 1, marginLeft: 4, fontSize: 11, lineHeight: 16, color: RANK_BROWN },
  rank: { fontWeight: '700', fontVariant: ['tabular-nums'] },
  arrow: { width: 9, height: 9 },
  tag: {
    marginHorizontal: 4,
    marginBottom: 4,
    paddingHorizontal: 3,
    borderRadius: 2,
    fontSize: 9,
    lineHeight: 16,
    color: RANK_BROWN,
    backgroundColor: colors.white,
  },
});
