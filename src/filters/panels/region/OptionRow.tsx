/*
 * Draws one tappable row with a name and room for something at its end, and leaves the choice
 * itself to its parent. `isChosen` drives both the colour and the state told to screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  /**
   * Radio for one choice out of a list, checkbox where several can be on.
   */
  role: 'checkbox' | 'radio';
  name: string;
  isChosen: boolean;
  onPress: () => void;
  height?: number;
  fontSize?: number;
  /** A hairline under it. */
  isRuled?: boolean;
  /** At its end. */
  children?: ReactNode;
};

/** A choice over the panel's whole width. */
export function OptionRow({
  role,
  name,
  isChosen,
  onPress,
  height = 40,
  fontSize = 14,
  isRuled,
  children,
}: Props) {
  // Comes last in the text's styles, so it replaces the default title colour.
  const { blue } = usePanelKind();
  return (
    <Touchable
      role={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, { height }, isRuled && BaseStyle.bottomLine]}
    >
      <Text style={[styles.name, { fontSize }, isChosen && { color: blue }]}>{name}</Text>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  name: { flexShrink: 1, color: colors.title },
});
