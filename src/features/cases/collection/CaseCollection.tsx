/*
 * Draws the page of one collection: a cover that scrolls away with the list, the cases below it,
 * and a floating filter bar once the store reports enough cases. The IndexStore made at mount
 * holds the query, the collection's name and the page loader. A filter confirmed in the host goes
 * to store.confirm, and the observer redraws as answers change the store. The list writes its
 * offset to scrollY, which the header, the filter bar and the pin test share.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { PageNames } from '#/api/analytics';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import { HEIGHT, HEIGHT_HEADER, PD_20, WIDTH } from '#/core/device/layout';
import { FILTER_BAR_HEIGHT } from '#/filters/host/FilterBar';
import { FloatingFilters } from '#/filters/host/FloatingFilters';
import { ListUnderCover, PANEL_DELAY } from '#/filters/host/ListUnderCover';
import { useFilterHost } from '#/filters/host/useFilterHost';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { useCollectionVisit } from '../useCollectionVisit';
import { IndexStore } from './IndexStore';
import { sharePath } from './sharePath';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    casecollection: { id?: string };
  }
}

/** The offset at which the cover has gone under the header. */
const PINNED_AT = 100;
/**
 * Where the filter bar rests at offset 0. Its pinned place is HEIGHT_HEADER, so it has exactly
 * PINNED_AT to travel.
 */
const COVER = HEIGHT_HEADER + PINNED_AT;

/** The cases that carry one tag. */
export const CaseCollection = observer(function CaseCollection({
  route,
}: ScreenProps<'casecollection'>) {
  // A missing id becomes '', which the store answers with an error of its own, without a request.
  const id = String(route.params.id ?? '');
  // State keeps the first store, so filters and loaded cases outlive redraws.
  const [store] = useState(() => new IndexStore(id));
  // init hands back the loader's leave function, which React then runs as the effect's cleanup.
  useEffect(() => store.init(), [store]);
  const open = useCollectionVisit(PageNames.CaseCollection, id);
  // Read during render, so that the observer follows caseQuery and info. The loader needs another
  // name here, as case is a reserved word.
  const { case: list, caseQuery, info, hasFilters } = store;

  const scroller = useRef<FlatList>(null);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const isPinned = useIsPast(scrollY, PINNED_AT - 1);
  // Stops at 104, a little past both PINNED_AT and the 99 given to useIsPast, so the header shows
  // the name after a jump.
  const pin = (animated: boolean) =>
    scroller.current?.scrollToOffset({ offset: PINNED_AT + 4, animated });

  const host = useFilterHost({
    kind: 'case',
    query: caseQuery,
    count: list.total,
    countFields: { tag_id: id, page: 1, per_page: 0 },
    newTypeName: '案例合集案例',
    delay: PANEL_DELAY,
    // Scrolls up to the pinned place only from offsets below COVER; further down the list stays
    // where it is.
    onTitlePress: () => scrollY.get() < COVER && pin(true),
    // The jump has no animation and precedes the new question, so its cases are read from the
    // first one down, with the bar in place.
    onConfirm: (query, _title, tab) => {
      pin(false);
      store.confirm(query, tab);
    },
  });

  const cover = (
    <>
      <View style={styles.cover}>
        <SizedPicture
          source="orv-app/square/collection_bg.png"
          width={WIDTH}
          height={COVER + radii.m}
          style={styles.picture}
        />
        <Text numberOfLines={1} style={styles.name}>
          {info.tag_name}
        </Text>
        {list.status !== 'error' && <Text style={styles.count}>{list.total}个案例</Text>}
      </View>
      <View style={[styles.rim, hasFilters && { height: FILTER_BAR_HEIGHT }]} />
    </>
  );

  return (
    <View style={styles.page}>
      <ListUnderCover
        ref={scroller}
        list={list}
        keyOf={({ id_news }) => id_news}
        card={(row) => <CaseItemV2 data={row} onPress={open} showSameSchool />}
        noun="案例"
        ListHeaderComponent={cover}
        failureTop={70}
        onScroll={onScroll}
        scrollEnabled={!host.isOpen}
        contentContainerStyle={styles.content}
      />
      <BottomSafeSpacer />
      {hasFilters && (
        <FloatingFilters
          host={host}
          scroller={scroller}
          scrollY={scrollY}
          top={COVER}
          pinnedTop={HEIGHT_HEADER}
        />
      )}
      <HeaderV2
        left
        title={isPinned ? info.tag_name : ''}
        scrollY={scrollY}
        style={styles.header}
        pageInfo={{ page: PageNames.CaseCollection, f_related_id: id }}
        onlyWxProgram
        shareOption={{
          shareTitle: info.tag_name,
          shareText: 'Orvane留学',
          shareWXMinPath: sharePath(id, caseQuery),
        }}
      />
    </View>
  );
});

/**
 * The cover is taller by radii.m and takes the same amount back as a negative margin, so what
 * follows begins at COVER. With a header of 88 and a radius of 12, the cover is 200 high and the
 * rim starts at 188.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { position: 'absolute', top: 0 },
  // However few cases a filter leaves, the bar can reach the header.
  content: { minHeight: HEIGHT + COVER },
  cover: {
    // It shows behind the round corners of what follows.
    height: COVER + radii.m,
    marginBottom: -radii.m,
    gap: 6,
    paddingTop: HEIGHT_HEADER + 12,
    paddingHorizontal: PD_20,
    backgroundColor: colors.brand,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  name: { fontSize: 24, lineHeight: 34, fontWeight: '600', color: colors.white },
  count: { fontSize: 13, lineHeight: 18, color: colors.white },
  rim: {
    height: radii.m,
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.page,
  },
});
