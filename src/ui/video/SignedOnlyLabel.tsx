import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { radii } from '../theme';

const GOLD = ['#E8C39E', '#F8E2CC'] as const;

/** Lies over the top left corner of what only signed clients may open. The small one suits little pictures. */
export function SignedOnlyLabel({ isSmall = false }: { isSmall?: boolean }) {
  return (
    <LinearGradient colors={GOLD} style={[styles.label, isSmall && styles.smallLabel]}>
      <Text numberOfLines={1} style={[styles.text, isSmall && styles.smallText]}>
        签约专享
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderTopLeftRadius: radii.s,
    borderBottomRightRadius: radii.m,
  },
  smallLabel: { paddingHorizontal: 4, paddingVertical: 1 },
  text: { fontSize: 12, fontWeight: '600', color: '#3D3D3F' },
  smallText: { fontSize: 10 },
});
