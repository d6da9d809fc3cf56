/*
 * Draws an exam's average with a gauge picture and its four aspect scores, or a waiting card until
 * `isGraded` accepts the exam. The gauge is the only state: it is derived from the average during
 * render and outlives averages that have no picture.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ASPECTS, bandPicture, scoreText } from '../answers/scores';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import { type Grading, isGraded } from '../records';

/**
 * Taken by position, so these names hold only as long as `ASPECTS` keeps its order. The card below
 * shows syntax before vocabulary.
 */
const [FLUENT, VOCABULARY, SYNTAX, SOUNDS] = ASPECTS;

/** The scores of an exam, or that they are on their way. */
export function ScoreCard({ exam }: { exam: Grading }) {
  // A score between the half bands has no gauge of its own: the last one stays.
  const [gauge, setGauge] = useState<string>();
  const matching = bandPicture(exam.average_score);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends that: the second pass finds the two equal. Without a match the old gauge
  // remains, or none at all if there never was one.
  if (matching && matching !== gauge) setGauge(matching);

  // Stays below the state and its update, since hooks must run in the same order in each render.
  if (!isGraded(exam)) {
    return (
      <View style={[styles.card, styles.waiting]}>
        <Art name="robot_creating.gif" size={96} />
        <Text style={styles.name}>评分正在生成中，请稍后...</Text>
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <View style={styles.overall}>
        {!!gauge && <Art name={gauge} style={styles.gauge} />}
        <View>
          <Text style={styles.name}>
            <Text style={styles.average}>{scoreText(exam.average_score)}</Text>分
          </Text>
          <Text style={styles.name}>参考评分</Text>
        </View>
      </View>
      <View style={styles.aspects}>
        {[FLUENT, SYNTAX, VOCABULARY, SOUNDS].map(({ key, name }) => (
          <Text key={key} style={styles.name}>
            {name}：<Text style={styles.score}>{scoreText(exam[`${key}_score`])}</Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  card: { padding: 16, gap: 14, borderRadius: 12, backgroundColor: colors.white },
  waiting: { alignItems: 'center', gap: 6 },
  overall: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 32 },
  gauge: { width: 140, height: 84 },
  name: { fontSize: 13, color: colors.text },
  average: { fontSize: 38, fontWeight: '700', color: tints.score },
  aspects: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  score: { fontSize: 15, fontWeight: '600', color: colors.title },
});
