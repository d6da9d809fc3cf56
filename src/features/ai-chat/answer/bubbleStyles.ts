/*
 * Gives chat bubbles a white box with a square top left corner, and their text its size.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { colors, radii } from '#/ui/theme';

export const bubbleStyles = createAdaptiveStyleSheet({
  bubble: {
    padding: 12,
    borderRadius: radii.m,
    borderTopLeftRadius: 0,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14, lineHeight: 22, color: colors.title },
});
