/*
 * Composes an SVG scene from fixed shapes on top of the ground that `PictureGround` draws. Later
 * shapes cover earlier ones, so the ground must come first and the face after the cloud.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { PictureGround, TINTS } from './PictureGround';

/** No connection: a cloud whose plug is out. */
export function NetworkErrorPicture() {
  // The view box is as large as the element, so its units aren't scaled. The lower half of the
  // plug ends at 142 + 5 + 9 = 156, just on the floor.
  return (
    <Svg width={250} height={178} viewBox="0 0 250 178">
      <PictureGround width={250} floor={156} />
      <Path
        d="M92 104a22 22 0 0 1 1-44a33 33 0 0 1 63-7a26 26 0 0 1 6 51z"
        fill="white"
        stroke={TINTS.mid}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Circle cx={112} cy={77} r={3.5} fill={TINTS.deep} />
      <Circle cx={142} cy={77} r={3.5} fill={TINTS.deep} />
      <Path
        d="M119 90q8-7 16 0"
        stroke={TINTS.deep}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M127 104v9" stroke={TINTS.deep} strokeWidth={4} strokeLinecap="round" />
      <Path d="M117 113h20v6a10 10 0 0 1-20 0z" fill={TINTS.deep} />
      <Path d="M122 128v5M132 128v5" stroke={TINTS.deep} strokeWidth={3} strokeLinecap="round" />
      <Path d="M117 142h20v5q0 9-10 9t-10-9z" fill={TINTS.mid} />
      <Path
        d="M127 155q0 8 14 8h34"
        stroke={TINTS.mid}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}
