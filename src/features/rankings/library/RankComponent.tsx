/*
 * Builds the screen of the ranking library: three pages of lists, with the newest rankings, the
 * category tabs and the filter panel laid over them. The store holds the category and the filters,
 * useLibrary supplies the lists and options for it, and useListsInStep gives each list its
 * scroller and the screen one scrollY, which drives the pinned parts. Taps on tabs, titles and
 * options change the store first and call scrollToSection afterwards.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { PinnedBar } from '#/ui/scroll/PinnedBar';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { colors } from '#/ui/theme';
import { RankHeader } from '../RankHeader';
import type { Dimension, RankFilterOption } from '../records';
import { CategoryBar } from './CategoryBar';
import { OptionPanel } from './OptionPanel';
import { RankList } from './RankList';
import { RankStore } from './RankStore';
import { RankTopComponent } from './RankTopComponent';
import { type CategoryId, filterDatas, patchOf } from './rankFilters';
import { BAR_TOP, PIN_OFFSET, PINNING_TAKES } from './sizes';
import { useLibrary } from './useLibrary';
import { useListsInStep } from './useListsInStep';

const PAGE = PageNames.RankV2;

/**
 * Kept outside the component so that its identity never changes; a new function on each render
 * would defeat the memoised rows of RankList.
 */
function goDetail(id: Id) {
  newRouteTo(addressTo('rankdetail', { id }));
  void postClick(EventTypes.ButtonEvent, PAGE, { f_related_id: id }, ClickTypes.RankDetail, {
    related_id: id,
  });
}

/** The library: the newest rankings over a list for each category. */
export const RankComponent = observer(function RankComponent() {
  const record = useVisit(PAGE);
  const [store] = useState(() => new RankStore());
  const { newest, options, lists, refresh } = useLibrary(store);
  // One index serves filterDatas, lists, scrollers and the pages, so all four must keep the same
  // order.
  const shownIndex = filterDatas.findIndex(({ id }) => id === store.selectFilterIds);
  const { scrollers, scrollY, scrollToSection } = useListsInStep(shownIndex);
  const place = { scroller: (scrollers[shownIndex] ?? scrollers[0]).ref, scrollY };
  const pager = useRef<PagerHandle>(null);

  // The effect does nothing on focus. What it returns, store.close, is its cleanup and runs when
  // the screen loses focus or unmounts, so the panel isn't left open behind another screen.
  useFocusEffect(useCallback(() => store.close, [store]));
  const cancelPinning = useRef(() => {});
  // The ref is read at unmount, so this cancels the latest timer and not the one known at the
  // first render.
  useEffect(() => () => cancelPinning.current(), []);

  const onCategory = (id: CategoryId, index: number) => {
    void postClick(EventTypes.ButtonEvent, PAGE, { f_related_id: store.selectFilterIds });
    store.setCurrentTab(id);
    pager.current?.setPage(index);
    // A second tap within PINNING_TAKES drops the scroll of the first, which would be meant for a
    // page that is no longer chosen.
    cancelPinning.current();
    cancelPinning.current = clock.after(PINNING_TAKES, () => scrollToSection(true, index));
  };
  const onPage = (index: number, changed: boolean) => {
    const category = filterDatas[index];
    if (!category) return;
    // After a tap on a tab the store already holds this category; after a swipe it still holds the
    // old one.
    if (category.id !== store.selectFilterIds) store.setCurrentTab(category.id);
    if (changed) scrollToSection(false, index);
  };
  const recordFilter = () => record(ClickTypes.Filter, { module_name: '筛选' });
  const onTitle = (dimension: Dimension) => {
    recordFilter();
    // The panel waits until the bar has had time to reach its pinned place, or not at all if it is
    // there. The position has to be read before scrollToSection starts to change it.
    store.tapTitle(dimension, scrollY.get() >= PIN_OFFSET ? 0 : PINNING_TAKES);
    scrollToSection();
  };
  const onOption = (option: RankFilterOption) => {
    // patchOf needs the values from before the choice, because the same option can mean different
    // things: tapping the chosen one again clears it.
    store.updateInfo(patchOf(store.values, option), store.selectFilterIds);
    store.close();
    recordFilter();
    scrollToSection(false);
  };

  // Later children are drawn over earlier ones: the lists pass under the newest rankings and the
  // bar, and the header stays above the panel.
  return (
    <View style={styles.page}>
      <Pager ref={pager} onSettled={onPage}>
        {([0, 1, 2] as const).map((index) => (
          <RankList
            key={index}
            list={lists[index]}
            scroller={scrollers[index]}
            canScroll={!store.show}
            goDetail={goDetail}
            onRefresh={refresh}
          />
        ))}
      </Pager>
      {/* In an animated style, browsers wouldn't understand "box-none". */}
      <PinnedBar {...place} top={0} pinnedTop={-BAR_TOP} pointerEvents="box-none">
        <RankTopComponent list={newest} goDetail={goDetail} />
      </PinnedBar>
      <CategoryBar {...place} store={store} onCategory={onCategory} onTitle={onTitle} />
      <OptionPanel store={store} options={options} onOption={onOption} />
      <Header scrollY={scrollY} />
      <BottomSafeSpacer backgroundColor={colors.page} />
    </View>
  );
});

/**
 * A component of its own, so that scrolling past 100 points renders the header again and not the
 * whole screen with its lists.
 */
function Header({ scrollY }: { scrollY: SharedValue<number> }) {
  const isScrolled = useIsPast(scrollY, 100);
  return (
    <RankHeader
      isSolid={isScrolled}
      hasButtons={isScrolled}
      ground="orv-app/rankv2/halfBG.png"
      pageInfo={{ page: PAGE }}
      share={{
        shareIcon: contentUrl('orv-app/rankv2/rank-share-icon.png'),
        shareText: '点击查看排名库列表',
        shareTitle: 'Orvane留学排名库',
        shareLink: `${ShareUrlPrefix()}/rank/bx/bx/1`,
        shareWXMinPath: '/subpages/rank/index',
      }}
    >
      {isScrolled && (
        <SizedPicture
          alt="排名库"
          source="orv-app/rankv2/rankName.png"
          width={120}
          height={28}
          style={styles.name}
        />
      )}
    </RankHeader>
  );
}

/**
 * At a width of 375 the name's margin is (375 - 120) / 2 - 48 = 79.5.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.page },
  /** In the middle of the screen, counted from the back button's end. */
  name: { marginLeft: (WIDTH - 120) / 2 - 48 },
});
