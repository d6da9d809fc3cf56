/*
 * Searches the e-books by keyword, category and order. What the student types or picks goes into
 * `search` at once, and a debounced copy, `asked`, is what the query sees. Box and filter bar
 * therefore react immediately, while the server is asked only after a pause. The first query runs
 * with the empty keyword, so books are listed before anything is typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { PagedList } from '#/ui/lists/PagedList';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { SearchBar } from '#/ui/scroll/SearchBar';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { colors } from '#/ui/theme';
import { type BookFilter, useHandbookListQuery } from '../queries';
import { BookItem } from './BookItem';
import { useBookFilters } from './useBookFilters';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** Only the records name it: the box starts empty. */
    dataresult: { keyword?: string };
  }
}

/** The search in the e-books. */
export function DataResult({ route: { params } }: ScreenProps<'dataresult'>) {
  useVisit(PageNames.DataResult, { f_related_id: params.keyword });
  const goBack = useGoBack();
  const [search, setSearch] = useState<BookFilter & { keyword: string }>({ keyword: '' });
  const [asked, setAsked] = useState(search);
  // Each change of `search` starts the wait anew: typing three letters within half a second leads
  // to one query with all three. A picked filter waits the same 500 ms.
  useDebounce(() => setAsked(search), 500, [search]);
  const list = useHandbookListQuery(asked);
  const filters = useBookFilters(search, (change) => setSearch({ ...search, ...change }));

  // Spreading `search` keeps the chosen category and order when the text changes; the filters'
  // callback keeps the keyword in the same way.
  const type = (keyword: string) => setSearch({ ...search, keyword });
  // Records the text now in the box, which may be ahead of the `asked` keyword that produced the
  // list.
  const open = (id: Id) => {
    const page = { f_related_id: search.keyword };
    void postClick(EventTypes.ButtonEvent, PageNames.DataResult, page, ClickTypes.DataDetail, {
      related_id: id,
    });
    newRouteTo(addressTo('datadetail', { id }));
  };

  // The list's key holds category and order, so picking another filter mounts a new list that
  // starts at the top. The keyword is left out, so typing does not remount it. The panel comes
  // after the list in order to lie over it.
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchBar
        autoFocus
        value={search.keyword}
        placeholder="请搜索你感兴趣的资料名"
        onChange={type}
        clearVisible={search.keyword !== ''}
        clear={() => type('')}
        leftClick={goBack}
        onCancel={goBack}
      />
      <View style={styles.body}>
        {filters.bar}
        <PagedList
          key={`${search.type} ${search.order}`}
          list={list}
          keyOf={({ id }) => id}
          renderItem={({ item }) => (
            <BookItem data={item} look="card" onPress={() => open(item.id)} />
          )}
          foot={{ backgroundColor: colors.page }}
          failureTop={120}
          onEndReachedThreshold={0.5}
          keyboardShouldPersistTaps="handled"
        />
        {filters.panel}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: IS_IOS ? 0 : HEIGHT_STATUSBAR, backgroundColor: colors.white },
  body: { flex: 1, backgroundColor: colors.page },
});
