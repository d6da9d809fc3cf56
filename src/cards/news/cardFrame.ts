import { adaptW, PD_14, WIDTH } from '#/core/device/layout';
import { colors } from '#/ui/theme';

const PADDING = 10;

/** Between a card and the one above. */
export const CARD_GAP = adaptW(14);
export const CARD_INSIDE = WIDTH - 2 * PD_14 - 2 * PADDING;

/** All cards of the feed. */
export const cardFrame = {
  marginHorizontal: PD_14,
  padding: PADDING,
  borderRadius: adaptW(8),
  backgroundColor: colors.white,
} as const;
