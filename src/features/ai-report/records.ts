/*
 * Types for what a report is answered with: school and programme rows, counts by gear, and the
 * report with the background it was made from. Nothing here runs, so no answer is checked against
 * these types, and readers have to convert or default what they take.
 */
import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

/**
 * The unit can come without a value, as in `{ unit: '年' }`.
 */
type Amount = Loose<{ value: Id; unit: string }>;
type Named = { id: number; name: string };

/** `level` is the gear: 1 冲刺, 2 主申, 3 稳妥. */
export type Chance = Loose<{ success_rate: Id; level: Id }>;

export type ReportSchool = Loose<{
  univ_logo: string;
  univ_name: string;
  univ_ename: string;
  area_flag: string;
  country_name: string;
  city: string;
}>;

/**
 * `id` stays outside `Loose` because the result list uses it as the row's key.
 */
export type SchoolRow = { id: Id } & Chance & ReportSchool & Loose<{ qs_rank: Id; major_num: Id }>;

export type ProgrammeRow = { id: Id } & Chance &
  Loose<{
    univ_logo: string;
    univ_name: string;
    qs: Id;
    major_cname: string;
    cname_cate: string;
    major_detail_name: string;
    cname_schl: string;
    edu_fee: Amount;
    edu_years: Amount;
    lang: Loose<{ total: Id; lang_name: string }>;
    career: string;
    /** Of those who have it on their list: with a like background, and all. */
    collection_count: Id;
    total_collection_count: Id;
  }>;

export type BachelorEvalReport = Loose<{
  bachelor_school_id: Id;
  bachelor_school_name: string;
  bachelor_major_id: Id;
  bachelor_major_name: string;
  gpa: Id;
  aggregate_data: Loose<{
    /**
     * Unlike rows of a list, these also carry the ids of their area and country.
     */
    all_univ: (SchoolRow & Loose<{ area_id: Id; country_id: Id }>)[];
    all_areas: Named[];
    all_class: (Named & Loose<{ children: Named[] }>)[];
  }>;
}>;

export type SummaryRow = Loose<{ level: Id; major_num: Id }>;
