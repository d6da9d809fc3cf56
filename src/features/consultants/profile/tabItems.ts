/*
 * Describes the rows of the three tabs as the server sends them.
 */
import type { Id } from '#/api/catalogue/Id';

/**
 * Makes every named field an optional text that may also be null, so rows must cope with both.
 */
type Texts<Field extends string> = { [Name in Field]?: string | null };

export type AdviserCase = { id_news: Id } & Texts<
  | 'title_news'
  | 'cuniv_news'
  | 'cmajr_news'
  | 'detail_news'
  | 'avatar_news'
  | 'univrank_news'
  | 'intime_news'
>;

export type AdviserArticle = Texts<'title' | 'cover' | 'name_cate'> & {
  id: Id;
  reading?: number | null;
  /** 2: pinned by the consultant. */
  adviser_top?: number | null;
  /** Above 1: for signed clients. */
  level_limit?: number | null;
};

export type Evaluation = Texts<
  'avatar' | 'name_cust' | 'evaluate_time' | 'tab_cust' | 'admission_info' | 'evaluate_cont'
> & { evaluate_imgs?: string[] | null };
