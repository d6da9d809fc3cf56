/*
 * Draws the picture behind the login header as one static SVG: sky, clouds, sun, towers, hills and
 * a dotted route up to a paper plane. It takes no props and fills its parent, so the parent's size
 * decides how much of it shows.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

/** The journey that begins here. Its foot stays in view; in a low window the sky is cut off. */
export function LoginScene() {
  // The ids tie each gradient to its url(#…) fill; useId keeps them apart from those of another
  // instance.
  const sky = useId();
  const sun = useId();
  const hill = useId();
  // slice scales by the larger ratio and YMax pins the bottom edge: a box of 375 by 300 keeps
  // scale 1 and loses the top 136 units. Shapes paint in the order written. The hill therefore
  // hides the feet of the towers, which end at 620 − 230 = 390, and the white ground, drawn last,
  // covers the start of the route. Dashes of 0.1 with round caps come out as dots.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 375 436" preserveAspectRatio="xMidYMax slice">
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#CFE1FF" />
          <Stop offset="0.5" stopColor="#EEF5FF" />
          <Stop offset="0.85" stopColor="#FFF4E8" />
        </LinearGradient>
        <LinearGradient id={sun} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFE9CF" />
          <Stop offset="1" stopColor="#FFC9A3" />
        </LinearGradient>
        <LinearGradient id={hill} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#B9D3FF" />
          <Stop offset="1" stopColor="#E4EEFF" />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${sky})`} d="M0 0h375v436H0z" />
      <G fill="white">
        <Path
          opacity={0.75}
          d="M-20 218h92a13 13 0 0 0 0-26H58a22 22 0 0 0-42-8 17 17 0 0 0-25 8h-11z"
        />
        <Path
          opacity={0.6}
          d="M292 202h110v-22h-30a17 17 0 0 0-32-7 13 13 0 0 0-19 7h-29a11 11 0 0 0 0 22z"
        />
      </G>
      <Circle cx={252} cy={338} r={62} fill={`url(#${sun})`} />
      <G transform="translate(0 -230)">
        <Path
          fill="#A9C6FF"
          d="M92 620v-90h-3l15-38 15 38h-3v90zM44 620v-52h-4l26-16 26 16v52zM116 620v-52l26-16 26 16h-4v52zM103 480h2v20h-2z"
        />
        <Circle cx={104} cy={543} r={5.5} fill="#EAF2FF" />
        <Path
          fill="#EAF2FF"
          d="M52 576h5v20h-5zM63.5 576h5v20h-5zM75 576h5v20h-5zM128 576h5v20h-5zM139.5 576h5v20h-5zM151 576h5v20h-5zM101 558h6v14h-6z"
        />
      </G>
      <Path fill={`url(#${hill})`} d="M0 382c50-24 92-32 140-18s84 22 128 4 76-26 107-18v86H0z" />
      <Path
        d="M172 420C172 345 206 292 292 264"
        fill="none"
        stroke="#2372FF"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeDasharray="0.1 7"
      />
      <G transform="translate(296 238)">
        <Path fill="#6FA2FF" d="M0 12 44-10 17 18z" />
        <Path fill="#2372FF" d="M44-10 30 32 17 18z" />
        <Path fill="#1650C4" d="M17 18v13l6-6.5z" />
      </G>
      <Path fill="white" d="M0 418c56 18 104 10 158-4s130-22 217 4v20H0z" />
    </Svg>
  );
}
