import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { optionName } from '#/filters/frame/optionName';
import { ChipGrid } from '#/filters/panels/ticks/ChipGrid';
import { SelectItem } from '#/filters/SelectItem';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { colors } from '#/ui/theme';
import { DocItem } from '../DocItem';
import type { DocSummary } from '../records';
import { TYPE_TITLE, typeLabel } from './typeLabel';
import { useDocTypes } from './useDocTypes';

/** `doc_type` is ids joined by ",", and "" once the student has chosen all. */
type Filter = { doc_type?: string; grade?: Id; sort?: Id };

declare module '#/navigation/screenProps' {
  interface RouteParams {
    documents: Filter;
  }
}

const SORTS = ['最新发布', '人气优先', '销量优先', '积分从低到高', '积分从高到低'].map(
  (name, id) => ({ id, name }),
);
const LOOK = { activeColor: colors.link, titleColor: colors.text, cell: { flex: 1 } };

function openRecords() {
  if (stores.userStore.info) newRouteTo('docrecord');
  else void stores.onePassStore.login('docrecord');
}

function useDocuments(filter: Filter) {
  const [asked, setAsked] = useState<Filter | null>(null);
  useDebounce(() => setAsked(filter), 100, [filter]);
  const list = usePagedList<DocSummary>(
    asked,
    (page) =>
      api.getDoc(asked?.doc_type || '-1', asked?.grade ?? -1, Number(asked?.sort) || 0, page),
    { onAnswer: ({ total }, page) => page === 1 && toast.text(`共找到${total ?? 0}篇文档`, 1000) },
  );
  // The old rows stay until the answer to another filter replaces them.
  return list.items.length > 0 ? { ...list, status: 'success' as const } : list;
}

/** The documents that points can buy. */
export function DocList({ route: { params } }: ScreenProps<'documents'>) {
  useVisit(PageNames.DocList);
  const types = useDocTypes();
  const [filter, setFilter] = useState<Filter>({
    doc_type: params.doc_type?.toString(),
    grade: params.grade,
    sort: params.sort,
  });
  const list = useDocuments(filter);

  const menu = useDropDown();
  const tabs = useFilterTabs(menu);
  const choose = (change: Filter) => {
    setFilter({ ...filter, ...change });
    menu.close();
  };

  return (
    <Page header={<CustomHeader title="文档库" rightBtn="兑换记录" onPressRight={openRecords} />}>
      <View style={styles.bar}>
        <FilterTab
          {...tabs.tab(0)}
          title={TYPE_TITLE}
          name={typeLabel(types, filter.doc_type)}
          look={LOOK}
        />
        <FilterTab
          {...tabs.tab(1)}
          title="排序"
          name={optionName(SORTS, filter.sort)}
          look={LOOK}
        />
      </View>
      <View style={styles.body}>
        <View style={styles.band} />
        <PagedList
          key={JSON.stringify(filter)}
          list={list}
          keyOf={({ id }) => id}
          renderItem={({ item }) => (
            <DocItem
              data={item}
              onPress={() => newRouteTo(addressTo('docdetail', { id: item.id }))}
            />
          )}
          empty={<EmptyView title="暂无相关文档" />}
          failureTop={120}
          onEndReachedThreshold={0.5}
        />
        <DropDownMenu menu={menu} translateY={0}>
          {tabs.current === 0 ? (
            <ChipGrid
              options={types}
              ids={filter.doc_type}
              anyName="全部"
              onConfirm={(doc_type) => choose({ doc_type })}
              onUntouched={menu.close}
            />
          ) : (
            SORTS.map((sort) => (
              <SelectItem
                key={sort.id}
                data={sort}
                keyword="id"
                selectId={filter.sort}
                onPress={() => choose({ sort: sort.id })}
              />
            ))
          )}
        </DropDownMenu>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 40 },
  body: { flex: 1, overflow: 'hidden' },
  band: { height: 8, backgroundColor: colors.page },
});
