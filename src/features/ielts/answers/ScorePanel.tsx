/*
 * Shows a grading in a strip: the sub-scores in a two-column grid, then a divider and the overall
 * score with an optional advice button. Each sub-score is found by joining its key from `ASPECTS`
 * with `_score`. The `advice` prop decides whether there is a button and who handles the press.
 */
import { StyleSheet, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import { type Grading, isUnseen } from '../records';
import { ASPECTS, scoreText } from './scores';

type Props = {
  /**
   * Besides the scores, it tells through `isUnseen` whether the button carries a red dot.
   */
  grading: Grading;
  /** Between a sub-score's name and its number. */
  colon?: string;
  /** The button 评分建议; `true` where the whole card around it is the button. */
  advice?: true | (() => void);
};

/** The four sub-scores beside the overall one. */
export function ScorePanel({ grading, colon = '：', advice }: Props) {
  // Shared by both forms of the button, so they look the same. It shows only when `advice` is
  // given.
  const label = (
    <>
      <Text style={styles.adviceText}>评分建议</Text>
      <ChevronRight size={12} color={tints.blue} />
      {isUnseen(grading) && <RedDot size={5} label="未读" style={styles.dot} />}
    </>
  );
  // With `true` the button is a plain view that handles no press itself, leaving it to the card
  // around; with a function it is a `Touchable` of its own; without `advice` neither is drawn. The
  // arrow function drops the press event, so the callback gets no arguments.
  return (
    <View style={styles.panel}>
      <View style={styles.grid}>
        {ASPECTS.map(({ key, name, icon }) => (
          <View key={key} style={styles.aspect}>
            <Art name={icon} size={20} />
            <Text style={styles.name}>
              {name}
              {colon}
              <Text style={styles.score}>{scoreText(grading[`${key}_score`])}</Text>
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.divider} />
      <View style={styles.overall}>
        <Text numberOfLines={1} style={styles.name}>
          参考评分：<Text style={styles.average}>{scoreText(grading.average_score)}</Text> 分
        </Text>
        {advice === true && <View style={styles.advice}>{label}</View>}
        {typeof advice === 'function' && (
          <Touchable hitSlop={10} onPress={() => advice()} style={styles.advice}>
            {label}
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * An aspect takes half the grid's width, so four wrap into two rows within the fixed height of 70.
 * The overall column keeps 122 and the grid takes the rest. The dot is placed from the corner of
 * the advice button, so it moves none of the label's text.
 */
const styles = createAdaptiveStyleSheet({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 70,
    paddingLeft: 8,
    borderRadius: 8,
    backgroundColor: tints.panel,
  },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  aspect: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 3 },
  name: { fontSize: 12, color: colors.text },
  score: { fontWeight: '600', color: colors.title },
  divider: { width: StyleSheet.hairlineWidth, height: 42, backgroundColor: '#D8DBE5' },
  overall: { width: 122, alignItems: 'center', gap: 4 },
  average: { fontSize: 19, fontWeight: '700', color: tints.score },
  advice: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    width: 98,
    height: 22,
    borderWidth: 1,
    borderColor: tints.blue,
    borderRadius: 11,
  },
  adviceText: { fontSize: 12, color: tints.blue },
  dot: { position: 'absolute', top: 1, right: 25 },
});
