import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/layout';
import { colors } from '#/ui/theme';
import { HEADER } from './ListHeader';

export const pageStyles = StyleSheet.create({
  belowHeader: { flex: 1, marginTop: HEADER },
  list: { backgroundColor: colors.page },
  // The tab bar lies over the end.
  rows: { paddingHorizontal: PD_14, paddingBottom: 90 },
});
