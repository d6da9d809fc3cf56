import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { MAJORUS_COLOR, WIDTH } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

/** `style` acts on the button and on its label: a colour or a width is the same for both. */
export type BtnProps = Omit<ComponentProps<typeof Touchable>, 'style' | 'children'> & {
  style?: TextStyle;
  children?: ReactNode;
};

/** A wide button. */
export function Btn({ style, children, ...others }: BtnProps) {
  return (
    <Touchable {...others} style={[styles.button, style]}>
      <Text style={[styles.label, style]}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: WIDTH - 40,
    height: 40,
    borderRadius: 6,
    backgroundColor: MAJORUS_COLOR,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 16, lineHeight: 40, color: colors.white, textAlign: 'center' },
});
