/*
 * Finds the status bar's height: Android reports its own, while iPhones go through a chain of
 * fallbacks.
 */
import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { modelName } from './phoneModel';
import { IS_ANDROID } from './platform';

const BY_MODEL: Record<string, number> = {
  'iPhone 15': 54,
  'iPhone 15 Plus': 54,
  'iPhone 15 Pro': 54,
  'iPhone 15 Pro Max': 54,
  'iPhone 14': 47,
  'iPhone 14 Plus': 47,
  'iPhone 14 Pro': 54,
  'iPhone 14 Pro Max': 54,
  'iPhone 13': 47,
  'iPhone 13 Mini': 50,
  'iPhone 13 Pro': 47,
  'iPhone 13 Pro Max': 47,
  'iPhone 12 mini': 50,
  'iPhone 12': 47,
  'iPhone 12 Pro': 47,
  'iPhone 12 Pro Max': 47,
  'iPhone 11': 48,
  'iPhone 11 Pro': 48,
  'iPhone 11 Pro Max': 48,
  'iPhone XR': 48,
};

/** @param notched the screen is as long as that of a phone with a notch */
export function statusBarHeight(notched: boolean): number {
  if (IS_ANDROID) return StatusBar.currentHeight ?? 0;
  // `||` rather than `??`, so that an inset of 0 falls through as well. Without a measured inset
  // an iPhone 11 gets 48 from the table, and a model that isn't listed gets 44 or 20.
  return initialWindowMetrics?.insets.top || BY_MODEL[modelName ?? ''] || (notched ? 44 : 20);
}
