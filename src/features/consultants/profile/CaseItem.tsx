/*
 * Draws one row of the cases tab: a title, a line of background details and a logo, with a ranking
 * and a time below. The row is memoised, so it is drawn again when its `data` or `onPress` is a
 * different reference; changing a field inside the same object would not show.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Clock } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { itemStyles } from './itemStyles';
import type { AdviserCase } from './tabItems';

/**
 * `onPress` gets the whole record back, so the caller needs no lookup by id.
 */
type Props = { data: AdviserCase; onPress: (data: AdviserCase) => void };

export const CaseItem = memo(function CaseItem({ data, onPress }: Props) {
  // Drops null, missing and empty parts before joining, so no stray comma is left: 'A', null, 'B'
  // gives 'A，B', and three missing parts give an empty line.
  const background = [data.cuniv_news, data.cmajr_news, data.detail_news].filter(Boolean);
  return (
    <Touchable onPress={() => onPress(data)} style={itemStyles.item}>
      <PlainView style={itemStyles.row}>
        <PlainView style={itemStyles.fill}>
          <PlainText numberOfLines={1} style={itemStyles.title}>
            {data.title_news}
          </PlainText>
          <PlainText numberOfLines={1} style={styles.background}>
            {background.join('，')}
          </PlainText>
        </PlainView>
        <CacheImage source={{ uri: data.avatar_news }} resizeMode="contain" style={styles.logo} />
      </PlainView>
      <PlainView style={[itemStyles.row, styles.foot]}>
        <PlainText numberOfLines={1} style={[itemStyles.note, itemStyles.fill]}>
          {data.univrank_news}
        </PlainText>
        <Clock size={12} color={colors.faint} />
        <PlainText style={itemStyles.note}>{data.intime_news}</PlainText>
      </PlainView>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  background: { marginTop: 4, fontSize: 13, lineHeight: 19, color: colors.text },
  logo: { width: 45, height: 45, marginLeft: 11, borderRadius: 22.5 },
  foot: { marginTop: 10 },
});
