/*
 * Describes the filters of the lists as data. Each filter pairs a label function, which reads the
 * query, with a panel function, which renders from what the host gives and from the option tables.
 * Where a panel reports its choice in another form, the filter turns it into query fields, and the
 * label reads those fields back once the host has merged them. Objects keyed by title gather the
 * filters into bars, which become arrays, so that a tab number finds both the title and the panel.
 */
import type { ReactNode } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { isBritish } from '#/api/regions';
import type { Counting } from '../count/useQueryCount';
import { OptionArticleOrder, sortList } from '../listFilterTables';
import type { OptionTables } from '../optionTables';
import { ColumnSelect } from '../panels/articles/ColumnSelect';
import { SelectCaseBg } from '../panels/cases/SelectCaseBg';
import { SelectCaseMore } from '../panels/cases/SelectCaseMore';
import { SelectCaseMoreV2 } from '../panels/cases/SelectCaseMoreV2';
import { SelectClassV2 } from '../panels/majors/SelectClassV2';
import { SelectEmployment } from '../panels/majors/SelectEmployment';
import { SelectMajorMore } from '../panels/majors/SelectMajorMore';
import { AreaRankSelect } from '../panels/region/AreaRankSelect';
import { AreaSelect } from '../panels/region/AreaSelect';
import { SelectRankV2 } from '../panels/region/SelectRankV2';
import { SmartSortSelect } from '../panels/region/SmartSortSelect';
import { SelectItem } from '../SelectItem';
import type { ListFilterQuery, PanelMemory } from '../types';

/** What every panel is given. `onConfirm` takes the fields as the query keeps them. */
type Given = Counting & {
  previous: PanelMemory;
  onConfirm: (result: ListFilterQuery) => void;
};

type Filter = {
  /** What is chosen, as its title reads it. */
  label: (query: ListFilterQuery) => unknown;
  panel: (given: Given, tables: OptionTables) => ReactNode;
};

/**
 * Picks out the two rank fields so that they can be spread as props without the rest of the query.
 */
const rankOf = ({ rank_type, rank_params }: ListFilterQuery) => ({ rank_type, rank_params });

/**
 * The id and the name must be confirmed together: the panel marks its selection by `area_id`,
 * while the title reads only `area_name`.
 */
const area: Filter = {
  label: ({ area_name }) => area_name,
  panel: (given, { options }) => (
    <AreaSelect
      {...given}
      areaList={options}
      selectIds={given.query.area_id}
      onConfirm={(area_id, area_name) => given.onConfirm({ area_id, area_name })}
    />
  ),
};

const schoolArea: Filter = {
  ...area,
  // An id that `isBritish` accepts reads 英国 whatever `area_name` holds. The panel is still that of
  // `area`.
  label: ({ area_id, area_name }) => (isBritish(area_id) ? '英国' : area_name),
};

const rank: Filter = {
  label: ({ rankName }) => rankName,
  // The panel's `name` is stored as `rankName`, and its other fields go in as they come. This
  // `onConfirm` has to stand after the spread of `given`, or the host's own callback would replace
  // it and the title would find no `rankName`.
  panel: (given) => (
    <SelectRankV2
      {...given}
      {...rankOf(given.query)}
      country={given.query.area_id}
      onConfirm={({ name, ...choice }) => given.onConfirm({ ...choice, rankName: name })}
    />
  ),
};

/** @param field keeps the label */
const areaAndRank = (field: string): Filter => ({
  label: (query) => query[field],
  // The label field is written last, so it wins over a field of the same name in the result. With
  // 'area_name', a result whose `area_rank_name` is X gives a query in which both `area_name` and
  // `area_rank_name` are X.
  panel: (given, { options }) => (
    <AreaRankSelect
      {...given}
      {...rankOf(given.query)}
      areaList={options}
      selectIds={given.query.area_id}
      left_id={given.query.left_id}
      onConfirm={(result) => given.onConfirm({ ...result, [field]: result.area_rank_name })}
    />
  ),
});

const classes: Filter = {
  label: ({ cate_name }) => cate_name,
  // `onConfirm` passes through with `given`, so this panel must itself report fields under the
  // names that the query uses, `cate_name` among them for the title.
  panel: (given, { majorList }) => (
    <SelectClassV2
      {...given}
      majorList={majorList}
      major_first_cate={given.query.major_first_cate}
      major_cate_ids={given.query.major_cate_ids}
    />
  ),
};

const jobs: Filter = {
  label: ({ employment_name }) => employment_name,
  panel: (given, { positionPubtypes }) => (
    <SelectEmployment
      {...given}
      list={positionPubtypes}
      position_subtypes={given.query.position_subtypes}
    />
  ),
};

