/*
 * Builds the mini-program address of a collection from its id and the current filter query.
 */
import type { ListFilterQuery } from '#/filters/types';

/**
 * The order fixes each label's place in tabNames; a missing label leaves its place empty, as in
 * "地区(2),,985,".
 */
const LABELS = ['area_name', 'cate_name', 'bgName', 'moreName'];
const FIELDS = [
  'area_id',
  'tabNames',
  'rank_params',
  'rank_type',
  'major_cate_ids',
  'bmajortype',
  'gpa_news',
  'lang_score_status',
  'lang_total_score_up',
  'lang_total_score_down',
  'current_status',
  'edu_years',
  'year_aply',
  'school_rank',
  'tag_news',
  'id',
];

/** The collection with its filters in the mini-program, which reads the values unescaped. */
export function sharePath(id: string, query: ListFilterQuery): string {
  const tabNames = LABELS.map((label) => query[label] ?? '').join(',');
  // id and tabNames come after the spread, so a query's own values cannot replace them.
  const values: ListFilterQuery = { ...query, tabNames, id };
  const parameters = FIELDS.map((field) => `${field}=${values[field] ?? ''}`);
  return `/subPackage1/pages/casenewcollection/index?${parameters.join('&')}`;
}
