/*
 * Lists Chinese universities page by page, below a banner of results boards and a bar of three
 * filter titles. A tap on a title scrolls the list until the bar is at the top and then opens the
 * drop-down with the matching panel. Confirming there stores the filters and raises a counter, and
 * the counter is what makes the list ask again. The scroll offset is kept in a shared value, so
 * the bar can follow it without rendering the component on every scroll event.
 */
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import { adaptW, BaseStyle, HEIGHT, PD_20 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { tickLabel } from '#/filters/panels/ticks/ticks';
import { tapTitle } from '#/filters/tapTitle';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import { collegePageUrl } from '#/navigation/collegePageUrl';
import { newRouteTo } from '#/navigation/newRouteTo';
import { footerRecord } from '#/ui/detail/footerRecord';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { PagedList } from '#/ui/lists/PagedList';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useLoaded } from '#/ui/page/useLoaded';
import { PinnedBar } from '#/ui/scroll/PinnedBar';
import { colors } from '#/ui/theme';
import { type BannerBoard, BoardBanner } from './BoardBanner';
import { CollegePanels } from './CollegePanels';
import { type CollegeFilters, type CollegeOptions, NO_FILTERS } from './collegeFilters';
import { type CollegeRow, SchoolItem } from './SchoolItem';

/** The banner and the gap below it. */
const BANNER = 200;
/**
 * Height of the filter bar. The list's head reserves it and the drop-down is shifted down by it,
 * so all three must use this constant.
 */
const BAR = 40;
/** The list needs this long to bring the bar to the top. */
const PINNING = 200;

/**
 * The click is recorded before the page opens. Defined outside the component, the function stays
 * the same across renders.
 */
function openCollege(id: Id) {
  footerRecord({ pageId: PageNames.CollegeList })(ClickTypes.CollegeDetail, { related_id: id });
  newRouteTo(collegePageUrl(id));
}

type Props = {
  /** Options and banner load again for another one. */
  visit: unknown;
  /**
   * Told true while a finger is on the banner, so that the parent can stop its own pager from
   * swiping.
   */
  onBannerTouch: (isTouched: boolean) => void;
};

