import { Keyboard } from 'react-native';

/** Whether the student is filling in a field, so that nothing should come up by itself. */
export const isTyping = (): boolean => Keyboard.isVisible();
