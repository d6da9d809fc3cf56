import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/layout';
import { appStorage } from '#/core/storage/appStorage';
import { useUserStore } from '#/core/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { Spot } from '#/ui/guide/roundedRectPath';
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
  const { route, target, guideImage, guideImageStyle, buttonStyle } = getTypedGuideConfig(
    guideType,
    useTabBarHeight(),
  );
  useLayerReport('home_guide_entry', showHomeGuideEntry);

  useEffect(() => {
    if (!showHomeGuideEntry) return;
    record(`首页引导入口展示-${guideType}`);
    void appStorage.setItem('showHomeGuideEntryStatus', 2);
  }, [showHomeGuideEntry, guideType]);

  const open = usePressGuard(
    () => {
      record(`首页引导入口关闭-跳转-${guideType}`);
      userStore.toggleHomeGuideEntry(false);
      newRouteTo(route);
    },
    600,
    'run',
  );
  const close = usePressGuard(
    () => {
      record(`首页引导入口关闭-我知道了-${guideType}`);
      userStore.toggleHomeGuideEntry(false);
    },
    600,
    'run',
  );

  return (
    <Layer isOpen={showHomeGuideEntry} backdropColor="transparent">
      <View style={styles.window}>
        <Spotlight target={target} />
        <PulsingFrame target={target} />
        <Pressable
          role="button"
          aria-label={GUIDE_TIPS[guideImage].title}
          onPress={() => open()}
          style={placeOf(target)}
        />
        <GuideTip kind={guideImage} style={guideImageStyle} />
        <Touchable onPress={() => close()} style={[styles.button, buttonStyle]}>
          <Text style={styles.buttonText}>我知道了</Text>
        </Touchable>
      </View>
    </Layer>
  );
});

const placeOf = ({ x, y, width, height }: Spot) =>
  ({ position: 'absolute', left: x, top: y, width, height }) as const;

function PulsingFrame({ target }: { target: Spot }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const there = withTiming(1, { duration: 900, easing: Easing.inOut(Easing.quad) });
    progress.set(withRepeat(there, -1, true));
  }, [progress]);

  const pulse = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], ['rgba(229,229,229,0.75)', '#FF7938']),
    opacity: 0.45 + 0.55 * progress.get(),
    transform: [{ scale: 1 + 0.12 * progress.get() }],
  }));
  return (
    <Animated.View
      style={[styles.frame, placeOf(target), { borderRadius: target.radius }, pulse]}
    />
  );
}

const styles = {
  ...StyleSheet.create({
    window: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    frame: { borderWidth: 2, pointerEvents: 'none' },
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
