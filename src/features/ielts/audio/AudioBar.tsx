/*
 * Draws a play button, a seek slider and a length label for one recording. Presses go through
 * `usePlayback`, while the slider is fed from the shared `playerInfo` by an autorun that writes
 * shared values, so the render itself reads no position. The bar follows the player just while its
 * own recording is the current one, and otherwise its knob rests at 0. The slider counts in
 * seconds and the store in milliseconds, so values are converted in both directions.
 */
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SeekSlider } from '#/ui/video/SeekSlider';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import { durationLabel } from './timeTexts';
import { useAudioStore } from './useAudioStore';
import { usePlayback } from './usePlayback';

type Props = {
  uri?: string | null;
  /** Seconds. */
  duration?: number | null;
  disabled?: boolean;
  /** A new playback starts; not on a resume. */
  playerLog?: () => void;
};

const REACH = { top: 10, bottom: 10, left: 12, right: 12 };

/** Plays one recording. Starting it makes every other bar let go. */
export const AudioBar = observer(function AudioBar({
  uri,
  duration,
  disabled = false,
  playerLog,
}: Props) {
  const { playerInfo, onSeekPlayer } = useAudioStore();
  const { isCurrent, isPlaying, toggle } = usePlayback(uri, playerLog);
  // A length of null, undefined or NaN becomes 0, which keeps the slider's range a number.
  const seconds = Number(duration) || 0;

  const position = useSharedValue(0);
  const minimum = useSharedValue(0);
  const maximum = useSharedValue(seconds);
  useEffect(() => {
    if (!isCurrent) return;
    const unwatch = autorun(() => {
      // The length that the player reports wins; when it is 0, the `duration` prop takes its
      // place.
      maximum.set(playerInfo.duration / 1000 || seconds);
      position.set(playerInfo.recordSecs / 1000);
    });
    // Also runs when another recording takes over: without the reset the knob would stay where
    // this one stopped.
    return () => {
      unwatch();
      position.set(0);
    };
  }, [isCurrent, playerInfo, seconds, position, maximum]);

  const press = () => {
    Keyboard.dismiss();
    if (!disabled) toggle();
  };
  const seek = (to: number) => {
    Keyboard.dismiss();
    // The playback may have ended or changed during the drag, and a seek would then hit the wrong
    // recording. Otherwise 12.5 on the slider becomes 12500 for the store.
    if (playerInfo.uri === uri) void onSeekPlayer(to * 1000);
    else position.set(0);
  };

  return (
    <View style={styles.bar}>
      <Touchable
        aria-label={isPlaying ? '暂停' : '播放'}
        aria-disabled={disabled}
        hitSlop={REACH}
        onPress={press}
        style={styles.button}
      >
        <Art name={disabled ? 'grey-pause.png' : isPlaying ? 'pause.png' : 'play.png'} size={17} />
      </Touchable>
      <SeekSlider
        label="播放进度"
        value={position}
        minimum={minimum}
        maximum={maximum}
        disabled={disabled || !isCurrent}
        color={tints.played}
        trackColor="#E3E3E3"
        knob={KNOB}
        onSlideEnd={seek}
        style={styles.slider}
      />
      <Text style={[styles.label, disabled && styles.off]}>{durationLabel(duration)}</Text>
    </View>
  );
});

const styles = createAdaptiveStyleSheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    height: 28,
    paddingRight: 10,
    borderRadius: 14,
    backgroundColor: tints.panel,
  },
  button: { width: 34, height: 28, justifyContent: 'center', alignItems: 'center' },
  slider: { flex: 1, height: 28, marginHorizontal: 8 },
  knob: {
    width: 14,
    height: 14,
    borderRadius: 7,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px #00000033',
  },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: tints.played },
  label: { minWidth: 30, fontSize: 12, textAlign: 'right', color: '#6190E8' },
  off: { color: tints.off },
});

/**
 * Stands below `styles` because it reads them while the module loads; the component needs it only
 * on render, when both exist.
 */
const KNOB = (
  <View style={styles.knob}>
    <View style={styles.dot} />
  </View>
);
