import { StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { colors } from '#/ui/theme';

/** What the rows of the three tabs share. */
export const itemStyles = StyleSheet.create({
  item: {
    marginHorizontal: PD_20,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.title },
  note: { fontSize: 12, lineHeight: 18, color: colors.faint },
  chip: {
    paddingHorizontal: 5,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 18,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
});
