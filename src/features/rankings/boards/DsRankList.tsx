/*
 * Shows one year's board of data science programmes under a drawn banner. The outer component
 * turns the route's params into a key, and the inner one loads the rows, tracks the scroll for the
 * header and records visits and clicks. A change of params therefore starts afresh, with its own
 * loader and scroll position.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { Region } from '#/api/regions';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import type { ScreenProps } from '#/navigation/screenProps';
import { footerRecord } from '#/ui/detail/footerRecord';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { useLayer } from '#/ui/layers/useLayer';
import { LongList } from '#/ui/lists/LongList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { BoardHeader } from './BoardHeader';
import { DetailItem } from './DetailItem';
import { DsBanner } from './DsBanner';
import { DEFAULT_YEAR, getRankDetails, type TopListParams } from './topBoards';
import { useBoard } from './useBoard';
import { useBoardScroll } from './useBoardScroll';

type Params = Pick<TopListParams, 'country_ids' | 'year'>;

/**
 * Merging the route into RouteParams is what lets ScreenProps<'topdslist'> know its params.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    topdslist: Params;
  }
}

const PAGE = PageNames.TopDSList;
/**
 * The fixed part of the title has 9 characters, so a year of four makes 13 and fits. A year longer
 * than 6 characters gets the title cut to 15, with dots after it.
 */
const LONGEST_TITLE = 15;

/** The best American programmes in data science. */
export const DsRankList = ({ route: { params } }: ScreenProps<'topdslist'>) => (
  <Board
    key={`${params.country_ids} ${params.year}`}
    country_ids={params.country_ids}
    year={params.year}
  />
);

const Board = observer(function Board({ country_ids, year }: Params) {
  // The visit and the header name the year when no country is given, while the clicks on rows
  // carry the country alone.
  const f_related_id = country_ids || year;
  useVisit(PAGE, { f_related_id });
  const record = footerRecord({ pageId: PAGE, f_related_id: country_ids });
  // The fallback to the United States goes into the request and leaves the recorded ids as they
  // were.
  const board = useBoard(year || DEFAULT_YEAR, (asked) =>
    getRankDetails(country_ids || Region.UnitedStates, asked),
  );
  // While loading or after a failure there is no banner, and the header must be solid to be
  // readable.
  const isShown = board.status === 'success';
  const { scrollY, scroller } = useBoardScroll(isShown);
  const tips = useLayer();
  // Made from the applied year, so the title names the year that the rows belong to.
  const title = `${board.applied}美国顶级DS项目榜`;

  return (
    <Page
      status={board.status}
      onRefresh={() => void board.load()}
      header={
        <BoardHeader
          title={title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title}
          scrollY={scrollY}
          clearUpTo={161}
          hasBanner={isShown}
          pageInfo={{ page: PAGE, f_related_id }}
        />
      }
    >
      <LongList
        {...scroller}
        data={board.data ?? []}
        keyExtractor={({ major_aply }) => String(major_aply)}
        renderItem={({ item }) => <DetailItem row={item} rank={item.apply_rank} record={record} />}
        ListHeaderComponent={
          <View>
            <DsBanner />
            <Touchable aria-label="排名介绍" onPress={() => tips.open()} style={styles.tips} />
          </View>
        }
        ListEmptyComponent={<EmptyView title="暂无相关数据" style={styles.empty} />}
      />
      <BottomSafeSpacer />
      <TipsModal modalVisible={tips.isOpen} title="排名介绍" desc="暂无介绍" onClose={tips.close} />
    </Page>
  );
});

/**
 * The middle of the button is at WIDTH / 2 + 75 across and 132 + 15 = 147 down, the centre of the
 * ring in DsBanner. Move both together. At 30 by 30 it is larger than the ring of 16, which makes
 * it easier to hit.
 */
const styles = StyleSheet.create({
  tips: { position: 'absolute', top: 132, left: WIDTH / 2 + 60, width: 30, height: 30 },
  empty: { flex: 0, minHeight: HEIGHT - 300 },
});
