import type { Id } from '#/api/catalogue/Id';
import type { AdmissionReportSummary } from '#/cards/records';
import type { Loose } from '#/core/values/Loose';
import type { BoothAdviser } from '#/ui/detail/FooterConsultantAB';
import type { TopMediaSet } from '#/ui/media/HandleVideoData';

type Figure = number | string;

export type Amount = Loose<{ value: Figure; unit: string }>;

export type LanguageSegment = Loose<{
  id: number;
  segment_desc: string;
  total: string;
  Listening: string;
  reading: string;
  writing: string;
  speaking: string;
}>;

export type LanguageRequirement = { name: string } & Loose<{
  ename: string;
  /** American programmes: 1 if the test is accepted, its total, and its sub-scores in one text. */
  ac: number;
  total: string;
  min: string;
  /** All other programmes. */
  segments: LanguageSegment[];
}>;

export type ApplyTimeStep = Loose<{
  label: string;
  time: string;
  /** How much of the time since the step before has passed. */
  percent: number;
  /** The deadline for international students. */
  global: number | boolean;
  hold: number | boolean;
}>;

export type ApplyTimeBatch = Loose<{
  label: string;
  /** 1 not started, 2 running, 3 ended. */
  status: number;
  /** 1 early batch, 2 summer camp. */
  head: number;
  endInfo: string;
  children: ApplyTimeStep[];
}>;

export type ApplyTimeIntake = Loose<{
  year: Figure;
  /** The season. */
  enroll_time: string;
  camp_desc: string;
  ahead_desc: string;
  children: ApplyTimeBatch[];
}>;

export type ProjectUpdate = Loose<{
  icon: string;
  check_time: string;
  /** What has changed: 5 the language requirement, 9 the application requirement. */
  field_id: number;
  old_value: string;
  new_value: string;
  /** The heading of a changed requirement, and the text of every other update. */
  content_asign: string;
  content_format: string;
}>;

export type TrackGroup = Loose<{
  type_cname: string;
  type_name: string;
  list: Loose<{ cname_track: string; ename_track: string }>[];
}>;

export type Interview = { id_mianshi: Id } & Loose<{
  name: string;
  avatar: string;
  season: string;
  sub_title: string;
  content_mianshi: string;
  /** 2: guests see its beginning only. */
  majrshow_mianshi: Figure;
}>;

/** A paragraph; with a weight, a heading. */
export type AnalysisSegment = Loose<{ title: string; fontWeight: string }>;

type MajorAdviser = BoothAdviser &
  Loose<{ help_count: number; tag: string[]; booth_record_id: Id; exclusive_id: Id }>;

type MajorBase = Loose<{
  id: Id;
  country_id: Id;
  major_cname: string;
  major_ename: string;
  /** Its direction, and that one's category. */
  major_detail_id: Id;
  major_detail_name: string;
  cname_cate: string;
  /** The faculty. */
  school_name: string;
  city: string;
  major_url: string;
  univ_logo: string;
  include_interview_type: string;
  viewpoint_app: AnalysisSegment[];
  officer_talkdesc: string;
  /** Introduces the specialisations. */
  track: string;
  /** HTML, like the three after it. */
  dev_target: string;
  lang_desc: string;
  mianshi_desc: string;
  course_description: string;
}>;

/** Each rank comes with the id of its list. */
type MajorSchool = Loose<{
  id: Id;
  univ_name: string;
  imageurl: string;
  qs: Figure;
  qsid: Id;
  usnews: Figure;
  usnewsid: Id;
  times: Figure;
  timesid: Id;
}>;

/** A programme as its own page gets it. */
export type MajorInfo = Loose<{
  base: MajorBase;
  school: MajorSchool;
  project: { name: string; value?: string | null }[];
  edu_years: Amount;
  edu_fee: Amount;
  in_month: Amount;
  lang: LanguageRequirement[];
  apptime_v2: ApplyTimeIntake[];
  /** The requirements in HTML; American programmes have them in the second field. */
  limit: string;
  pre_course: string;
  gpa_explanation: string;
  track: TrackGroup[];
  record_list: ProjectUpdate[];
  /** The kinds of updates; 0 stands for all. */
  statistics: { label: string; field_id: number }[];
  count_year: number;
  newst_date: string;
  job_report: unknown;
  appoffer_report: AdmissionReportSummary;
  newest_apply_info: Loose<
    Record<'particular_year' | 'apply_count_cn' | 'admission_count_cn' | 'accept_rate_cn', Figure>
  >;
  apply_rank: { title: string; country_ids: Id; ranktype: string; year: Figure };
  uk_apply_rank: { rank_title: string; relate_id: Id } & Record<
    'rank_sort' | 'rank_year' | 'rank_from' | 'rank_type',
    Figure
  >;
  mianshi: Interview[];
  /** The first is the page's consultant. */
  booth_adviser: MajorAdviser[];
  /** Who wrote the analysis. */
  parse_adviser: BoothAdviser;
  other_ask: { id: Id; name: string }[];
  top_video: TopMediaSet;
  share_imgs: { file_url: string }[];
  attach_share: string;
  country_name: string;
  univ_name: string;
  core_competency: string;
  career: string;
  job_title: string;
}>;

/** Any of its texts can come as a number. */
export type MajorCourse = Loose<
  Record<
    | 'id'
    | 'course_id'
    | 'cname'
    | 'ename'
    | 'course_type_format'
    | 'course_credit'
    | 'course_semester'
    | 'teach_mode'
    | 'class_location'
    | 'directions'
    | 'directions_format'
    | 'course_desc'
    | 'course_type_sort'
    | 'type_sort'
    | 'course_type_order',
    Figure
  > & {
    /** Empty: it belongs to every direction. */
    directions_array: string[];
  }
>;

/** A type or a direction of courses. Its order or count comes under one of several names. */
export type CourseGroup = { label: string; [field: string]: unknown };

export type MajorCourseData = Pick<MajorInfo, 'base' | 'school' | 'booth_adviser'> & {
  course_description: string;
  course_list: MajorCourse[];
  course_statistics: CourseGroup[];
  directions: CourseGroup[];
  /** The order of the types: a text, a list or a map. */
  course_type_sort?: unknown;
};
