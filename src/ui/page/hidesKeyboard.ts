import { Keyboard } from 'react-native';
import { HEIGHT } from '#/core/device/layout';

/**
 * For what scrolls under a field: a drag uncovers the rows behind the keyboard, and their first tap counts. With
 * `keyboardDismissMode` a browser's field would lose its focus whenever the list gets shorter. Android drags only
 * what is longer than its scroller, hence the height.
 */
export const hidesKeyboard = {
  onScrollBeginDrag: () => Keyboard.dismiss(),
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { minHeight: HEIGHT },
} as const;
