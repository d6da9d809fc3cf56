import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadMoreFooter } from '#/ui/loading/LoadMoreFooter';
import { Page } from '#/ui/page/Page';
import { colors } from '#/ui/theme';
import { ResultRow } from '../ResultRow';
import { keyOf, RESULT_TYPES } from '../records';
import { SearchHeader } from '../SearchHeader';
import { SearchType } from '../SearchType';
import { readScope, type ScopeParams, subjectOf } from '../scope';
import { shareList } from '../shares';
import { useSearchVisit } from '../useSearchVisit';
import { CategoryChips } from './CategoryChips';
import { ListPanel } from './ListPanel';
import { ListStore } from './ListStore';
import type { ListScope } from './requestPage';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    searchlist: ScopeParams & { type?: string; major_id?: string };
  }
}

const BAR = 46;

/** All results of one type, with that type's filters. */
export function LegacySearchList({ route: { params } }: ScreenProps<'searchlist'>) {
  const scope = readScope(params);
  const type = RESULT_TYPES.find((known) => known === Number(params.type));
  const listScope = type && { ...scope, type, major_id: params.major_id };
  useSearchVisit(PageNames.SearchList, scope.keyword, `${type ?? ''}${scope.keyword}`);

  return (
    <Page
      header={<SearchHeader keyword={scope.keyword} onPressRight={() => shareList(scope, type)} />}
    >
      {listScope ? (
        <FilteredList key={JSON.stringify(listScope)} scope={listScope} />
      ) : (
        <EmptyView title="暂无相关数据" />
      )}
    </Page>
  );
}

const FilteredList = observer(function FilteredList({ scope }: { scope: ListScope }) {
  const [store] = useState(() => new ListStore(scope));
  useEffect(store.start, []);
  const { type, keyword } = scope;
  const { show, currentTab } = store;

  return (
    <View style={styles.body}>
      <View style={[styles.bar, BaseStyle.bottomLine]}>
        {store.tab.map(({ id, name, currentName, style }) => (
          <AnimatedDropDown
            key={id}
            title={name}
            name={currentName}
            style={style}
            index={id}
            curTab={currentTab}
            show={show}
            onPress={store.tapTitle}
          />
        ))}
      </View>
      <PagedList
        list={store.list}
        keyOf={keyOf}
        scrollEnabled={!show}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={type === SearchType.资讯 ? <CategoryChips store={store} /> : undefined}
        loading={<LoadMoreFooter />}
        empty={<EmptyView title={`暂无相关${SearchType[type]}`} />}
        renderItem={({ item }) => (
          <ResultRow
            type={type}
            data={item}
            page={PageNames.SearchList}
            module_name={keyword}
            f_related_id={type === SearchType.本科战绩榜 ? subjectOf(scope) : undefined}
          />
        )}
      />
      <DropDownMenu
        menu={{ isShown: show, close: store.close }}
        translateY={BAR}
        startY={1}
        maskStyle={styles.mask}
      >
        <ListPanel key={currentTab} store={store} />
      </DropDownMenu>
    </View>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.white },
  // Over the panel, which slides out from under it.
  bar: {
    zIndex: 10,
    height: BAR,
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: PD_20,
    backgroundColor: colors.white,
  },
  mask: { top: BAR },
});
