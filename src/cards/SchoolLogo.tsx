/*
 * Draws a school's logo in a square, hairline-framed box, with an address that `optimizedImage`
 * makes for that size.
 */
import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors, radii } from '#/ui/theme';

export function SchoolLogo({ uri, size = 64 }: { uri?: string | null; size?: number }) {
  // Serves both as the frame's style and as the size handed to `optimizedImage`, so the two can't
  // drift apart: the default gives 64 by 64 for each.
  const box = { width: size, height: size };
  return (
    <PlainView style={[styles.frame, box]}>
      <CacheImage
        key={uri}
        source={{ uri: optimizedImage(uri, box) }}
        style={styles.logo}
        resizeMode="contain"
      />
    </PlainView>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.s,
    overflow: 'hidden',
  },
  logo: { width: '100%', height: '100%' },
});
