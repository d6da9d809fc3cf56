/*
 * Draws a fixed landscape as vector shapes, from the sky at the back to the nearest hill in front.
 * The drawing is 375 by 812 units and is scaled until it covers its parent, held at the top and
 * centred sideways. On an area of 750 by 812 the scale is 2, and the lower half is cut off.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** The sky and the hills of the login, so pale that a form can stand on them. */
export function FormScene() {
  // The fills find their gradients by id, so each drawn scene gets ids of its own.
  const sky = useId();
  const hill = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 375 812" preserveAspectRatio="xMidYMin slice">
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#D3E4FF" />
          <Stop offset="0.36" stopColor="#F5F9FF" />
          <Stop offset="1" stopColor="#FFFFFF" />
        </LinearGradient>
        <LinearGradient id={hill} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#DCE9FF" />
          <Stop offset="1" stopColor="#F5F9FF" />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${sky})`} d="M0 0h375v812H0z" />
      <Circle cx={304} cy={92} r={32} fill="#FFE9CF" opacity={0.8} />
      <Path
        fill="white"
        opacity={0.8}
        d="M280 116h110v-20h-29a15 15 0 0 0-28-6 12 12 0 0 0-17 6h-36a10 10 0 0 0 0 20z"
      />
      <Path fill={`url(#${hill})`} d="M0 700c54-30 100-34 152-16s92 22 138 2 64-22 85-18v144H0z" />
      <Path fill="white" opacity={0.7} d="M0 760c62-22 112-16 170 0s134 12 205-14v66H0z" />
    </Svg>
  );
}
