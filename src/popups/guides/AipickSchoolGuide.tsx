/*
 * Lays a dark layer over the home tab for as long as the user store asks for it, with one area
 * left clear. The guide type chooses that area, the tip beside it and the route behind it.
 * Pressing the clear area follows the route, while the button and the back action only close. Both
 * ways out lower the flag in the store, and that flag alone opens and closes the layer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import { guideFlags, guideStatus } from '#/ui/guide/guideFlags';
import { PulsingFrame } from '#/ui/guide/PulsingFrame';
import { rectStyle } from '#/ui/guide/rectStyle';
import { Spotlight } from '#/ui/guide/Spotlight';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { GUIDE_TIPS, GuideTip } from './GuideTip';
import { getTypedGuideConfig } from './getTypedGuideConfig';

/**
 * Not awaited, so that reporting never holds up a press.
 */
const record = (module_name: string) =>
  void sendAnylysisData({
    type: EventTypes.ResultEvent,
    page: PageNames.Home,
    button_id: ClickTypes.HomeTips,
    module_name,
  });

/** Darkens the home tab but for the entry that the student was told of. */
export const AipickSchoolGuide = observer(function AipickSchoolGuide() {
  const userStore = useUserStore();
  const { guideType, showHomeGuideEntry } = userStore;
  // The height of the tab bar goes into the configuration, which yields the target and the places
  // of tip and button together.
  const { route, target, guideImage, guideImageStyle, buttonStyle } = getTypedGuideConfig(
    guideType,
    useTabBarHeight(),
  );
  useLayerReport('home_guide_entry', showHomeGuideEntry);

  useEffect(() => {
    // The guide counts as done as soon as it is shown, not when it is closed: leaving the app
    // while it is open does not undo that.
    if (!showHomeGuideEntry) return;
    record(`首页引导入口展示-${guideType}`);
    void appStorage.setItem(guideFlags.homeEntry, guideStatus.done);
  }, [showHomeGuideEntry, guideType]);

  const open = usePressGuard(
    () => {
      record(`首页引导入口关闭-跳转-${guideType}`);
      // The flag falls before the navigation starts, so the layer is already asked to go when the
      // next screen comes.
      userStore.toggleHomeGuideEntry(false);
      newRouteTo(route);
    },
    600,
    'run',
  );
  const close = usePressGuard(
    () => {
      // The back action ends here too and is therefore recorded like a press on the button.
      record(`首页引导入口关闭-我知道了-${guideType}`);
      userStore.toggleHomeGuideEntry(false);
    },
    600,
    'run',
  );

  return (
    <Layer isOpen={showHomeGuideEntry} backdropColor="transparent" onBack={() => close()}>
      <View style={styles.window}>
        <Spotlight target={target} />
        <PulsingFrame target={target} growth={0.12} />
        <Pressable
          role="button"
          aria-label={GUIDE_TIPS[guideImage].title}
          onPress={() => open()}
          style={rectStyle(target)}
        />
        <GuideTip kind={guideImage} style={guideImageStyle} />
        <Touchable onPress={() => close()} style={[styles.button, buttonStyle]}>
          <Text style={styles.buttonText}>我知道了</Text>
        </Touchable>
      </View>
    </Layer>
  );
});

/**
 * The window fills the screen and is not scaled; 'box-none' keeps it from taking touches itself
 * while its children still do. The button follows the adapted sizes.
 */
const styles = {
  ...StyleSheet.create({
    window: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  }),
  ...createAdaptiveStyleSheet({
    button: {
      position: 'absolute',
      width: 72,
      height: 28,
      borderRadius: 14,
      justifyContent: 'center',
      alignItems: 'center',
      backgroundColor: colors.white,
    },
    buttonText: { fontSize: 12, lineHeight: 17, color: '#000000' },
  }),
};
