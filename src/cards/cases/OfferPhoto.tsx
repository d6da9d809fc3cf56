/*
 * Shows a student's picture in a small fixed frame, with a gradient band bearing the word OFFER
 * across its foot.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Shared by the image request, the image and the frame, so that the three stay equal.
 */
const SIZE = { width: 47, height: 61 };
const BAND = ['#5B95FF', colors.brand] as const;

/** A student who got an offer. */
export const OfferPhoto = ({ uri }: { uri?: string | null }) => (
  <View style={styles.frame}>
    <CacheImage key={uri} source={{ uri: optimizedImage(uri, SIZE) }} style={SIZE} />
    <LinearGradient colors={BAND} style={styles.band}>
      <Text style={styles.word}>OFFER</Text>
    </LinearGradient>
  </View>
);

/**
 * The band is as high as the word's line, 14 points, which keeps the word centred vertically
 * without further alignment.
 */
const styles = StyleSheet.create({
  frame: { ...SIZE, borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.brandSoft },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 14, alignItems: 'center' },
  word: {
    fontSize: 9,
    lineHeight: 14,
    fontWeight: '700',
    letterSpacing: 1,
    color: colors.white,
  },
});
