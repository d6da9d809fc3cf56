/*
 * Lists programmes under one of two filter bars and switches between them with a button. The
 * option tables are loaded here, above the list, and handed to the panels, so they outlive a
 * switch. FilteredList owns the query: the panels read their current choice from it and confirm
 * back into it, some directly and some through a small adapter that names the fields.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import { classGroups } from '#/filters/classGroups';
import { inYuan } from '#/filters/count/inYuan';
import { TabMajorV2, TabMajorV2B1 } from '#/filters/listFilterTables';
import { SelectClassV2 } from '#/filters/panels/majors/SelectClassV2';
import { SelectEmployment } from '#/filters/panels/majors/SelectEmployment';
import { SelectMajorMore } from '#/filters/panels/majors/SelectMajorMore';
import { AreaRankSelect } from '#/filters/panels/region/AreaRankSelect';
import { AreaSelect } from '#/filters/panels/region/AreaSelect';
import { SelectRankV2 } from '#/filters/panels/region/SelectRankV2';
import { SmartSortSelect } from '#/filters/panels/region/SmartSortSelect';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';
import { type Filter, FilteredList, useOptions } from './parts/FilteredList';

type Programme = { id: number; univ_name: string; major_cname: string };

const typeName = '专业';
/**
 * The first key is also the fallback of the sort panel, and its name is the list's defaultName, so
 * an untouched sort counts as no choice.
 */
const SORTS = [
  { key: 1, name: '智能排序' },
  { key: 2, name: '排名优先' },
  { key: 3, name: '热门优先' },
];

/** Programmes under both of their filter bars. */
export function Sample() {
  // The loaders are passed as they are, not wrapped in arrows, because useOptions loads again when
  // the function changes.
  const areaList = useOptions(appConfig.options);
  const majorList = classGroups(useOptions(appConfig.categoryClass));
  const jobs = useOptions(appConfig.positionPubtypes);
  const [isB, setB] = useState(false);

  // Used by both bars. Its panel confirms straight into the query, so the host's onConfirm is
  // passed on unchanged.
  const classes: Filter = {
    label: 'cate_name',
    panel: (host) => (
      <SelectClassV2
        {...host}
        majorList={majorList}
        major_first_cate={host.query.major_first_cate}
        major_cate_ids={host.query.major_cate_ids}
      />
    ),
  };
  const more: Filter = { label: 'moreName', panel: (host) => <SelectMajorMore {...host} /> };
  // The order has to match TabMajorV2, since titles and panels are paired by index.
  const apart: Filter[] = [
    {
      label: 'area_name',
      // The panel answers with two arguments, the query wants named fields. Writing area_name
      // matters as much as area_id: it is this filter's label, and so what the title shows.
      panel: ({ onConfirm, ...host }) => (
        <AreaSelect
          {...host}
          areaList={areaList}
          selectIds={host.query.area_id}
          onConfirm={(area_id, area_name) => onConfirm({ area_id, area_name })}
        />
      ),
    },
    classes,
    {
      label: 'rankName',
      // Renames the panel's name to rankName, the field the title reads, and keeps the rest as it
      // came. The area chosen in the first panel is handed in as the country.
      panel: ({ onConfirm, ...host }) => (
        <SelectRankV2
          {...host}
          rank_type={host.query.rank_type}
          rank_params={host.query.rank_params}
          country={host.query.area_id}
          onConfirm={({ name, ...rank }) => onConfirm({ ...rank, rankName: name })}
        />
      ),
    },
    more,
  ];
  // Goes with TabMajorV2B1, again by index. Area and rank are one panel here, which reads the
  // fields of both.
  const together: Filter[] = [
    {
      label: 'area_rank_name',
      panel: (host) => (
        <AreaRankSelect
          {...host}
          typeName={typeName}
          areaList={areaList}
          selectIds={host.query.area_id}
          left_id={host.query.left_id}
          rank_type={host.query.rank_type}
          rank_params={host.query.rank_params}
        />
      ),
    },
    classes,
    {
      label: 'employment_name',
      panel: (host) => (
        <SelectEmployment {...host} list={jobs} position_subtypes={host.query.position_subtypes} />
      ),
    },
    {
      label: 'sortName',
      // Before a choice there is no list_sort, so 1 marks the first of the sorts. That fallback is
      // only shown, not written to the query.
      panel: ({ query, onConfirm }) => (
        <SmartSortSelect
          list_sort={query.list_sort ?? 1}
          list={SORTS}
          onConfirm={(list_sort, sortName) => onConfirm({ list_sort, sortName })}
        />
      ),
    },
    more,
  ];
  // The key changes with the bar, so the list is mounted anew: query, panel memory and open title
  // start empty, and no choice of one bar leaks into the other. In load, what inYuan returns is
  // spread last and replaces fields of the same name.
  return (
    <View style={styles.page}>
      <FilteredList<Programme>
        key={String(isB)}
        title={typeName}
        tabs={isB ? TabMajorV2B1 : TabMajorV2}
        filters={isB ? together : apart}
        defaultName="智能排序"
        load={(fields) => api.getMajorListV3({ ...fields, ...inYuan(fields) })}
        keyOf={({ id }) => id}
        row={({ univ_name, major_cname }) => (
          <Text style={styles.row}>{`${univ_name} ${major_cname}`}</Text>
        )}
      />
      <Button label="另一种筛选栏" onPress={() => setB(!isB)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { paddingHorizontal: 20, lineHeight: 44 },
});
