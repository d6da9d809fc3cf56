import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/theme';

/** Something is new. Lies at the upper right of its parent. */
export const RedDot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.danger,
    pointerEvents: 'none',
  },
});
