/*
 * Draws the discover tab as one scroller beneath a fixed header: icons, service entries, then the
 * articles. The scroll position and the top of the article block live in shared values that are
 * handed to `CustomView`. More articles are asked for through the `scrollToEnd` event, once on
 * entering the zone near the end and again when a scroll settles there. The icons come from their
 * own request and the categories from the home store, and a pull goes through both.
 */
import { Image } from 'expo-image';
import { when } from 'mobx';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ClickTypes, EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import type { DiscoverIcon } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { colors } from '#/ui/theme';
import { CustomView } from './CustomView';
import { FindHeader } from './FindHeader';
import { IconGrid } from './IconGrid';
import { isNearEnd } from './isNearEnd';
import { ServiceEntries, type ServiceEntry } from './ServiceEntries';
import { useDiscoverIcons } from './useDiscoverIcons';

const GROUND = contentUrl('orv-app/find/find_bg_2.png');
/**
 * Milliseconds the spinner stays after the articles were told to refresh.
 */
const ARTICLES_LOAD = 600;

const askForMore = () => events.emit('scrollToEnd');

/** The categories come with the home page. If it has failed, there would be nothing to read here. */
function askForCategories() {
  const { homeStore } = stores;
  // `when` fires once, right away if nothing is loading, and otherwise after the running request
  // ends. Tabs are checked only then, so a request that brings them is not followed by a second
  // one. The returned disposer lets the page stop waiting when it unmounts.
  return when(
    () => !homeStore.waterfall.loading,
    () => {
      if (homeStore.tabs.length === 0) void homeStore.init(true);
    },
  );
}

/** The discover tab: entries of the service, and below them all articles by category. */
export function Find() {
  const { postAnalyticsData } = usePostAnalysisData(PageNames.Find);
  const { status, icons, load } = useDiscoverIcons();
  const [isRefreshing, setRefreshing] = useState(false);
  const groundSize = usePictureSize(GROUND);
  // Until the picture's size is known it is taken as square.
  const ratio = groundSize ? groundSize.height / groundSize.width : 1;

  const scrollY = useSharedValue(0);
  const blockY = useSharedValue(0);
  // Whether the previous scroll event was already near the end. Without it, each event in that
  // zone would ask for another page.
  const isAtEnd = useSharedValue(false);
  // Kept for `onSettled`, which gets no measurements of its own. A ref, since nothing drawn
  // depends on it.
  const heights = useRef({ view: 0, content: 0 });
  const { places, place, measureAgain } = useSectionPlaces<'articles'>(followBlock);
  function followBlock() {
    // Copies the measured top to where worklets can read it; it is 0 as long as the block has no
    // place.
    blockY.set(places.get('articles')?.top ?? 0);
  }

  // Effect events see the latest `postAnalyticsData`, so the effect below can keep its empty list
  // and run once per mount.
  const open = useEffectEvent(() => postAnalyticsData({ type: EventTypes.PageEvent }));
  const leave = useEffectEvent(() => postAnalyticsData({ button_id: ClickTypes.BackBtn }));
  useEffect(() => {
    open();
    const stopAsking = askForCategories();
    return () => {
      stopAsking();
      leave();
    };
  }, []);

  const onPullDownRefresh = async () => {
    setRefreshing(true);
    // Does nothing more than check if the tabs are there; the articles themselves are refreshed by
    // the event below.
    askForCategories();
    await load();
    events.emit('articleBoxRefresh');
    // The event gives nothing to wait for, so the spinner stays for a fixed time instead of
    // following the articles' request.
    await clock.sleep(ARTICLES_LOAD);
    setRefreshing(false);
  };

  const onScroll = useAnimatedScrollHandler(
    ({ contentOffset: { y }, layoutMeasurement, contentSize }) => {
      scrollY.set(y);
      const wasAtEnd = isAtEnd.get();
      // For a view of 600 and a content of 2000 this turns true at y = 900, as 900 + 600 + 500
      // reaches 2000.
      const isNow = isNearEnd({ y, view: layoutMeasurement.height, content: contentSize.height });
      isAtEnd.set(isNow);
      // The handler runs on the UI thread, while the event bus lives on the JS thread, so the call
      // has to be scheduled over.
      if (isNow && !wasAtEnd) scheduleOnRN(askForMore);
    },
  );
  const { phases, scrollTo } = useScrollPhases({
    // What was refused, or came too soon after the page before, is asked for again.
    onSettled: () => {
      // The scroll handler stays silent while the position remains in the end zone, so this is the
      // way to a second try there.
      if (isNearEnd({ y: scrollY.get(), ...heights.current })) askForMore();
    },
  });

  const onTabChange = (position: number) => {
    postAnalyticsData({
      button_id: ClickTypes.ChangeFindTab,
      module_name: '切换tab',
      related_id: position,
    });
    // Brings the article block to the top. If `adaptW(14)` is 14, a block at 327 scrolls to 313,
    // which is 13 past the point where `barShift` leaves zero.
    scrollTo({ y: blockY.get() - adaptW(14), animated: true });
  };
  const jumpLanmu = ({ url, module_id }: DiscoverIcon) => {
    newRouteTo(url ?? '');
    postAnalyticsData({
      button_id: ClickTypes.RedDot,
      module_name: '',
      related_id: module_id ?? '',
    });
  };
  const openService = ({ route, title, clickId }: ServiceEntry) => {
    newRouteTo(route);
    postAnalyticsData({ button_id: clickId, module_name: `进入${title}` });
  };
  const search = () => {
    postAnalyticsData({ button_id: ClickTypes.Search, module_name: '首页' });
    newRouteTo('searchv2');
  };

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Image
        source={GROUND}
        contentFit="cover"
        contentPosition="top"
        style={StyleSheet.absoluteFill}
      />
      <LoadingView loadingStatus={status} onRefresh={() => void load()}>
        <Animated.ScrollView
          {...phases}
          onScroll={onScroll}
          onLayout={({ nativeEvent }) => {
            heights.current.view = nativeEvent.layout.height;
          }}
          onContentSizeChange={(_width, height) => {
            heights.current.content = height;
            // A change of height may have moved the article block, for instance when the icons
            // arrive, so its place is measured again and `blockY` brought up to date.
            measureAgain();
            followBlock();
          }}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={
            <PullRefresh
              refreshing={isRefreshing}
              onRefresh={() => void onPullDownRefresh()}
              progressViewOffset={HEIGHT_NAVBAR + 10}
              tintColor="grey"
              colors={['grey']}
              progressBackgroundColor={colors.white}
            />
          }
        >
          {icons.length > 0 && <IconGrid icons={icons} jumpLanmu={jumpLanmu} />}
          <ServiceEntries open={openService} />
          <View {...place('articles')}>
            <CustomView scrollY={scrollY} blockY={blockY} onTabChange={onTabChange} />
          </View>
          <BottomSafeSpacer backgroundColor="transparent" />
        </Animated.ScrollView>
      </LoadingView>
      <FindHeader ground={GROUND} ratio={ratio} onSearch={search} />
    </View>
  );
}

/**
 * The screen leaves out the status bar and the content the navbar, so the first entry starts below
 * the header, which lies over both.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: HEIGHT_STATUSBAR },
  content: { paddingTop: HEIGHT_NAVBAR + adaptW(2), paddingBottom: 40 },
});
