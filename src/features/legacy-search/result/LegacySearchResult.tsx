import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import type { ResultType } from '../records';
import { SearchHeader } from '../SearchHeader';
import { readScope, type Scope, type ScopeParams, subjectOf } from '../scope';
import { shareResult } from '../shares';
import { SectionPage } from './SectionPage';
import { loadSections, type Section } from './sections';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    searchresult: ScopeParams;
  }
}

/** A few results of every type. */
export function LegacySearchResult({ route }: ScreenProps<'searchresult'>) {
  const scope = readScope(route.params);
  return <Result key={JSON.stringify(scope)} scope={scope} />;
}

const read = (rows: Section[]) => ({ rows, total: rows.length, end: true });

function Result({ scope }: { scope: Scope }) {
  const { keyword, univ_id, coll_type } = scope;
  const record = useVisit(PageNames.SearchResult, { f_related_id: subjectOf(scope) });
  const { items, status, reload } = usePagedList(scope, () => loadSections(scope), { read });

  // The failure stays in view while 刷新 asks again.
  const [hasRetried, setRetried] = useState(false);
  const retry = () => {
    setRetried(true);
    void reload();
  };

  const gotoListPage = (type: ResultType) => {
    record(ClickTypes.SearchList, { related_id: type });
    const scope = { type, keyword, univ_id: univ_id || undefined, coll_type };
    newRouteTo(addressTo('searchlist', scope));
  };

  return (
    <Page
      header={<SearchHeader keyword={keyword} onPressRight={() => shareResult(scope)} />}
      status={hasRetried && status === 'loading' ? 'error' : status}
      onRefresh={retry}
    >
      {items.length > 0 ? (
        <SectionPage sections={items} scope={scope} onList={gotoListPage} />
      ) : (
        <EmptyView title="暂无相关数据" style={styles.empty} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { paddingBottom: 150 } });
