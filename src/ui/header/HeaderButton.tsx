import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HEIGHT_NAVBAR } from '#/core/device/layout';
import { Touchable } from '../Touchable';

type Props = {
  /** Its name for screen readers; a header's buttons are icons. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A button as high as the header's row, so that it is easy to hit. */
export function HeaderButton({ label, onPress, style, children }: Props) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.button, style]}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: HEIGHT_NAVBAR, justifyContent: 'center', alignItems: 'center' },
});
