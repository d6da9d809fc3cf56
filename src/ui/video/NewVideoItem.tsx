/*
 * Draws a small card with a picture above a title of up to two lines. While `paused` is true the
 * picture is a still cover with its notes; otherwise a muted video takes its place. The two are
 * separate components, so a change of `paused` unmounts one and mounts the other, and a preview
 * begins afresh instead of going on where it stopped.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatUrl } from '#/core/addresses/formatUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PlayMark } from '../media/PlayMark';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { Video } from './Video';
import type { VideoControl } from './VideoProps';

type Lecture = {
  cover: string;
  title: string;
  /** A word for its corner. */
  type?: string;
  /** How often it was seen, and its length, both as shown. */
  reading: string | number;
  video_length: string;
  video: string;
};

type Props = {
  data: Lecture;
  /** False plays its first seconds over and over, without sound, in place of the cover. */
  paused: boolean;
  onPress: () => void;
};

/**
 * Shared by the media box, the requested picture, the cover and the video, so that swapping cover
 * for preview doesn't shift the title.
 */
const SIZE = { width: 188, height: 124 };
const PREVIEW = 5;
/**
 * Runs from clear at the top to 46 percent black at the bottom (0x75 is 117 of 255), so the white
 * notes stand out from a bright cover.
 */
const SHADE = ['#00000000', '#00000075'] as const;

/** A lecture in a horizontal strip. */
export function NewVideoItem({ data, paused, onPress }: Props) {
  return (
    <Touchable activeOpacity={0.6} onPress={onPress} style={styles.card}>
      <View style={styles.media}>{paused ? <Cover {...data} /> : <Preview {...data} />}</View>
      <Text numberOfLines={2} style={styles.title}>
        {data.title}
      </Text>
    </Touchable>
  );
}

/**
 * A missing or empty type draws no corner label; `Boolean` also keeps an empty string from landing
 * in a View outside a Text.
 */
function Cover({ cover, type, reading, video_length }: Lecture) {
  return (
    <>
      <CacheImage key={cover} source={{ uri: optimizedImage(cover, SIZE) }} style={SIZE} />
      {Boolean(type) && <Text style={styles.type}>{type}</Text>}
      <LinearGradient colors={SHADE} style={styles.band}>
        <PlayMark size={10} />
        <Text style={styles.note}>{reading}</Text>
        <Text style={[styles.note, styles.length]}>{video_length}</Text>
      </LinearGradient>
    </>
  );
}

function Preview({ video }: Lecture) {
  const control = useRef<VideoControl>(null);
  return (
    <Video
      ref={control}
      uri={formatUrl(video)}
      muted
      style={styles.video}
      onProgress={({ currentTime }) => {
        // The position is known only when a report comes, so the jump happens at the first one
        // past 5 seconds: 4.9 plays on, 5.16 goes back to 0.
        if (currentTime > PREVIEW) control.current?.seek(0);
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: SIZE.width, marginRight: 12 },
  media: { ...SIZE, borderRadius: radii.s, overflow: 'hidden' },
  video: { ...SIZE, backgroundColor: '#F0F1F4' },
  type: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderBottomRightRadius: radii.s,
    fontSize: 10,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.brand,
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 34,
    paddingTop: 4,
    paddingHorizontal: 8,
  },
  note: { fontSize: 11, lineHeight: 14, color: colors.white },
  length: { marginLeft: 'auto' },
  title: { height: 40, marginTop: 8, fontSize: 14, lineHeight: 20, color: colors.title },
});
