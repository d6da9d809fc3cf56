/*
 * Draws one case of a collection: a logo beside the title, a summary, and a last line with rank
 * and date. A press passes on the case's `id_news`, the same field that `CaseList` uses as the
 * row's key.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { CaseDate } from '#/cards/cases/CaseDate';
import type { CaseRecord } from '#/cards/records';
import { texts } from '#/cards/texts';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';

type Props = { data: CaseRecord; onPress: (id: Id) => void };

/**
 * Rendering is skipped while `data` and `onPress` are the same references, so a handler made anew
 * on each render would defeat it.
 */
export const CaseListRow = memo(function CaseListRow({ data, onPress }: Props) {
  return (
    <Touchable onPress={() => onPress(data.id_news)} style={styles.row}>
      <SizedPicture source={data.logo_univ} width={61} contentFit="contain" />
      <PlainView style={styles.texts}>
        <PlainText numberOfLines={2} style={texts.title}>
          {data.title_news}
        </PlainText>
        <PlainText numberOfLines={1} style={styles.summary}>
          {data.detail_news}
        </PlainText>
        <PlainView style={BaseStyle.row}>
          <PlainText numberOfLines={1} style={styles.rank}>
            {data.univrank_news}
          </PlainText>
          <CaseDate text={data.time_news} />
        </PlainView>
      </PlainView>
    </Touchable>
  );
});

/**
 * Shared styles are spread first, so the colours after them win. In the last line the rank takes
 * the spare width, which pushes the date to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    ...BaseStyle.bottomLine,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: PD_20,
    paddingVertical: 14,
  },
  texts: { flex: 1, gap: 4 },
  summary: { ...texts.body, color: colors.faint },
  rank: { ...texts.body, flex: 1, color: '#D67F00' },
});
