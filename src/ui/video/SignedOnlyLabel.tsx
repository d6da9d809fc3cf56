import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { radii } from '../theme';

const GOLD = ['#E8B867', '#FBE3B2'] as const;

/** Lies over the top left corner of what only signed clients may open. */
export function SignedOnlyLabel() {
  return (
    <LinearGradient colors={GOLD} style={styles.label}>
      <Text style={styles.text}>签约专享</Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderTopLeftRadius: radii.s,
    borderBottomRightRadius: radii.m,
  },
  text: { fontSize: 12, fontWeight: 'bold', color: '#5B3A0C' },
});
