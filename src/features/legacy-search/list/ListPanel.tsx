import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT } from '#/core/device/layout';
import { OptionArticleOrder, OptionCollege, OptionGpa } from '#/filters/listFilterTables';
import { ColumnSelect } from '#/filters/panels/articles/ColumnSelect';
import { ChipGrid, PROVINCES_HEIGHT } from '#/filters/panels/ticks/ChipGrid';
import { SelectRank } from '#/filters/panels/ticks/SelectRank';
import { TickList } from '#/filters/panels/ticks/TickList';
import { TwoColumns } from '#/filters/panels/ticks/TwoColumns';
import { idOf, knownLabel } from '#/filters/panels/ticks/ticks';
import { SelectItem } from '#/filters/SelectItem';
import type { FilterOption } from '#/filters/types';
import type { ResultType } from '../records';
import { areaChoice, type Choice, classChoice, type TickField } from './choices';
import type { ListStore } from './ListStore';

type Panel = (store: ListStore, choose: (choice: Choice) => void, title: string) => ReactNode;

const oneOf = (
  options: readonly FilterOption[],
  chosen: Id | undefined,
  onPress: (id: string, name: string) => void,
) => (
  <ScrollView style={{ maxHeight: HEIGHT * 0.6 }}>
    {options.map((option) => (
      <SelectItem
        key={idOf(option)}
        data={{ key: idOf(option), name: option.name }}
        selectId={chosen}
        onPress={() => onPress(idOf(option), option.name)}
      />
    ))}
  </ScrollView>
);

const area: Panel = ({ options, filters }, choose) =>
  oneOf([{ key: '', name: '不限' }, ...options], filters.area_id, (key, name) =>
    choose(areaChoice(key, name)),
  );

const articleOrder: Panel = ({ filters }, choose) =>
  oneOf(OptionArticleOrder, filters.order, (order, label) => choose({ filters: { order }, label }));

const rank: Panel = ({ optionRank, filters }, choose) => (
  <SelectRank
    rankList={optionRank}
    ids={filters.rank_params}
    index={filters.rankIndex}
    coutry={filters.area_id}
    onConfirm={({ index, key, ids, label }) =>
      choose({
        filters: { rankIndex: index, rank_type: key, rank_params: ids },
        label: label ?? '',
      })
    }
  />
);

const classes: Panel = ({ majorList, filters }, choose) => (
  <TwoColumns
    withAll
    groups={majorList.map(({ name, children }) => ({ name, child: children ?? [] }))}
    index={filters.majorIndex}
    ids={filters.majorString}
    offset={filters.scrollY}
    onConfirm={(choice) => choose(classChoice(majorList, choice))}
  />
);

// The chips go by position: the panel takes the id −1 for 不限, and the home page has a category of that id.
const category: Panel = ({ OptionArticle, filters, toggleType }) => (
  <ColumnSelect
    columns={[{ id: -1, name: '' }, ...OptionArticle.map(({ name }, id) => ({ id, name }))]}
    selectId={OptionArticle.findIndex(({ id }) => id === filters.articleType)}
    onConfirm={toggleType}
  />
);

const ticks =
  (
    field: TickField,
    optionsOf: (store: ListStore) => readonly FilterOption[],
    Ticks: typeof TickList | typeof ChipGrid = TickList,
  ): Panel =>
  (store, choose, title) => {
    const options = optionsOf(store);
    const confirm = (ids: string) =>
      choose({ filters: { [field]: ids }, label: knownLabel(title, options, ids) });
    return <Ticks options={options} ids={store.filters[field]} onConfirm={confirm} />;
  };

const Provinces = (props: ComponentProps<typeof ChipGrid>) => (
  <ChipGrid {...props} height={PROVINCES_HEIGHT} />
);

/** In the order of the titles in `TabList`. */
const PANELS: Record<ResultType, Panel[]> = {
  1: [area, rank, ticks('sub_area_name', (store) => store.optionArea)],
  2: [area, classes, rank],
  3: [area, classes, ticks('bmajortype', () => OptionCollege), ticks('gpa', () => OptionGpa)],
  4: [category, articleOrder],
  5: [classes, ticks('city', (store) => store.options)],
  6: [
    ticks('province_id', (store) => store.areaList, Provinces),
    ticks('college_rank', () => OptionCollege),
  ],
};

/** The panel of the open title. */
export const ListPanel = observer(function ListPanel({ store }: { store: ListStore }) {
  const { scope, tab, currentTab } = store;
  useEffect(store.loadOptions, []);
  const choose = (choice: Choice) => store.choose(currentTab, choice);
  return PANELS[scope.type][currentTab]?.(store, choose, tab[currentTab]?.name ?? '');
});
