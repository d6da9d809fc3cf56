/*
 * Shows the library as one long list: the banner is its header, the filter bar its first row and
 * the books follow. The `filter` state feeds the list query, and a choice in the bar changes that
 * state, which asks for other books. The scroll offset is a shared value that drives the header
 * and its title, and it is read again when scrolling settles to decide whether to fetch the next
 * page. While the filter panel is open the list cannot scroll, so the bar stays where the panel
 * expects it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { ListFoot } from '#/ui/lists/ListFoot';
import { LongList } from '#/ui/lists/LongList';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { restsNearEnd } from '#/ui/scroll/restsNearEnd';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { colors } from '#/ui/theme';
import { type BookFilter, useHandbookListQuery } from '../queries';
import { BookItem } from './BookItem';
import { BANNER_HEIGHT, GROUND_HEIGHT, LibraryBanner } from './LibraryBanner';
import { MyReadingButton } from './MyReadingButton';
import { useBookFilters } from './useBookFilters';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    database: { doc_type?: Id; sort?: Id };
  }
}

/**
 * Stands in the list data ahead of the books; `renderItem` compares with it to tell the bar from a
 * book.
 */
const BAR = 'bar';
/** The banner counts as row 0. */
const STICKY_ROWS = [1];

/**
 * A function, so that the address prefix is read at each render and not once at import.
 */
const shareOption = () => ({
  shareText: '海量留学资料，为您提供优质的硕士留学信息参考',
  shareTitle: '出国留学必备资料-Orvane留学',
  shareLink: `${ShareUrlPrefix()}/database/index`,
  shareWXMinPath: '/subpages/database/index?from=app',
});

/** The home of the e-books. */
export function DataBase({ route: { params } }: ScreenProps<'database'>) {
  const record = useVisit(PageNames.DataBase);
  // The route's parameters only give the starting choice; afterwards the state alone decides.
  const [filter, setFilter] = useState<BookFilter>({ type: params.doc_type, order: params.sort });
  const list = useHandbookListQuery(filter);

  const total = list.answers[0]?.total;
  // Runs only when the number changes, so fetching further pages with the same first answer stays
  // quiet. A total of 0 is still announced, a missing one is not.
  useEffect(() => {
    if (total != null) toast.text(`共找到${total}篇资料`, 1000);
  }, [total]);

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const showsTitle = useIsPast(scrollY, 100);
  // The window's height serves until the first layout, and again if a layout reports 0.
  const [viewHeight, setViewHeight] = useState(HEIGHT);
  const contentHeight = useRef(0);
  const { phases, scrollTo } = useScrollPhases({
    onSettled() {
      // All three numbers are needed to tell how much is left below the view. Paging hangs on the
      // settled scroll, not on the list's own end event.
      const place = { offset: scrollY.get(), contentHeight: contentHeight.current, viewHeight };
      if (restsNearEnd(place, 80)) void list.more();
    },
  });

  // Pressing a tab first jumps to the offset where the banner has just left the view. The panel is
  // laid over the body at a fixed place below its top, so the bar has to be at that top before the
  // menu opens.
  const filters = useBookFilters(
    filter,
    (change) => setFilter({ ...filter, ...change }),
    () => scrollTo({ y: BANNER_HEIGHT, animated: false }),
  );

  const search = () => {
    record(ClickTypes.Search);
    newRouteTo('dataresult');
  };
  const open = (id: Id) => {
    record(ClickTypes.DataDetail, { related_id: id });
    newRouteTo(addressTo('datadetail', { id }));
  };

  // Built in the order of the rows, bar included, because `keyExtractor` looks a key up by its row
  // index.
  const keys = uniqueKeys([BAR, ...list.items.map(({ id }) => id)]);

  return (
    <View style={styles.page}>
      <SizedPicture
        source="mobile/database/index/home-bg.png"
        width={WIDTH}
        height={GROUND_HEIGHT}
        style={styles.ground}
      />
      <HeaderV2
        title={showsTitle ? '资料库' : ''}
        scrollY={scrollY}
        pageInfo={{ page: PageNames.DataBase }}
        shareOption={shareOption()}
      />
      <View
        style={styles.body}
        onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height || HEIGHT)}
      >
        <LongList
          {...phases}
          data={[BAR, ...list.items] as const}
          keyExtractor={(_, index) => keys[index] ?? ''}
          renderItem={({ item }) =>
            item === BAR ? filters.bar : <BookItem data={item} onPress={() => open(item.id)} />
          }
          ListHeaderComponent={<LibraryBanner onSearch={search} />}
          ListFooterComponent={
            list.status === 'error' ? (
              <LoadingView
                loadingStatus="error"
                failureTop={60}
                onRefresh={() => void list.reload()}
              />
            ) : (
              <ListFoot list={list} />
            )
          }
          ListFooterComponentStyle={styles.foot}
          stickyHeaderIndices={STICKY_ROWS}
          // However few the books, the bar can reach the top.
          contentContainerStyle={{ minHeight: BANNER_HEIGHT + viewHeight }}
          onContentSizeChange={(_, height) => {
            // A ref is enough, since only the settled check reads it and a new height needs no
            // render.
            contentHeight.current = height;
          }}
          scrollEnabled={!filters.isOpen}
          bounces={false}
          windowSize={11}
          // Android loses a sticky row that it has clipped.
          removeClippedSubviews={false}
          onScroll={onScroll}
        />
        {filters.panel}
      </View>
      <MyReadingButton pageName={PageNames.DataBase} />
    </View>
  );
}

/**
 * The growing white foot fills what a short list leaves of the minimum height, so the ground
 * picture does not show below the books.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { position: 'absolute', backgroundColor: colors.brand },
  body: { flex: 1 },
  foot: { flexGrow: 1, paddingBottom: 30, backgroundColor: colors.white },
});
