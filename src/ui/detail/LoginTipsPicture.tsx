import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

type Props = { width: number; height: number };

/** A banner that promises more after the login, with a button drawn on it. */
export function LoginTipsPicture({ width, height }: Props) {
  // Browsers take the first gradient of a name, and on a covered page it colours nothing.
  const ground = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 362 50" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={ground} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#2372FF" />
          <Stop offset="1" stopColor="#7B5CFF" />
        </LinearGradient>
      </Defs>
      <Rect width={362} height={50} rx={12} fill={`url(#${ground})`} />
      <Circle cx={246} cy={2} r={34} fill="white" opacity={0.1} />
      <Circle cx={214} cy={56} r={22} fill="white" opacity={0.1} />
      <G stroke="white" strokeWidth={2} strokeLinejoin="round" strokeLinecap="round">
        <Path d="M14 22l14-6 14 6-14 6z" fill="white" />
        <Path d="M19.5 25v7q8.5 5 17 0v-7M42 22v9" fill="none" />
      </G>
      <Text x={54} y={30.5} fontSize={15} fontWeight="600" fill="white">
        登录解锁更多留学信息
      </Text>
      <Rect x={276} y={10} width={74} height={30} rx={15} fill="#FFE08A" />
      <Text x={313} y={30} fontSize={14} fontWeight="600" fill="#6B3E00" textAnchor="middle">
        去登录
      </Text>
    </Svg>
  );
}
