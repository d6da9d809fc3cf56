import { View, type ViewStyle } from 'react-native';
import type { FixedLeftProps } from './FixedLeftView';

const STICKY = { position: 'sticky', zIndex: 5 } as object as ViewStyle;

/** Moved by a script it would trail the scroll. */
export const FixedLeftView = ({ scrollX: _x, left = 0, style, ...others }: FixedLeftProps) => (
  <View {...others} style={[style, STICKY, { left }]} />
);
