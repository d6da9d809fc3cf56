/*
 * Shows a region's two boards side by side in a pager, under a banner with a choice of year. The
 * chosen year drives one request that brings both boards, while the years on offer come from a
 * second one. The page scrolls as a whole: the titles stick below the header, and a change of
 * board brings them there. Pager and titles share `progress`, and `tab` holds the settled choice
 * for the share, the tips and the selected title.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT, HEIGHT_HEADER, HEIGHT_NAVBAR, IS_IOS, WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import type { ScreenProps } from '#/navigation/screenProps';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { ChevronDown } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { EmptyView } from '#/ui/loading/EmptyView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { StickyHeader } from '#/ui/scroll/StickyHeader';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { BoardHeader } from './BoardHeader';
import { BoardTitles } from './BoardTitles';
import { DetailItem, ROW_HEIGHT } from './DetailItem';
import {
  DEFAULT_YEAR,
  firstTab,
  getAllList,
  HONG_KONG_AND_SINGAPORE,
  regionOf,
  type TopListParams,
  topListShare,
  type YearEntry,
} from './topBoards';
import { useBoard } from './useBoard';
import { useBoardScroll } from './useBoardScroll';
import { YearPickerSheet } from './YearPickerSheet';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    toplist: TopListParams;
  }
}

const PAGE = PageNames.MainApply;
/** Also the offset at which the titles reach the header. */
const BANNER_HEIGHT = (WIDTH * 338) / 750;
/** With the room for the header over it. */
const BANNER_BLOCK = HEIGHT_HEADER + BANNER_HEIGHT;
/**
 * A drag that ends below this offset leaves the page: -61 goes back, -60 stays.
 */
const PULL_TO_LEAVE = -60;
const BEIGE = '#F6E3C5';

/** A region's two boards of programmes, by year. */
export const MainApply = ({ route: { params } }: ScreenProps<'toplist'>) => (
  <Boards
    key={[params.year, params.country_ids, params.ranktype, params.tab].join()}
    params={params}
  />
);

/**
 * The key above makes a new Boards for other params, so the states below may take their first
 * values from `params` and need no syncing later.
 */
