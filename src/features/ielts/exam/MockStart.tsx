/*
 * Draws the screen on which a mock exam is sat. What is visible follows from the run's state and
 * its phase: the cue card, the playback strip, the replay button, the controls and the question to
 * confirm leaving. Presses go back as events through `send`, so this screen decides no step of the
 * exam itself. As an observer it draws again when the run replaces the state it has read.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { PageNames } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import type { ScreenProps } from '#/navigation/screenProps';
import { useIndicator } from '#/ui/loading/useIndicator';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useGoBack } from '#/ui/page/useGoBack';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SeekSlider } from '#/ui/video/SeekSlider';
import { ProgressStrip } from '../audio/ProgressStrip';
import { Art } from '../page/Art';
import { CueCard } from '../page/CueCard';
import { Dialog } from '../page/Dialog';
import { IeltsPage } from '../page/IeltsPage';
import { useAwakeScreen } from '../page/useAwakeScreen';
import { ExamControls } from './ExamControls';
import { EXAM_SHARE, EXAM_TITLE } from './examPage';
import { CUE_CARD, LAST, phaseOf } from './runner';
import { useExamRun } from './useExamRun';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** Without `id` a new exam begins. */
    mockstart: { id?: string };
  }
}

/** Sitting a mock exam. */
export const MockStart = observer(function MockStart({ route }: ScreenProps<'mockstart'>) {
  // A missing id becomes the empty string, with which the run asks for a new exam.
  const run = useExamRun(route.params.id ?? '');
  useAwakeScreen();
  const { state, send } = run;
  const phase = phaseOf(state);
  // The card stays hidden until its spoken prompt is over. Once shown it takes the place of both
  // the playback strip and the replay button, and the portrait shrinks from 168 to 96 to make
  // room.
  const showsCard = state.index === CUE_CARD && phase !== 'prompt';
  // While a question plays there is nothing on it.
  const panel = phase === 'question' ? 'transparent' : colors.white;
  // The state may still be asking while another screen lies on top; the dialog must not appear
  // over that one.
  const isOnTop = useIsFocused();
  // Gives way to the leave dialog, so the two aren't shown at the same time; the upload goes on
  // meanwhile.
  useIndicator(state.isSubmitting && !state.isAsking, '上传中...');

  // The header's back button only sends `back`, which leaves it to the runner whether to ask
  // first. A refresh calls `run.load`, which fetches the exam again within the same run.
  return (
    <IeltsPage
      title={EXAM_TITLE}
      ground="kouyu_bg-min.png"
      isDark
      pageInfo={{ page: PageNames.Yasi }}
      share={EXAM_SHARE}
      onPressLeft={() => send({ type: 'back' })}
      status={state.status}
      onRefresh={run.load}
    >
      <Track index={state.index} />
      <ScrollView contentContainerStyle={styles.stage}>
        <Art name="exam-avater.png" size={showsCard ? 96 : 168} />
        {showsCard && (
          <CueCard text={state.questions[CUE_CARD]?.topic ?? ''} ornament="card_decoration.png" />
        )}
        {!showsCard && phase !== 'recording' && (
          <View style={styles.voice}>
            <ProgressStrip
              stencil="video_progress_icon.png"
              isCurrent={phase !== 'ready'}
              style={styles.strip}
            />
          </View>
        )}
        {!showsCard && phase === 'ready' && (
          <Touchable hitSlop={12} onPress={() => send({ type: 'replay' })} style={styles.replay}>
            <Art name="replay.png" size={16} />
            <Text style={styles.replayText}>重新播放</Text>
          </Touchable>
        )}
      </ScrollView>
      <View style={[styles.controls, { backgroundColor: panel }]}>
        <ExamControls run={run} />
      </View>
      <BottomSafeSpacer backgroundColor={panel} />
      <MockLeaveModal isOpen={state.isAsking && isOnTop} onCancel={() => send({ type: 'stay' })} />
    </IeltsPage>
  );
});

/**
 * Shows how far the exam has come, on a slider that can't be dragged. The label counts from one,
 * so index 0 reads 第1题, while the slider itself runs from 0 to `LAST`.
 */
function Track({ index }: { index: number }) {
  const position = useSharedValue(index);
  const first = useSharedValue(0);
  const last = useSharedValue(LAST);
  // `useSharedValue` takes `index` only on the first render; without this effect the knob would
  // stay at the question the screen opened with.
  useEffect(() => position.set(index), [index, position]);
  return (
    <SeekSlider
      label={`第${index + 1}题`}
      disabled
      value={position}
      minimum={first}
      maximum={last}
      knob={<Art name="hj.png" size={26} />}
      style={styles.track}
    />
  );
}

/**
 * Cancelling and dismissing both end in `onCancel`, which sends `stay`, so the run stops asking.
 * Confirming goes back at once, without an event to the runner.
 */
function MockLeaveModal({ isOpen, onCancel }: { isOpen: boolean; onCancel: () => void }) {
  const leave = useGoBack();
  return (
    <Dialog
      isOpen={isOpen}
      icon={<Art name="gth.png" size={40} />}
      title="口语模考尚未结束"
      text="离开将不保存本次模考结果，是否确定离开？"
      buttons={[
        { name: '取消', onPress: onCancel },
        { name: '确定', color: colors.danger, onPress: leave },
      ]}
      onDismiss={onCancel}
    />
  );
}

/**
 * `controls` has a fixed height, so the stage above doesn't jump when a phase brings other
 * buttons.
 */
const styles = createAdaptiveStyleSheet({
  track: { marginHorizontal: 32 },
  stage: { alignItems: 'center', gap: 24, paddingHorizontal: 20, paddingVertical: 20 },
  voice: {
    marginTop: 16,
    paddingHorizontal: 22,
    paddingVertical: 12,
    borderRadius: 27,
    backgroundColor: colors.white,
  },
  strip: { width: 210, height: 30 },
  replay: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  replayText: { fontSize: 14, lineHeight: 20, color: colors.white },
  controls: {
    height: 200,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
