/*
 * Lists every loaded result of one kind, with a filter bar above and the filter's panel on top.
 * The store holds the rows and the filter, the filter host turns choices into a new query, and
 * rowPlaces tells the list where each row stands without measuring. A reader who comes from a
 * section is scrolled once to the last row seen there, and confirming a filter ends that state.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { PD_14 } from '#/core/device/layout';
import { FilterBar } from '#/filters/host/FilterBar';
import { FilterMenu } from '#/filters/host/FilterMenu';
import { useFilterHost } from '#/filters/host/useFilterHost';
import type { ListFilterQuery } from '#/filters/types';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadMoreFooter } from '#/ui/loading/LoadMoreFooter';
import { colors, radii } from '#/ui/theme';
import { KINDS, type ListKind, type Rows } from '../store/listKinds';
import { wordFor } from '../store/listRequest';
import { useIndexStore } from '../store/useIndexStore';
import { type Analytics, useBrowseProgress } from '../useBrowseProgress';
import { ResultRow } from './ResultRow';
import { MEASURES, rowPlaces } from './rowPlaces';

type Props<Kind> = {
  kind: Kind;
  keyword: string;
  coll_type: number;
  /** The filter that the section had. */
  query?: ListFilterQuery;
  analytics: Analytics;
};

/** The results of one kind under their filters. It opens where the section of that kind had ended. */
export const ResultList = observer(function ResultList<Kind extends ListKind>({
  kind,
  analytics,
  ...search
}: Props<Kind>) {
  const { keyword } = search;
  const { word, shown, idOf, click, route } = KINDS[kind];
  const post = analytics.postAnalyticsData;
  const store = useIndexStore({ ...search, kind });
  const list = store.lists[kind];
  // Whoever comes by a link has seen none of the rows.
  const [isFirst, setFirst] = useState(search.query !== undefined);
  const { scrolling, scrollTo } = useBrowseProgress(analytics);

  const record = (title: string) =>
    post({ button_id: ClickTypes.Filter, module_name: `${word}-${title}` });
  // The count stays 0 while no rows are held, whatever total says. Opening a filter and confirming
  // one both go through record, so each is reported with the kind's word in front.
  const host = useFilterHost({
    kind,
    query: store.queries[kind],
    count: list.items.length > 0 ? list.total : 0,
    countFields: { search_word: wordFor(kind, search) },
    delay: kind === 'univ' ? 500 : 0,
    onOpen: record,
    // A new filter brings other rows, so the divider is taken away and the list returns to the top
    // without animation before the store is told.
    onConfirm(query, title) {
      setFirst(false);
      scrollTo({ y: 0, animated: false });
      store.confirm(kind, query);
      record(title);
    },
  });

  // Keeps the same function between renders while its inputs stay the same, so rows are not handed
  // a new onPress each time.
  const open = useCallback(
    (id: Id) => {
      post({ button_id: click, related_id: id, module_name: keyword });
      newRouteTo(addressTo(route, { id }));
    },
    [post, click, route, keyword],
  );

  // Must get the same isFirst as the rows do, since it decides whether the divider's height is
  // counted.
  const places = rowPlaces(kind, list.items, isFirst);
  const hasPassedSeen = useRef(false);
  // The content size changes again with each page that loads. The ref lets the first successful
  // size through and blocks later ones, so the list never jumps back under a reader who has
  // scrolled on.
  const passSeen = () => {
    if (list.status !== 'success' || hasPassedSeen.current) return;
    hasPassedSeen.current = true;
    // With fewer rows than shown there is no such place and nothing scrolls. Example: if shown
    // were 3, the third case row would start at 2 × (122 + 10) = 264, and the list would scroll to
    // 264 - 1 = 263.
    const last = isFirst && places[shown - 1];
    if (last) scrollTo({ y: last.offset - MEASURES[kind].restsAt, animated: true });
  };

  return (
    <View style={[styles.body, host.isOpen && styles.onTop]}>
      <FilterBar {...host.bar} style={kind === 'univ' && !host.isOpen && styles.rounded} />
      <PagedList<Rows[Kind]>
        {...scrolling}
        list={list}
        keyOf={idOf}
        renderItem={({ item, index }) => (
          <ResultRow
            kind={kind}
            data={item}
            index={index}
            isFirst={isFirst}
            keyword={keyword}
            height={MEASURES[kind].height(item)}
            onPress={open}
          />
        )}
        getItemLayout={(_, index) => places[index] ?? { index, length: 0, offset: 0 }}
        onContentSizeChange={passSeen}
        onEndReachedThreshold={0.5}
        scrollEnabled={!host.isOpen}
        contentContainerStyle={styles.rows}
        loading={<LoadMoreFooter />}
        empty={<EmptyView title={`暂无相关${word}`} />}
      />
      <FilterMenu {...host.menu} />
    </View>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  // An open panel lies over the floating button.
  onTop: { zIndex: 201, backgroundColor: colors.white },
  rounded: { borderTopLeftRadius: radii.m, borderTopRightRadius: radii.m },
  rows: { paddingHorizontal: PD_14 },
});
