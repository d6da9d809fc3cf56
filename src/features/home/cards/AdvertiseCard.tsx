/*
 * Shows an ad whose height nobody knows before its picture has loaded. Loading yields the
 * proportions, which open up the frame, and then tells the caller. A press goes to the caller,
 * then into the record, and last to the ad's address.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { stores } from '#/core/state/stores';
import { Touchable } from '#/ui/Touchable';
import { usePressGuard } from '#/ui/usePressGuard';
import { recordTap } from '../recordTap';
import { CARD_WIDTH } from './cardWidth';
import type { WaterfallAd } from './WaterfallAd';

/**
 * Each gets the ad itself, so one set of handlers can serve many cards.
 */
export type AdActions = {
  onAdClick?: (ad: WaterfallAd) => void;
  onAdImageLoad?: (ad: WaterfallAd) => void;
  onAdImageError?: (ad: WaterfallAd) => void;
};

/** As high as its picture, and nothing at all until that is there. */
export function AdvertiseCard({
  info,
  onAdClick,
  onAdImageLoad,
  onAdImageError,
}: AdActions & { info: WaterfallAd }) {
  // 0 means not loaded, and the frame has no height. A picture of 600 by 400 makes it 1.5, so a
  // card 180 wide becomes 120 high. After a failed load it stays 0.
  const [aspectRatio, setAspectRatio] = useState(0);
  const open = usePressGuard(
    () => {
      onAdClick?.(info);
      recordTap('瀑布流广告', ClickTypes.Advertise);
      // An ad without an address still counts as tapped.
      if (info.url) void stores.onePassStore.login(info.url);
    },
    600,
    'run',
  );

  return (
    <Touchable
      aria-label={info.title_adv || '广告'}
      style={[styles.frame, aspectRatio ? { aspectRatio } : { height: 0 }]}
      onPress={() => open()}
    >
      <Image
        source={optimizedImage(info.img, { width: CARD_WIDTH })}
        contentFit="fill"
        // The frame hides it until it is loaded. A phone loads no picture that has no height itself.
        style={[styles.picture, { aspectRatio: aspectRatio || 1 }]}
        onLoad={({ source }) => {
          setAspectRatio(source.width / source.height);
          onAdImageLoad?.(info);
        }}
        onError={() => onAdImageError?.(info)}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { position: 'absolute', left: 0, right: 0, top: 0 },
});
