import { StyleSheet } from 'react-native';
import { colors, radii } from '#/ui/theme';

/** What the rows of programmes have in common. */
export const rowStyles = StyleSheet.create({
  card: {
    marginTop: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: '#F1F2F5',
    borderRadius: radii.s,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(38,62,110,0.05)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  divider: { width: 1, height: 9, backgroundColor: '#D9DCE1' },
  yields: { flexShrink: 1 },
  keeps: { flexShrink: 0 },
});