/** The list of Chinese universities under its banner and filters. */
export function AllColleges({ visit, onBannerTouch }: Props) {
  // Shared by both requests, so options and banner are renewed together. The list does not depend
  // on it.
  const again = { question: visit, keepsShown: true };
  // Until options have come, the panels and labels work with empty lists.
  const options =
    useLoaded(() => api.getCollegeOptions<CollegeOptions>().then(dataOf), again).value ?? {};
  const boards =
    useLoaded(() => api.getCollegeAchievements<BannerBoard[]>().then(dataOf), again).value ?? [];

  // Every 查看 asks anew, also for the same filters.
  const [confirmed, setConfirmed] = useState(0);
  // Changing the filters alone does not reload the list, which is keyed by `confirmed`; set both
  // together, as `confirm` does.
  const [filters, setFilters] = useState<CollegeFilters>(NO_FILTERS);
  // `rankName` is only the label shown in the bar. It is split off here so that it is not sent
  // with the query; all the other fields are.
  const { rankName, ...fields } = filters;
  const list = usePagedList(
    confirmed,
    (page) => api.getCollegeList<ServerPage<CollegeRow>>({ page_size: 20, page, ...fields }),
    {
      tell: toast.text,
      // The first load stays silent, and so do later pages. After a confirmation, page 1 with a
      // total of 36 says “共找到36个学校”.
      onAnswer: ({ total }, page) =>
        confirmed > 0 && page === 1 && toast.text(`共找到${total ?? 0}个学校`),
    },
  );

  const scroller = useRef<FlatList>(null);
  const scrollY = useSharedValue(0);
  // Runs on the UI thread, where `PinnedBar` can use the offset without waiting for JavaScript.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  // `currentTab` outlives the closing of the menu, so the panel does not switch to another one at
  // that moment.
  const [bar, setBar] = useState({ currentTab: 0, show: false });
  // Cancels the opening that is still waiting. It starts as an empty function, so it may be called
  // at any time.
  const cancelOpening = useRef(() => {});
  // The ref is read at unmount, not at mount, so it is the latest timer that gets cancelled and
  // the menu is not shown after leaving.
  useEffect(() => () => cancelOpening.current(), []);
  // Drops a waiting opening too; otherwise a menu closed within the delay would still appear. The
  // update is made from the present state, because the callback may come from an earlier render.
  const menu = useDropDown(() => {
    cancelOpening.current();
    setBar((shown) => ({ ...shown, show: false }));
  });
  const pressTitle = (wantOpen: boolean, index: number) => {
    scroller.current?.scrollToOffset({ offset: BANNER, animated: true });
    const next = tapTitle(bar, wantOpen, index);
    setBar(next);
    // Three cases: the tap shuts the menu; it opens a shut one, after the scroll has had 200 ms;
    // or it changes the title while open, and then only the panel is swapped. `bar.show` is true
    // from the first tap on, so a quick tap on another title starts no second timer.
    if (!next.show) menu.close();
    else if (!bar.show) cancelOpening.current = clock.after(PINNING, menu.show);
  };
  // A panel hands over only its own fields and the rest are kept: choosing a province leaves
  // features and ranking as they were. The counter goes up even if nothing changed.
  const confirm = (change: Partial<CollegeFilters>) => {
    setFilters({ ...filters, ...change });
    setConfirmed(confirmed + 1);
    menu.close();
  };
  // Common to the three titles. Their `index` must match the tabs of `CollegePanels`: 0 provinces,
  // 1 features, 2 ranking.
  const title = { curTab: bar.currentTab, show: bar.show, onPress: pressTitle };

  return (
    <View style={styles.page}>
      <PagedList
        ref={scroller}
        list={list}
        keyOf={({ id }) => id}
        renderItem={({ item }) => <SchoolItem data={item} onPress={openCollege} />}
        ListHeaderComponent={
          <View style={styles.head}>
            {boards.length > 0 && <BoardBanner boards={boards} onTouch={onBannerTouch} />}
          </View>
        }
        empty={<EmptyView title="暂无相关数据" style={styles.empty} />}
        failureTop={60}
        onEndReachedThreshold={0.5}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      />
      <DropDownMenu menu={menu} translateY={BAR}>
        <CollegePanels
          tab={bar.currentTab}
          options={options}
          filters={filters}
          onConfirm={confirm}
        />
      </DropDownMenu>
      <PinnedBar
        scroller={scroller}
        scrollY={scrollY}
        top={boards.length > 0 ? BANNER : 0}
        pinnedTop={0}
        style={[styles.bar, BaseStyle.bottomLine]}
      >
        <AnimatedDropDown
          {...title}
          index={0}
          title="院校省份"
          name={tickLabel('院校省份', options.provinces ?? [], filters.province_code)}
        />
        <AnimatedDropDown
          {...title}
          index={1}
          title="院校层次"
          name={tickLabel('院校层次', options.features ?? [], filters.features)}
          style={[styles.title, styles.apart]}
        />
        <AnimatedDropDown
          {...title}
          index={2}
          title="学校排名"
          name={rankName ?? ''}
          style={styles.title}
        />
      </PinnedBar>
    </View>
  );
}

/**
 * The head is 200 + 40 = 240 high. The bar is drawn outside the list, and the last 40 keep the
 * first row from lying under it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  /** Even an empty list can be scrolled until the bar is pinned. */
  content: { minHeight: HEIGHT + 220 },
  head: { height: BANNER + BAR, backgroundColor: '#F7F7F7' },
  empty: { paddingBottom: 400 },
  bar: {
    zIndex: 10,
    height: BAR,
    flexDirection: 'row',
    paddingHorizontal: PD_20,
    backgroundColor: colors.white,
  },
  title: { flexGrow: 0, minWidth: adaptW(100) },
  apart: { marginRight: adaptW(20) },
});