const sort: Filter = {
  label: ({ recommend_name }) => recommend_name,
  panel: ({ query, onConfirm }) => (
    <SmartSortSelect
      list={sortList}
      list_sort={query.list_sort}
      onConfirm={(list_sort, recommend_name) => onConfirm({ list_sort, recommend_name })}
    />
  ),
};

const majorMore: Filter = {
  label: ({ moreName }) => moreName,
  panel: (given) => <SelectMajorMore {...given} />,
};

const background: Filter = {
  label: ({ bgName }) => bgName,
  panel: (given) => <SelectCaseBg {...given} />,
};

const caseMore = (More: typeof SelectCaseMore): Filter => ({
  label: ({ moreName }) => moreName,
  panel: (given, { caseMoreOption }) => <More {...given} list={caseMoreOption} />,
});

const column: Filter = {
  label: ({ info_name }) => info_name,
  // A query without `info_id` gives -1, the id that `ColumnSelect` uses for 不限. An id kept as
  // text, such as '3', becomes 3.
  panel: ({ query, onConfirm }, { OptionInfo }) => (
    <ColumnSelect
      columns={OptionInfo}
      selectId={Number(query.info_id ?? -1)}
      onConfirm={(info_id, info_name) => onConfirm({ info_id, info_name })}
    />
  ),
};

const articleOrder: Filter = {
  label: ({ info_sort_name }) => info_sort_name,
  // The ids of the orders are text, '1' and '2', but enter the query as the numbers 1 and 2. The
  // cast on `selectId` only satisfies the type checker and converts nothing.
  panel: ({ query, onConfirm }) =>
    OptionArticleOrder.map((order) => (
      <SelectItem
        key={order.id}
        data={order}
        keyword="id"
        selectId={query.info_sort_id as Id}
        onPress={() => onConfirm({ info_sort_id: Number(order.id), info_sort_name: order.name })}
      />
    )),
};

/**
 * One object serves three bars. The bar of cases makes its own, because its title reads
 * `area_name`.
 */
const regionsAndRank = areaAndRank('area_rank_name');

// The bars of search results, collections and topics, each title with its filter …
const TabUnivV2 = { 地区: schoolArea, 排名: rank };
const TabMajorV2 = { 地区: area, 类别: classes, 排名: rank, 更多: majorMore };
const TabCaseV2 = {
  地区: area,
  专业类别: classes,
  本科背景: background,
  更多: caseMore(SelectCaseMore),
};
const TabInfoV2 = { 资讯栏目: column, 排序: articleOrder };
// … and those of the tab 院校.
const TabUnivV2B = { '地区/排名': regionsAndRank, 排序: sort };
const TabMajorV2B = {
  '地区/排名': regionsAndRank,
  类别: classes,
  排序: sort,
  更多: majorMore,
};
/**
 * 就业 takes tab 2 here, which moves 排序 from 2 to 3 and 更多 from 3 to 4 compared with `TabMajorV2B`.
 * Code that refers to a tab by number has to know which of the two bars is shown.
 */
const TabMajorV2B1 = {
  '地区/排名': regionsAndRank,
  类别: classes,
  就业: jobs,
  排序: sort,
  更多: majorMore,
};
const TabCaseV3 = {
  '地区/排名': areaAndRank('area_name'),
  类别: classes,
  背景: background,
  更多: caseMore(SelectCaseMoreV2),
};

/**
 * The order of the keys becomes the tab numbers, so moving a line in a bar moves its tab. Titles
 * must not look like whole numbers, since JavaScript lists such keys first. The spread makes a
 * copy, which leaves filters shared between bars untouched.
 */
const filters = (typeName: string, bar: Record<string, Filter>) =>
  Object.entries(bar).map(([title, filter]) => ({ ...filter, title, typeName }));

const BARS = {
  univ: filters('学校', TabUnivV2),
  major: filters('专业', TabMajorV2),
  case: filters('案例', TabCaseV2),
  info: filters('资讯', TabInfoV2),
  univB: filters('学校', TabUnivV2B),
  majorB: filters('专业', TabMajorV2B),
  majorB1: filters('专业', TabMajorV2B1),
  caseB: filters('案例', TabCaseV3),
};

export type FilterKind = keyof typeof BARS;

/**
 * Returns the stored array itself, not a copy, so callers must not sort or change it.
 */
export const filtersOf = (kind: FilterKind) => BARS[kind];

/** One title of a bar: its text, the word for what is listed, its label and its panel. */
export const panelFor = (kind: FilterKind, tab: number) => BARS[kind][tab];
