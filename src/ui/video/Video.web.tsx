/*
 * Plays a video through the browser's own video element, behind the same props type and `seek`
 * handle as the phones' version. Address, sound and looping are plain attributes, while speed and
 * play or pause are set by effects after drawing. The element's events are turned into the load,
 * progress and end reports that VideoProps describes.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './VideoProps';

/** Loaded from the playing position on, without a gap. */
function loadedUpTo({ buffered, currentTime }: HTMLVideoElement) {
  // With 0 to 10 and 40 to 60 seconds loaded, position 45 gives 60, and 20, which lies in the gap,
  // gives 0.
  for (let index = 0; index < buffered.length; index += 1) {
    if (buffered.start(index) <= currentTime && currentTime <= buffered.end(index)) {
      return buffered.end(index);
    }
  }
  return 0;
}

/** A video without controls. The phones' library tells no picture size in browsers. */
export function Video({
  uri,
  paused = false,
  rate = 1,
  muted = false,
  repeat = false,
  resizeMode = 'contain',
  style,
  ref,
  onLoad,
  onProgress,
  onEnd,
  onRefused,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (!video.current) return;
    // A new address sets the speed back to the default one.
    video.current.defaultPlaybackRate = rate;
    // The default counts only from the next load on; this changes the video that is there now.
    video.current.playbackRate = rate;
  }, [rate]);

  // An effect event, so a new `onRefused` function doesn't make the effect below start or pause
  // the video again.
  const refuse = useEffectEvent((error: unknown) => {
    // `play()` also rejects when a pause or a new address interrupts it (AbortError). That is no
    // refusal and is dropped here.
    if (error instanceof DOMException && error.name === 'NotAllowedError') onRefused?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address has to be started, too
  useEffect(() => {
    if (paused) video.current?.pause();
    else video.current?.play().catch((error) => refuse(error));
  }, [paused, uri]);

  useImperativeHandle(
    ref,
    () => ({
      seek(time) {
        if (video.current) video.current.currentTime = time;
      },
    }),
    [],
  );

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        muted={muted}
        loop={repeat}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: resizeMode }}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) =>
          onLoad?.({
            duration,
            naturalSize: { width: videoWidth, height: videoHeight, orientation: 'landscape' },
          })
        }
        onTimeUpdate={({ currentTarget }) =>
          onProgress?.({
            currentTime: currentTarget.currentTime,
            playableDuration: loadedUpTo(currentTarget),
            seekableDuration: currentTarget.duration,
          })
        }
        onEnded={() => onEnd?.()}
      />
    </View>
  );
}
