/*
 * Draws the wide button that ends an account form. Its look and its behaviour are set apart:
 * either flag can make it pale, but only disabled stops the press.
 */
import { StyleSheet } from 'react-native';
import { BASE_COLOR } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  /** False: something is missing still, and the button looks like it. */
  isReady: boolean;
  /**
   * With isReady false and disabled left out, the button is pale and still calls onPress, so the
   * form can say what is missing.
   */
  disabled?: boolean;
  onPress: () => void;
  children: string;
};

export function FormButton({ isReady, disabled = false, onPress, children }: Props) {
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, (disabled || !isReady) && styles.pale]}
    >
      <Text style={styles.label}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    marginTop: 32,
    borderRadius: 23,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: BASE_COLOR,
  },
  pale: { opacity: 0.5 },
  label: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.white },
});