const Boards = observer(function Boards({ params }: { params: TopListParams }) {
  const { country_ids } = params;
  // Joined with dashes for the visit and without them for the header. A missing part stays as an
  // empty place, as in 2024--1.
  const subject = [params.year, country_ids, params.ranktype];
  const record = useVisit(PAGE, { f_related_id: subject.join('-') });
  const region = regionOf(country_ids);
  const goBack = useGoBack();

  const [year, setYear] = useState<Id>(params.year || DEFAULT_YEAR);
  const board = useBoard(year, (asked) => getAllList(country_ids, asked));
  // Without a country the years are asked for Hong Kong and Singapore, while the request for the
  // boards gets `country_ids` as it came.
  const years = useAnswer(country_ids || HONG_KONG_AND_SINGAPORE, (id) =>
    api.getYearsOption<YearEntry[]>(id, region.rankingtype),
  );
  const yearMap = Array.isArray(years.data) ? years.data : [];
  // Ids are compared as text, so 12 finds '12'. Until the years are there the name is empty, and
  // so is the text on the year button.
  const yearName = yearMap.find(({ id }) => String(id) === String(year))?.name ?? '';
  // The year changes at once, ahead of its boards, and stays chosen when their request fails.
  const chooseYear = ({ id }: YearEntry) => {
    setYear(id);
    void board.load(id);
  };
  // `load` gets the year explicitly, since without one it would ask for the last year that was
  // answered, and not for the choice that failed. The years are asked again just when they failed.
  const refresh = () => {
    void board.load(year);
    if (years.status === 'error') years.reload();
  };

  const isShown = board.status === 'success';
  const { scrollY, scroller } = useBoardScroll(isShown);
  const page = useAnimatedRef<Animated.ScrollView>();
  const pager = useRef<PagerHandle>(null);
  const [tab, setTab] = useState<number>(firstTab(params.tab));
  // A pager that comes back after a failure begins where the last one stood.
  const [firstPage, setFirstPage] = useState(tab);
  // Setting state while rendering is allowed here because the condition ends it: the next pass
  // finds the two equal. Once the boards are shown `firstPage` stands still, so a change of tab
  // does not alter the pager's `initialPage`.
  if (!isShown && firstPage !== tab) setFirstPage(tab);
  const progress = useSharedValue(tab);
  // Cancels the scroll that waits in `showTab`. It starts as a function that does nothing, so it
  // can be called without a check.
  const cancelPinning = useRef(() => {});
  // Reads the ref at unmount, and so cancels the newest timer and not the one known at the first
  // render.
  useEffect(() => () => cancelPinning.current(), []);
  // A press on a title calls this first, and the pager calls it again when it has settled; the
  // second call finds the tab unchanged and leaves the timer alone. Otherwise the page scrolls
  // after 300 ms to where the titles stick. A newer change cancels the older scroll, so that two
  // never compete.
  const showTab = (index: number) => {
    if (index === tab) return;
    setTab(index);
    cancelPinning.current();
    cancelPinning.current = clock.after(300, () =>
      page.current?.scrollTo({ y: BANNER_HEIGHT, animated: true }),
    );
  };

  const yearPicker = useLayer();
  const tips = useLayer();
  // A board that is not there draws nothing, while one that came back empty draws the notice. The
  // same lists give the pager its heights: 10 rows make 630.
  const boards = board.data ?? [];

  return (
    <Page
      status={board.status}
      onRefresh={refresh}
      header={
        <BoardHeader
          title={region.title}
          scrollY={scrollY}
          clearUpTo={39}
          hasBanner={isShown}
          pageInfo={{ page: PAGE, f_related_id: subject.join('') }}
          shareOption={topListShare(country_ids, { id: year, name: yearName }, tab)}
        />
      }
    >
      <Animated.ScrollView ref={page} {...scroller}>
        <View style={styles.banner}>
          <SizedPicture
            alt={region.title}
            source={region.banner}
            width={WIDTH}
            height={BANNER_HEIGHT}
          />
          <Touchable
            aria-label={`选择年份 ${yearName}`}
            onPress={() => yearPicker.open()}
            style={styles.year}
          >
            <Text style={styles.yearName}>{yearName}</Text>
            <ChevronDown size={18} color={BEIGE} />
          </Touchable>
          {region.hasTips && (
            <Touchable aria-label="排名介绍" onPress={() => tips.open()} style={styles.tips} />
          )}
        </View>
        <StickyHeader scrollY={scrollY} offsetY={BANNER_HEIGHT}>
          <BoardTitles
            titles={region.boards}
            current={tab}
            progress={progress}
            onPress={(index) => {
              // The tab is set before the pager moves, so the selected title and the tips do not
              // wait for the slide to end.
              showTab(index);
              pager.current?.setPage(index);
            }}
          />
        </StickyHeader>
        <Pager
          ref={pager}
          initialPage={firstPage}
          progress={progress}
          heights={{
            pages: boards.map((rows) => rows.length * ROW_HEIGHT),
            least: HEIGHT - HEIGHT_NAVBAR,
          }}
          onSettled={showTab}
          onDragEnd={(offset) => offset < PULL_TO_LEAVE && goBack()}
        >
          {region.boards.map((title, index) => (
            <View key={title}>
              {boards[index]?.map((row) => (
                <DetailItem
                  key={row.major_aply}
                  row={row}
                  rank={row[region.rankField]}
                  record={record}
                />
              ))}
              {boards[index]?.length === 0 && (
                <EmptyView title="暂无相关数据" style={styles.empty} />
              )}
            </View>
          ))}
        </Pager>
        <BottomSafeSpacer />
      </Animated.ScrollView>
      <YearPickerSheet layer={yearPicker} yearMap={yearMap} year={year} confirm={chooseYear} />
      <TipsModal
        modalVisible={tips.isOpen}
        title="排名介绍"
        desc={`根据Orvane留学${yearName}学员的${tab === 0 ? '申请数据' : '录取数据'}得出，数据真实可查`}
        lockName="main-apply-tips-modal"
        onClose={tips.close}
      />
    </Page>
  );
});

/**
 * The year and the tips button are placed by shares of BANNER_BLOCK, the full height of the banner
 * with its top padding. They keep their spot on the picture when the screen's width changes its
 * height.
 */
const styles = StyleSheet.create({
  banner: { paddingTop: HEIGHT_HEADER, alignItems: 'center', backgroundColor: '#1B1A22' },
  year: {
    position: 'absolute',
    bottom: BANNER_BLOCK * (IS_IOS ? 0.23 : 0.22),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 20,
  },
  yearName: { fontSize: 18, lineHeight: 26, color: BEIGE },
  tips: { position: 'absolute', right: '8%', bottom: BANNER_BLOCK * 0.45, width: 40, height: 40 },
  empty: { flex: 0, flexBasis: 'auto', paddingTop: 80 },
});
