/*
 * Loads the picture of a server pop-up first and opens the layer only when it is there.
 * `PictureLoader` reports the picture's size to `show`, which sets the box and with it makes the
 * layer visible. A press or a dismissal sets `isClosed`, and `onClose` ends the request once the
 * layer is hidden. If the picture fails, no layer has opened, so `onClose` is called directly.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Linking, StyleSheet } from 'react-native';
import type { AppPopup } from '#/api/records/app';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { CircleX } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { SpringIn } from '../SpringIn';
import { stacking } from '../stacking';
import { PictureLoader } from './ad/PictureLoader';
import { readPopup } from './ad/popupAd';
import { recordPopup } from './ad/recordPopup';
import { shownAds } from './ad/shownAds';

type Props = { popup?: AppPopup; onClose: () => void };

const BOX = { width: 260, height: 300 };
const GIFT_WIDTH = 0.7 * WIDTH;
const CLOSE_SIZE = 30;

/** The server's pop-up: an update notice, an ad or a gift. Each request has a view of its own. */
export function PopupAdView({ popup: record, onClose }: Props) {
  // Read once per mount: a later change of the `popup` prop has no effect. A missing record is
  // read as one of type 0.
  const [popup] = useState(() => readPopup(record ?? { type: 0 }));
  const { type, picture, url, adKey, isUpdate, isGift, isForced, isPreLogin } = popup;
  /** Once the picture is there. */
  const [box, setBox] = useState<typeof BOX | null>(null);
  // Kept apart from `box`, which must hold its size while the layer goes away. Setting `box` back
  // to null would also mount the loader again.
  const [isClosed, setClosed] = useState(false);
  const isVisible = box !== null && !isClosed;
  useLayerReport('home_popup_view', isVisible, { type });

  const show = ({ width, height }: typeof BOX) => {
    // A gift's height is derived from its picture, so a size of zero would give no usable height.
    // The request ends before anything is marked as shown.
    if (isGift && !(width && height)) return onClose();
    // With a `WIDTH` of 375 a gift is 262.5 wide, so a picture of 600 by 800 becomes 350 high.
    // Other kinds get the fixed `BOX`.
    setBox(isGift ? { width: GIFT_WIDTH, height: (GIFT_WIDTH * height) / width } : BOX);
    if (adKey) void shownAds.add(adKey);
    recordPopup(popup, 'shown');
  };

  const open = usePressGuard(
    () => {
      // An update opens its address outside the app, and a failure there is swallowed. Other kinds
      // go through the login, which gets an empty address for a pre-login pop-up. Without an
      // address the press just closes.
      if (isUpdate) void Linking.openURL(url).catch(() => {});
      else if (url) void stores.onePassStore.login(isPreLogin ? '' : url);
      // A forced pop-up stays, so it is still there when the user comes back.
      if (!isForced) setClosed(true);
    },
    600,
    'run',
  );
  const close = usePressGuard(() => setClosed(true), 600, 'run');
  // Serves both the cross and the back action; a forced pop-up offers neither.
  const dismiss = () => {
    recordPopup(popup, 'closed');
    close();
  };

  return (
    <>
      {!box && (
        <PictureLoader address={picture} isUrgent={isUpdate} onLoaded={show} onFailed={onClose} />
      )}
      <Layer
        isOpen={isVisible}
        backdropColor="#000000B3"
        zIndex={isUpdate ? stacking.appUpdate : undefined}
        onBack={isForced ? undefined : dismiss}
        onHidden={onClose}
      >
        <SpringIn style={styles.content}>
          <Touchable
            activeOpacity={1}
            aria-label={isUpdate ? '立即更新' : isPreLogin ? '登录' : '查看详情'}
            onPress={() => {
              recordPopup(popup, 'opened');
              open();
            }}
          >
            <Image source={picture} contentFit="contain" style={box} />
          </Touchable>
          {!isForced && (
            <Touchable aria-label="关闭" hitSlop={10} onPress={dismiss}>
              {isGift ? (
                <Image source={GIFT_CROSS} style={styles.cross} />
              ) : (
                <CircleX size={CLOSE_SIZE} color={colors.white} strokeWidth={1.5} />
              )}
            </Touchable>
          )}
        </SpringIn>
      </Layer>
    </>
  );
}

const GIFT_CROSS = optimizedImage(contentUrl('orv-app/univ/close-new-gift.png'), {
  width: CLOSE_SIZE,
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 15 },
  cross: { width: CLOSE_SIZE, height: CLOSE_SIZE },
});
