/*
 * Shows a floating button at the right edge that leads to one of three places, chosen by the guide
 * type in the user store. When the store asks for it, the button notes in storage that it was
 * shown, records that and turns its local state on, which nothing here turns off again. Scrolling
 * far down only slides it out of sight, and it returns on the way up.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { type AnalyticsEvent, ClickTypes, EventTypes, usePostAnalysisData } from '#/api/analytics';
import { adaptW, HEIGHT } from '#/core/device/layout';
import { globals } from '#/core/settings/globals';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import { MajorBadgeAnimation } from '../badges/MajorBadgeAnimation';
import { SameSchoolCaseBadgeAnimation } from '../badges/SameSchoolCaseBadgeAnimation';
import { guideFlags } from '../guide/guideFlags';
import { Touchable } from '../Touchable';
import { usePressGuard } from '../usePressGuard';
import { GuideBarPicture } from './GuideBarPicture';

type Props = {
  /** How far the page is scrolled. */
  scrollY?: SharedValue<number> | number;
  pageInfo: { page?: number; f_related_id?: AnalyticsEvent['f_related_id'] };
};

const BADGE = adaptW(71);
const PICTURE = { width: adaptW(88), height: adaptW(91) };
const RIGHT = adaptW(14);
/**
 * The shift that takes the button past the screen's edge: the picture's width, its distance from
 * the edge and some more. If adaptW left sizes as they are, that would be 88 + 14 + 20 = 122.
 */
const OUTSIDE = PICTURE.width + RIGHT + adaptW(20);
/** Who has read on so far isn't disturbed any more. */
const FAR_DOWN = HEIGHT * 0.75;
const SLIDE = { duration: 600, easing: Easing.out(Easing.quad) };

/**
 * Holds all that depends on the guide type. Where endsGuide is true, a press calls
 * completeGuideModal before it is recorded and the route opens.
 */
const GUIDES = {
  major: {
    name: '专业库',
    record: 'major:引导条跳转到专业库',
    route: 'pathar://innertab?tab=1',
    endsGuide: true,
    face: <MajorBadgeAnimation size={BADGE} />,
  },
  case: {
    name: '同校案例',
    record: 'case:引导条跳转到案例广场同校案例',
    route: 'pathar://square?tab=sameschool_case',
    endsGuide: true,
    face: <SameSchoolCaseBadgeAnimation size={BADGE} />,
  },
  plan: {
    name: '选校规划',
    record: 'plan:引导条跳转到选校规划',
    route: 'pickschoolplan',
    endsGuide: false,
    face: <GuideBarPicture {...PICTURE} />,
  },
};

/**
 * Every type other than major and case falls back to the plan, so a type without an entry still
 * gets a face and a route.
 */
const guideOf = (type: string) => GUIDES[type === 'major' || type === 'case' ? type : 'plan'];

/** Leads new students on from a detail page to what suits them. Once there it stays as long as the page. */
export const GuideBar = observer(function GuideBar({ scrollY = 0, pageInfo }: Props) {
  const userStore = useUserStore();
  const { showGuideBar, guideType } = userStore;
  const guide = guideOf(guideType);
  const { postAnalyticsData } = usePostAnalysisData(pageInfo.page, pageInfo.f_related_id);
  const record = (module_name: string) =>
    postAnalyticsData({
      type: EventTypes.ResultEvent,
      button_id: ClickTypes.GuideBar,
      abtest: globals.AB_TEST,
      module_name,
    });

  const [isVisible, setVisible] = useState(false);
  // An effect event sees the latest guideType and record, so the effect below can depend on
  // showGuideBar alone and counts no second showing when only the type changes.
  const show = useEffectEvent(() => {
    // From now on no login brings the guide again.
    void appStorage.setItem(guideFlags.bar, 1);
    record(`${guideType}:引导条展示`);
    setVisible(true);
  });
  useEffect(() => {
    if (showGuideBar) show();
  }, [showGuideBar]);

  const shift = useSharedValue(0);
  // Starts an animation only when the threshold is crossed, not on each scroll step. With a HEIGHT
  // of 800 the threshold is 600: from 590 to 610 the button leaves, from 610 to 700 nothing new
  // starts. On the first run before is null, so a page that is already far down slides it out too.
  useAnimatedReaction(
    () => (typeof scrollY === 'number' ? scrollY : scrollY.get()) > FAR_DOWN,
    (isFarDown, before) => {
      if (isFarDown !== before) shift.set(withTiming(isFarDown ? OUTSIDE : 0, SLIDE));
    },
  );
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  const press = usePressGuard(() => {
    if (guide.endsGuide) userStore.completeGuideModal();
    record(guide.record);
    newRouteTo(guide.route);
  });

  if (!isVisible) return null;
  return (
    <Animated.View style={[styles.place, slide]}>
      <Touchable aria-label={guide.name} onPress={() => press()}>
        {guide.face}
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', right: RIGHT, bottom: adaptW(160) },
});
