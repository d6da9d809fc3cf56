/*
 * Draws a fixed picture from vector shapes, in which whatever stands later covers what stands
 * before it. Width and height equal the view box, so one unit of the drawing is one unit of
 * layout; to scale it, change those two and leave the box alone.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { PictureGround, TINTS } from './PictureGround';

/** Nothing found: an empty sheet under a magnifying glass. */
export function EmptyPicture() {
  // The back sheet turns about its own middle, 86 + 70 / 2 = 121 and 42 + 92 / 2 = 88, so moving
  // it means moving `origin` too. The handle comes before the lens, whose rim covers its inner
  // end.
  return (
    <Svg width={260} height={166.4} viewBox="0 0 260 166.4">
      <PictureGround width={260} floor={146} />
      <Rect
        x={86}
        y={42}
        width={70}
        height={92}
        rx={8}
        fill={TINTS.light}
        rotation={-7}
        origin="121, 88"
      />
      <Rect
        x={94}
        y={36}
        width={74}
        height={98}
        rx={8}
        fill="white"
        stroke={TINTS.mid}
        strokeWidth={2}
      />
      <Rect x={106} y={50} width={22} height={22} rx={5} fill={TINTS.light} />
      <Path
        d="M136 55h20M136 66h13M106 84h50M106 96h50M106 108h24"
        stroke={TINTS.light}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <G>
        <Path d="M180 128l17 17" stroke={TINTS.deep} strokeWidth={9} strokeLinecap="round" />
        <Circle
          cx={165}
          cy={112}
          r={21}
          fill="white"
          fillOpacity={0.85}
          stroke={TINTS.deep}
          strokeWidth={5}
        />
        <Path
          d="M153 112a12 12 0 0 1 12-12"
          stroke={TINTS.mid}
          strokeWidth={4}
          strokeLinecap="round"
          fill="none"
        />
      </G>
    </Svg>
  );
}
