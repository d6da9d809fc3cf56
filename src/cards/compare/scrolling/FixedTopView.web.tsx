import { View, type ViewStyle } from 'react-native';
import type { FixedTopProps } from './FixedTopView';

const STICKY = { position: 'sticky' } as object as ViewStyle;

/** Moved by a script it would trail the scroll. It needs no end: the next row on its line covers it. */
export const FixedTopView = ({ line, style, children }: FixedTopProps) => (
  <View style={[style, STICKY, { top: line }]}>{children}</View>
);
