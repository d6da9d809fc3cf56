/*
 * Draws the head of a practice page from the state of `Practice`: the progress through the talk,
 * the question as a cue card or with its audio, the way to the model answers, and the student's
 * latest result. Presses go back to `Practice`, which logs them, changes the own answer or reloads
 * the list. The last box is only the heading for the answers that follow.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ModelAnswerModal } from '../answers/ModelAnswerModal';
import { MyRecordItem } from '../answers/MyRecordItem';
import { ScoreAdviceModal } from '../answers/ScoreAdviceModal';
import { QuestionAudioCard } from '../audio/QuestionAudioCard';
import { useAudioStore } from '../audio/useAudioStore';
import { logPlayback } from '../clickLog';
import { Art } from '../page/Art';
import { CueCard } from '../page/CueCard';
import { tints } from '../page/tints';
import { type Grading, hasCueCard, isGraded } from '../records';
import type { Practice } from './Practice';
import { TopicProgress } from './TopicProgress';

type Props = { practice: Practice; title?: string };

/** All that stands above everybody's answers: the question, and the student's own answer. */
export const PracticeTop = observer(function PracticeTop({ practice, title }: Props) {
  // `log` can be taken off the object because `Practice` binds its methods. `answerCount` belongs
  // to the question that has loaded, not to the one that is wanted.
  const { topic, myAnswer, answerCount, log } = practice;
  const { onStopPlayer } = useAudioStore();
  const essays = useLayer();
  // This return has to stay below the hooks, since React needs the same hooks in each render.
  // There is no topic until the first detail has arrived.
  if (!topic) return null;

  // The ids are read at the press, so the log names the question shown at that moment.
  const logPlay = () => logPlayback(practice.ids);
  const openEssays = () => {
    log('essay');
    essays.open();
  };
  // The sound is stopped first, without waiting for it, so that it does not play on under the next
  // page.
  const openMine = () => {
    void onStopPlayer();
    newRouteTo(addressTo('yasimyrecord', { id: topic.id, question: topic.topic, title }));
  };

  // `current` is the wanted question, while the counts and the card are those of the loaded one:
  // after a step from 1 to 2 the progress already says 2 while the card still shows question 1.
  // The link to the student's older answers appears from the second answer on, and prefers the
  // count that came with the answer itself.
  return (
    <View style={styles.top}>
      <TopicProgress
        part={practice.detail.talk?.talk_part}
        counts={practice.counts}
        current={practice.number}
      />
      {hasCueCard(topic) ? (
        <CueCard title="Part2 题卡" text={topic.topic} ornament="yinhao.png" />
      ) : (
        <QuestionAudioCard
          uri={topic.topic_audo}
          duration={topic.topic_audo_duration}
          origintext={topic.topic}
          onPress={() => log('originaltext')}
          onPressPlay={logPlay}
        />
      )}
      <Touchable hitSlop={8} onPress={openEssays} style={styles.essays}>
        <Art name="look-essay.png" size={16} />
        <Text style={styles.link}>参考范文</Text>
      </Touchable>
      <ModelAnswerModal layer={essays} topic={topic} playerLog={logPlay} />

      <View style={[styles.box, styles.mine]}>
        <BoxTitle icon="my-answer-icon2.png" name="我的录音">
          {answerCount > 1 && (
            <Touchable hitSlop={8} onPress={openMine} style={styles.more}>
              <Text style={styles.hint}>查看更多({myAnswer?.answer_count ?? answerCount})</Text>
              <ChevronRight size={14} color={colors.faint} />
            </Touchable>
          )}
        </BoxTitle>
        <OwnAnswer practice={practice} />
      </View>
      <View style={styles.box}>
        <BoxTitle icon="all-answer-icon2.png" name="全部录音" />
      </View>
    </View>
  );
});

/**
 * The name takes all the free width, which pushes `children` to the right edge.
 */
const BoxTitle = ({
  icon,
  name,
  children,
}: {
  icon: string;
  name: string;
  children?: ReactNode;
}) => (
  <View style={styles.titleRow}>
    <Art name={icon} size={20} />
    <Text style={styles.title}>{name}</Text>
    {children}
  </View>
);

/**
 * Shows one of three things: an invitation to answer, a picture while the grading runs, or the
 * graded answer.
 */
const OwnAnswer = observer(function OwnAnswer({ practice }: Props) {
  const { myAnswer, answerCount } = practice;
  const advice = useLayer<Grading>();
  // This has to be asked before the grading: a student without answers has no `myAnswer` either,
  // and would otherwise wait for a grading that never comes.
  if (answerCount === 0) {
    return (
      <View style={styles.middle}>
        <Art name="my-answer-kong.png" style={styles.none} />
        <Text style={styles.hint}>快去回答题目，获取评分建议吧</Text>
      </View>
    );
  }
  // Also covers an answer that is counted but did not come with the detail: with a count of 1 and
  // no `myAnswer` the grading picture shows.
  if (!myAnswer || !isGraded(myAnswer)) {
    return (
      <View role="progressbar" aria-label="评分中" style={styles.middle}>
        <Art name="record-status2.gif" style={styles.grading} />
      </View>
    );
  }
  // The key gives a new answer a fresh item, without the state of the one before. A like reloads
  // everybody's answers, because that list is fetched apart from the detail and would keep its old
  // figures. The layer of the advice receives the answer itself when it opens.
  return (
    <>
      <MyRecordItem
        key={myAnswer.id}
        isDetail
        data={myAnswer}
        edit={(change) => practice.editMyAnswer(myAnswer.id, change)}
        playerLog={() => logPlayback(practice.ids, myAnswer)}
        onPressLike={practice.answers.reload}
        onPressSuggest={() => {
          practice.log('suggestions');
          advice.open(myAnswer);
        }}
      />
      <ScoreAdviceModal layer={advice} />
    </>
  );
});

/**
 * The fixed height of `mine` is the same in all three states, so the list below does not jump when
 * a grading arrives. `middle` fills what the title row leaves of it and centres its picture there.
 */
const styles = createAdaptiveStyleSheet({
  top: { paddingHorizontal: 14, paddingTop: 4, gap: 12 },
  essays: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
  link: { fontSize: 13, lineHeight: 18, color: tints.blue },
  box: {
    paddingHorizontal: 12,
    paddingTop: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  mine: { height: 228, gap: 12, borderRadius: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  more: { flexDirection: 'row', alignItems: 'center' },
  hint: { fontSize: 13, lineHeight: 18, color: colors.faint },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 6, paddingBottom: 16 },
  none: { width: 160, height: 120 },
  grading: { width: 200, height: 150 },
});
