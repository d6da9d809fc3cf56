/*
 * The props that the native and the browser text share.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';

export type BubbleTextProps = { text: DerivedValue<string>; style: StyleProp<TextStyle> };
