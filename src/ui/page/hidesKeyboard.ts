import { Keyboard } from 'react-native';

/**
 * For a list under a field: a drag uncovers the rows behind the keyboard. With `keyboardDismissMode` a browser's field
 * would lose its focus whenever the list gets shorter.
 */
export const hidesKeyboard = { onScrollBeginDrag: () => Keyboard.dismiss() };
