import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import type { UnivListRow } from '../records';
import { SchoolLogo } from '../SchoolLogo';
import { texts } from '../texts';
import { PlaceLine } from './PlaceLine';
import { RankBadge } from './RankBadge';

type Props = {
  data: UnivListRow;
  onPress: (id: Id) => void;
  /** Lies over the card's own frame. */
  style?: StyleProp<ViewStyle>;
  /** "b" also tells how many are interested. */
  univType?: 'a' | 'b';
};

/** A university in a list. */
export const UnivItemV2 = memo(function UnivItemV2({
  data,
  onPress,
  style,
  univType = 'a',
}: Props) {
  const { univ_name, univ_ename, univ_tag, view_count_text } = data;
  return (
    <Touchable onPress={() => onPress(data.id)} style={[styles.card, style]}>
      <SchoolLogo uri={data.univ_logo} />
      <PlainView style={styles.texts}>
        <PlainText numberOfLines={1} style={texts.title}>
          {univ_name}
        </PlainText>
        <PlainText numberOfLines={1} style={styles.englishName}>
          {univ_ename}
        </PlainText>
        {univ_tag && univ_tag.length > 0 && <ChipLine texts={univ_tag} />}
        <PlaceLine {...data} />
        {univType === 'b' && Boolean(view_count_text) && (
          <PlainView style={styles.interest}>
            <Picture source={contentUrl('orv-app/common/fire.png')} style={styles.fire} />
            <PlainText style={styles.count}>{`${view_count_text}人感兴趣`}</PlainText>
          </PlainView>
        )}
      </PlainView>
      <RankBadge {...data} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 10,
    marginTop: 10,
    padding: 10,
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // Clear of the badge.
  texts: { flex: 1, gap: 1, paddingRight: 40 },
  englishName: { ...texts.body, color: colors.faint },
  interest: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    marginTop: 3,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    backgroundColor: '#FFF3EA',
  },
  fire: { width: 12, height: 12 },
  count: { ...texts.note, lineHeight: 18, color: '#F0650E' },
});
