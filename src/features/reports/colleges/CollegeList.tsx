/*
 * Puts two pages side by side in a pager, the student's own university and the list of all, under
 * two titles in the header. A tap on a title sets `current` at once and moves the pager; after a
 * swipe the pager sets it on settling. The line under the titles follows `progress`, a shared
 * value, and so glides with the finger. While the banner on the second page is touched, swiping
 * between the pages is off.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { TextTabs } from '#/ui/lists/TextTabs';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { colors } from '#/ui/theme';
import { AllColleges } from './AllColleges';
import { MyCollege } from './MyCollege';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** Any `tab`, also "0", opens the list of all. */
    collegelist: { tab?: string };
  }
}

/**
 * In the order of the pager's children; the index is the page number.
 */
const TITLES = ['我的高校', '全部高校'];
/**
 * Both the width of a title and the way the line travels between the two.
 */
const TITLE_WIDTH = 90;
/**
 * Also the width of the empty view at the right, which balances the back button so that the titles
 * stay centred.
 */
const BACK = 25;

/** Chinese universities: the student's own, and all. */
export function CollegeList({ route: { params } }: ScreenProps<'collegelist'>) {
  // Worked out anew from the parameters at each render, but the state and the shared value take it
  // only as their start. For a pager already mounted, the effect below does the turning.
  const first = (params.tab ?? '') === '' ? 0 : 1;
  const [current, setCurrent] = useState<number>(first);
  const [isBannerTouched, setBannerTouched] = useState(false);
  const pager = useRef<PagerHandle>(null);
  const progress = useSharedValue<number>(first);
  // Halfway through a swipe the line has moved 0.5 × 90 = 45. The clamp holds it under the outer
  // titles when the progress leaves 0 to 1: 1.2 still gives 90.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.min(1, Math.max(0, progress.get())) * TITLE_WIDTH }],
  }));
  const goBack = useGoBack();

  // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters are another visit
  useEffect(() => {
    void postClick(EventTypes.PageEvent, first ? PageNames.CollegeList : PageNames.MyCollege);
    // Without animation, so a visit that asks for the list of all does not slide through the first
    // page.
    if (first) pager.current?.setPage(first, false);
    return () =>
      void postClick(EventTypes.ButtonEvent, PageNames.CollegeList, {}, ClickTypes.BackBtn);
  }, [params]);

  // Used by the titles and by the link on the first page. Setting the state here colours the title
  // before the pager has settled.
  const turnTo = (index: number) => {
    setCurrent(index);
    pager.current?.setPage(index);
  };

  // `TextTabs` receives this file's whole style sheet as its look. `tabs`, `tab`, `name` and
  // `currentName` are used nowhere else here, so do not rename them without checking that
  // component.
  const header = (
    <HeaderFrame barStyle="dark-content">
      <HeaderButton label="返回" onPress={goBack}>
        <HeaderIcon name="back" isDark size={BACK} />
      </HeaderButton>
      <TextTabs names={TITLES} current={current} onPress={turnTo} look={styles}>
        <Animated.View style={[styles.indicator, slide]} />
      </TextTabs>
      <View style={{ width: BACK }} />
    </HeaderFrame>
  );
  return (
    <Page header={header}>
      <Pager
        ref={pager}
        initialPage={first}
        swipe={!isBannerTouched}
        progress={progress}
        onSettled={setCurrent}
      >
        <MyCollege onShowAll={() => turnTo(1)} />
        <AllColleges visit={params} onBannerTouch={setBannerTouched} />
      </Pager>
    </Page>
  );
}

/**
 * The line is 20 wide in a title of 90, so a left of (90 - 20) / 2 = 35 centres it under the first
 * one.
 */
const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row', marginHorizontal: 'auto' },
  tab: { width: TITLE_WIDTH, justifyContent: 'center', alignItems: 'center' },
  name: { fontSize: 18, fontWeight: '600', color: '#8C8C8C' },
  currentName: { color: colors.title },
  indicator: {
    position: 'absolute',
    left: (TITLE_WIDTH - 20) / 2,
    bottom: 5,
    width: 20,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: colors.link,
  },
});
