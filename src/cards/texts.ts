import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { colors } from '#/ui/theme';

/** All cards speak in these few sizes, so that lists of different things read alike. */
export const texts = createAdaptiveStyleSheet({
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  body: { fontSize: 12, lineHeight: 18, color: colors.text },
  note: { fontSize: 11, lineHeight: 15, color: colors.faint },
});
