/*
 * Shows the filter panels of a report one at a time, without a filter bar or a list beneath. A
 * button picks the panel by name; confirming merges the result into a shared query, shows the
 * chosen name and closes the panel. The data is real in kind: option tables and one list of
 * universities are loaded and reshaped into the records the panels expect.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import type { UnivListRow } from '#/cards/records';
import { useOptionTables } from '#/filters/optionTables';
import { SelectClass } from '#/filters/panels/majors/SelectClass';
import { AreaSchoolSelect } from '#/filters/report/AreaSchoolSelect';
import { SelectClassV2 } from '#/filters/report/SelectClassV2';
import { SelectMajorMore } from '#/filters/report/SelectMajorMore';
import { SelectSchool } from '#/filters/report/SelectSchool';
import { SortSelect } from '#/filters/report/SortSelect';
import type { ListFilterQuery, PanelMemory } from '#/filters/types';
import { usePagedList } from '#/ui/lists/usePagedList';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

const SORTS = [
  { id: 1, name: '排名升序', icon: 'shengxu' },
  { id: 2, name: '排名降序', icon: 'jiangxu' },
  { id: 3, name: '成功率升序', icon: 'rate_shengxu' },
  { id: 4, name: '成功率降序', icon: 'rate_jiangxu' },
] as const;

/** The panels of a report's result, and the one that forms have. */
export function Sample() {
  const { options, majorList } = useOptionTables();
  // The option rows call their number key, while the panels here look for id.
  const areas = options.map(({ key, name }) => ({ id: key, name }));
  const { items } = usePagedList<UnivListRow>('all', (page) => api.getUnivListV3({ page }));
  // For an id of 12 the remainder by five is 2 and the school's own sort is kept; for 10 it is 0
  // and so is qs_sort. The area is found by comparing country names, so area_id is undefined while
  // the options are loading or when no name matches.
  const schools = items.map((school) => ({
    univ_col_id: school.id,
    univ_name: school.univ_name,
    logo: school.univ_logo,
    // Some schools have no rank.
    qs_sort: Number(school.id) % 5 ? school.sort : 0,
    area_id: areas.find(({ name }) => name === school.country_name)?.id,
  }));

  const [query, setQuery] = useState<ListFilterQuery>({ level: 0, eval_id: 1 });
  // Held above the keyed view that draws the panel, so it outlives the change from one panel to
  // another.
  const [previous] = useState<PanelMemory>({});
  const [open, setOpen] = useState('');
  const [label, setLabel] = useState('');
  // The common end of the panels. Fields not in the result keep their value, and an empty name is
  // shown as 空, so a confirmed empty choice can be told from no confirmation yet.
  const take = (result: ListFilterQuery, name: string) => {
    setQuery({ ...query, ...result });
    setLabel(name || '空');
    setOpen('');
  };
  // The count is a fixed number here, as no list is filtered by the query.
  const host = { query, previous, count: 60, typeName: '专业' };
  const { univ_col_ids } = query;
  // Both school panels read this string and write univ_col_ids, so a choice made in one is the
  // starting choice of the other.
  const ids = String(univ_col_ids ?? '');
  // Shared by the two class panels, which therefore open on the same chosen classes.
  const classes = {
    majorList,
    major_first_cate: query.major_first_cate,
    major_cate_ids: query.major_cate_ids,
  };

  // Functions, not elements, so only the open panel is built, and with the query as it is at that
  // render.
  const panels: Record<string, () => ReactNode> = {
    // typeName stands after the spread so that it replaces the one from host.
    所属学校: () => (
      <SelectSchool
        {...host}
        typeName="学校"
        ids={ids}
        list={schools}
        onClick={(chosen, name) => take({ univ_col_ids: chosen }, name)}
      />
    ),
    '地区/学校': () => (
      <AreaSchoolSelect
        {...host}
        schoolIds={ids}
        areaList={areas}
        schoolList={schools}
        onConfirm={(chosen, name) => take({ univ_col_ids: chosen }, name)}
      />
    ),
    专业类别: () => (
      <SelectClassV2
        {...host}
        {...classes}
        onConfirm={(result) => take(result, result.cate_name)}
      />
    ),
    更多筛选: () => (
      <SelectMajorMore {...host} onConfirm={(result) => take(result, result.moreName)} />
    ),
    排序规则: () => (
      <SortSelect
        sort={String(query.sort ?? '')}
        sortList={SORTS}
        onConfirm={(sort, name) => take({ sort }, name)}
      />
    ),
    // This panel answers with arrays, while the query keeps the ids as one string: 3 and 7 become
    // 3,7. The names are joined for the label only and do not enter the query.
    方向偏好: () => (
      <SelectClass
        {...classes}
        previous={previous}
        onConfirm={({ major_first_cate, major_cate_ids, major_cate_names }) =>
          take(
            { major_first_cate, major_cate_ids: major_cate_ids.join(',') },
            major_cate_names.join('、'),
          )
        }
      />
    ),
  };
  // Pressing the name of the open panel closes it. The key gives each panel a fresh mount, and a
  // name that is not among the panels draws nothing.
  return (
    <Page title="报告筛选">
      <ScrollView style={styles.page}>
        <View style={styles.buttons}>
          {Object.keys(panels).map((name) => (
            <Button key={name} label={name} onPress={() => setOpen(open === name ? '' : name)} />
          ))}
        </View>
        <Text aria-label="已选" style={styles.label}>
          {label}
        </Text>
        <View key={open}>{panels[open]?.()}</View>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  label: { paddingHorizontal: 20, paddingVertical: 6 },
});
