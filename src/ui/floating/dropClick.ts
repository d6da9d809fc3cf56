import type { GestureResponderEvent } from 'react-native';

/**
 * For the end of a touch on a button of the gesture system, which acts before browsers send the click that belongs
 * to the touch: it would hit what the tap has just opened, or what lay under a button that has gone.
 */
export const dropClick = (event: GestureResponderEvent): void => event.preventDefault();
