/*
 * Lists universities under one of two filter bars, with a button to change between them. The areas
 * are loaded once at this level and given to the region panels, while FilteredList holds the query
 * and asks for the pages. The panels either confirm into the query directly or pass through an
 * adapter that turns their answer into query fields. Pressing a card only shows its id.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { appConfig } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import type { UnivListRow } from '#/cards/records';
import { UnivItemV2 } from '#/cards/schools/UnivItemV2';
import { toast } from '#/core/toast';
import { TabUnivV2, TabUnivV2B } from '#/filters/listFilterTables';
import { AreaRankSelect } from '#/filters/panels/region/AreaRankSelect';
import { AreaSelect } from '#/filters/panels/region/AreaSelect';
import { SelectRankV2 } from '#/filters/panels/region/SelectRankV2';
import { SmartSortSelect } from '#/filters/panels/region/SmartSortSelect';
import { Button } from './parts/Button';
import { type Filter, FilteredList, useOptions } from './parts/FilteredList';

const typeName = '学校';
/**
 * Key 1 is what the sort panel falls back to, and its name equals the defaultName below, so both
 * have to change together.
 */
const SORTS = [
  { key: 1, name: '智能排序' },
  { key: 2, name: '排名优先' },
  { key: 3, name: '热门优先' },
];

/** Universities under both of their filter bars. */
export function Sample() {
  const areaList = useOptions(appConfig.options);
  const [isB, setB] = useState(false);

  // Matched by index with the titles of TabUnivV2.
  const apart: Filter[] = [
    {
      label: 'area_name',
      // Turns the panel's two arguments into query fields. The title shows area_name, so leaving
      // it out would filter the list without showing the choice in the bar.
      panel: ({ onConfirm, ...host }) => (
        <AreaSelect
          {...host}
          typeName={typeName}
          areaList={areaList}
          selectIds={host.query.area_id}
          onConfirm={(area_id, area_name) => onConfirm({ area_id, area_name })}
        />
      ),
    },
    {
      label: 'rankName',
      // The chosen area is passed on as country, so this panel depends on the one before it. Its
      // name is stored as rankName, the field this title reads.
      panel: ({ onConfirm, ...host }) => (
        <SelectRankV2
          {...host}
          typeName={typeName}
          rank_type={host.query.rank_type}
          rank_params={host.query.rank_params}
          country={host.query.area_id}
          onConfirm={({ name, ...rank }) => onConfirm({ ...rank, rankName: name })}
        />
      ),
    },
  ];
  // Matched by index with TabUnivV2B. The first panel covers area and rank in one and confirms
  // unchanged, so its result must already carry the query's field names, area_rank_name among them
  // for the title.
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
    {
      label: 'sortName',
      // Takes only the query and onConfirm from the host. Until something is chosen, 1 is shown as
      // current but not sent with the request.
      panel: ({ query, onConfirm }) => (
        <SmartSortSelect
          list_sort={query.list_sort ?? 1}
          list={SORTS}
          onConfirm={(list_sort, sortName) => onConfirm({ list_sort, sortName })}
        />
      ),
    },
  ];
  // A new key mounts the list afresh, so the choices of one bar are dropped and not sent under the
  // other, while areaList is kept. The loader is passed without a wrapper, as the fields need no
  // change before the request.
  return (
    <View style={{ flex: 1 }}>
      <FilteredList<UnivListRow>
        key={String(isB)}
        title="学校"
        tabs={isB ? TabUnivV2B : TabUnivV2}
        filters={isB ? together : apart}
        defaultName="智能排序"
        load={api.getUnivListV3}
        keyOf={({ id }) => id}
        row={(data) => (
          <UnivItemV2 data={data} univType="b" onPress={(id) => toast.info(`${id}`)} />
        )}
      />
      <Button label="另一种筛选栏" onPress={() => setB(!isB)} />
    </View>
  );
}
