/*
 * Holds the look that library cards have in common: `card` is the frame around each card, and the
 * rest dresses its content.
 */
import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { colors, radii } from '#/ui/theme';

export const SOFT_BLUE = '#EEF2FF';

/**
 * In a `row`, tags keep their width and the overflow is hidden, so surplus ones are cut off.
 */
export const cardStyles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    marginHorizontal: PD_14,
    marginBottom: 12,
    padding: 14,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, overflow: 'hidden' },
  note: { fontSize: 12, lineHeight: 18, color: colors.faint },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderStyle: 'solid',
    borderColor: colors.deepBlue,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 15,
    color: colors.deepBlue,
  },
});
