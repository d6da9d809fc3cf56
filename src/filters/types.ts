import type { ViewStyle } from 'react-native';

/** One title of a filter bar. */
export type FilterTab = {
  /** Its place in the bar, from 0. */
  id: number;
  name: string;
  /** What is chosen, on screens that keep it in a copy of their own. */
  currentName?: string;
  /** Its share of the bar. */
  style?: ViewStyle;
};

/** A choice. Its `key` or `id` is what the query holds; both compare as text. */
export type FilterOption = {
  key?: number | string;
  id?: number | string;
  name: string;
  /** The short form for a title. */
  label?: string | null;
  min?: number | null;
  max?: number | null;
  step?: number | null;
};

/** Choices under one heading. The query keeps them in the field `key`. */
export type FilterGroup = {
  key: number | string;
  name: string;
  child: readonly FilterOption[];
};

type RankBand = { key: number; name: string; label: string };

/** A ranking and its bands; `key` is what `rank_type` holds. */
export type RankBrand = {
  key: string;
  name: string;
  label: string;
  img: string;
  selectImg: string;
  child: readonly RankBand[];
};

/**
 * What a list is filtered by. Chosen ids are joined by "," in the order of the taps, and "" or nothing
 * means "any". Links bring numbers as text, so compare everything as text.
 */
export type ListFilterQuery = {
  area_id?: string;
  /** The groups of the region and rank panel whose 不限 is on: 0 regions, 1 rank. */
  left_id?: string;
  rank_type?: string;
  /** Bands of `rank_type`; "0" stands for 不限. */
  rank_params?: string;
  /** Whole classes, whose 不限 is on. */
  major_first_cate?: string;
  major_cate_ids?: string;
  position_subtypes?: string;
  edu_years?: string;
  /** "0" stands for 不限. */
  edu_fee?: string;
  /** In units of 10,000 yuan, as the next. */
  edu_fee_min?: number | string;
  edu_fee_max?: number | string;
  lang?: number | string;
  lang_score?: string;
  special_list?: string;
  is_interview?: string;
  bmajortype?: string;
  gpa_news?: string;
  lang_score_status?: number | string;
  lang_total_score_down?: string;
  lang_total_score_up?: string;
  current_status?: string;
  year_aply?: string;
  tag_news?: string;
  list_sort?: number | string;
  /** The server may offer further groups, and screens send fields of their own with each count. */
  [field: string]: unknown;
};

export type Changes = Partial<ListFilterQuery>;

/** How many results a changed query would leave. `undefined` lets the shown number stay. */
export type CountSource = (
  query: ListFilterQuery,
  changes: Changes,
) => number | undefined | Promise<number | undefined>;

/**
 * Where the panels of one screen were left. The screen creates one record for its lifetime and hands it to
 * all of them.
 */
export type PanelMemory = Record<string, number>;
