import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

type Props = { width: number; height: number };

/** A compass over its name: the way to the school-selection plan. */
export function GuideBarPicture({ width, height }: Props) {
  // Browsers take the first gradient of a name, and on a covered page it colours nothing.
  const ground = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 88 91">
      <Defs>
        <LinearGradient id={ground} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#6FA4FF" />
          <Stop offset="1" stopColor="#2372FF" />
        </LinearGradient>
      </Defs>
      <Circle cx={44} cy={38} r={34} fill="white" />
      <Circle cx={44} cy={38} r={30} fill={`url(#${ground})`} />
      <Circle cx={44} cy={38} r={22} fill="white" opacity={0.18} />
      <Path d="M58 24l-9 19-19 9 9-19z" fill="white" />
      <Path d="M49 43l-19 9 9-19z" fill="#FFC94D" />
      <Circle cx={44} cy={38} r={3} fill="#2372FF" />
      <Rect
        x={8}
        y={62}
        width={72}
        height={25}
        rx={12.5}
        fill="#FF7A2F"
        stroke="white"
        strokeWidth={2}
      />
      <Text x={44} y={79.5} fontSize={13} fontWeight="600" fill="white" textAnchor="middle">
        选校规划
      </Text>
    </Svg>
  );
}
