/*
 * Plays a video in a black box and lays a play button, a control bar and a speed panel over it.
 * React state holds what is drawn as text or decides on playing; shared values carry the same
 * progress to the slider, which moves without a new draw. Reports from Video feed both, and
 * presses go back to it as props or through the `seek` handle. Full screen only restyles the box,
 * so the Video stays mounted and plays on.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentUrl } from '#/core/addresses/contentUrl';
import { formatUrl } from '#/core/addresses/formatUrl';
import { HEIGHT_HEADER, WIDTH } from '#/core/device/layout';
import { IS_ANDROID } from '#/core/device/platform';
import { HeaderIcon } from '../header/HeaderIcon';
import { useBackPress } from '../layers/useBackPress';
import { Touchable } from '../Touchable';
import { CONTROL_BAR_HEIGHT, ControlBar } from './ControlBar';
import { fullScreenHeight } from './fullScreenHeight';
import { isVerticalVideo } from './isVerticalVideo';
import { levelSwipes } from './levelSwipes';
import { SpeedSelect } from './SpeedSelect';
import { useControls } from './useControls';
import { useFullScreen } from './useFullScreen';
import { Video } from './Video';
import type { VideoControl, VideoLoad, VideoProgress } from './VideoProps';
import { shrunkHeight, videoHeight } from './videoHeight';

type Props = {
  /** Without an address nothing is drawn. */
  uri?: string;
  /** Not drawn: the box is black until the video shows. */
  cover?: string;
  /** 2 is an upright video. */
  videoFormat?: number;
  /** How far the page has scrolled. */
  scrollY: SharedValue<number>;
  onProgressChange: (progress: VideoProgress) => void;
  /** Told at first, and whenever full screen begins or ends: the page hides everything else meanwhile. */
  callback?: (isFullScreen: boolean) => void;
  onLoad?: (load: VideoLoad) => void;
};

