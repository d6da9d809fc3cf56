import { StyleSheet } from 'react-native';
import { colors, radii } from '#/ui/theme';

/** The page's white cards look alike. */
export const cardStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 14,
    paddingVertical: 14,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
});
