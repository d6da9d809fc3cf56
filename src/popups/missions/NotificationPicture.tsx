/*
 * Draws a fixed scene of 327 by 210 units, which the view box scales to the width asked for. Later
 * shapes lie over earlier ones, so the two news cards, which are wider than the phone, cover its
 * edges, and the red dot sits on the corner of the first card.
 */
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { PictureGround, TINTS } from '#/ui/pictures/PictureGround';

const HEIGHT = 210;

/** A phone on which the news of two schools has just come in. */
export function NotificationPicture({ width }: { width: number }) {
  // The height follows the width, so nothing is distorted: a width of 654 gives 420.
  return (
    <Svg width={width} height={(width / 327) * HEIGHT} viewBox={`0 0 327 ${HEIGHT}`}>
      <Defs>
        <LinearGradient id="notification-screen" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#7FAEFF" />
          <Stop offset="1" stopColor={TINTS.light} />
        </LinearGradient>
      </Defs>
      <PictureGround width={327} floor={192} />
      <Rect x={114} y={24} width={99} height={168} rx={16} fill="#20304C" />
      <Rect x={119} y={29} width={89} height={158} rx={12} fill="url(#notification-screen)" />
      <Rect x={150} y={34} width={27} height={6} rx={3} fill="#20304C" />
      <Path
        d="M146 56h35M154 66h19"
        stroke="white"
        strokeWidth={5}
        strokeLinecap="round"
        opacity={0.9}
      />
      <News y={82} color={TINTS.deep}>
        <Path d="M-9-2l9-5 9 5-9 5zM-5 2v4q5 3 10 0V2" fill="white" />
      </News>
      <News y={130} color="#FF9A3D">
        <Path
          d="M-6-7h8l4 4v10h-12zM-3 0h6M-3 4h6"
          fill="none"
          stroke="white"
          strokeWidth={1.8}
          strokeLinejoin="round"
          strokeLinecap="round"
        />
      </News>
      <Circle cx={246} cy={82} r={8} fill="#FF4D4F" stroke="white" strokeWidth={2.5} />
    </Svg>
  );
}

type NewsProps = { y: number; color: string; children: React.ReactNode };

/**
 * `y` is the card's top, and the rest is placed from it. The children are drawn around the middle
 * of the coloured tile: with y = 82 their origin is at 100, 102, so an icon needs coordinates on
 * both sides of zero.
 */
function News({ y, color, children }: NewsProps) {
  return (
    <G>
      <Rect x={80} y={y + 4} width={167} height={40} rx={10} fill="#20304C" opacity={0.1} />
      <Rect x={80} y={y} width={167} height={40} rx={10} fill="white" />
      <Rect x={87} y={y + 7} width={26} height={26} rx={7} fill={color} />
      <G x={100} y={y + 20}>
        {children}
      </G>
      <Path
        d={`M124 ${y + 14}h62M124 ${y + 26}h102`}
        stroke={TINTS.light}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </G>
  );
}
