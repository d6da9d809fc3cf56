/*
 * Holds the shared tints and draws a backdrop whose shapes are all placed from the middle of the
 * width and from the floor line.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { colors } from '#/ui/theme';

/** What the app's drawings share: soft ground, a disc of sky behind the subject, and sparks. */
export const TINTS = {
  pale: '#EEF4FF',
  light: '#D9E6FF',
  mid: '#A9C6FF',
  deep: colors.brand,
} as const;

export function PictureGround({ width, floor }: { width: number; floor: number }) {
  // The outermost dot ends 101 from the middle, so a drawing narrower than 202 would cut it off.
  const middle = width / 2;
  return (
    <G>
      <Circle cx={middle} cy={floor - 66} r={66} fill={TINTS.pale} />
      <Ellipse cx={middle} cy={floor} rx={94} ry={9} fill={TINTS.light} />
      <Spark x={middle - 92} y={floor - 92} size={7} />
      <Spark x={middle + 84} y={floor - 112} size={5} />
      <Circle cx={middle + 98} cy={floor - 60} r={3} fill={TINTS.mid} />
      <Circle cx={middle - 78} cy={floor - 46} r={2.5} fill={TINTS.mid} />
    </G>
  );
}

function Spark({ x, y, size }: { x: number; y: number; size: number }) {
  // How far the notches between the four tips lie from the centre, along both axes: a size of 8
  // has tips at 8 and notches at 2.
  const waist = size / 4;
  return (
    <Path
      d={`M${x} ${y - size}l${waist} ${size - waist}l${size - waist} ${waist}l${waist - size} ${waist}l${-waist} ${size - waist}l${-waist} ${waist - size}l${waist - size} ${-waist}l${size - waist} ${-waist}z`}
      fill={TINTS.mid}
    />
  );
}
