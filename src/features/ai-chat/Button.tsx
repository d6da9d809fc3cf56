/*
 * Draws the feature's one-line button: an optional icon, then a label, on a filled, danger or
 * outlined ground. The caller's style comes last in the list and so wins over the look and the
 * disabled state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  label: ReactNode;
  /**
   * The result is dropped: an async handler isn't awaited, so it has to deal with its own
   * failures.
   */
  onPress: () => unknown;
  /**
   * The name is also the key into the styles below, so a new look needs a style of the same name.
   */
  look?: 'filled' | 'outlined' | 'danger';
  size?: number;
  icon?: ReactNode;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The label is white unless the look is outlined, whose white ground needs dark text.
 */
export const Button = ({
  label,
  onPress,
  look = 'filled',
  size = 16,
  icon,
  disabled,
  style,
}: Props) => (
  <Touchable
    disabled={disabled}
    onPress={() => void onPress()}
    style={[styles.button, styles[look], disabled && styles.disabled, style]}
  >
    {icon}
    <Text
      numberOfLines={1}
      style={[styles.label, { fontSize: size }, look === 'outlined' && styles.dark]}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    height: 44,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 5,
    borderRadius: radii.s,
  },
  filled: { backgroundColor: colors.brand },
  danger: { backgroundColor: colors.danger },
  outlined: { borderWidth: 1, borderColor: '#E5E5E5', backgroundColor: colors.white },
  disabled: { opacity: 0.6 },
  label: { lineHeight: 24, fontWeight: '500', color: colors.white },
  dark: { color: '#333333' },
});
