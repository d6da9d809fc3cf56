/*
 * Shows the launch ad over everything until it is followed, skipped, counted down or fails to
 * load. AdvertiseView decides from the store whether there is an ad to show, and ties its loading
 * and closing to the store and the launch picture. Ad draws it and runs the countdown, which
 * starts when the picture has loaded. The endings all come back through `onClose` or `onError` to
 * one `close`, which tells the store and sets `isOver`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { LandingAd } from '#/api/records/app';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { useAppStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { stacking } from '../stacking';
import { isAdCurrent } from './isAdCurrent';

const SECONDS = 5;

/** The full-screen ad of a launch. */
export const AdvertiseView = observer(function AdvertiseView() {
  const appStore = useAppStore();
  const { ad, adShow } = appStore;
  const [isOver, setOver] = useState(false);
  const isShown = adShow && !isOver && Boolean(ad.img) && isAdCurrent(ad);
  // Called before the early return, because hooks must run in every render. It learns from
  // `isShown` that the ad has gone.
  useLayerReport('app_landing_ad_view', isShown, { adId: ad.id });
  if (!isShown) return null;

  const close = () => {
    appStore.closeFullScreenAd();
    // Hides the ad by itself, whatever the store's `adShow` says afterwards.
    setOver(true);
  };
  return (
    <Ad
      ad={ad}
      onLoad={() => void appStore.hideBootSplashAfterLaunchReady('landing_ad_image_loaded')}
      onError={() => {
        // The ad goes first, so that lifting the launch picture doesn't uncover an ad without its
        // picture.
        close();
        void appStore.hideBootSplashAfterLaunchReady('landing_ad_image_failed');
      }}
      onClose={close}
    />
  );
});

type Props = { ad: LandingAd; onLoad: () => void; onError: () => void; onClose: () => void };

/** Until its picture has loaded nothing of it is seen: the launch picture still lies over it. */
function Ad({ ad, onLoad, onError, onClose }: Props) {
  const [isLoaded, setLoaded] = useState(false);
  const [secondsLeft, setSecondsLeft] = useState(SECONDS);
  // The parent makes a new `onClose` with every render. As an effect event it stays out of the
  // dependencies below and is still the latest one when called.
  const close = useEffectEvent(onClose);

  // Nothing is counted before the picture is there, so a slow download takes none of the five
  // seconds. The updater form matters: the effect keeps the first render's `secondsLeft`, and
  // counting from that would stop at 4.
  useEffect(
    () => (isLoaded ? clock.every(1000, () => setSecondsLeft((left) => left - 1)) : undefined),
    [isLoaded],
  );
  // Ticks after 1000, 2000 and so on bring 5 down to 0 at 5000 ms, which closes the ad without
  // recording a click.
  useEffect(() => {
    if (secondsLeft <= 0) close();
  }, [secondsLeft]);

  const record = (click: number) =>
    recordPageClick({ page: PageNames.Home, module_name: '启动屏广告', related_id: ad.id }, click);
  // The server writes "0" for an ad that leads nowhere. It becomes an empty address, which also
  // gives the picture the role of an image.
  const address = ad.url === '0' ? '' : ad.url;
  const open = () => {
    // Without an address a tap does nothing at all: no record, no closing, and the countdown runs
    // on.
    if (!address) return;
    record(ClickTypes.OpenPopAd);
    newRouteTo(address);
    onClose();
  };
  const skip = () => {
    record(ClickTypes.ClosePopAd);
    onClose();
  };

  return (
    <View style={[styles.layer, isLoaded && styles.ground]}>
      <Pressable
        role={address ? 'link' : 'img'}
        aria-label="广告"
        onPress={open}
        style={styles.picture}
      >
        <CacheImage
          source={{ uri: optimizedImage(ad.img) }}
          resizeMode="cover"
          onSuccess={() => {
            // Brings the white ground and the skip button and starts the countdown, while `onLoad`
            // has the launch picture lifted.
            setLoaded(true);
            onLoad();
          }}
          onError={onError}
          style={styles.picture}
        />
      </Pressable>
      {isLoaded && (
        <Touchable onPress={skip} hitSlop={10} style={styles.skip}>
          <Text style={styles.skipText}>跳过 {secondsLeft}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: stacking.launchAd },
  ground: { backgroundColor: colors.white },
  picture: { flex: 1 },
  skip: {
    position: 'absolute',
    top: 50,
    right: 30,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: colors.veil,
  },
  skipText: { fontSize: 14, lineHeight: 20, color: colors.white },
});
