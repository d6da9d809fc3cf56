import { StyleSheet, View } from 'react-native';
import { optimizedImage } from '#/core/optimizedImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors, radii } from '#/ui/theme';

const SIZE = { width: 64, height: 64 };

export function SchoolLogo({ uri }: { uri?: string }) {
  return (
    <View style={styles.frame}>
      <CacheImage
        key={uri}
        source={{ uri: optimizedImage(uri, SIZE) }}
        style={styles.logo}
        resizeMode="contain"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    ...SIZE,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.s,
    overflow: 'hidden',
  },
  logo: { width: '100%', height: '100%' },
});
