import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import type { BoothAdviser } from '#/ui/detail/FooterConsultantAB';

type Figure = number | string;
type Flag = number | boolean;

type PlacedAdviser = BoothAdviser & Loose<{ booth_record_id: Id; exclusive_id: Id }>;

/** `tag` holds words between blanks; `intro` shows only beside a `desc`. */
export type ServiceTeacher = PlacedAdviser & Loose<{ tag: string; desc: string; intro: string }>;

/** Its id comes under either name. */
export type CollectionTag = Loose<{
  id: Id;
  tag_id: Id;
  tag_name: string;
  num: number;
  news: ({ id_news: Id } & Loose<{ univ_logo: string; title_news: string }>)[];
}>;

/** An admission case as its own page gets it. */
export type CaseDetail = Loose<{
  title_news: string;
  time_news: string;
  detail_news: string;
  year_aply: string;
  /** It belongs to the service's special programme. */
  is_nerin: Flag;
  /** The collections that hold it, and related ones. */
  tags: CollectionTag[];
  tags_news: CollectionTag[];

  /** Who has admitted the student, and to what. */
  ctry_news: Id;
  country_name: string;
  id_univ: Id;
  univ_name: string;
  /** The university has a page. */
  univ_jump: Flag;
  major_news: Id;
  major_name: string;
  id_clss: Id;
  conditions: string;
  /** Deposit and scholarship. */
  hold_fee: string;
  burs_fee: string;
  /** The picture of the offer. */
  avatar_news: string;
  timeline: { name: string; value: string }[];

  /** The student, and the university and major at home. */
  cname_news: string;
  current_status: string;
  cuniv_news: string;
  college_id: Id;
  college_rank: Figure;
  recordlist_url: Loose<{ id: Id }>;
  soft_rank: Loose<{ id: Id; rank: Figure; cname_rs: string }>;
  cmajr_news: string;
  cross_major: number;
  gpa_score: Figure;
  gpa_full_score: Figure;
  gpa_percent_score: Figure;
  langs: string[];
  exp: Loose<{
    from_exp: string;
    type_exp: string;
    point_exp: string;
    /** Above 0: the service has a page on it. */
    is_bt: number;
    is_core: number;
    terminal: Loose<{ app_url: string }>;
  }>[];
  all_offer: ({ id_news: Id } & Loose<{
    title_news: string;
    univ_logo: string;
    /** The dates of application and admission. */
    sub_aply: string;
    offer_aply: string;
    final_choice: Flag;
  }>)[];
  stories: ({ id: Id } & Loose<{ cover: string; title: string; create_at: string }>)[];

  /** The consultants who are placed on the page, attached to the case, and who served the student. */
  booth_adviser: PlacedAdviser[];
  check_advisers: PlacedAdviser[];
  service_teacher: ServiceTeacher[];
  adviser_self_tag: string;
  adviser_tag2: string;
  other_ask: { name: string }[];
  bottom_ask_tag: Loose<{ name: string }>;
}>;
