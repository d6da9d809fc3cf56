import type { ViewStyle } from 'react-native';

type Css = ViewStyle & {
  scrollSnapType?: string;
  scrollSnapAlign?: string;
  scrollSnapStop?: string;
};

/** Where scrollers come to rest in a browser. Phones have properties for it and don't read these. */
export const SNAPPING: Css = { scrollSnapType: 'x mandatory' };
export const SNAP_HERE: Css = { scrollSnapAlign: 'start' };
/** No fling goes past it. */
export const STOP_HERE: Css = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };
