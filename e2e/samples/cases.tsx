/*
 * Shows a list of admission cases whose filter bar can be switched between two designs. Options
 * from useOptions go into four filters, each pairing a label key with a function that draws its
 * panel from the host props FilteredList supplies. Panels read the current choice from host.query
 * and report a new one through onConfirm. isB decides which tabs, region filter and "more" panel
 * are in use.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { appConfig } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import type { CaseRecord } from '#/cards/records';
import { toast } from '#/core/toast';
import { classGroups } from '#/filters/classGroups';
import { MapCaseMore, TabCaseV2, TabCaseV3 } from '#/filters/listFilterTables';
import { SelectCaseBg } from '#/filters/panels/cases/SelectCaseBg';
import { SelectCaseMore } from '#/filters/panels/cases/SelectCaseMore';
import { SelectCaseMoreV2 } from '#/filters/panels/cases/SelectCaseMoreV2';
import { SelectClassV2 } from '#/filters/panels/majors/SelectClassV2';
import { AreaRankSelect } from '#/filters/panels/region/AreaRankSelect';
import { AreaSelect } from '#/filters/panels/region/AreaSelect';
import { Button } from './parts/Button';
import { type Filter, FilteredList, useOptions } from './parts/FilteredList';

const typeName = '案例';

/** Admission cases under both of their filter bars. */
export function Sample() {
  const areaList = useOptions(appConfig.options);
  const caseFilter = useOptions(appConfig.caseFilter);
  const majorList = classGroups(useOptions(appConfig.categoryClass));
  // When caseFilter is empty, the panel gets the entries of MapCaseMore instead of an empty list.
  const list = caseFilter.length > 0 ? caseFilter : MapCaseMore;
  const [isB, setB] = useState(false);

  const areas: Filter = {
    label: 'area_name',
    // AreaSelect confirms with two arguments, whereas the host expects one object of query fields.
    // So onConfirm is taken out of the host props and wrapped; the other panels get the host's own
    // through the spread.
    panel: ({ onConfirm, ...host }) => (
      <AreaSelect
        {...host}
        typeName={typeName}
        areaList={areaList}
        selectIds={host.query.area_id}
        onConfirm={(area_id, area_name) => onConfirm({ area_id, area_name })}
      />
    ),
  };
  const areasAndRank: Filter = {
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
  };
  const classes: Filter = {
    label: 'cate_name',
    panel: (host) => (
      <SelectClassV2
        {...host}
        typeName={typeName}
        majorList={majorList}
        major_first_cate={host.query.major_first_cate}
        major_cate_ids={host.query.major_cate_ids}
      />
    ),
  };
  const background: Filter = {
    label: 'bgName',
    panel: (host) => <SelectCaseBg {...host} typeName={typeName} />,
  };
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not a variable.
  const More = isB ? SelectCaseMoreV2 : SelectCaseMore;
  const more: Filter = {
    label: 'moreName',
    panel: (host) => <More {...host} typeName={typeName} list={list} />,
  };
  // The key changes with isB, so a switch mounts a new FilteredList and drops the state of the old
  // one. Choices made in one bar therefore don't reach the panels of the other.
  return (
    <View style={{ flex: 1 }}>
      <FilteredList<CaseRecord>
        key={String(isB)}
        title="案例"
        tabs={isB ? TabCaseV3 : TabCaseV2}
        filters={[isB ? areasAndRank : areas, classes, background, more]}
        load={api.getCaseListV3}
        keyOf={({ id_news }) => id_news}
        row={(data) => <CaseItemV2 data={data} onPress={(id) => toast.info(`${id}`)} />}
      />
      <Button label="另一种筛选栏" onPress={() => setB(!isB)} />
    </View>
  );
}
