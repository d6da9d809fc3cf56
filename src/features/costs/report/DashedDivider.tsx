/*
 * Draws a thin dashed line that begins and ends with a whole dash.
 */
import Svg, { Line } from 'react-native-svg';
import { adaptW } from '#/core/device/layout';
import { palette } from '../palette';

const DASHES = 40;
const DASH = adaptW(5);
/** What the report's cards have between their margins. */
const WIDTH = adaptW(315);
/**
 * Forty dashes have 39 gaps: (315 − 200) / 39 is about 2.95 design units.
 */
const GAP = (WIDTH - DASHES * DASH) / (DASHES - 1);

export const DashedDivider = () => (
  <Svg width={WIDTH} height={1}>
    <Line x2={WIDTH} y1={0.5} y2={0.5} stroke={palette.line} strokeDasharray={[DASH, GAP]} />
  </Svg>
);
