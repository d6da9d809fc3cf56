/*
 * Draws the state of one recorder as a sheet: the running time while a take is recorded, then a
 * bar to hear it with buttons to record again or publish. Presses go straight back to the
 * recorder's methods, and the component keeps no state of its own. The time and the address of the
 * take come from the shared audio store instead, through two small observers below. A dialog
 * beside the sheet puts the questions that come up along the way.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useIndicator } from '#/ui/loading/useIndicator';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from '../page/Art';
import { Dialog } from '../page/Dialog';
import { PillButton } from '../page/PillButton';
import { Segments } from '../page/Segments';
import { Sheet } from '../page/Sheet';
import { tints } from '../page/tints';
import { useAwakeScreen } from '../page/useAwakeScreen';
import { hasCueCard } from '../records';
import { AudioBar } from './AudioBar';
import type { Recorder } from './Recorder';
import { useAudioStore } from './useAudioStore';
import { useLeavingForeground } from './useLeavingForeground';

/** The sheet in which an answer is recorded, heard and published. Its take ends with its screen. */
export const RecorderModal = observer(function RecorderModal({ recorder }: { recorder: Recorder }) {
  // The methods are handed on and called without the recorder in front of them, so they must not
  // depend on being called on it.
  const { isOpen, isFinished, overted, dialog, topic, close, closeToast, discard } = recorder;
  const isPart2 = topic !== null && hasCueCard(topic);
  useLeavingForeground(recorder.leaveForeground);
  useCloseAll(discard);
  // An open dialog takes the place of the indicator, even while the upload goes on.
  useIndicator(recorder.isUploading && dialog === null, '上传中...');
  // The cleanup runs at unmount, but also whenever `discard` is a new function. It has to keep its
  // identity, or a mere render would throw away a running take.
  useEffect(() => discard, [discard]);

  // With no dialog the entry of `confirm` is read, only so that there is something to destructure;
  // `isOpen` keeps it hidden. Dismissing calls `closeToast`, so in `pause` it counts as the button
  // that goes on recording, not as the one that discards.
  const { title, buttons } = {
    confirm: {
      title: '确定要取消录音?',
      buttons: [
        { name: '取消', onPress: closeToast },
        { name: '确定', color: tints.blue, onPress: discard },
      ],
    },
    pause: {
      title: '录音已暂停，是否继续',
      buttons: [
        { name: '否', onPress: discard },
        { name: '是', color: tints.blue, onPress: closeToast },
      ],
    },
    limit: {
      title: isPart2 ? 'part2录音最长3分钟，已停止' : '录音最长60秒，已停止',
      buttons: [{ name: '确定', color: tints.blue, onPress: closeToast }],
    },
  }[dialog ?? 'confirm'];

  // The tab's index and the value for `choose` run in opposite directions: the first tab, public,
  // has index 0 and sends 1, the second sends 0. The chosen tab gets the `active` icon, the other
  // the `normal` one.
  const publication = (
    <Segments
      isSmall
      tabs={[
        { name: '公开', icon: `open-lock-${overted ? 'active' : 'normal'}.png` },
        { name: '私密', icon: `close-lock-${overted ? 'normal' : 'active'}.png` },
      ]}
      chosen={overted ? 0 : 1}
      onChoose={(index) => recorder.choose(index === 0 ? 1 : 0)}
    />
  );

  // The choice between public and private appears in the sheet's corner only once the take is
  // finished.
  return (
    <>
      <Sheet layer={{ isOpen, close }} title="录音" right={isFinished && publication}>
        {isFinished ? (
          <>
            <FinishedTake />
            <View style={styles.buttons}>
              <PillButton
                title="重新录制"
                isOutlined
                onPress={recorder.reRecord}
                style={styles.button}
              />
              <PillButton title="发布录音" onPress={recorder.uploadRecord} style={styles.button} />
            </View>
          </>
        ) : (
          <>
            <ElapsedTime />
            <Art name="record-running.gif" style={styles.waves} />
            <Text style={styles.hint}>
              {isPart2
                ? '请说英语，最长录制时间为3分钟，最短需要录制10秒'
                : '最长录制时间为1分钟，最短需要录制10秒'}
            </Text>
            <PillButton title="完成录音" onPress={recorder.finishRecord} />
          </>
        )}
      </Sheet>
      <Dialog isOpen={dialog !== null} title={title} buttons={buttons} onDismiss={closeToast} />
    </>
  );
});

/**
 * An observer of its own, so that each new time renders this one text and not the whole sheet.
 */
const ElapsedTime = observer(function ElapsedTime() {
  // The hook lasts as long as this component, which the sheet drops once `isFinished` is true.
  useAwakeScreen();
  return <Text style={styles.time}>{useAudioStore().recordInfo.recordTime}</Text>;
});

const FinishedTake = observer(function FinishedTake() {
  // Despite its name `recordSecs` counts milliseconds: 45800 reaches the bar as 45.8 seconds.
  const { isFinish, uri, recordSecs } = useAudioStore().recordInfo;
  return (
    <View style={styles.take}>
      {/* Until the recorder has stopped, the address is that of the take before. */}
      <AudioBar uri={isFinish ? uri : ''} duration={recordSecs / 1000} />
    </View>
  );
});

/**
 * Digits of equal width (`tabular-nums`) keep the centred time from shifting as it counts.
 */
const styles = createAdaptiveStyleSheet({
  time: {
    fontSize: 28,
    lineHeight: 36,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.title,
  },
  waves: { width: '100%', height: 80 },
  hint: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: colors.faint },
  take: { paddingVertical: 36 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
