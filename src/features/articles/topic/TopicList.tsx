import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import type { Id } from '#/api/catalogue/Id';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { CaseRecord, UnivListRow } from '#/cards/records';
import { UnivItemV2 } from '#/cards/schools/UnivItemV2';
import { HEIGHT, HEIGHT_HEADER } from '#/core/device/layout';
import { FILTER_BAR_HEIGHT } from '#/filters/host/FilterBar';
import { FloatingFilters } from '#/filters/host/FloatingFilters';
import { ListUnderCover, PANEL_DELAY } from '#/filters/host/ListUnderCover';
import { panelFor } from '#/filters/host/panelFor';
import { useFilterHost } from '#/filters/host/useFilterHost';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { colors, radii } from '#/ui/theme';
import type { FeatureTopicStore, TopicRow } from './FeatureTopicStore';
import { MajorItemV2 } from './MajorItemV2';
import { bannerEnd, TopicBanner } from './TopicBanner';
import type { Banner } from './useTopic';

type Props = {
  store: FeatureTopicStore;
  banner?: Banner;
  hasStrip: boolean;
  scrollY: SharedValue<number>;
  post: PostRecord;
};

/** A topic's banner and rows. The strip lies over them, and stays below the header. */
export const TopicList = observer(function TopicList({
  store,
  banner,
  hasStrip,
  scrollY,
  post,
}: Props) {
  const { kind, list, filter, topicId } = store;
  const anchor = bannerEnd(banner);
  const pinnedAt = anchor - HEIGHT_HEADER;

  const scroller = useRef<FlatList>(null);
  const pin = (animated: boolean) =>
    scroller.current?.scrollToOffset({ offset: pinnedAt, animated });
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const { phases } = useScrollPhases({
    ref: scroller,
    onSettled: () => list.status === 'success' && void list.more(),
  });

  const host = useFilterHost({
    kind: kind.name,
    query: filter.query,
    count: list.total,
    countFields: { topic_type: kind.tab + 1, topic_id: topicId },
    delay: PANEL_DELAY,
    onTitlePress: () => scrollY.get() < anchor && pin(true),
    onConfirm: (query, _title, tab) => {
      pin(false);
      store.confirm(query, tab, String(panelFor(kind.name, tab)?.label(query) ?? ''));
    },
  });

  const open = useCallback(
    (id: Id) => {
      post({ button_id: kind.click, related_id: id });
      newRouteTo(addressTo(kind.name, { id }));
    },
    [kind, post],
  );
  const card = (row: TopicRow) => {
    if (kind.name === 'univ') return <UnivItemV2 data={row as UnivListRow} onPress={open} />;
    if (kind.name === 'major') return <MajorItemV2 data={row as MajorListRow} onPress={open} />;
    return <CaseItemV2 data={row as CaseRecord} onPress={open} />;
  };

  return (
    <>
      <ListUnderCover
        {...phases}
        list={list}
        keyOf={(row) => ('id_news' in row ? row.id_news : row.id)}
        card={card}
        noun={kind.noun}
        ListHeaderComponent={
          <>
            <TopicBanner banner={banner} />
            <View style={hasStrip ? styles.underStrip : styles.rim} />
          </>
        }
        onScroll={onScroll}
        scrollEnabled={!host.isOpen}
        // However few rows a filter leaves, the strip can reach the header.
        contentContainerStyle={{ minHeight: HEIGHT + pinnedAt }}
      />
      {hasStrip && (
        <FloatingFilters
          host={host}
          labels={filter.tabNames}
          scroller={scroller}
          scrollY={scrollY}
          top={anchor}
          pinnedTop={HEIGHT_HEADER}
          squareFrom={pinnedAt - 6}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  underStrip: { height: FILTER_BAR_HEIGHT },
  rim: {
    height: radii.m,
    marginTop: -5,
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.page,
  },
});
