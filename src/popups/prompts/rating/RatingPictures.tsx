/*
 * Draws the rating card's background and its row of stars as vectors. Both scale through `adaptW`
 * while their coordinates stay those of the `viewBox`.
 */
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';

/** The card's ground. */
export const RatingGround = () => (
  <Svg width={adaptW(282)} height={adaptW(282)} viewBox="0 0 282 282" style={styles.ground}>
    <Defs>
      <LinearGradient id="rating-ground" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#CFE0FF" />
        <Stop offset="0.55" stopColor="#FFFFFF" />
      </LinearGradient>
    </Defs>
    <Rect width={282} height={282} rx={20} fill="url(#rating-ground)" />
    <Circle cx={34} cy={34} r={5} fill="white" />
    <Circle cx={252} cy={48} r={8} fill="white" />
    <Circle cx={238} cy={26} r={3} fill="white" />
  </Svg>
);

/**
 * Drawn around the origin, about 14.4 to either side, so that a group's `x` and `y` name the
 * star's middle.
 */
const STAR = 'M0-14.5l4.3 9.2 10.1 1.3-7.4 7 1.9 10L0 8l-8.9 5 1.9-10-7.4-7L-4.3-5.3z';

/**
 * Centres lie 44 apart, from 16 to 192, which leaves 16 at both ends of 208.
 */
export const RatingStars = () => (
  <Svg width={adaptW(208)} height={adaptW(32)} viewBox="0 0 208 32">
    {[16, 60, 104, 148, 192].map((x) => (
      <G key={x} x={x} y={16}>
        <Path d={STAR} fill="#FFB629" stroke="#FFB629" strokeWidth={2} strokeLinejoin="round" />
      </G>
    ))}
  </Svg>
);

/**
 * Out of the card's flow, so it takes no share of the space between title and buttons.
 */
const styles = createAdaptiveStyleSheet({ ground: { position: 'absolute', left: 0, top: 0 } });
