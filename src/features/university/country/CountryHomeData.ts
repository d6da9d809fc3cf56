/*
 * Describes the data behind a country's page: its names and pictures, its totals, and the lists
 * from which the sections build their cards. Apart from the records' ids, the fields may be
 * missing or null, so code that reads them needs a fallback.
 */
import type { Id } from '#/api/catalogue/Id';

type Words = string | null;

export type HotSchool = {
  id: Id;
  univ_logo?: Words;
  univ_name?: Words;
  univ_ename?: Words;
  /** Offers. */
  total?: Id | null;
  /** A ranking, and its place in it. */
  sort_lib_name?: Words;
  sort?: Id | null;
};

export type HotProgramme = {
  major_id: Id;
  univ_logo?: Words;
  univ_name?: Words;
  major_cname?: Words;
  major_ename?: Words;
  /** Offers. */
  total?: Id | null;
};

export type CountryCase = {
  id_news: Id;
  univ_logo?: Words;
  title_news?: Words;
  /** The student's name, university and major at home, and marks. */
  cname_news?: Words;
  cuniv_news?: Words;
  cmajr_news?: Words;
  detail_news?: Words;
};

export type CountryReport = { report_id: Id; univ_logo?: Words; title?: Words; univ_ename?: Words };

export type CountryArticle = {
  article_id: Id;
  title?: Words;
  create_at?: Id | null;
  reading?: Id | null;
  cover?: Words;
  /**
   * Above 1, the article's cover carries SignedOnlyLabel; missing or null counts as 0.
   */
  level_limit?: number | null;
};

/**
 * Both step and the texts in children serve as React keys, so they should differ among their
 * siblings.
 */
export type FlowStep = { step?: Words; acl_name?: Words; children?: string[] | null };

export type Category<Item> = { name_class?: Words; list?: Item[] | null };

export type CountryHomeData = {
  header_bg?: Words;
  /** A picture of its name. */
  header_name?: Words;
  ename?: Words;
  cname?: Words;
  pic?: Words;
  /** Its page on the share site. */
  route_m?: Words;
  totaluniv?: Id | null;
  totalmajor?: Id | null;
  totalnews?: Id | null;
  /**
   * This total and totalreport get a column in the head only when set; the three before them are
   * drawn in any case.
   */
  totalarticle?: Id | null;
  totalreport?: Id | null;
  reason?: Words;
  univs?: HotSchool[] | null;
  majors?: Category<HotProgramme>[] | null;
  offers?: Category<CountryCase>[] | null;
  reports?: CountryReport[] | null;
  articles?: CountryArticle[] | null;
  flow?: FlowStep[] | null;
};
