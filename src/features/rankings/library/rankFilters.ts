import type { Id } from '#/api/catalogue/Id';
import type { Dimension, RankFilterOption, RankFilterTree } from '../records';

/** The categories, in the order of their tabs. */
export const filterDatas = [
  { id: 1208, name: '综合排名' },
  { id: 1209, name: '专业排名' },
  { id: 1210, name: '其他排名' },
] as const;

export type CategoryId = (typeof filterDatas)[number]['id'];

export const ANY: RankFilterOption = { label: '不限', value: 0 };

/** A value of 0 is no choice. */
export type RankFilterValues = {
  /** What the panel edits. */
  currentTab: Dimension;
  yearValue: Id;
  yearName: string;
  brandValue: Id;
  brandName: string;
  /** What was chosen first: the other dimension depends on it. */
  startSelectType?: Dimension;
};

export type FilterPatch = Partial<Omit<RankFilterValues, 'startSelectType'>>;

export const createFilterValues = (): RankFilterValues => ({
  currentTab: 'year',
  yearValue: 0,
  yearName: '',
  brandValue: 0,
  brandName: '',
});

const choice = (dimension: Dimension, value: Id, name: string): FilterPatch =>
  dimension === 'year'
    ? { yearValue: value, yearName: name }
    : { brandValue: value, brandName: name };

/** What a tap on an option changes. The chosen one is taken back. */
export function patchOf(values: RankFilterValues, option: RankFilterOption): FilterPatch {
  const { currentTab } = values;
  const { value, label } = option.value === values[`${currentTab}Value`] ? ANY : option;
  return choice(currentTab, value, label === ANY.label ? '' : label);
}

/** A new first choice clears the second; without the first there is none at all. */
export function applyPatch(values: RankFilterValues, patch: FilterPatch): RankFilterValues {
  const first = values.startSelectType;
  const next = { ...values, ...patch };
  if (first && patch[`${first}Value`] !== undefined) {
    Object.assign(next, choice(first === 'year' ? 'brand' : 'year', 0, ''));
    if (!patch[`${first}Value`]) next.startSelectType = undefined;
  }
  if (patch.brandValue && !values.yearValue) next.startSelectType = 'brand';
  if (patch.yearValue && !values.brandValue) next.startSelectType = 'year';
  return next;
}

/** All options for the first choice, and for the second those that go with the first. */
export function getFilterOptions(
  tree: RankFilterTree | null | undefined,
  values: RankFilterValues,
): RankFilterOption[] {
  if (!tree) return [];
  const { currentTab, startSelectType: first = currentTab } = values;
  const options = tree[first]?.children ?? [];
  if (first === currentTab) return [ANY, ...options];
  return options.find(({ value }) => value === values[`${first}Value`])?.children ?? [];
}

export const buildRanksV2ListParams = (
  cate_id: number,
  year: Id | null | undefined,
  brand: Id | null | undefined,
  page: number,
) => ({ cate_id, year: Number(year) || '', brand_id: Number(brand) || '', page, page_size: 20 });
