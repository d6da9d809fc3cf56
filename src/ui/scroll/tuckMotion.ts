import { withSpring, withTiming } from 'react-native-reanimated';

/** How a floating button makes room for a scroll. Its frame has the style `on` from then until it is moved otherwise. */
export const tuckMotion = {
  slide: (x: number) => withSpring(x),
  fade: (opacity: number) => withTiming(opacity),
  styles: { on: {}, off: {} },
};
