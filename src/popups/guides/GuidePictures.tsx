/*
 * Draws the art of the guide cards as vectors, so that no image files are needed. Each picture is
 * laid out in the design units of its viewBox and scaled as a whole through adaptW, which keeps it
 * in step with the adapted styles of the card around it. Tint and test group change colours and
 * words, while the shapes stay the same. The words on the 'major' card are real text laid over the
 * drawing.
 */
import { View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import type { AbGroup } from '#/core/settings/abTest';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * Each pair is the light colour for the gradient, then the strong one for the short line under the
 * heading.
 */
const WHITE_TINTS = { cool: ['#C9DDFF', '#5B8CFF'], warm: ['#FFE3C4', '#FF9A4D'] } as const;

/** The ground of a white card: colour above, letters with a seal below it. */
export function WhiteCardPicture({ tint }: { tint: keyof typeof WHITE_TINTS }) {
  // The order of the pair matters here, as it is taken apart by position.
  const [light, strong] = WHITE_TINTS[tint];
  // The gradient reaches white at 0.55 of the height, about 172 of 312, so nearly all of the small
  // text, which starts at 166, stands on white. The tint is part of the gradient's id, so that the
  // fill names the gradient with its own colours.
  return (
    <Svg width={adaptW(255)} height={adaptW(312)} viewBox="0 0 255 312" style={styles.ground}>
      <Defs>
        <LinearGradient id={`guide-white-${tint}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={light} />
          <Stop offset="0.55" stopColor="#FFFFFF" />
        </LinearGradient>
      </Defs>
      <Rect width={255} height={312} fill={`url(#guide-white-${tint})`} />
      <Circle cx={26} cy={24} r={40} fill="#FFFFFF" opacity={0.35} />
      <Path d="M22 136h44" stroke={strong} strokeWidth={5} strokeLinecap="round" />
    </Svg>
  );
}

/** A graduate's cap on a globe. */
export const CapPicture = () => (
  <Svg width={adaptW(142)} height={adaptW(136)} viewBox="0 0 142 136">
    <Defs>
      <LinearGradient id="guide-globe" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#8FC0FF" />
        <Stop offset="1" stopColor="#2F5BF5" />
      </LinearGradient>
    </Defs>
    <Circle cx={70} cy={84} r={46} fill="url(#guide-globe)" />
    <Path
      d="M36 66q14-8 22 2t16 2 10 14-16 12-6 18-16-2-8-18-12-10q2-10 10-18zM92 56q14 6 20 20t-4 18-14-6-12-12 2-14z"
      fill="#BFF3DC"
    />
    <Path d="M12 96q58 34 118-22" stroke="#FFFFFF" strokeWidth={4} fill="none" opacity={0.7} />
    <G>
      <Path d="M44 40v18q26 16 54 0V40z" fill="#0E2543" />
      <Path d="M70 8l58 24-58 24-58-24z" fill="#1D3A66" />
      <Path d="M70 32l46 4v24" stroke="#FFC94D" strokeWidth={4} fill="none" />
      <Circle cx={116} cy={64} r={6} fill="#FFC94D" />
    </G>
  </Svg>
);

/** Leads from the words to the button. */
export const PointingArrow = () => (
  <Svg width={adaptW(26)} height={adaptW(124)} viewBox="0 0 26 124">
    <Path
      d="M22 6Q4 14 4 50t14 62"
      stroke="#FF9A4D"
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M6 108l13 8 3-16"
      stroke="#FF9A4D"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

/**
 * The group is used directly as the key, so every value of AbGroup needs an entry. The first
 * colour is the top of the gradient, the second its foot.
 */
const MAJOR_CARDS = {
  a: {
    title: '海外专业怎么选？',
    text: '课程、就业、申请要求\n一次看明白',
    colors: ['#4F6BFF', '#9DB8FF'],
  },
  b: {
    title: '找到适合你的专业',
    text: '上万个海外专业\n按你的背景来筛选',
    colors: ['#6A4DFF', '#C3B2FF'],
  },
} as const;

/** The whole card that leads to the programmes, without its button. */
export function MajorCardPicture({ group }: { group: AbGroup }) {
  // Renamed because the theme's colors are imported under the same name and serve the styles
  // below.
  const { title, text, colors: tints } = MAJOR_CARDS[group];
  // The coloured dots are strokes only 0.1 long: with round caps and a width of 15 they come out
  // as circles, each level with its grey line at 162, 188 or 214. The white panel ends at 140 + 96
  // = 236, which leaves room for the button that the card puts on top, starting at about 250.
  return (
    <View style={styles.fill}>
      <Svg
        width={adaptW(271)}
        height={adaptW(334.25)}
        viewBox="0 0 271 334.25"
        style={styles.ground}
      >
        <Defs>
          <LinearGradient id={`guide-major-${group}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={tints[0]} />
            <Stop offset="1" stopColor={tints[1]} />
          </LinearGradient>
        </Defs>
        <Rect width={271} height={334.25} fill={`url(#guide-major-${group})`} />
        <Circle cx={240} cy={40} r={70} fill="#FFFFFF" opacity={0.12} />
        <Circle cx={20} cy={230} r={60} fill="#FFFFFF" opacity={0.12} />
        <Rect x={58} y={140} width={155} height={96} rx={12} fill="#FFFFFF" />
        <G strokeLinecap="round" strokeWidth={7}>
          <Path d="M104 162h88M104 188h62M104 214h76" stroke="#DCE4FF" />
          <Path d="M78 162h.1" stroke="#2F2FF8" strokeWidth={15} />
          <Path d="M78 188h.1" stroke="#FF9A4D" strokeWidth={15} />
          <Path d="M78 214h.1" stroke="#2CC295" strokeWidth={15} />
        </G>
        <Circle cx={206} cy={206} r={18} fill="#FFFFFF" stroke="#2F2FF8" strokeWidth={6} />
        <Path d="M219 219l14 14" stroke="#2F2FF8" strokeWidth={9} strokeLinecap="round" />
      </Svg>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The ground lies behind the content and clips its own corners to 24. The white card itself cannot
 * clip, since its cap and arrow reach over the edge. On the 'major' card the texts end at 32 + 34
 * + 6 + 2 × 21 = 114, above the panel that begins at 140; a third line of text would still fit
 * with 135, a fourth would run into it.
 */
const styles = createAdaptiveStyleSheet({
  ground: { position: 'absolute', borderRadius: 24, overflow: 'hidden' },
  fill: { flex: 1, alignItems: 'center' },
  title: {
    marginTop: 32,
    fontSize: 24,
    lineHeight: 34,
    fontWeight: '600',
    color: colors.white,
  },
  text: {
    marginTop: 6,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: colors.white,
  },
});
