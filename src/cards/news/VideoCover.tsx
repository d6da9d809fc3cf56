/*
 * Layers a film's picture, a play icon and the length in one clipped frame. A landscape picture
 * takes the whole area; an upright one takes half the width, and the blurred copy behind it fills
 * the sides.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CARD_INSIDE } from './cardFrame';
import { formatTime } from './formatTime';

const BLUR = 10;
/**
 * An inside of 300 gives 300 by 180, and an upright picture of 150 by 180.
 */
const AREA = { width: CARD_INSIDE, height: CARD_INSIDE * 0.6 };

type Props = {
  uri: string;
  isLandscape: boolean;
  /**
   * Null and an empty text leave out the label.
   */
  length?: string | null;
  /**
   * Changes the frame and not the picture, which stays centred: at 100, a picture of 180 loses 40
   * above and 40 below.
   */
  height?: number;
  playSize?: number;
};

/** A film's picture across a card. An upright one stands on a blurred copy of itself. */
export function VideoCover({
  uri,
  isLandscape,
  length,
  height = AREA.height,
  playSize = 40,
}: Props) {
  // Later layers cover earlier ones, so the blurred copy comes first. `VideoCard` may turn from
  // upright to landscape once the picture is measured; the key then mounts the picture anew.
  return (
    <View style={[styles.area, { height }]}>
      {!isLandscape && <Image source={uri} blurRadius={BLUR} style={styles.ground} />}
      <CacheImage
        key={`${uri}${isLandscape}`}
        source={{ uri }}
        style={isLandscape ? AREA : styles.upright}
        resizeMode="cover"
      />
      <Image
        source={contentUrl('orv-app/univ/univ-video-play-black.png')}
        style={[styles.play, { width: playSize, height: playSize }]}
      />
      {Boolean(length) && <Text style={styles.length}>{formatTime(length)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    width: AREA.width,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  // A blurred picture fades at its edges, which lie outside.
  ground: { position: 'absolute', inset: -2 * BLUR },
  upright: { width: AREA.width / 2, height: AREA.height },
  play: { position: 'absolute' },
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
    backgroundColor: colors.veil,
  },
});
