/*
 * Draws a card with a 16:9 cover, the title on a half-clear band near its foot and, for restricted
 * lectures, a label in the corner.
 */
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { SignedOnlyLabel } from './SignedOnlyLabel';

type Props = {
  data: {
    cover: string;
    title: string;
    /** Above 1 it is for signed clients. */
    level_limit?: number | null;
  };
  onPress: () => void;
};

/**
 * What is left between the card's side margins. With a WIDTH of 390 and margins of 20 it is 350,
 * and the cover is 350 * 9 / 16 = 196.875 high.
 */
const COVER_WIDTH = WIDTH - 2 * PD_20;

/** A lecture as wide as the page. */
export function VideoItem({ data: { cover, title, level_limit }, onPress }: Props) {
  // `Number` turns a null limit into 0 and a missing one into NaN; neither is above 1, so both go
  // without the label.
  return (
    <Touchable activeOpacity={0.6} onPress={onPress} style={styles.card}>
      <CacheImage key={cover} source={{ uri: cover }} style={styles.cover} />
      {Number(level_limit) > 1 && <SignedOnlyLabel />}
      <View style={styles.band}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: PD_20, borderRadius: radii.s, overflow: 'hidden' },
  cover: { width: COVER_WIDTH, height: (COVER_WIDTH * 9) / 16 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 8,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: '#0000004D',
  },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.white },
});
