/*
 * Shows the British boards with controls to choose among them. The route's params make the first
 * query; later ones change the applied query, and the old board stays in sight until the answer
 * comes. Controls, share and rows all read `applied`, so they agree with the data shown. Opening
 * the page, choosing a board and opening a programme are each recorded.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT, PD_14, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useAnswer } from '#/ui/page/useAnswer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ListItem } from './ListItem';
import { UkControls } from './UkControls';
import {
  queryName,
  readQuery,
  type UkAcceptedParams,
  type UkBoard,
  type UkQuery,
  ukShare,
} from './ukBoards';
import { useBoard } from './useBoard';
import { useBoardScroll } from './useBoardScroll';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    ukaccepted: UkAcceptedParams;
  }
}

/**
 * Also the fixed key for the request of the years, which depends on no params.
 */
const PAGE = PageNames.UkAccepted;
/**
 * Offered just while the years load. If their request fails, the list of years is empty.
 */
const FIRST_YEARS = [2022, 2023];

/** British programmes by the applications and offers that their universities report. */
export const UkAccepted = observer(function UkAccepted({
  route: { params },
}: ScreenProps<'ukaccepted'>) {
  const { postAnalyticsData } = usePostAnalysisData(PAGE, params.relate_id ?? '');
  // As an effect event it reads the params without being a dependency, so the effect below can
  // have an empty list and record the opening once per mount. The query is named just when the
  // route brought a year.
  const recordOpening = useEffectEvent(() =>
    postAnalyticsData({
      type: EventTypes.PageEvent,
      module_name: params.rank_year ? queryName(params) : '',
    }),
  );
  useEffect(() => recordOpening(), []);

  const board = useBoard(readQuery(params), api.getApplyRankIndex<UkBoard>);
  const years = useAnswer(PAGE, () => api.getApplyRankYears<Id[]>());
  const knownYears = Array.isArray(years.data) ? years.data : [];
  const { applied, data, status } = board;
  const rows = data?.rank_list ?? [];
  // The notice from the server is held back when `is_have` is set, and an empty one draws no box.
  const tips = isSet(data?.is_have) ? '' : data?.tips;
  const { scrollY, scroller } = useBoardScroll(status === 'success');
  // No user info and an empty token both count as a guest, whose list gets a limited height.
  const isGuest = !useUserStore().info?.token;

  // The change is laid over the applied query: { rank_from: 3 } switches the board and keeps the
  // rest of the query. The click is recorded after `load` has finished, also when the answer
  // carries an error code, since the loader shows that as a toast and does not throw.
  const choose = async (change: Partial<UkQuery>) => {
    const query = { ...applied, ...change };
    await board.load(query, { showsWaiting: true });
    postAnalyticsData({ button_id: ClickTypes.ApplyDataQuery, module_name: queryName(query) });
  };
  const open = (id: Id) => {
    postAnalyticsData({ button_id: ClickTypes.MajorDetail, related_id: id });
    newRouteTo(addressTo('major', { id }));
  };

  // Trying again calls `load` without a query and so asks for `applied`, which a failed choice has
  // not changed. Each row also gets `rows[0]`, the first in the server's order, for its measure.
  // The notice for an empty board stands inside the scroll view, so the controls stay at hand to
  // choose another.
  return (
    <View style={styles.page}>
      <HeaderV2
        title="英国留学申录榜"
        scrollY={scrollY}
        black={status !== 'success'}
        onlyWxProgram
        shareOption={ukShare(applied)}
        pageInfo={{ page: PAGE }}
        style={styles.header}
      />
      <LoadingView loadingStatus={status} onRefresh={() => void board.load()}>
        <Animated.ScrollView {...scroller} style={isGuest && styles.forGuests}>
          <SizedPicture
            source="orv-mp-taro/ukaccepted/list-header-bg.png"
            width={WIDTH}
            height={400}
            style={styles.backdrop}
          />
          <UkControls
            applied={applied}
            years={years.status === 'loading' ? FIRST_YEARS : knownYears}
            onChoose={choose}
          />
          {tips ? (
            <View style={styles.tips}>
              <SizedPicture source="orv-mp-taro/ukaccepted/list-tips.png" width={14} />
              <Text style={styles.tipsText}>{tips}</Text>
            </View>
          ) : null}
          {rows.map((row, index) => (
            <ListItem
              key={row.major_id}
              info={row}
              first={rows[0]}
              from={applied.rank_from}
              index={index}
              onPress={() => open(row.major_id)}
            />
          ))}
          {rows.length === 0 && <EmptyView title="暂无相关数据" style={styles.empty} />}
        </Animated.ScrollView>
      </LoadingView>
      <BottomSafeSpacer backgroundColor="transparent" />
    </View>
  );
});

/**
 * The backdrop is absolute within the scrolled content: it takes no room, lies behind what
 * follows, and moves away with the list.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { position: 'absolute', top: 0 },
  forGuests: { maxHeight: HEIGHT - 100 },
  backdrop: { position: 'absolute', top: 0 },
  tips: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: PD_14,
    marginBottom: 10,
    padding: 10,
    borderRadius: radii.s,
    backgroundColor: '#FFF6EC',
  },
  tipsText: { flex: 1, fontSize: 12, lineHeight: 17, color: '#B5570F' },
  empty: {
    flex: 0,
    flexBasis: 'auto',
    marginHorizontal: PD_14,
    paddingTop: 40,
    borderRadius: radii.s,
  },
});
