import { HEIGHT } from '#/core/device/layout';

/**
 * A drag puts the keyboard away, which hides the last rows: `<ScrollView {...closesKeyboard}>`. Android drags
 * only what is longer than its scroller.
 */
export const closesKeyboard = {
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { minHeight: HEIGHT },
} as const;
