import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

type WithId<Fields> = { id: Id } & Loose<Fields>;

export type BtMentor = WithId<{
  name_mentor: string;
  univ_mentor: string;
  pic_mentor: string;
  research_mentor: string;
  /** The lines of the résumé. */
  background_mentor: string[];
}>;

export type BtResearch = WithId<{
  title: string;
  bgpic: string;
  isfull: Id;
  /** 1: recommended. */
  toprec: Id;
  /** How many have asked about it: a number, or "100+". */
  ask_count: Id;
}>;

export type ResearchProjectItem = BtResearch & Omit<BtMentor, 'id'> & Loose<{ tags: string[] }>;

export type BtSuccessCase = WithId<{
  cname_news: string;
  cuniv_news: string;
  yy: string;
  name_mentor: string;
  univ_mentor: string;
  point_exp: string;
  logo: string;
  title_news: string;
}>;

/** Its id is an article's. */
export type ResearchStory = WithId<{
  desc: string;
  title: string;
  img: string;
  name: string;
  project: string;
}>;

/** A course of the background-enhancement page. */
export type BtProject = WithId<{
  pic_url: string;
  pro_first_name: string;
  pro_second_name: string;
  pro_name: string;
  title: string;
  tags: string[];
  /** Empty where it has no fixed start. */
  date_format: string;
  is_expired: Id | boolean;
  enroll: number;
  quota: number;
}>;

export type BtCase = { id_news: Id } & Loose<{
  logo_univ: string;
  cname_news: string;
  title_news: string;
  cuniv_news: string;
  language_score: string;
  point_exp: string;
  course_show_id: Id;
}>;