/** The video at the top of a page, below its header. */
export function VideoPlayer({
  uri,
  videoFormat,
  scrollY,
  onProgressChange,
  callback,
  onLoad,
}: Props) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const video = useRef<VideoControl>(null);

  // A first guess, since the box needs a height before anything has loaded; `onLoad` replaces it
  // by what the picture's size says.
  const [isVertical, setVertical] = useState(videoFormat === 2);
  const [paused, setPaused] = useState(false);
  const [playFromBeginning, setPlayFromBeginning] = useState(false);
  const [videoRate, setVideoRate] = useState(1);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);
  const controls = useControls();

  const { isFullScreen, changeFullScreen } = useFullScreen(isVertical);
  const onControlShrinkPress = () => {
    controls.resetTimer();
    changeFullScreen(!isFullScreen);
  };
  const goBack = () => {
    onControlShrinkPress();
    return true;
  };
  useBackPress(isFullScreen ? goBack : null);

  // Reads the newest `callback` without being a dependency, so a page that passes a new function
  // at each draw is told only when `isFullScreen` changes.
  const tell = useEffectEvent((isFull: boolean) => callback?.(isFull));
  useEffect(() => tell(isFullScreen), [isFullScreen]);
  // The inner function runs when the screen loses focus; coming back doesn't resume the video.
  // `useCallback` must stay: with a new function at each draw the cleanup would run each time and
  // pause a playing video.
  useFocusEffect(useCallback(() => () => setPaused(true), []));

  // In seconds, all for the slider. `maximum` is 100 until `onLoad` sets the real length; from
  // then on, 15 seconds into a video of 30 puts the knob at 50%.
  const value = useSharedValue(0);
  const minimum = useSharedValue(0);
  const maximum = useSharedValue(100);
  const buffered = useSharedValue(0);

  const height = isFullScreen ? fullScreenHeight(isVertical) : videoHeight(isVertical);
  // Only an upright video in the page gives way to scrolling; otherwise the height is fixed and
  // `scrollY` isn't read.
  const shrinks = isVertical && !isFullScreen;
  const box = useAnimatedStyle(() => ({
    height: shrinks ? shrunkHeight(height, scrollY.get()) : height,
  }));

  // Must stay below the hooks: React needs the same hooks in the same order at each draw, and an
  // address may arrive later.
  if (!uri) return null;

  // Sets the time shown as well, because on phones a paused video sends no progress that would do
  // so.
  const seek = (time: number) => {
    video.current?.seek(time);
    setCurrentTime(time);
  };
  const onPressPlayButton = () => {
    // After the end `currentTime` is 0, so this starts over; if the knob was moved to 12 since
    // then, it starts from 12.
    if (playFromBeginning) video.current?.seek(currentTime);
    setPlayFromBeginning(false);
    setPaused(false);
  };
  // The speed panel sits on top of the bar and moves up with it. In the page, a WIDTH of 390 gives
  // the panel 390 * 9 / 16 - 44 = 175.375, the room above the bar in a 16:9 box.
  const barBottom = isFullScreen ? insets.bottom : 0;

  return (
    <Animated.View
      {...(isFullScreen && IS_ANDROID && levelSwipes(height))}
      style={[styles.box, isFullScreen && styles.fullScreen, box]}
    >
      <Video
        ref={video}
        uri={formatUrl(uri)}
        paused={paused}
        rate={videoRate}
        playsInBackground
        style={StyleSheet.absoluteFill}
        onLoad={(load) => {
          setDuration(load.duration);
          setVertical(isVerticalVideo(load.naturalSize));
          // What loads only after the student has gone on must not begin to talk.
          setPaused(!navigation.isFocused());
          setPlayFromBeginning(false);
          maximum.set(load.duration);
          onLoad?.(load);
        }}
        onProgress={(progress) => {
          buffered.set(progress.playableDuration);
          value.set(progress.currentTime);
          setCurrentTime(progress.currentTime);
          onProgressChange(progress);
        }}
        onEnd={() => {
          // The player stops by itself, but the state has to say so: it brings up the play button,
          // and only the change back to false makes Video call `play()` again.
          setPaused(true);
          setPlayFromBeginning(true);
          setCurrentTime(0);
        }}
        onRefused={() => setPaused(true)}
      />
      <View style={[StyleSheet.absoluteFill, styles.centre, paused && styles.dimmed]}>
        <Pressable
          aria-label="显示或隐藏播放控件"
          onPress={controls.hideControl}
          style={StyleSheet.absoluteFill}
        />
        {paused && (
          <Touchable aria-label="播放" onPress={onPressPlayButton}>
            <Image source={contentUrl('assets/play_btn.png')} style={styles.play} />
          </Touchable>
        )}
        {isFullScreen && controls.showVideoControl && (
          <Touchable
            aria-label="返回"
            onPress={onControlShrinkPress}
            style={[styles.back, { top: insets.top || 20 }]}
          >
            <HeaderIcon name="back" isDark={false} size={32} />
          </Touchable>
        )}
        {controls.showVideoControl && (
          <ControlBar
            paused={paused}
            currentTime={currentTime}
            duration={duration}
            speed={videoRate}
            isFullScreen={isFullScreen}
            slider={{
              value,
              minimum,
              maximum,
              buffered,
              onSlide: seek,
              // `onSlide` has already shown this same time, so only the video is put there once
              // more.
              onSlideEnd: (time) => video.current?.seek(time),
            }}
            onPlayOrPause={() => {
              controls.resetTimer();
              // Takes the same way as the button in the middle, so that after the end the bar
              // starts the video over, too.
              if (paused) onPressPlayButton();
              else setPaused(true);
            }}
            onSpeed={controls.toggleSpeeds}
            onFullScreen={onControlShrinkPress}
            style={[styles.bar, { bottom: barBottom }]}
          />
        )}
        {controls.hasSpeeds && (
          <SpeedSelect
            speed={videoRate}
            onSelect={(chosen) => {
              setVideoRate(chosen);
              controls.closeSpeeds();
            }}
            style={[
              styles.speeds,
              {
                bottom: barBottom + CONTROL_BAR_HEIGHT,
                height: isFullScreen ? 290 : (WIDTH * 9) / 16 - CONTROL_BAR_HEIGHT,
              },
            ]}
          />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: HEIGHT_HEADER,
    zIndex: 20,
    width: '100%',
    backgroundColor: 'black',
  },
  fullScreen: { top: 0 },
  centre: { justifyContent: 'center', alignItems: 'center' },
  dimmed: { backgroundColor: '#00000033' },
  play: { width: 72, height: 72 },
  back: { position: 'absolute', left: 12 },
  bar: { position: 'absolute', left: 0, right: 0 },
  speeds: { position: 'absolute', right: 0 },
});
