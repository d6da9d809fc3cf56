/*
 * Lays a grading out as a column of blocks, each a heading with the score and, where there is one,
 * the advice below it. The sub-scores come from `ASPECTS` and the overall one is added last in the
 * same shape, so one piece of markup draws them all.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import type { Grading } from '../records';
import { ASPECTS, scoreText } from './scores';

type Props = {
  grading: Grading;
  /** Follows each score. */
  unit?: string;
  /**
   * Heads the last block and is also its React key, so it must differ from the names in `ASPECTS`.
   */
  overallName?: string;
  /** Dots in place of the pictures. */
  hasDots?: boolean;
};

/** What the grading says of each sub-score, and of the whole. */
export function AdviceBlocks({ grading, unit = '', overallName = '综合评分', hasDots }: Props) {
  // A key `k` reads the fields `k_score` and `k_advise`. The overall fields follow another pattern
  // and are therefore written out.
  const blocks = [
    ...ASPECTS.map(({ key, name, icon }) => ({
      name,
      icon,
      score: grading[`${key}_score`],
      advice: grading[`${key}_advise`],
    })),
    {
      name: overallName,
      icon: undefined,
      score: grading.average_score,
      advice: grading.overall_advise,
    },
  ];
  // The unit is added only to a score that has text, so a missing score leaves no lone unit. The
  // overall block has no icon, but with `hasDots` it gets a dot like the rest.
  return (
    <View style={styles.blocks}>
      {blocks.map(({ name, icon, score, advice }) => (
        <View key={name}>
          <View style={styles.heading}>
            {hasDots ? (
              <View style={styles.dot} />
            ) : (
              icon !== undefined && <Art name={icon} size={20} />
            )}
            <Text style={styles.name}>
              {name}：
              <Text style={styles.score}>{scoreText(score) && scoreText(score) + unit}</Text>
            </Text>
          </View>
          {!!advice && <Text style={styles.advice}>{advice}</Text>}
        </View>
      ))}
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  blocks: { gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: tints.blue },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  score: { color: tints.score },
  advice: { marginTop: 6, fontSize: 13, lineHeight: 21, color: colors.text },
});
