import { Animated } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useSwing } from './useSwing';

const AnimatedLine = Animated.createAnimatedComponent(Line);

/** Room for the round ends. */
const INSET = 5;
const LINE = { x1: INSET, y1: 8, y2: 8, strokeLinecap: 'round' } as const;

type Props = {
  /** In percent. */
  value: number;
  width?: number;
  color?: string;
  /** The bar's thickness. */
  height?: number;
  /** Of the track, as the next. */
  backgroundColor?: string;
  bgHeight?: number;
};

/** A share of a hundred. Each new value swings in from an empty track. */
export function ProgressBar({
  value,
  width = 230,
  color = '#E8C298',
  height = 5,
  backgroundColor = '#535255',
  bgHeight = 4,
}: Props) {
  const end = width - INSET;
  const x2 = useSwing(value).interpolate({ inputRange: [0, 100], outputRange: [INSET, end] });
  return (
    <Svg width={width} height={16}>
      <Line {...LINE} x2={end} stroke={backgroundColor} strokeWidth={bgHeight} />
      <AnimatedLine {...LINE} x2={x2} stroke={color} strokeWidth={height} />
    </Svg>
  );
}
