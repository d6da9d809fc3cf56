/*
 * Draws the dialog's background as one vector picture in a fixed space of 279 by 304, so that it
 * scales as a whole to the given width. Later shapes cover earlier ones, which puts the heart on
 * the sheet and the sheet on the tilted one behind it.
 */
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { TINTS } from '../pictures/PictureGround';

/** The card of the follow dialog: a school list with a heart on it, above room for the texts. */
export function FollowAlertPicture({ width }: { width: number }) {
  // The height follows from the width: 558 gives 608. The gradient is white from the middle down.
  return (
    <Svg width={width} height={(width / 279) * 304} viewBox="0 0 279 304">
      <Defs>
        <LinearGradient id="follow-alert" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#DFEAFF" />
          <Stop offset="0.5" stopColor="#FFFFFF" />
        </LinearGradient>
      </Defs>
      <Rect width={279} height={304} rx={16} fill="url(#follow-alert)" />
      <Rect x={103} y={24} width={66} height={80} rx={8} fill={TINTS.light} rotation={-6} />
      <Rect
        x={108}
        y={22}
        width={66}
        height={80}
        rx={8}
        fill="white"
        stroke={TINTS.mid}
        strokeWidth={2}
      />
      <Path
        d="M120 42h26M120 56h42M120 70h42M120 84h20"
        stroke={TINTS.light}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={172} cy={90} r={17} fill="#2372FF" stroke="white" strokeWidth={3} />
      <Path d="M172 99l-7.5-7.5a4.8 4.8 0 0 1 7.5-6a4.8 4.8 0 0 1 7.5 6z" fill="white" />
    </Svg>
  );
}
