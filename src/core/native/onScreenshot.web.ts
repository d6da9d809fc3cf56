import { onNativeEvent } from './nativeEvents';

/** A page never learns of screenshots by itself. */
export const onScreenshot = (listener: () => void) => onNativeEvent('screenshot', listener);
