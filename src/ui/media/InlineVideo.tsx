import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatUrl } from '#/core/addresses/formatUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { Picture } from '../pictures/Picture';
import { Video } from '../video/Video';
import type { VideoProgress, VideoProps } from '../video/VideoProps';

type PlayerProps = Pick<VideoProps, 'paused' | 'muted' | 'repeat' | 'resizeMode' | 'onEnd'> & {
  uri?: string | null;
  /** Told once for each playback: when it is paused, ends or goes. */
  onPlayed?: (progress: VideoProgress) => void;
};

type Props = PlayerProps & {
  cover?: string | null;
  size: { width: number; height: number };
  /** Until then there is only the cover; started again, it plays from its beginning. */
  isStarted: boolean;
};

/** A video among others in a page. It takes no touches: its owner lays buttons over it. */
export function InlineVideo({ cover, size, isStarted, ...player }: Props) {
  return (
    <View style={[styles.box, size, isStarted && styles.dark]}>
      {isStarted ? (
        <Player {...player} />
      ) : (
        Boolean(cover) && <Picture source={optimizedImage(cover, size)} style={size} />
      )}
    </View>
  );
}

function Player({ uri, onPlayed, onEnd, ...video }: PlayerProps) {
  const { paused } = video;
  const latest = useRef<VideoProgress | null>(null);
  const toldTime = useRef(0);

  const tell = () => {
    const progress = latest.current;
    if (!progress || progress.currentTime <= 0 || progress.currentTime === toldTime.current) return;
    toldTime.current = progress.currentTime;
    onPlayed?.(progress);
  };
  const tellStop = useEffectEvent(tell);
  useEffect(() => (paused ? undefined : () => tellStop()), [paused]);

  return (
    <Video
      {...video}
      uri={formatUrl(uri ?? '')}
      style={StyleSheet.absoluteFill}
      onProgress={(progress) => {
        // Players report once more after they were paused.
        if (!paused) latest.current = progress;
      }}
      onEnd={() => {
        tell();
        onEnd?.();
      }}
    />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', pointerEvents: 'none' },
  dark: { backgroundColor: '#1F2329' },
});
