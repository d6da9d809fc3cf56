import type { ViewStyle } from 'react-native';

/** "地区（2）" in letters: cut, it would lose its number. */
const SHORT = 5;

/** How a title shares a crowded bar: long ones give way before the short ones do. */
export const givesWay = (label: string): ViewStyle =>
  label.length > SHORT ? { flexShrink: 1e5, minWidth: 92 } : { flexShrink: 1, minWidth: 46 };
