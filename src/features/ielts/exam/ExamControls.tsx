/*
 * Draws the controls for the present phase of a mock exam and turns presses into events for the
 * run. It decides nothing about the course of the exam: `phaseOf` derives the phase from the
 * state, and `send` passes back what the student did. The recording phase has a component of its
 * own, which follows the audio store and reads the limits of the current question.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SHORTEST_TAKE } from '../audio/shortestTake';
import { useAudioStore } from '../audio/useAudioStore';
import { Art } from '../page/Art';
import { MicrophoneDisc } from '../page/MicrophoneDisc';
import { PillButton } from '../page/PillButton';
import { tints } from '../page/tints';
import type { ExamRun } from './ExamRun';
import { limitsAt, phaseOf } from './runner';

type Props = { run: ExamRun };

/** What the student can do in the present phase. While a question plays there is nothing. */
export const ExamControls = observer(function ExamControls({ run }: Props) {
  // `send` is called detached from `run`, so it has to work without its `this`.
  const { state, send } = run;
  // There is no default branch, so a new phase needs a case here or its controls stay empty.
  switch (phaseOf(state)) {
    // The closing prompt uses the same event as the others; the label alone tells that skipping it
    // finishes the exam.
    case 'prompt':
      return (
        <Touchable hitSlop={16} onPress={() => send({ type: 'skip' })}>
          <Text style={styles.skip}>{state.isFinished ? '完成' : '跳过'}</Text>
        </Touchable>
      );
    case 'question':
      return null;
    // The seconds left are padded to two digits, so 5 reads 00:05. The minutes are fixed at 00,
    // which suits a countdown that does not go beyond a minute.
    case 'preparation':
      return (
        <>
          <TimeChip
            icon="read_timer_green.png"
            time={`00:${String(state.seconds).padStart(2, '0')}`}
          />
          <Text style={styles.hint}>Read Time</Text>
          <PillButton
            title="准备好了"
            onPress={() => send({ type: 'prepared' })}
            style={styles.wide}
          />
        </>
      );
    case 'ready':
      return (
        <Touchable
          activeOpacity={0.8}
          onPress={() => send({ type: 'answer' })}
          style={styles.answer}
        >
          <MicrophoneDisc />
          <Text style={styles.caption}>点击回答</Text>
        </Touchable>
      );
    case 'recording':
      return <RecordingPanel run={run} />;
    case 'completion':
      // The first try shows a quiet line. The button to resend appears after a failure and then
      // stays during later tries, where its title changes but a press still sends the event.
      if (state.failures === 0) return <Text style={styles.caption}>正在提交模考结果...</Text>;
      return (
        <>
          <Text style={styles.caption}>
            {state.wasLost && '网络不太稳定，'}模考结果还未提交成功
          </Text>
          <Text style={styles.hint}>正在自动重试，请不要离开</Text>
          <PillButton
            title={state.completion === 'sending' ? '提交中...' : '重新提交'}
            onPress={() => send({ type: 'resend' })}
            style={styles.wide}
          />
        </>
      );
  }
});

const TimeChip = ({ icon, time }: { icon: string; time: string }) => (
  <View style={styles.chip}>
    <Art name={icon} size={18} />
    <Text style={styles.time}>{time}</Text>
  </View>
);

/**
 * Separate from `ExamControls` because the time changes constantly while recording: as the
 * observer that reads it, this panel alone is drawn again for each tick.
 */
const RecordingPanel = observer(function RecordingPanel({ run }: Props) {
  // Despite its name, `recordSecs` counts in milliseconds here, like the limits it is compared
  // with.
  const { recordSecs: time, recordTime } = useAudioStore().recordInfo;
  // The limits depend on the position of the question in the exam. `longest` is in milliseconds
  // and is divided for the text, so 45000 reads 45, while `advised` is already in seconds.
  const { advised, red, longest } = limitsAt(run.state.index);
  // Until then the long press is disabled and the icon grey. The caption spells out its 10
  // seconds, so a change of `SHORTEST_TAKE` needs a change of that text.
  const canEnd = time >= SHORTEST_TAKE;
  return (
    <>
      <TimeChip icon={`record_timer_${time > red ? 'red' : 'blue'}.png`} time={recordTime} />
      <Text
        style={styles.hint}
      >{`建议回答${advised}秒左右，超过${longest / 1000}秒会结束录音`}</Text>
      <Touchable
        disabled={!canEnd}
        activeOpacity={0.8}
        onLongPress={() => run.send({ type: 'longPress', time })}
        style={styles.answer}
      >
        <Art name={`assets/record_${canEnd ? 'blue' : 'gray'}.gif`} size={76} />
        <Text selectable={false} style={styles.caption}>
          {canEnd ? '长按完成回答' : '至少需要回答10秒'}
        </Text>
      </Touchable>
    </>
  );
});

/**
 * Tabular figures give the digits one width, so the chip does not twitch as the time runs.
 */
const styles = createAdaptiveStyleSheet({
  skip: { fontSize: 16, lineHeight: 22, color: tints.blue },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: tints.pale,
  },
  time: { fontSize: 16, fontWeight: '600', fontVariant: ['tabular-nums'], color: colors.title },
  hint: { fontSize: 12, lineHeight: 17, color: colors.faint },
  wide: { alignSelf: 'stretch', marginTop: 12 },
  answer: { alignItems: 'center', gap: 6 },
  caption: { fontSize: 13, lineHeight: 18, color: colors.text },
});
