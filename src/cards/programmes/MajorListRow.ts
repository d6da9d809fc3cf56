import type { Id } from '#/api/catalogue/Id';

/** A programme in a list. */
export type MajorListRow = {
  id: Id;
  major_cname?: string | null;
  major_ename?: string | null;
  univ_name?: string | null;
  univ_logo?: string | null;
  /** Its classes by name, its groups and its classes by id: all with commas between them. */
  major_detail_names?: string | null;
  major_ids?: string | null;
  major_detail_ids?: string | null;
  /** Its group, class and faculty, as the search names them. */
  cname_cate?: string | null;
  major_detail_name?: string | null;
  cname_schl?: string | null;
  /** Duration and tuition, as shown. */
  edu_years?: string | null;
  edu_fee?: string | null;
  country_name?: string | null;
  city?: string | null;
  flag?: string | null;
  qs?: Id | null;
  /** A ranking, and the university's place in it. */
  sort_name?: string | null;
  sort?: Id | null;
  /** 1 for a new programme, one with an early round, one with a summer camp. */
  is_new?: Id | null;
  advance_batch?: Id | null;
  has_camp?: Id | null;
  view_count_text?: string | null;
  /** Two notes that the server has written for this reader. */
  personalization_first_value?: string | null;
  personalization_second_value?: string | null;
};
