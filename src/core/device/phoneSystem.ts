/*
 * Reduces the toolkit's platform to two systems: whatever is not iOS counts as Android.
 */
import { Platform } from 'react-native';

export type PhoneSystem = 'android' | 'ios';

export const phoneSystem: PhoneSystem = Platform.OS === 'ios' ? 'ios' : 'android';
