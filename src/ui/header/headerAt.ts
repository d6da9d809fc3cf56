import { interpolateColor } from 'react-native-reanimated';

/** Here the ground is complete; the icons turn dark a little later. */
const OPAQUE_FROM = 80;

/** What a page's scroll offset makes of the header over it. */
export function headerAt(offset: number, endScrollY: number, background: string) {
  'worklet';
  return {
    isPastEnd: offset > endScrollY,
    backgroundColor: interpolateColor(
      offset,
      [0, OPAQUE_FROM],
      ['rgba(255,255,255,0)', background],
    ),
  };
}
