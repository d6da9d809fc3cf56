/*
 * Holds the looks that the parts of the comparison table share, with row heights and the label
 * width taken from the common sizes.
 */
import { StyleSheet } from 'react-native';
import { colors } from '#/ui/theme';
import { CARDS_HEIGHT, HEADER_HEIGHT, LABEL_WIDTH } from './sizes';

/**
 * Cells draw only their right and bottom borders, so neighbours don't double a line. In
 * `labelCell` the `paddingRight` wins over the `paddingHorizontal` of a `cell` it is combined
 * with.
 */
export const tableStyles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: HEADER_HEIGHT, backgroundColor: colors.white },
  cards: { flexDirection: 'row', height: CARDS_HEIGHT, backgroundColor: colors.white },
  card: { justifyContent: 'center', paddingHorizontal: 5, backgroundColor: colors.white },
  cell: {
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#F1F2F4',
    backgroundColor: colors.white,
  },
  labelCell: { width: LABEL_WIDTH, paddingRight: 2 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  value: { fontSize: 12, lineHeight: 17, color: colors.title, fontVariant: ['tabular-nums'] },
});
