import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/navigation/screenProps';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import type { SearchResultParams } from '#/ui/search/searchResultUrl';
import { colors } from '#/ui/theme';
import { FeedbackButton } from '../FeedbackButton';
import { SearchResultStore } from '../store/SearchResultStore';
import { NoResult } from './NoResult';
import { ResultSearchBox } from './ResultSearchBox';
import { SectionPage, type SectionPageHandle } from './SectionPage';
import { useResultActions } from './useResultActions';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    searchresultv2: Partial<SearchResultParams>;
  }
}

/** All results of a search, kind after kind. */
export const SearchResult = observer(function SearchResult({
  route: { params },
}: ScreenProps<'searchresultv2'>) {
  const [store] = useState(() => new SearchResultStore());
  useEffect(() => store.leave, [store]);
  const actions = useResultActions(store, { ...params, keyword: String(params.keyword ?? '') });
  const { search, post } = actions;
  useVisit(post, { again: search });

  // Before the screen is drawn, so that the last results never stand under the new word.
  const load = useEffectEvent(
    (asked: SearchResultParams) => void store.search(asked, actions.recordSearchData),
  );
  useLayoutEffect(() => load(search), [search]);

  const page = useRef<SectionPageHandle>(null);
  const { headlist, noResultRecommendData } = store.found;
  return (
    <View style={styles.page}>
      <ResultSearchBox actions={actions} onSuggesting={() => page.current?.closeFilter()} />
      <LoadingView loadingStatus={store.loadingStatus} onRefresh={() => void store.searchAllInit()}>
        {headlist.length > 0 ? (
          <SectionPage ref={page} store={store} actions={actions} />
        ) : (
          <NoResult {...noResultRecommendData} actions={actions} />
        )}
      </LoadingView>
      {actions.modal}
      <BottomSafeSpacer />
      <FeedbackButton keyword={search.keyword} post={post} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
