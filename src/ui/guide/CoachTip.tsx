import { StyleSheet, View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '../text/Text';
import { colors } from '../theme';

export type TipBox = { left: number; top: number; width: number; height: number };

type Props = {
  box: TipBox;
  /** From the box's left side to the line that leads up to the target. */
  anchor: number;
  title: string;
  text: string;
  /** Stays free under the bubble. */
  foot?: number;
};

const DOT = adaptW(8);

/** What a coach mark says: a bubble at the foot of its box, hanging on a line from the box's top. */
export function CoachTip({ box, anchor, title, text, foot = 0 }: Props) {
  return (
    <View style={[styles.tip, box, { paddingBottom: foot }]}>
      <View style={[styles.pointer, { marginLeft: anchor - DOT / 2 }]}>
        <View style={styles.dot} />
        <View style={styles.line} />
      </View>
      <View style={sized.bubble}>
        <Text style={sized.title}>{title}</Text>
        <Text style={sized.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { position: 'absolute', pointerEvents: 'none' },
  pointer: { flex: 1, width: DOT, alignItems: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.white },
  line: { flex: 1, width: 1.5, backgroundColor: colors.white },
});

const sized = createAdaptiveStyleSheet({
  bubble: {
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: colors.brand,
  },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: colors.white },
  text: { fontSize: 12, lineHeight: 18, color: colors.white },
});
