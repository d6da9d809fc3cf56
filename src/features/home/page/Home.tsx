import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, EventTypes, PageNames, postClick, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { openMeiqia } from '#/core/native/openMeiqia';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useHomeStore, useUserStore } from '#/core/state/useStores';
import { AfterLaunch } from '#/core/time/AfterLaunch';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { Follow, type FollowHandle } from '#/features/follow';
import type { ScreenProps } from '#/navigation/screenProps';
import { FixedKefuIcon } from '#/ui/floating/FixedKefuIcon';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { useLayer } from '#/ui/layers/useLayer';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';
import { colors } from '#/ui/theme';
import { WenjuanBadge } from '../blocks/WenjuanBadge';
import { recordTap } from '../recordTap';
import { HomePopupCoordinator } from './HomePopupCoordinator';
import { HomeSearchBtn } from './HomeSearchBtn';
import { ItemMenu } from './ItemMenu';
import type { MasonryHandle } from './MasonryList';
import { Recommendations } from './Recommendations';
import { TopMenu } from './TopMenu';
import { useHomeRecords } from './useHomeRecords';
import { useListScroll } from './useListScroll';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** The page to show: 0 recommendations, 1 updates. */
    home: { tab?: string | number };
  }
}

const FOLLOW = 1;
const REFRESH_DELAY = 400;
const FOLLOW_DELAY = 3000;

async function onPullDownRefresh() {
  void postClick(EventTypes.PageEvent, PageNames.Home);
  await stores.appStore.getSearchInfo();
  await stores.homeStore.init(true);
}

function openConsultation() {
  recordTap('', ClickTypes.Kefu);
  void openMeiqia('App首页');
}

/** For one recommendation. The updates have their own. */
async function dislike(id: Id = '') {
  const { code } = await api.unlike(id);
  toast.text(code === 0 ? '将为您优化推荐内容' : '操作失败！');
}

/** The tab on which the app opens: recommendations and, one swipe away, the updates of what is followed. */
export const Home = observer(function Home({ route: { params } }: ScreenProps<'home'>) {
  const { selectId, setSelectId, setShowFollowArrayup } = useHomeStore();
  const userStore = useUserStore();
  const { info, isHomeV2Refresh, showFollowRedDot } = userStore;
  const tabBarHeight = useTabBarHeight();

  const pageViewRef = useRef<PagerHandle>(null);
  const list = useRef<MasonryHandle>(null);
  const follow = useRef<FollowHandle>(null);
  const [hasFollow, setHasFollow] = useState(false);
  const [isScrolling, setIsScrolling] = useState(false);
  const menu = useLayer<{ y: number; id?: Id }>();

  const { place, handleScroll } = useListScroll();
  const followRecords = usePostAnalysisData(PageNames.Follow);
  const showPushOpen = useHomeRecords({ scroll: place, follow: followRecords });

  const progress = useSharedValue(0);
  const besideRecommendations = useAnimatedStyle(() => ({
    transform: [{ translateX: -progress.get() * WIDTH }],
  }));

  const recordPage = (page: number) => {
    if (page === FOLLOW) {
      userStore.setShowFollowRedDot(false);
      recordTap('首页关注', ClickTypes.Follow);
    } else {
      followRecords.postAnalyticsData({ button_id: ClickTypes.Home });
    }
  };
  const turnTo = (page: number) => {
    pageViewRef.current?.setPage(page);
    setIsScrolling(false);
    recordPage(page);
  };
  const onPageSelected = (page: number, changed: boolean) => {
    if (page === stores.homeStore.selectId) return;
    setIsScrolling(false);
    if (page === FOLLOW) setHasFollow(true);
    // The store may still name the page of a home tab that is gone.
    if (changed) recordPage(page);
    setSelectId(page);
  };

  const openPage = useEffectEvent((page: number) => {
    pageViewRef.current?.setPage(page, false);
    setSelectId(page);
    if (page === FOLLOW) {
      setHasFollow(true);
      userStore.setShowFollowRedDot(false);
    } else {
      clock.after(FOLLOW_DELAY, () => setHasFollow(true));
    }
  });
  // The same link may come twice: then only the object is a new one.
  useEffect(() => {
    const page = Number(params?.tab ?? Number.NaN);
    if (page === 0 || page === FOLLOW) openPage(page);
  }, [params]);

  useEffect(
    () => events.on('homeRefresh', () => void clock.after(REFRESH_DELAY, onPullDownRefresh)),
    [],
  );
  useEffect(
    () => events.on('homeArticleTop', (animated) => list.current?.scrollToOffset(0, animated)),
    [],
  );

  // After a logout everything on the page was meant for somebody else.
  useEffect(() => {
    if (!isHomeV2Refresh || !info?.token) return;
    void stores.homeStore.init(true);
    events.emit('homeArticleTop', true);
    runInAction(() => {
      userStore.isHomeV2Refresh = false;
    });
  }, [isHomeV2Refresh, info?.token, userStore]);

  const isFollow = selectId === FOLLOW;
  // Who logs in on the updates sees them at once.
  const isSeen = isFollow && Boolean(info?.token) && showFollowRedDot;
  useEffect(() => {
    if (isSeen) userStore.setShowFollowRedDot(false);
  }, [isSeen, userStore]);

  return (
    <View style={styles.screen}>
      <HomePopupCoordinator />
      <FocusAwareStatusBar barStyle="dark-content" />
      <TopMenu onPressTitle={turnTo} />
      <View style={styles.pages}>
        <Pager sleepsBeside ref={pageViewRef} progress={progress} onSettled={onPageSelected}>
          <Recommendations ref={list} onRefresh={onPullDownRefresh} onScroll={handleScroll} />
          {hasFollow && (
            <Follow
              ref={follow}
              hasHeader={false}
              selectId={selectId}
              saveFollowShadowInfo={(y) => menu.open({ y })}
              setShowShadow={(isShown) =>
                isShown ? menu.open(menu.value ?? { y: 0 }) : menu.close()
              }
              setIsScrolling={setIsScrolling}
              showPushOpen={showPushOpen}
              setShowFollowArrayup={setShowFollowArrayup}
              setCurrentData={followRecords.setCurrentRef}
            />
          )}
        </Pager>
        <Animated.View style={[styles.search, besideRecommendations]}>
          <HomeSearchBtn />
        </Animated.View>
      </View>
      <View style={[styles.underTabs, { height: tabBarHeight }]} />
      <AfterLaunch>
        {() => (
          <>
            {showsConsultEntries(info) && (
              <FixedKefuIcon
                text="留学咨询"
                showNum
                isScrolling={isScrolling}
                onClick={openConsultation}
              />
            )}
            <WenjuanBadge isScrolling={isScrolling} />
          </>
        )}
      </AfterLaunch>
      <ItemMenu
        menu={menu}
        anchor={menu.value?.y ?? 0}
        onUnfollow={isFollow ? () => follow.current?.onUnfollow() : undefined}
        onNoLike={() => {
          if (isFollow) return follow.current?.onFollowNoLike();
          void dislike(menu.value?.id);
          menu.close();
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: HEIGHT_STATUSBAR,
    backgroundColor: colors.page,
    backgroundImage: 'linear-gradient(180deg, #D6E5FF, #F7F9FC 45%)',
  },
  pages: { flex: 1, overflow: 'hidden' },
  search: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: HEIGHT_NAVBAR },
  underTabs: { backgroundColor: colors.white },
});
