/*
 * Holds what a visitor has chosen on the result screen: grouping, gear, and the panels' values
 * with the labels that name them. Route parameters may preset the tuition; later selections pass
 * through `take`, which puts a new object in `majorQuery`. `filters` reads back the part that
 * selects a list, together with gear and grouping. Since `majorQuery` is observed by reference, it
 * has to be replaced: a change inside it would notify nobody.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { takeResult } from '#/filters/takeResult';
import type { ListFilterQuery } from '#/filters/types';
import type { Level } from '../gears';

export type AiPickSchoolV2ResultParams = {
  eval_id?: string;
  /** "plan" or "preference". */
  from?: string;
  edu_fee?: string;
  /** In units of 10,000 yuan, as the next. */
  edu_fee_min?: string;
  edu_fee_max?: string;
};

/** 1: school first, 2: major first. */
export type Grouping = 1 | 2;

/**
 * The keys also decide what `filters` lets through, so a new filter has to be added here to count.
 * '' means not chosen.
 */
const NO_FILTERS = {
  area_id: '',
  edu_fee: '',
  edu_fee_max: '',
  edu_fee_min: '',
  edu_years: '',
  is_interview: '',
  lang: '',
  lang_score: '',
  major_cate_ids: '',
  major_first_cate: '',
  sort: '',
  special_list: '',
  univ_col_ids: '',
};

const NO_LABELS = { areaName: '', schoolName: '', majorName: '', moreName: '', orderName: '' };

type Filters = Record<keyof typeof NO_FILTERS, string | number>;

export type AiPickSchoolResultListFilters = { activeCate: Level; activeTab: Grouping } & Filters;

type MajorQuery = ListFilterQuery &
  typeof NO_LABELS & {
    currentTab: number;
    show: boolean;
    univ_col_ids: string;
    sort: string | number;
  };

/**
 * '1,3' holds two bands and reads 更多（2）. A single band is named by its limits: 15 and 20 give
 * 15-20万, 0 and 10 give 10万以下, 30 without an upper limit gives 30万以上. With neither limit the name
 * is ''.
 */
function tuitionName(bands: string, min: string, max: string): string {
  const count = bands.split(',').length;
  if (count > 1) return `更多（${count}）`;
  if (!min || min === '0') return max && `${max}万以下`;
  return max ? `${min}-${max}万` : `${min}万以上`;
}

function tuitionPreset({
  edu_fee,
  edu_fee_min = '',
  edu_fee_max = '',
}: AiPickSchoolV2ResultParams) {
  // Limits without a band are ignored, and the blanks of the constructor stand.
  if (!edu_fee) return {};
  const bands = String(edu_fee);
  const moreName = tuitionName(bands, edu_fee_min, edu_fee_max);
  return { edu_fee: bands, edu_fee_min, edu_fee_max, moreName };
}

/** What one visit to a report has chosen to see of it. */
export class IndexStore {
  activeTab: Grouping = 1;
  activeCate: Level = 0;
  majorQuery: MajorQuery;

  constructor(params: AiPickSchoolV2ResultParams) {
    // The preset is spread last so that it wins over the blanks.
    this.majorQuery = {
      currentTab: 0,
      show: false,
      ...NO_FILTERS,
      ...NO_LABELS,
      ...tuitionPreset(params),
    };
    // `autoBind` lets the setters be handed over as plain callbacks.
    makeAutoObservable(this, { majorQuery: observableRef }, { autoBind: true });
  }

  /** What selects a list. Panels hand back more than that, which must not reach the list's key. */
  get filters(): AiPickSchoolResultListFilters {
    const { activeCate, activeTab, majorQuery } = this;
    // `??` turns a missing field into '' but keeps a 0.
    const chosen = Object.keys(NO_FILTERS).map((field) => [field, majorQuery[field] ?? '']);
    return { activeCate, activeTab, ...(Object.fromEntries(chosen) as Filters) };
  }

  setMajorShow(show: boolean) {
    this.majorQuery = { ...this.majorQuery, show };
  }

  setMajorTab(currentTab: number) {
    this.majorQuery = { ...this.majorQuery, currentTab };
  }

  setActiveTab(grouping: Grouping) {
    this.activeTab = grouping;
  }

  setActiveCate(level: Level) {
    this.activeCate = level;
  }

  setSchool(univ_col_ids: string, schoolName: string) {
    this.take({ univ_col_ids, schoolName });
  }

  /**
   * Shares `univ_col_ids` with `setSchool`, so the label of a school picked before goes when its
   * id is overwritten.
   */
  setAreaSchool(univ_col_ids: string, areaName: string) {
    this.take({ area_id: '', univ_col_ids, areaName, schoolName: '' });
  }

  setMajorCate(selection: ListFilterQuery & { cate_name: string }) {
    this.take({ ...selection, majorName: selection.cate_name });
  }

  setMajorMore(selection: ListFilterQuery & { moreName: string }) {
    this.take(selection);
  }

  setMajorSort(sort: string | number, orderName: string) {
    this.take({ sort, orderName });
  }

  private take(result: Partial<MajorQuery>) {
    this.majorQuery = takeResult(this.majorQuery, result);
  }
}
