/*
 * Draws the dates of a competition as rows joined by a vertical line with a dot for each, coloured
 * by whether the day has passed.
 */
import { StyleSheet, View } from 'react-native';
import { clock } from '#/core/time/clock';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { timeline } from './raceTexts';
import type { RaceDetailRecord } from './records';

const PAST = '#B8BDC7';

export function RaceTimeLine({ race }: { race: RaceDetailRecord }) {
  // The clock is read on each render, so a date turns grey at the first render after its day.
  const steps = timeline(race, clock.now());
  return (
    <View>
      {steps.map(({ title, time, active }, index) => {
        const color = active ? colors.brand : PAST;
        const line = [styles.line, { backgroundColor: color }];
        return (
          <View key={title} style={styles.step}>
            <Text style={[styles.text, styles.title, !active && { color }]}>{title}</Text>
            <View style={styles.connector}>
              <View style={[line, index === 0 && styles.firstLine]} />
              <View style={[styles.dot, { backgroundColor: color }]} />
              <View style={[line, index === steps.length - 1 && styles.lastLine]} />
            </View>
            <Text style={[styles.text, { color }]}>{time}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * A connector is 16 + 8 + 16 = 40 high. The outer ends are shortened to 10 with a margin of 6,
 * which makes 16 again, so the line stops short while the dot stays centred.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  title: { flexShrink: 0, width: 120, color: colors.title },
  connector: { alignItems: 'center', marginRight: 24 },
  line: { width: 1, height: 16 },
  firstLine: { height: 10, marginTop: 6 },
  lastLine: { height: 10, marginBottom: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
