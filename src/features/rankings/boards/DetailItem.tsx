/*
 * Draws one programme as a row with logo, two names and a rank, and opens the programme's page on
 * a press. The caller picks the rank and gives the function that records clicks, so several boards
 * can share the row.
 */
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { RankedLogo } from '../RankedLogo';
import type { BoardRow } from './topBoards';

/**
 * MainApply multiplies it by the number of rows to size its pager, so a row must keep exactly this
 * height.
 */
export const ROW_HEIGHT = 63;
export const GOLD = '#CE954A';

type Props = { row: BoardRow; rank?: Id | null; record: FooterRecord };

/** A programme on a yearly board. */
export function DetailItem({
  row: { major_aply: id, logo, major_name, major_ename },
  rank,
  record,
}: Props) {
  // The same id goes into the record and into the address of the page that opens.
  const open = () => {
    record(ClickTypes.MajorDetail, { related_id: id });
    newRouteTo(addressTo('major', { id }));
  };
  // A rank may come as text: '2' shows as a gold 2, and 4 stays grey. A missing rank, zero or
  // anything that is no number leaves the place blank.
  return (
    <Touchable onPress={open} style={[styles.row, BaseStyle.bottomLine]}>
      <RankedLogo logo={logo} size={33} />
      <PlainView style={styles.names}>
        <PlainText numberOfLines={1} style={styles.name}>
          {major_name}
        </PlainText>
        <PlainText numberOfLines={1} style={styles.ename}>
          {major_ename}
        </PlainText>
      </PlainView>
      <PlainText style={[styles.rank, Number(rank) <= 3 && styles.top]}>
        {Number(rank) || ''}
      </PlainText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: PD_20,
  },
  names: { flex: 1 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  ename: { fontSize: 12, lineHeight: 17, color: colors.faint },
  rank: { fontSize: 30, fontWeight: 'bold', fontVariant: ['tabular-nums'], color: '#c5c5c5' },
  top: { color: GOLD },
});
