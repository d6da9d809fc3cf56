/*
 * Builds the case square and joins its parts: one model for the life of the screen, the scroll,
 * the frames for the guide, and the handlers that post a click and open a case. Mounting, pulling
 * down and the events from outside all load through the model's `init`. `CaseArea` gets the shared
 * objects and passes presses back through `onCase` and `onFollow`. The hooks at the end keep two
 * concerns out of the component: the return to the top after a reload, and following.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_HEADER, HEIGHT_STATUSBAR, IS_IOS, WIDTH } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { type CaseSquareParams, RECOMMEND, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import type { CollectionType } from '#/ui/detail/CollectionType';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors } from '#/ui/theme';
import { art } from './art';
import { CaseArea } from './CaseArea';
import type { FocusRecommendation } from './FocusRecommendation';
import { AdmissionNews } from './header/AdmissionNews';
import { BoardSection } from './header/BoardSection';
import { TitleBar } from './header/TitleBar';
import { SquareModel } from './SquareModel';
import { useGuideTargets } from './useGuideTargets';
import { useSquareScroll } from './useSquareScroll';
import { useTabLink } from './useTabLink';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    square: CaseSquareParams;
  }
}

const RELOADS_ON = ['login', 'squarerefresh'];

/** The OFFER tab: the newest admissions, the student's board, and the cases that fit it. */
export const CaseSquare = observer(function CaseSquare({ route }: ScreenProps<'square'>) {
  // The function form builds the model once. A plain `new SquareModel()` here would make another
  // at each render and throw it away.
  const [model] = useState(() => new SquareModel());
  const { postAnalyticsData: post } = usePostAnalysisData(PageNames.CaseSquare);
  useVisit(post);

  // Has to keep its identity between renders: the effect below depends on it, and a new function
  // would end the watch and load the square again. That in turn needs a `post` that stays the
  // same.
  const onCase = useCallback(
    (id: Id, module_name: string) => {
      post({ button_id: ClickTypes.CaseDetail, related_id: id, module_name });
      newRouteTo(addressTo('case', { id }));
    },
    [post],
  );
  const onNews = useCallback((id: Id) => onCase(id, '录取捷报'), [onCase]);
  useEffect(() => {
    stores.homeStore.setShowCase();
    // Watches before it loads, so a press on the guide that comes while the lists are on their way
    // isn't missed.
    const stop = model.watch((id) => onCase(id, '同校案例引导'));
    void model.init();
    return stop;
  }, [model, onCase]);

  const targets = useGuideTargets();
  // A ref and not state: the pager reads it in an effect, and changing it needs no render.
  const slides = useRef(false);
  const scroll = useSquareScroll((isNearEnd) => {
    if (isNearEnd) void model.more();
    // The tab and the first card move with the page, so their frames are measured again as it
    // scrolls; on the other tabs this work is spared.
    if (model.tab === SAME_SCHOOL) targets.measure();
  });
  useReloadEvents(model, scroll.jump);
  useTabLink(route, model, scroll, targets);
  const { onFollow, alert } = useRecommendFocus(model);

  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    // If the reload takes the student from another tab back to the recommendations, the pager
    // slides there. On the recommendations themselves the flag stays false and can't turn a later
    // jump into a slide.
    slides.current = model.tab !== RECOMMEND;
    await model.init();
    setRefreshing(false);
  };

  const { bottom } = useSafeAreaInsets();
  // Room under the last case. With an inset of 34 this is 34 + 110 + 24 = 168 on iOS and 144
  // elsewhere; with no inset it is 110 on both.
  const foot = bottom + 30 + 80 + (IS_IOS ? Math.max(0, bottom - 10) : 0);
  return (
    <View ref={targets.screen} collapsable={false} style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={styles.backdrop}>
        <SizedPicture source={art('page_sticky_bg')} width={WIDTH} height={HEIGHT_HEADER} />
        <SizedPicture source={art('page_half_bg')} width={WIDTH} height={540 - HEIGHT_STATUSBAR} />
      </View>
      <TitleBar post={post} />
      <Animated.ScrollView
        {...scroll.scroller}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullRefresh
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[colors.faint]}
            tintColor={colors.faint}
            progressBackgroundColor={colors.white}
            progressViewOffset={-5}
          />
        }
      >
        <AdmissionNews onPress={onNews} />
        <BoardSection />
        <View {...scroll.caseArea} style={[styles.cases, { paddingBottom: foot }]}>
          <CaseArea {...{ model, scroll, targets, slides, post, onCase, onFollow }} />
        </View>
      </Animated.ScrollView>
      {alert}
    </View>
  );
});

/** A reload from outside also leads to the top, once the page shows: a browser scrolls nothing that is covered. */
function useReloadEvents(model: SquareModel, jump: (y: number) => void) {
  const [isTopDue, setTopDue] = useState(false);
  useEffect(
    () =>
      events.on('eventEmitter', ({ type }) => {
        if (!RELOADS_ON.includes(type)) return;
        setTopDue(true);
        void model.init();
      }),
    [model],
  );
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isTopDue || !isFocused) return;
    // Cleared before the jump, so the next return of the focus leaves the page where it is.
    // Several events while the screen is covered lead to a single jump.
    setTopDue(false);
    jump(0);
  }, [isTopDue, isFocused, jump]);
}

/** The follow button of a recommendation. The handler stays the same, so that the rows aren't drawn anew. */
function useRecommendFocus(model: SquareModel) {
  const { unfollow, alert } = useUnfollow();
  // Holds the newest `unfollow`, so `onFollow` can call it without naming it as a dependency and
  // changing with it.
  const latest = useRef(unfollow);
  // Has no dependency list, so it runs after each render; as a layout effect it does so before the
  // student can press what was drawn.
  useLayoutEffect(() => {
    latest.current = unfollow;
  });
  const onFollow = useCallback(
    (row: FocusRecommendation) => {
      // A row that isn't followed goes straight to the model. One that is goes to `useUnfollow`,
      // whose `alert` the screen must draw.
      if (!isSet(row.focused)) return void model.follow(row);
      // Turns a type such as '1' into the number 1 that the item carries.
      const item = { id: row.id, type: Number(row.type) as CollectionType };
      void latest.current(item);
    },
    [model],
  );
  return { onFollow, alert };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  backdrop: { position: 'absolute' },
  cases: { backgroundColor: colors.page },
});
