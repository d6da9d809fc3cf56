/*
 * Draws a small labelled button in the brand colours for the samples to drive their state with.
 * The press handler goes to Touchable as it is, and the look is fixed by the styles here.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

export function Button({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    margin: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: radii.m,
    backgroundColor: colors.brandSoft,
  },
  label: { fontSize: 14, color: colors.brand },
});
