/*
 * Draws one stage as a radio row whose marker is painted anew when the choice changes. The rows
 * share the chosen position, and each compares it with its own to find its colours and the delay
 * of its animation. No row knows of the others: the delays alone make the colour run down the
 * list.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { HEIGHT } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { stageOptions } from './stageOptions';

type Props = {
  option: (typeof stageOptions)[number];
  position: number;
  /** The position of the chosen row. */
  chosen: number | null;
  onPress: () => void;
};

/**
 * A window height of 812 gives 60, 811 gives 56. Row and marker share the value.
 */
const ROW = HEIGHT >= 900 ? 68 : HEIGHT >= 812 ? 60 : 56;
const PASSED = { marker: '#2A4BF6', card: '#F2F8FF' };
const CHOSEN = { marker: '#FF7938', card: '#FFF7F2' };
const AHEAD = { marker: '#EBEDF3', card: '#FBFBFB' };

/** How far the way has been gone is painted row after row, the chosen one last. */
const PAINT = { passed: 160, next: 90, chosen: 180 };

export function StageRow({ option, position, chosen, onPress }: Props) {
  const isChosen = position === chosen;
  // With nothing chosen no row is passed, so all take the colours of AHEAD.
  const isPassed = chosen !== null && position < chosen;
  const { marker, card } = isChosen ? CHOSEN : isPassed ? PASSED : AHEAD;

  const paint = useSharedValue(0);
  useEffect(() => {
    // Back to grey first, so each new choice replays from the top and rows beyond it stay
    // unpainted.
    paint.set(0);
    if (chosen === null || position > chosen) return;
    const waits = position === chosen && position > 0;
    // With position 3 chosen, the rows before it start at 0, 90 and 180 ms. The last of them ends
    // at 180 + 160 = 340, just when the chosen one starts: 2 * 90 + 160. Position 0 has nothing to
    // wait for and starts at once.
    const delay = waits ? (position - 1) * PAINT.next + PAINT.passed : position * PAINT.next;
    const duration = position === chosen ? PAINT.chosen : PAINT.passed;
    paint.set(withDelay(delay, withTiming(1, { duration })));
  }, [chosen, position, paint]);
  const painted = useAnimatedStyle(() => ({
    opacity: paint.get(),
    transform: [{ scale: isChosen ? 0.9 + 0.1 * paint.get() : 1 }],
  }));

  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <View>
        <Marker color={AHEAD.marker} />
        <Animated.View style={[StyleSheet.absoluteFill, painted]}>
          <Marker color={marker} />
        </Animated.View>
      </View>
      <View style={[styles.card, { backgroundColor: card }]}>
        <Text style={styles.title}>{option.title}</Text>
        <Text style={styles.subtitle}>{option.subtitle}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Depth of the notch and of the point. The sides are shorter by it, so the point ends exactly at
 * ROW.
 */
const TIP = 7;

/** A banner with a notch above and a point below, so that the rows read as one way down. */
const Marker = ({ color }: { color: string }) => (
  <Svg width={22} height={ROW}>
    <Path d={`M0 0l11 ${TIP} 11-${TIP}v${ROW - TIP}l-11 ${TIP}-11-${TIP}z`} fill={color} />
  </Svg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, height: ROW },
  card: { flex: 1, justifyContent: 'center', paddingHorizontal: 14, borderRadius: radii.m },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  subtitle: { marginTop: 2, fontSize: 12, lineHeight: 17, color: colors.faint },
});
