/*
 * Shows the questionnaire invitation while the store, its switch and the app's start-up all allow
 * it. Both buttons are transparent press areas over one picture. Hiding runs through the store:
 * its flag turns `isVisible` off, the layer closes, and `onHidden` then calls `onClose`.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useAppStore } from '#/core/state/useStores';
import { Layer } from '#/ui/layers/Layer';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { usePressGuard } from '#/ui/usePressGuard';
import { openQuestionnaire } from './openQuestionnaire';

type Props = { onClose: () => void };

/** Invites to the questionnaire, with a picture that carries the words and two drawn buttons. */
export const HomeWenjuanPopup = observer(function HomeWenjuanPopup({ onClose }: Props) {
  const { wenjuanPopupStore } = stores;
  const { showPopup, enabled } = wenjuanPopupStore;
  const { initialized } = useAppStore();
  const isVisible = showPopup && enabled && initialized === 'complete';
  // This view is itself shown by the scheduler, so its lock is taken without blocking the
  // scheduler.
  useModalLock('home-questionnaire-modal', isVisible, { blockScheduler: false });
  useLayerReport('home_questionnaire_view', isVisible);
  // Only lowers the flag. The second button and the back action go through `closePopup` instead.
  const hide = () => wenjuanPopupStore.setPopup(false);
  useCloseAll(hide);
  // Asks for an exposure whenever the pop-up becomes visible, not when it mounts. The store
  // ignores a repeat for the same focus of the home tab.
  useEffect(() => {
    if (isVisible) void wenjuanPopupStore.recordPopupExposure();
  }, [isVisible]);

  const join = usePressGuard(openQuestionnaire, 600, 'run');
  const later = usePressGuard(() => void wenjuanPopupStore.closePopup(), 600, 'run');

  return (
    <Layer isOpen={isVisible} backdropColor="#000000B3" onBack={() => later()} onHidden={onClose}>
      <View style={styles.box}>
        {/* Without its picture nobody would find the buttons. */}
        <Image source={PICTURE} style={StyleSheet.absoluteFill} onError={hide} />
        <Pressable
          role="button"
          aria-label="去填写"
          style={[styles.zone, styles.join]}
          onPress={() => join()}
        />
        <Pressable
          role="button"
          aria-label="以后再说"
          style={[styles.zone, styles.later]}
          onPress={() => later()}
        />
      </View>
    </Layer>
  );
});

const PICTURE = contentUrl('orv-app/h5/customForm/wenjuan_pop1.png');

/**
 * Every measure is a share of the screen's width, so the press areas keep to the picture's drawn
 * buttons on any screen. At a width of 375, `join` runs from 281.25 to 339 and `later` starts at
 * 337.5. In that narrow overlap `later` gets the press, because it is drawn last.
 */
const styles = StyleSheet.create({
  box: { width: WIDTH, height: 1.009 * WIDTH, left: -0.16 * WIDTH },
  zone: { position: 'absolute', left: 0.26 * WIDTH, width: 0.7 * WIDTH },
  join: { top: 0.75 * WIDTH, height: 0.154 * WIDTH },
  later: { top: 0.9 * WIDTH, height: 0.105 * WIDTH },
});
