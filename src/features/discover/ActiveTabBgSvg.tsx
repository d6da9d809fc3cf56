import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

const HEIGHT = 18;
const COMPACT = { upTo: 32, frame: '0 0 28 17', stroke: 'M5 12Q13 12 23 5' };
const WIDE = { frame: '0 0 54 18', stroke: 'M5 13Q28 13 49 5' };

/** The swoosh under the chosen tab's name. */
export function ActiveTabBgSvg({ width }: { width: number }) {
  const swoosh = useId();
  const { frame, stroke } = width <= COMPACT.upTo ? COMPACT : WIDE;
  return (
    <Svg width={width} height={HEIGHT} viewBox={frame} preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={swoosh} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#A8D4FF" />
          <Stop offset="1" stopColor="#B5F2F4" />
        </LinearGradient>
      </Defs>
      <Path
        d={stroke}
        fill="none"
        stroke={`url(#${swoosh})`}
        strokeWidth={8}
        strokeLinecap="round"
      />
    </Svg>
  );
}
