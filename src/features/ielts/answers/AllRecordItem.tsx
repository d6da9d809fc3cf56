/*
 * Draws one answer as a list row: the author with a like button, the sound, then the scores.
 * Whether the answer is public steers all three: a private one shows its publication mark in place
 * of the like button, a disabled audio bar and asterisks for numbers. Likes go through
 * `useAnswerActions`, and the parent hears of one only once it has succeeded.
 */
import { StyleSheet } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';
import { tints } from '../page/tints';
import { isPublic, type Numeric } from '../records';
import { AnswerAudio, Author, answerStyles, LikeButton, PublicationMark } from './answerParts';
import { ASPECTS, hasScores, scoreText } from './scores';
import { type AnswerProps, useAnswerActions } from './useAnswerActions';

/** Anybody's answer to a question. A private one keeps its sound and its scores to itself. */
export function AllRecordItem({
  onPressLike,
  ...props
}: AnswerProps & { onPressLike: () => void }) {
  const { data, playerLog } = props;
  // `props` holds everything but `onPressLike`, which this component calls itself when `like`
  // reports its outcome.
  const { like } = useAnswerActions(props);
  // A private answer gives '**' whether or not a score exists, so the row does not tell if it was
  // graded.
  const shown = (score?: Numeric | null) => (isPublic(data) ? scoreText(score) : '**');

  // The score row is left out only for a public answer without scores; a private one has it in any
  // case, filled with asterisks.
  return (
    <PlainView style={[answerStyles.stack, styles.item]}>
      <PlainView style={answerStyles.row}>
        <Author data={data} />
        {isPublic(data) ? (
          <LikeButton data={data} onPress={() => like((succeeded) => succeeded && onPressLike())} />
        ) : (
          <PublicationMark data={data} />
        )}
      </PlainView>
      <AnswerAudio data={data} disabled={!isPublic(data)} playerLog={playerLog} />
      {(hasScores(data) || !isPublic(data)) && (
        <PlainView style={styles.scores}>
          {ASPECTS.map(({ key, name }) => (
            <PlainText key={key} style={styles.small}>
              {name}：{shown(data[`${key}_score`])}
            </PlainText>
          ))}
          <PlainView style={styles.divider} />
          <PlainText style={styles.small}>
            <PlainText style={styles.average}>{shown(data.average_score)}</PlainText> 分
          </PlainText>
        </PlainView>
      )}
    </PlainView>
  );
}

const styles = createAdaptiveStyleSheet({
  item: {
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  scores: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  small: { fontSize: 12, color: colors.text },
  divider: { width: 1, height: 12, backgroundColor: colors.line },
  average: { fontSize: 17, fontWeight: '700', color: tints.score },
});
