/*
 * Draws a card with the question on top, then the sound, the scores and the actions. A tap on the
 * upper part opens the talk at this very question, while the controls below act on the answer
 * through `useAnswerActions`. The score panel is drawn without asking `hasScores`, unlike in
 * `MyRecordItem`.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { openTalk } from '../bank/openTalk';
import { logClick } from '../clickLog';
import { Art, Backdrop } from '../page/Art';
import type { ScoreRecord } from '../records';
import { AnswerAudio, AnswerTime, answerStyles, LikeButton, OptionsButton } from './answerParts';
import { ScorePanel } from './ScorePanel';
import { type AnswerProps, useAnswerActions } from './useAnswerActions';

/**
 * The type argument makes `data` a `ScoreRecord`, from which the talk and question fields below
 * are read.
 */
type Props = AnswerProps<ScoreRecord> & {
  /** After every like request, whatever came of it. */
  onPressLike: () => void;
  /**
   * Called at once on a press, before `markSeen` is started.
   */
  onPressSuggest: () => void;
};

/** A scored answer with the question that it belongs to. */
export function RecordItem({ onPressLike, onPressSuggest, ...props }: Props) {
  const { data, playerLog } = props;
  const { talk_id, topic_id, talk_name, topic_no, topic_count } = data;
  const { like, settingAudio, markSeen } = useAnswerActions(props);
  // The parent's callback runs first, so what it opens does not wait for `markSeen`. The click log
  // is passed on as the callback of `markSeen`, whose result is not awaited.
  const openSuggest = () => {
    onPressSuggest();
    void markSeen(() => logClick('topic_record', 'suggestions', { talk_id, topic_id }));
  };

  // `topic_no` serves both as the place to open and as the label: number 2 of 5 ends in
  // "Question2/5". The like callback takes no notice of the outcome, and `settingAudio` gets no
  // callback here.
  return (
    <PlainView style={[answerStyles.stack, answerStyles.card]}>
      <Touchable onPress={() => openTalk({ id: talk_id, talk_name, topic_count }, topic_no)}>
        <PlainView style={styles.place}>
          <Art name="assets/yasi_record_icon.png" size={16} />
          <PlainView style={styles.chip}>
            <Backdrop name="part-bg.png" />
            <PlainText style={styles.part}>Part{data.talk_part}</PlainText>
          </PlainView>
          <PlainText numberOfLines={1} style={styles.talk}>
            {data.talk_type} - {talk_name} - Question{topic_no}/{topic_count}
          </PlainText>
        </PlainView>
        <PlainText style={styles.question}>{data.question_name}</PlainText>
      </Touchable>
      <AnswerAudio data={data} hasMark playerLog={playerLog} />
      <ScorePanel grading={data} advice={openSuggest} />
      <PlainView style={answerStyles.row}>
        <AnswerTime data={data} />
        <LikeButton data={data} onPress={() => like(() => onPressLike())} />
        <OptionsButton data={data} onSwitch={() => settingAudio()} />
      </PlainView>
    </PlainView>
  );
}

const styles = createAdaptiveStyleSheet({
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: { paddingHorizontal: 7 },
  part: { fontSize: 11, lineHeight: 18, fontWeight: '600', color: colors.white },
  talk: { flex: 1, fontSize: 12, color: colors.faint },
  question: { marginTop: 8, fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
});
