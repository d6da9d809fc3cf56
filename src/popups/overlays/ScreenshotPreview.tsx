import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors } from '#/ui/theme';

type Props = {
  /** Gives what is shared: all that shows here. */
  ref: Ref<HostInstance>;
  screenshot: string;
  /** Leads to the same page of the mini-program. */
  code: string;
  onError: () => void;
};

/** Everything stands as on the screen, only smaller. */
const small = (points: number) => 0.7 * points;

/** A screenshot without its status bar, and under it a strip with the app's name and a code. */
export function ScreenshotPreview({ ref, screenshot, code, onError }: Props) {
  const { bottom } = useSafeAreaInsets();
  const height = small(HEIGHT - bottom - HEIGHT_STATUSBAR);

  return (
    // Without a view of its own Android has nothing to capture.
    <View ref={ref} collapsable={false}>
      <View style={[styles.frame, { height }]}>
        <AutoImage
          key={screenshot}
          source={{ uri: screenshot }}
          width={small(WIDTH) + 2}
          onError={onError}
          style={styles.screenshot}
        />
      </View>
      <View style={styles.strip}>
        <CacheImage
          source={{ uri: contentUrl('orv-app/major/share-logo-tips.png') }}
          style={styles.logo}
        />
        <CacheImage key={code} source={{ uri: code }} style={styles.code} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: small(WIDTH), overflow: 'hidden', backgroundColor: colors.white },
  // A point at each side hides the edge of the picture.
  screenshot: { marginLeft: -1, marginTop: Math.min(0, 1 - small(HEIGHT_STATUSBAR)) },
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: -small(64),
    paddingVertical: small(18),
    paddingHorizontal: small(14),
    backgroundColor: colors.white,
  },
  logo: { width: small(150), height: small(50) },
  code: { width: small(54), height: small(54) },
});
