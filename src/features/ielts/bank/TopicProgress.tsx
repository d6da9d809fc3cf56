/*
 * Draws the progress row above a question: the part, a bar for each entry of `counts`, and the
 * current number out of the total. It works from its props alone, so it changes when the caller
 * passes new counts or another current number.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from '../page/Art';
import { Sweep } from '../page/Sweep';
import { tints } from '../page/tints';
import type { Numeric } from '../records';

/**
 * `counts` holds the number of answers per question in the order of the questions, and `current`
 * begins at 1, not 0.
 */
type Props = { part?: Numeric; counts: number[]; current: number };

/** A bar for each question of the talk, filled once it is answered. */
export function TopicProgress({ part, counts, current }: Props) {
  // Counts of [2, 0, 1] give bars 1 and 3 filled and bar 2 plain. The number is index + 1 so that
  // it can be compared with `current`.
  const bars = counts.map((count, index) => ({ number: index + 1, isAnswered: count > 0 }));
  return (
    <View style={styles.row}>
      <Text style={styles.part}>P{part} Question</Text>
      <View style={styles.bars}>
        {bars.map(({ number, isAnswered }) => (
          <View key={number} style={styles.place}>
            {isAnswered ? <Sweep style={styles.bar} /> : <View style={styles.bar} />}
            {number === current && <Art name="hj.png" size={22} style={styles.marker} />}
          </View>
        ))}
      </View>
      <Text style={styles.total}>
        <Text style={styles.current}>{current}</Text>/{counts.length}
      </Text>
    </View>
  );
}

/**
 * The marker is positioned absolutely, so it lies over its bar and does not raise or widen it.
 */
const styles = createAdaptiveStyleSheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 32 },
  part: { fontSize: 14, fontWeight: '700', color: colors.title },
  bars: { flex: 1, flexDirection: 'row', gap: 3 },
  place: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  bar: { alignSelf: 'stretch', height: 6, borderRadius: 3, backgroundColor: '#C9D0E3' },
  marker: { position: 'absolute' },
  total: { fontSize: 12, color: colors.faint },
  current: { fontSize: 18, fontWeight: '700', color: tints.blue },
});
