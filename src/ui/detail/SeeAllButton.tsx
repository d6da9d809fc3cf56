/*
 * Draws a grey button with a label and an arrow. The caller's onPress is wrapped so that it gets
 * no arguments: a handler with an optional parameter isn't handed the press event by mistake.
 */
import { StyleSheet } from 'react-native';
import { ChevronRight } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

/** Under the first few items of a section: leads to all of them. */
export const SeeAllButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable onPress={() => onPress()} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
    <ChevronRight size={14} color={colors.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    marginTop: 10,
    borderRadius: radii.s,
    backgroundColor: '#F6F7F9',
  },
  label: { fontSize: 13, lineHeight: 18, color: colors.text },
});
