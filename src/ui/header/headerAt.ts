import { interpolateColor } from 'react-native-reanimated';

/** Here the ground is complete. */
const OPAQUE_FROM = 80;

/** What a page's scroll offset makes of the header over it. */
export function headerAt(offset: number, background: string) {
  'worklet';
  return {
    // Light icons are lost on a ground that is more there than not.
    isCovered: offset > OPAQUE_FROM / 2,
    backgroundColor: interpolateColor(
      offset,
      [0, OPAQUE_FROM],
      ['rgba(255,255,255,0)', background],
    ),
  };
}
