import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet, HEIGHT_HEADER } from '#/core/device/layout';
import { withoutNulls } from '#/core/values/withoutNulls';
import { PanelKindContext } from '#/filters/frame/PanelKind';
import { AiMajor } from '#/filters/listFilterTables';
import { SelectClassV2 } from '#/filters/panels/majors/SelectClassV2';
import { SelectMajorMore } from '#/filters/panels/majors/SelectMajorMore';
import { AreaSchoolSelect } from '#/filters/report/AreaSchoolSelect';
import { REPORT } from '#/filters/report/reportKind';
import { SelectSchool } from '#/filters/report/SelectSchool';
import { SortSelect } from '#/filters/report/SortSelect';
import { AnimatedDropDown } from '#/filters/titles/boxed/AnimatedDropDown';
import type { PanelMemory } from '#/filters/types';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import type { Result } from './useResult';

const SORTS = [
  { id: 1, name: '排名升序', icon: 'shengxu' },
  { id: 2, name: '排名降序', icon: 'jiangxu' },
  { id: 3, name: '成功率升序', icon: 'rate_shengxu' },
  { id: 4, name: '成功率降序', icon: 'rate_jiangxu' },
] as const;

/** The lower edge of the filter bar. */
const PANEL_TOP = HEIGHT_HEADER + adaptW(109);

export const ResultFilterBar = observer(function ResultFilterBar({ result }: { result: Result }) {
  const { isLayoutB, store } = result;
  const { show, currentTab, areaName, schoolName, majorName, moreName, orderName } =
    store.majorQuery;
  const labels = [isLayoutB ? areaName : schoolName, majorName, moreName, orderName];
  return (
    <View style={styles.bar}>
      {AiMajor.map(({ id, name }) => {
        const title = isLayoutB && id === 0 ? '地区/学校' : name;
        return (
          <AnimatedDropDown
            key={id}
            index={id}
            title={title}
            name={labels[id]}
            show={show}
            curTab={currentTab}
            style={id < 3 ? styles.share : undefined}
            onPress={(wantOpen, index) => result.onTitle(title, wantOpen, index)}
          />
        );
      })}
    </View>
  );
});

type MenuProps = { result: Result; evalId?: string };

export const ResultFilterMenu = observer(function ResultFilterMenu({ result, evalId }: MenuProps) {
  const { store, list, report } = result;
  const [previous] = useState<PanelMemory>({});
  const menu = { isShown: store.majorQuery.show, close: () => store.setMajorShow(false) };
  // A panel takes its choices and its count when it mounts.
  const key = [store.activeCate, store.activeTab, list.total, Boolean(report)].join();
  return (
    <DropDownMenu menu={menu} translateY={PANEL_TOP} startY={PANEL_TOP} maskStyle={MASK}>
      <PanelKindContext value={REPORT}>
        <Panel key={key} result={result} evalId={evalId} previous={previous} />
      </PanelKindContext>
    </DropDownMenu>
  );
});

const Panel = observer(function Panel({
  result: { store, list, report, isLayoutB, onFiltered },
  evalId = '',
  previous,
}: MenuProps & { previous: PanelMemory }) {
  const { majorQuery } = store;
  const { all_univ = [], all_areas = [], all_class = [] } = withoutNulls(report?.aggregate_data);
  const counted = {
    count: list.total,
    typeName: store.activeTab === 1 ? '学校' : '专业',
    query: { ...majorQuery, level: store.activeCate, eval_id: evalId },
  };
  const schools = all_univ.map((school) => ({
    univ_col_id: school.id,
    univ_name: school.univ_name ?? '',
    logo: school.univ_logo,
    qs_sort: school.qs_rank,
    count: Number(school.major_num),
    area_id: school.area_id ?? school.country_id ?? '',
  }));

  switch (majorQuery.currentTab) {
    case 0:
      return isLayoutB ? (
        <AreaSchoolSelect
          {...counted}
          previous={previous}
          schoolIds={majorQuery.univ_col_ids}
          areaList={all_areas}
          schoolList={schools}
          onConfirm={(ids, label) => {
            store.setAreaSchool(ids, label);
            onFiltered('筛选地区');
          }}
        />
      ) : (
        <SelectSchool
          {...counted}
          ids={majorQuery.univ_col_ids}
          list={schools}
          onClick={(ids, label) => {
            store.setSchool(ids, label === '不限' ? '' : label);
            onFiltered('筛选所属学校');
          }}
        />
      );
    case 1:
      return (
        <SelectClassV2
          {...counted}
          previous={previous}
          majorList={all_class.map((group) => ({ ...group, children: group.children ?? [] }))}
          major_first_cate={majorQuery.major_first_cate}
          major_cate_ids={majorQuery.major_cate_ids}
          onConfirm={(selection) => {
            store.setMajorCate(selection);
            onFiltered('筛选专业类别');
          }}
        />
      );
    case 2:
      return (
        <SelectMajorMore
          {...counted}
          previous={previous}
          onConfirm={(selection) => {
            store.setMajorMore(selection);
            onFiltered('筛选更多筛选');
          }}
        />
      );
    default:
      return (
        <SortSelect
          sort={majorQuery.sort}
          sortList={SORTS}
          onConfirm={(sort, name) => {
            store.setMajorSort(sort, name);
            onFiltered('筛选排序规则');
          }}
        />
      );
  }
});

const MASK = { top: PANEL_TOP };

const styles = createAdaptiveStyleSheet({
  bar: { height: 55, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14 },
  share: { flexGrow: 1 },
});
