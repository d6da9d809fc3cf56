import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import type { VideoProps } from './VideoProps';

const REPORT_INTERVAL = 0.26;

/** A video without controls. */
export function Video({
  uri,
  paused = false,
  rate = 1,
  muted = false,
  repeat = false,
  resizeMode = 'contain',
  playsInBackground = false,
  style,
  ref,
  onLoad,
  onProgress,
  onEnd,
}: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = REPORT_INTERVAL;
    created.staysActiveInBackground = playsInBackground;
  });

  useEffect(() => {
    player.muted = muted;
    player.loop = repeat;
  }, [player, muted, repeat]);

  useEffect(() => {
    // An iPhone begins to play whenever it is given a speed, so the pause comes after it.
    player.playbackRate = rate;
    if (paused) player.pause();
    else player.play();
  }, [player, rate, paused]);

  useImperativeHandle(
    ref,
    () => ({
      seek(time) {
        player.currentTime = time;
      },
    }),
    [player],
  );

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
    const { width, height } = track?.size ?? { width: 0, height: 0 };
    // The library doesn't tell how a video was held. Most servers store them upright.
    onLoad?.({ duration, naturalSize: { width, height, orientation: 'landscape' } });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    // Android also reports what stands still, and the end over and over.
    if (!player.playing) return;
    onProgress?.({
      currentTime,
      playableDuration: Math.max(0, bufferedPosition),
      seekableDuration: player.duration,
    });
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());

  return <VideoView player={player} nativeControls={false} contentFit={resizeMode} style={style} />;
}
