/*
 * Draws the feature's wide button, either filled by `Sweep` with white words or white with a blue
 * border and blue words.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Sweep } from './Sweep';
import { tints } from './tints';

type Props = {
  title: string;
  /** A small second line. */
  hint?: string;
  isOutlined?: boolean;
  onPress: () => void;
  /**
   * Goes to the touchable around the pill, so it places the button but doesn't restyle its ground.
   */
  style?: StyleProp<ViewStyle>;
  /** Lies over the button, as a badge does. */
  children?: ReactNode;
};

export function PillButton({ title, hint, isOutlined, onPress, style, children }: Props) {
  // The capital letter matters: JSX would read a lower-case name as a built-in element, not as
  // this variable.
  const Ground = isOutlined ? View : Sweep;
  const color = isOutlined ? tints.blue : colors.white;
  return (
    <Touchable onPress={() => onPress()} activeOpacity={0.8} style={style}>
      <Ground style={[styles.pill, isOutlined && styles.outlined]}>
        <Text style={[styles.title, { color }]}>{title}</Text>
        {!!hint && <Text style={[styles.hint, { color }]}>{hint}</Text>}
      </Ground>
      {children}
    </Touchable>
  );
}

/**
 * Title and hint together take 22 + 15 = 37 of the 48, so a hint doesn't change the height.
 */
const styles = createAdaptiveStyleSheet({
  pill: { height: 48, borderRadius: 24, justifyContent: 'center', alignItems: 'center' },
  outlined: { borderWidth: 1, borderColor: tints.blue, backgroundColor: colors.white },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  hint: { fontSize: 11, lineHeight: 15, opacity: 0.85 },
});
