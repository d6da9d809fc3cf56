/*
 * Draws a gradient speech bubble with a title and a line of text for one kind of guide. The kind
 * picks both the wording and the outline, which is SVG path data in the units of its own view box.
 * The caller's style places and sizes the whole, and the text is laid over the drawing by margins.
 */
import { View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { GuideKind } from './getTypedGuideConfig';

/**
 * Keyed by GuideKind, so a new kind doesn't compile until it has its wording here. SHAPES needs
 * the same key.
 */
export const GUIDE_TIPS: Record<GuideKind, { title: string; text: string }> = {
  plan: { title: '智能选校', text: '填好背景，看看能去哪' },
  major: { title: '找专业', text: '课程、学费、要求都在这' },
  case: { title: '同校录取案例', text: '看学长学姐去了哪里' },
};

/**
 * Bubbles with a pointer whose tip lies where the guide puts it: on the lower edge of the spot, or above it at
 * the end of a long line, beside which the button has its place.
 */
const SHAPES = {
  plan: {
    box: '0 0 162 82',
    bubble:
      'M18 13l9 11h123a12 12 0 0 1 12 12v34a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12V36a12 12 0 0 1 9-11.6z',
    textTop: 34,
  },
  major: {
    box: '0 0 174 78',
    bubble:
      'M28 13.75l9 9.25h125a12 12 0 0 1 12 12v31a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12V35a12 12 0 0 1 12-12h7z',
    textTop: 31,
  },
  case: {
    box: '0 0 174 165',
    bubble:
      'M12 22h150a12 12 0 0 1 12 12v34a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12V34a12 12 0 0 1 12-12z',
    textTop: 32,
  },
} as const;

type Props = { kind: GuideKind; style: ViewStyle };

export function GuideTip({ kind, style }: Props) {
  // `textTop` counts in the units of `box`: for 'major' the body starts at 13.75 + 9.25 = 23, so
  // 31 leaves 8 above the title. This fits only if the style sizes the tip as `adaptW` of the
  // box's width and height.
  const { box, bubble, textTop } = SHAPES[kind];
  const { title, text } = GUIDE_TIPS[kind];
  return (
    <View style={[styles.tip, style]}>
      <Svg width="100%" height="100%" viewBox={box} style={styles.shape}>
        <Defs>
          <LinearGradient id={`guide-tip-${kind}`} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor="#2372FF" />
            <Stop offset="1" stopColor="#6A5CFF" />
          </LinearGradient>
        </Defs>
        <Path d={bubble} fill={`url(#guide-tip-${kind})`} />
        {kind === 'case' && (
          <>
            <Path d="M22.75 80v66" stroke="white" strokeWidth={2} strokeDasharray="4 4" />
            <Path d="M16.5 146h12.5l-6.25 16.5z" fill="white" />
            <Circle cx={22.75} cy={80} r={4} fill="white" />
          </>
        )}
      </Svg>
      <Text style={[styles.title, { marginTop: adaptW(textTop) }]}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The shape is out of the flow, so the title starts at the tip's upper edge and its top margin
 * alone sets its place.
 */
const styles = createAdaptiveStyleSheet({
  tip: { position: 'absolute', pointerEvents: 'none' },
  shape: { position: 'absolute' },
  title: { marginLeft: 14, fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.white },
  text: { marginLeft: 14, fontSize: 12, lineHeight: 17, color: colors.white },
});
