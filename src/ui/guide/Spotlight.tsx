import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { HEIGHT, HEIGHT_STATUSBAR, IS_ANDROID, WIDTH } from '#/core/device/layout';
import { roundedRectPath, type Spot } from './roundedRectPath';

type Props = {
  /** What stays clear, in points of the window. */
  target: Spot;
  /** Makes the hole smaller on every side, so that a frame on the target lies over its edge. */
  inset?: number;
};

/** Android counts the window's height without the status bar. */
const WINDOW = `M 0 0 H ${WIDTH} V ${HEIGHT + (IS_ANDROID ? HEIGHT_STATUSBAR : 0)} H 0 Z`;

function shrink({ x, y, width, height, radius }: Spot, inset: number): Spot {
  const by = Math.min(inset, width / 2, height / 2);
  return {
    x: x + by,
    y: y + by,
    width: width - 2 * by,
    height: height - 2 * by,
    radius: Math.max(0, radius - by),
  };
}

/** Darkens the window except for one rounded spot. Touches go through it: its owner catches them. */
export const Spotlight = ({ target, inset = 0 }: Props) => (
  <Svg width="100%" height="100%" style={styles.veil}>
    <Path
      d={`${WINDOW} ${roundedRectPath(shrink(target, inset))}`}
      fill="#000000"
      fillOpacity={0.58}
      fillRule="evenodd"
    />
  </Svg>
);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
