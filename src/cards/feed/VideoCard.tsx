/*
 * Draws the cover of a video in a frame of fixed proportions, with a play icon and the length on
 * top. A landscape cover fills the frame. An upright one stands in the middle at half the width,
 * over a blurred copy of itself. The format comes from the record or else from the measured
 * picture, so a card can change its layout once the size is known.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { FeedArticle } from '#/api/records/home';
import { contentUrl } from '#/core/contentUrl';
import { optimizedImage } from '#/core/optimizedImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CARD_INSIDE } from './cardFrame';
import { formatTime } from './formatTime';

const LANDSCAPE = 1;
const PORTRAIT = 2;
const BLUR = 10;
/**
 * Serves both as the frame and as the size of a landscape cover, so the two can't drift apart.
 */
const AREA = { width: CARD_INSIDE, height: CARD_INSIDE * 0.6 };

/** A picture says how its video lies when the server doesn't. Until it is measured the video counts as upright. */
function useVideoFormat(format: number, picture: string) {
  // A known format passes null, as no measuring is needed then. A square picture of 400 by 400
  // counts as landscape.
  const size = usePictureSize(format ? null : picture);
  return format || (size && size.width >= size.height ? LANDSCAPE : PORTRAIT);
}

export function VideoCard({
  info: { hot_cover, video_format, video_length },
}: {
  info: FeedArticle;
}) {
  // The same address is measured, blurred and shown in front. A missing format becomes 0, which
  // makes `useVideoFormat` turn to the picture.
  const uri = optimizedImage(hot_cover, { width: AREA.width });
  const isLandscape = useVideoFormat(video_format ?? 0, uri) === LANDSCAPE;
  // The key holds address and layout, so a change of either mounts a new picture instead of
  // restyling the old one.
  return (
    <View style={styles.area}>
      {!isLandscape && <Image source={uri} blurRadius={BLUR} style={styles.ground} />}
      <CacheImage
        key={`${uri}${isLandscape}`}
        source={{ uri }}
        style={isLandscape ? AREA : styles.upright}
        resizeMode="cover"
      />
      <Image source={contentUrl('orv-app/univ/univ-video-play-black.png')} style={styles.play} />
      {Boolean(video_length) && <Text style={styles.length}>{formatTime(video_length)}</Text>}
    </View>
  );
}

/**
 * The frame centres the upright cover and the play icon. With a blur of 10 the ground reaches 20
 * beyond each side, and `overflow` cuts that off.
 */
const styles = StyleSheet.create({
  area: {
    ...AREA,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  // A blurred picture fades at its edges, which lie outside.
  ground: { position: 'absolute', inset: -2 * BLUR },
  upright: { width: AREA.width / 2, height: AREA.height },
  play: { position: 'absolute', width: 40, height: 40 },
  length: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    fontVariant: ['tabular-nums'],
    color: colors.white,
    backgroundColor: '#00000080',
  },
});
