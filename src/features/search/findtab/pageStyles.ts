import { StyleSheet } from 'react-native';
import { HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { colors } from '#/ui/theme';

export const pageStyles = StyleSheet.create({
  belowHeader: { flex: 1, marginTop: HEIGHT_HEADER },
  list: { backgroundColor: colors.page },
  // The tab bar lies over the end.
  rows: { paddingHorizontal: PD_14, paddingBottom: 90 },
});
