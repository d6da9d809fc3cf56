/*
 * Draws one row of playback controls around a slider. It keeps no state of its own: what it shows
 * comes in as props, and presses and slides go back out through callbacks, so the owner has to
 * change the props before the row looks different. The slider alone moves by shared values,
 * without a new draw.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatSecondTime } from '#/core/time/formatDate';
import { Maximize, Minimize, Pause, Play } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { SeekSlider } from './SeekSlider';

type SliderProps = ComponentProps<typeof SeekSlider>;

type Props = {
  paused: boolean;
  currentTime: number;
  duration: number;
  speed: number;
  isFullScreen: boolean;
  /**
   * Label, bubble and style are left out because the bar sets them itself. The knob follows
   * `slider.value` while the text follows `currentTime`, so the owner must keep both up to date.
   */
  slider: Pick<
    SliderProps,
    'value' | 'minimum' | 'maximum' | 'buffered' | 'onSlide' | 'onSlideEnd'
  >;
  onPlayOrPause: () => void;
  onSpeed: () => void;
  onFullScreen: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ControlBar({ paused, isFullScreen, slider, style, ...props }: Props) {
  // The icon shows what a press will do, not the present state: a paused video gets Play.
  const PlayIcon = paused ? Play : Pause;
  const ScreenIcon = isFullScreen ? Minimize : Maximize;
  return (
    <View style={[styles.bar, style]}>
      <Touchable
        aria-label={paused ? '播放' : '暂停'}
        onPress={props.onPlayOrPause}
        style={styles.button}
      >
        <PlayIcon size={24} color={colors.white} />
      </Touchable>
      <Text style={styles.time}>{formatSecondTime(props.currentTime)}</Text>
      <SeekSlider {...slider} label="播放进度" bubble={formatSecondTime} style={styles.slider} />
      <Text style={styles.time}>{formatSecondTime(props.duration)}</Text>
      <Touchable aria-label="播放速度" onPress={props.onSpeed} style={styles.button}>
        <Text style={styles.speed}>{props.speed}x</Text>
      </Touchable>
      <Touchable
        aria-label={isFullScreen ? '退出全屏' : '全屏'}
        onPress={props.onFullScreen}
        style={styles.button}
      >
        <ScreenIcon size={20} color={colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * Exported because VideoPlayer places its speed panel this far above the bar's lower edge.
 */
export const CONTROL_BAR_HEIGHT = 44;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CONTROL_BAR_HEIGHT,
    paddingHorizontal: 4,
    backgroundColor: colors.veil,
  },
  button: { minWidth: 40, height: '100%', justifyContent: 'center', alignItems: 'center' },
  time: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.white },
  slider: { flex: 1, height: '100%', marginHorizontal: 12 },
  speed: { fontSize: 14, color: colors.white },
});
