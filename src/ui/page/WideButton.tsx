import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

export const WideButton = ({ label, onPress }: { label: string; onPress: () => unknown }) => (
  <Touchable onPress={() => void onPress()} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    height: 46,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, fontWeight: '600', color: colors.white },
});
