import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';
import { globals } from '#/core/settings/globals';
import { CacheImage } from '#/ui/pictures/CacheImage';

/** iPhones with a notch have room for the brand beside it. */
const HAS_ROOM = IS_IOS && HEIGHT_STATUSBAR !== 20;

export function CoverLogo() {
  if (!HAS_ROOM) return null;
  const uri = `${contentUrl('orv-app/univ/cover-logo.png')}?t=${globals.CACHE_TIME}`;
  return (
    <View style={styles.bar}>
      <CacheImage source={{ uri }} resizeMode="contain" style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT_STATUSBAR,
    // A browser has no status bar, and then nothing of the logo may show.
    overflow: 'hidden',
    pointerEvents: 'none',
    justifyContent: 'center',
    alignItems: 'center',
  },
  logo: { width: 110, height: 18 },
});
