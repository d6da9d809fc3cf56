/*
 * Draws a round picture of a given diameter: a cached image when there is an address, otherwise an
 * icon on a tinted disc of the same measure.
 */
import { StyleSheet, View } from 'react-native';
import { UserRound } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors } from '#/ui/theme';

/** The student's picture, or the app's own for those who have none. */
export function Avatar({ uri, size }: { uri?: string | null; size: number }) {
  // Half the side as radius makes the square a circle: size 66 gives a radius of 33.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (!uri) {
    return (
      <View style={[circle, styles.own]}>
        <UserRound size={size * 0.55} strokeWidth={1.75} color={colors.brand} />
      </View>
    );
  }
  // The address is also the key, so a new picture mounts a new image instead of reusing the old
  // one.
  return (
    <CacheImage
      key={uri}
      source={{ uri, cache: CacheImage.cache.immutable }}
      style={{ ...circle, backgroundColor: colors.brandSoft }}
    />
  );
}

const styles = StyleSheet.create({
  own: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.brandSoft },
});
