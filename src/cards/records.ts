import type { Id } from '#/api/catalogue/Id';
import type { AdviserRecord } from '#/ui/contact/contactRecords';

/** What cards read of the server's records. Features extend these types by what their own screens read. */
export type ArticleRecord = {
  id: Id;
  /** 3: stands for an admission case, has that one's title and logo, and nobody counts its readers. */
  type?: number;
  title?: string;
  /** The address of a picture. */
  cover?: string;
  title_news?: string;
  logo_univ?: string;
  reading?: number | string | null;
  /** Server time, as the next, which stands in for it. */
  time?: number | string;
  create_at?: number | string;
  /** Its category. */
  name_cate?: string;
  /** Above 1 it is for signed clients. */
  level_limit?: number;
};

export type UnivListRow = {
  id: Id;
  univ_logo?: string;
  univ_name: string;
  univ_ename?: string;
  /** Short texts. */
  univ_tag?: readonly string[] | null;
  /** The picture of the country's flag. */
  flag?: string;
  country_name?: string | null;
  city?: string | null;
  /** The ranking, such as QS, and the place in it. */
  sort_name?: string;
  sort?: number | string;
  /** How many are interested, as shown. */
  view_count_text?: string;
};

/** The consultant who served a case. */
export type CaseAdviser = {
  id: Id;
  name: string;
  avatar?: string;
  position?: string;
  desc?: string | null;
  /** Students who got an offer with this consultant. */
  help_count?: number;
  tag?: readonly string[];
};

/** An admission case: an offer, and the student who got it. */
export type CaseRecord = {
  id_news: Id;
  title_news: string;
  /** The logo of the university that made the offer. Some lists have it in the second field. */
  logo_univ?: string;
  univ_log?: string;
  univ_name?: string | null;
  /** The photo of the student, and how the student is called. */
  avatar_news?: string;
  cname_news?: string;
  /** The university and major at home. */
  cuniv_news?: string;
  cmajr_news?: string;
  gpa?: number | string;
  lang_text?: string;
  /** GPA and language in one text. */
  detail_news?: string;
  /** What the student did beside the courses. */
  exp?: string;
  /** Still at university or not, in words. */
  current_status?: string;
  /** The season, category and class that the student applied for. */
  year_aply?: string;
  cname_cate?: string;
  cname_clss?: string;
  /** As shown. */
  time_news?: string;
  tag_arr?: readonly { id?: Id; name: string }[];
  /** 1: of a student from the reader's university. */
  b_same_univ?: number;
  /** How well it fits the list, for developers. */
  total_score?: number | string;
  adviser?: CaseAdviser | null;
};

/** What became of the applications to one school or programme. */
export type AdmissionReportSummary = {
  report_id: Id;
  title: string;
  /** The type of programme in words, and its id. */
  cname_clss?: string;
  applymajortypedetailid?: Id;
  sample_count?: number;
  pass_count?: number;
  fail_count?: number;
  /** Per cent. */
  pass_rate?: number | string | null;
  /** Half of the students had an answer after so many days. */
  diffdays?: number;
  /** With line breaks and bold words in HTML. */
  admission_guide?: string;
  /** The address of the whole report. */
  url: string;
};

/** Types of programmes under one heading. */
export type ReportTypeGroup = { name: string; child: readonly { id: Id; name: string }[] };

export type AdviserInfo = AdviserRecord & {
  id: Id;
  name: string;
  /** About the consultant, from the shortest text to the longest. */
  intro?: string;
  desc?: string;
  background?: string;
};
