/*
 * Shows one edition of a ranking under a header that turns solid on scrolling. An `EditionView`
 * holds the id of the edition in view; that id feeds the query, and the query's data feeds header
 * and body. One shared scroll offset, handed to the body, drives both the header and the floating
 * consult button. The id the page was opened with is kept apart from the one in view and used for
 * the records.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ConsultButton, type ConsultButtonHandle } from '#/cards/advisers/ConsultButton';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { statusOf } from '#/ui/loading/statusOf';
import { useVisit } from '#/ui/page/useVisit';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useRanksV2DetailQuery } from '../queries';
import { RankHeader } from '../RankHeader';
import type { RankLibInfo } from '../records';
import { ConsultFooter } from './ConsultFooter';
import { EditionBody } from './EditionBody';
import { EditionView } from './EditionView';
import { shareOf } from './edition';
import type { RowLink } from './rowPlaces';

/**
 * The id may be missing or null in a link; the page then shows its empty view.
 */
type RankDetailParams = RowLink & { id?: Id | null };

/**
 * Declaration merging adds this route to the shared map, from which `ScreenProps<'rankdetail'>`
 * takes the type of its params.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    rankdetail: RankDetailParams;
  }
}

const PAGE = PageNames.RankV2Detail;

/** One edition of a ranking, from which its other years and classes are reached. */
export const DetailComponent = observer(function DetailComponent({
  route: { params: link },
}: ScreenProps<'rankdetail'>) {
  // `??` replaces just null and undefined, so an id of 0 is kept and still loads.
  const openedId = link.id ?? '';
  // Recorded under the opened id, so moving to another year or class does not change what the
  // visit refers to.
  const record = useVisit(PAGE, { f_related_id: openedId });
  // Created once for the life of the screen. The component is an observer and reads `view.id`
  // while rendering, so a change of that id brings a new query.
  const [view] = useState(() => new EditionView(openedId, link));
  const query = useRanksV2DetailQuery(view.id);
  const info = query.data;

  const scrollY = useSharedValue(0);
  const consultButton = useRef<ConsultButtonHandle>(null);
  const onScroll = (offset: number) => consultButton.current?.onScroll(offset);
  useAnimatedReaction(
    () => scrollY.get(),
    (offset, before) => {
      // The first run has no earlier offset, so mounting is not reported as a scroll. The reaction
      // runs on the UI thread, and the button's handle belongs to the React Native thread, hence
      // the scheduled call.
      if (before !== null && offset !== before) scheduleOnRN(onScroll, offset);
    },
  );

  // An empty id shows the empty view instead of the loading one, which would have nothing to wait
  // for. The consult button stands outside both branches and so appears in either case.
  return (
    <View style={styles.page}>
      <Header scrollY={scrollY} openedId={openedId} id={view.id} info={info} />
      {openedId === '' ? (
        <EmptyView title="暂无相关数据" />
      ) : (
        <LoadingView loadingStatus={statusOf(query)} onRefresh={() => void query.refetch()}>
          {info && <EditionBody view={view} info={info} scrollY={scrollY} record={record} />}
          <ConsultFooter />
        </LoadingView>
      )}
      <ConsultButton ref={consultButton} page={PAGE} comment="排名库" />
    </View>
  );
});

type HeaderProps = {
  scrollY: SharedValue<number>;
  openedId: Id;
  id: Id;
  info?: RankLibInfo | null;
};

/**
 * Watching the offset here keeps the state of `useIsPast` in the header, so passing 80 renders the
 * header again and not the whole page.
 */
function Header({ scrollY, openedId, id, info }: HeaderProps) {
  // Without a banner its white icons need a ground from the start.
  const isSolid = useIsPast(scrollY, 80) || !info;
  // The title element stays in place while its text is empty, because its flex pushes the button
  // to the right edge. Sharing uses the id in view, so it offers the year and class now shown, and
  // it is left out until there is an edition.
  return (
    <RankHeader
      isSolid={isSolid}
      ground={info?.bgc_head}
      pageInfo={{ page: PAGE, f_related_id: openedId }}
      share={info ? shareOf(id, info) : undefined}
    >
      <Text numberOfLines={1} style={styles.title}>
        {isSolid ? info?.title : ''}
      </Text>
      <HeaderButton label="更多排名" onPress={() => newRouteTo('rank')} style={styles.more}>
        <Text style={styles.moreText}>更多排名</Text>
      </HeaderButton>
    </RankHeader>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.white },
  more: { paddingHorizontal: 6 },
  moreText: { fontSize: 12, color: colors.white },
});
