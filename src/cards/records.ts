import type { Id } from '#/api/catalogue/Id';
import type { AdviserRecord } from '#/ui/contact/contactRecords';

/** What cards read of the server's records. Features extend these types by what their own screens read. */
export type ArticleRecord = {
  id: Id;
  /** 3: stands for an admission case, has that one's title and logo, and nobody counts its readers. */
  type?: number | null;
  title?: string | null;
  /** The address of a picture. */
  cover?: string | null;
  title_news?: string | null;
  logo_univ?: string | null;
  reading?: number | string | null;
  /** Server time, as the next, which stands in for it. */
  time?: number | string | null;
  create_at?: number | string | null;
  /** Its category. */
  name_cate?: string | null;
  /** Above 1 it is for signed clients. */
  level_limit?: number | null;
};

export type UnivListRow = {
  id: Id;
  univ_logo?: string | null;
  univ_name: string;
  univ_ename?: string | null;
  /** Short texts. */
  univ_tag?: readonly string[] | null;
  /** The picture of the country's flag. */
  flag?: string | null;
  country_name?: string | null;
  city?: string | null;
  /** The ranking, such as QS, and the place in it. */
  sort_name?: string | null;
  sort?: number | string | null;
  /** How many are interested, as shown. */
  view_count_text?: string | null;
};

/** The consultant who served a case. */
export type CaseAdviser = {
  id: Id;
  name: string;
  avatar?: string | null;
  position?: string | null;
  desc?: string | null;
  /** Students who got an offer with this consultant. */
  help_count?: number | null;
  tag?: readonly string[] | null;
};

/** An admission case: an offer, and the student who got it. */
export type CaseRecord = {
  id_news: Id;
  title_news: string;
  /** The logo of the university that made the offer. Some lists have it in the second field. */
  logo_univ?: string | null;
  univ_log?: string | null;
  univ_name?: string | null;
  /** The university and programme of the offer, and the university's rank as a number and in words. */
  auniv_news?: string | null;
  majr_news?: string | null;
  qs_sort?: number | string | null;
  univrank_news?: string | null;
  /** 1: added in the last seven days. */
  is_sevendays?: number | string | null;
  /** The photo of the student (on the case square: of the offer), and how the student is called. */
  avatar_news?: string | null;
  cname_news?: string | null;
  /** The university and major at home. */
  cuniv_news?: string | null;
  cmajr_news?: string | null;
  gpa?: number | string | null;
  lang_text?: string | null;
  /** GPA and language in one text. */
  detail_news?: string | null;
  /** What the student did beside the courses. */
  exp?: string | null;
  /** Still at university or not, in words. */
  current_status?: string | null;
  /** The season, category and class that the student applied for. */
  year_aply?: string | null;
  cname_cate?: string | null;
  cname_clss?: string | null;
  /** As shown. */
  time_news?: string | null;
  tag_arr?: readonly { id?: Id | null; name: string }[] | null;
  /** 1: of a student from the reader's university. */
  b_same_univ?: number | null;
  /** How well it fits the list, for developers. */
  total_score?: number | string | null;
  adviser?: CaseAdviser | null;
};

/** What became of the applications to one school or programme. */
export type AdmissionReportSummary = {
  report_id: Id;
  title: string;
  /** The type of programme in words, and its id. */
  cname_clss?: string | null;
  applymajortypedetailid?: Id | null;
  sample_count?: number | null;
  pass_count?: number | null;
  fail_count?: number | null;
  /** Per cent. */
  pass_rate?: number | string | null;
  /** Half of the students had an answer after so many days. */
  diffdays?: number | null;
  /** With line breaks and bold words in HTML. */
  admission_guide?: string | null;
  /** The address of the whole report. */
  url: string;
};

/** Types of programmes under one heading. */
export type ReportTypeGroup = { name: string; child?: readonly { id: Id; name: string }[] | null };

export type AdviserInfo = AdviserRecord & {
  id: Id;
  name: string;
  /** About the consultant, from the shortest text to the longest. */
  intro?: string | null;
  desc?: string | null;
  background?: string | null;
};

export type HonorTag = { name?: string | null; icon?: string | null; receive_time?: string | null };

/** All that a consultant's own page knows. */
export type AdviserProfile = AdviserInfo & {
  work_year?: number | null;
  case_count?: number | null;
  talk_count?: number | null;
  /** As the server counts the honours: `tag` may hold fewer. */
  tag_num?: number | null;
  tag?: HonorTag[] | null;
  adviser_pictures?: string[] | null;
};
