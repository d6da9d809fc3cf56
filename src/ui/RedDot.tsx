import { StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from './theme';

type Props = {
  size?: number;
  /** Read aloud, where nothing else tells of the news. */
  label?: string;
  style?: ViewStyle;
};

/** Something is new. Lies at the upper right of its parent, unless `style` names another place. */
export const RedDot = ({ size = 10, label, style }: Props) => (
  <View
    role={label ? 'img' : undefined}
    aria-label={label}
    style={[styles.dot, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.danger,
    pointerEvents: 'none',
  },
});
