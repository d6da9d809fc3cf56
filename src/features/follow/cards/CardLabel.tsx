/*
 * Draws a small tinted pill with an icon, a text and optionally a second icon, all in one colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Icon } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * `color` must be six-digit hex: the background is made by appending the alpha 14, which is 20 of
 * 255 or about 8%.
 */
type Props = { icon: Icon; endIcon?: Icon; color?: string; children: ReactNode };

/** Says what kind of news a card brings. */
export const CardLabel = ({ icon: Mark, endIcon: End, color = colors.brand, children }: Props) => (
  <View style={[styles.label, { backgroundColor: `${color}14` }]}>
    <Mark size={13} color={color} />
    <Text style={[styles.text, { color }]}>{children}</Text>
    {End && <End size={13} color={color} />}
  </View>
);

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: radii.pill,
  },
  text: { fontSize: 12, lineHeight: 17 },
});
