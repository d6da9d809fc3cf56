/*
 * Draws a university as a tappable row with logo, names, tags, place and rank, and puts the
 * divider after the last row already seen. The searched word is passed to the name for
 * highlighting.
 */
import { StyleSheet } from 'react-native';
import { ChipLine } from '#/cards/ChipLine';
import { HighLightText } from '#/cards/HighLightText';
import { isLastSeen } from '#/cards/isLastSeen';
import type { UnivListRow } from '#/cards/records';
import { SchoolLogo } from '#/cards/SchoolLogo';
import { SeenDivider } from '#/cards/SeenDivider';
import { PlaceLine } from '#/cards/schools/PlaceLine';
import { RankBadge } from '#/cards/schools/RankBadge';
import { texts } from '#/cards/texts';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { KINDS } from '../store/listKinds';
import type { ResultRowProps } from './ResultRowProps';

/** A university among search results. */
export function UnivItem({
  data,
  keyword,
  onPress,
  height,
  ...place
}: ResultRowProps<UnivListRow>) {
  // The line of tags is left out when there are none. MEASURES counts on this: 112 with tags and
  // 90 without, so a change to the row's lines calls for new heights there.
  const { univ_tag } = data;
  // The marked row loses its bottom border, as the divider takes over the parting. A list that
  // gives no height leaves the row to grow with its content.
  const isMarked = isLastSeen(place, KINDS.univ.shown - 1);
  return (
    <>
      <Touchable
        activeOpacity={0.7}
        onPress={() => onPress(data.id)}
        style={[styles.row, !isMarked && styles.ruled, { height }]}
      >
        <SchoolLogo uri={data.univ_logo} />
        <PlainView style={styles.texts}>
          <PlainText numberOfLines={1} style={texts.title}>
            <HighLightText text={data.univ_name} keyword={keyword} />
          </PlainText>
          <PlainText numberOfLines={1} style={texts.note}>
            {data.univ_ename}
          </PlainText>
          {univ_tag && univ_tag.length > 0 && <ChipLine texts={univ_tag} />}
          <PlaceLine {...data} />
          <RankBadge {...data} />
        </PlainView>
      </Touchable>
      {isMarked && <SeenDivider />}
    </>
  );
}

/**
 * Padding and border lie within a given height, so they add nothing to the places that rowPlaces
 * works out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 12 },
  ruled: { borderBottomWidth: 1, borderColor: '#F1F0F5' },
  // Clear of the badge.
  texts: { flex: 1, gap: 2, paddingRight: 40 },
});
