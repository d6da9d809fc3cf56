/*
 * Hosts filter panels over a paged list and keeps the one query they share. A tap on a title
 * decides which panel is open; a confirmed result is merged into the query, and the fields that
 * come of it are what the list is loaded with. The bar's own state lives in the same object but is
 * taken off before loading. A second helper loads option tables for the panels that need them.
 */
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiResponse, Fields } from '#/api/types';
import { takeResult } from '#/filters/takeResult';
import { tapTitle } from '#/filters/tapTitle';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import type { FilterTab, ListFilterQuery, PanelMemory } from '#/filters/types';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { PagedList } from '#/ui/lists/PagedList';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';

/** What every panel is given. */
export type PanelHost = {
  /**
   * The whole query, with the choices of the other panels too, so one panel can depend on what
   * another has set.
   */
  query: ListFilterQuery;
  count: number;
  previous: PanelMemory;
  onConfirm: (result: ListFilterQuery) => void;
};

/** A title of the bar: the field with its label, and its panel. */
export type Filter = { label: string; panel: (host: PanelHost) => ReactNode };

/**
 * Tabs and filters are paired by position: the title at index 1 opens the panel at index 1 and
 * shows that filter's field. Both lists must keep the same order.
 */
type Props<Row> = {
  title: string;
  tabs: readonly FilterTab[];
  filters: readonly Filter[];
  /** Choices that count as none. */
  defaultName?: string;
  load: (fields: Fields) => Promise<ApiResponse<ServerPage<Row>>>;
  keyOf: (row: Row) => number | string;
  row: (row: Row) => ReactElement;
};

/**
 * Also the first query: no fields chosen, the first title current and the panel shut.
 */
const CLOSED = { currentTab: 0, show: false };

/** A list under a filter bar, as the real ones host their panels. */
export function FilteredList<Row>({
  title,
  tabs,
  filters,
  defaultName,
  load,
  keyOf,
  row,
}: Props<Row>) {
  const [query, setQuery] = useState<ListFilterQuery & typeof CLOSED>(CLOSED);
  // Has no setter, so the panels are handed the same object for as long as this list is mounted,
  // also after one of them is unmounted by a change of title.
  const [previous] = useState<PanelMemory>({});
  // The updater works on the newest query. Spreading the query of an older render here could undo
  // a choice confirmed just before.
  const menu = useDropDown(() => setQuery((before) => ({ ...before, show: false })));
  // Opening a title must not count as a new filter. A query of area_id 3, currentTab 1 and show
  // true leaves just area_id 3 for the list.
  const { show, currentTab, ...fields } = query;
  const list = usePagedList(fields, (page) => load({ ...fields, page }));

  // The next state of the bar comes from tapTitle, and its show, not wantOpen, decides whether the
  // menu opens or closes. So the titles and the menu follow the same answer.
  const press = (wantOpen: boolean, index: number) => {
    const bar = tapTitle(query, wantOpen, index);
    setQuery({ ...query, ...bar });
    if (bar.show) menu.show();
    else menu.close();
  };
  const onConfirm = (result: ListFilterQuery) => {
    setQuery(takeResult(query, result));
    menu.close();
  };

  return (
    <Page title={title}>
      <View style={styles.body}>
        <View style={styles.bar}>
          {tabs.map(({ id, name, style }, index) => (
            <AnimatedDropDown
              key={id}
              type={2}
              title={name}
              name={String(query[filters[index]?.label ?? ''] ?? '')}
              defaultName={defaultName}
              index={index}
              curTab={currentTab}
              show={show}
              style={style}
              onPress={press}
            />
          ))}
        </View>
        <Text aria-label="总数" style={styles.total}>{`共${list.total}个`}</Text>
        <PagedList
          list={list}
          keyOf={keyOf}
          renderItem={({ item }) => row(item)}
          scrollEnabled={!show}
        />
        <DropDownMenu menu={menu} translateY={46} startY={0} maskStyle={styles.mask}>
          {/* Another title brings a new panel, also where both are of one kind. */}
          <View key={currentTab}>
            {filters[currentTab]?.panel({ query, count: list.total, previous, onConfirm })}
          </View>
        </DropDownMenu>
      </View>
    </Page>
  );
}

/** A table of the app's configuration, empty until it is there. */
export function useOptions<Row>(load: () => Promise<ApiResponse<Row[]>>): Row[] {
  // The empty array lets callers map over the rows before the table has arrived.
  const [rows, setRows] = useState<Row[]>([]);
  // Runs again when load is another function, so callers must pass a stable one. An arrow written
  // inline would be new at each render, and each answer would set off the next request.
  useEffect(() => {
    void load().then(({ data }) => setRows(data));
  }, [load]);
  return rows;
}

/**
 * The bar's height, the mask's top and the menu's translateY are the same 46 and have to change
 * together.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  bar: {
    zIndex: 10,
    height: 46,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 20,
    backgroundColor: 'white',
  },
  total: { paddingHorizontal: 20, paddingVertical: 6, fontSize: 12 },
  mask: { top: 46 },
});
