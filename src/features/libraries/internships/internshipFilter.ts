/*
 * Holds the filter of the internship list and turns it into what the request sends and what the
 * filter bar reads. The choice of majors is kept apart as a `MajorMenuState`; `subCateOf` reduces
 * it to the ids for `subCate`, and `majorLabel` puts it into words. All functions here are pure,
 * so the same filter gives the same request and labels.
 */
import type { Id } from '#/api/catalogue/Id';
import { idsIn } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import { tickLabel } from '#/filters/panels/ticks/ticks';
import type { InternshipOptions } from './records';

/** Several ids are joined by ",". */
export type InternshipFilter = {
  /**
   * '' means no restriction.
   */
  companyType: string;
  internshipArea: string;
  gradeLevel: Id | null;
  subCate: string;
  /**
   * Sent as `internship_type`; 1 or `BY_MAIL`.
   */
  deliveryType: number;
  keyword: string;
};

/** What was confirmed in the panel of majors: a category (null for all), its ticks and its scroll offset. */
export type MajorMenuState = { index: number | null; ids: string; offset: number };

export const BY_MAIL = 2;

export const DELIVERY_WAYS = [
  { id: 1, name: '网申投递' },
  { id: BY_MAIL, name: '邮箱投递' },
];

export const NO_FILTER: InternshipFilter = {
  companyType: '',
  internshipArea: '',
  gradeLevel: null,
  subCate: '',
  deliveryType: 1,
  keyword: '',
};

export const NO_MAJOR: MajorMenuState = { index: null, ids: '', offset: 0 };

/**
 * undefined, null, '', 0 and '0' give 1; all else gives `BY_MAIL`, even '1'.
 */
export const deliveryTypeOf = (type?: Id | null) => (!type || type === '0' ? 1 : BY_MAIL);

/** In the order that the request's sign needs. */
export const listFields = (filter: InternshipFilter, page: number) => ({
  company_type: filter.companyType,
  internship_area: filter.internshipArea,
  internship_type: filter.deliveryType,
  keyword: filter.keyword,
  page,
  page_size: 20,
  session: filter.gradeLevel,
  sub_cate: filter.subCate,
});

/**
 * A category without children stays as an empty group, so an index still points at the same place
 * in `major_cate`.
 */
export const majorGroups = ({ major_cate }: InternshipOptions) =>
  (major_cate ?? []).map(({ name, children }) => ({ name, child: children ?? [] }));

const groupOf = (options: InternshipOptions, { index }: MajorMenuState) =>
  index === null ? undefined : majorGroups(options)[index];

/** A category without ticks stands for all its majors. */
export const subCateOf = (options: InternshipOptions, choice: MajorMenuState) =>
  choice.ids || (groupOf(options, choice)?.child ?? []).map(({ id }) => id).join(',');

function majorLabel(options: InternshipOptions, choice: MajorMenuState) {
  const category = groupOf(options, choice)?.name;
  if (idsIn(choice.ids).length === 0) return category ?? '';
  // The ticks are looked up in all categories, since `index` may be null: ticks '12' under no
  // category still read 计算机, while '1,2' under 商科 read 商科(2).
  const majors = majorGroups(options).flatMap(({ child }) => child);
  return tickLabel(category ?? '不限', majors, choice.ids);
}

export const labelsOf = (
  options: InternshipOptions,
  filter: InternshipFilter,
  major: MajorMenuState,
) => ({
  companyType: tickLabel('类型', options.company_type ?? [], filter.companyType),
  area: tickLabel('地点', options.internship_location ?? [], filter.internshipArea),
  grade: optionName(options.grade ?? [], filter.gradeLevel),
  major: majorLabel(options, major),
  way: optionName(DELIVERY_WAYS, filter.deliveryType),
});
