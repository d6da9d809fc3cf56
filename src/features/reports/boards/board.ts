/*
 * Describes what the server sends for a results board and turns it into one flat record for the
 * page. Nearly every field may be missing or null on arrival; `readBoard` joins the two answers
 * and puts defaults in the gaps, so that the page can read the top level without checks. `Board`
 * is derived from what that function returns, so a field added there is in the type at once.
 */
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import type { ApiResponse } from '#/api/types';
import { colors } from '#/ui/theme';

type Words = string | null;
/**
 * May be a number or a string of digits, so it is fit for printing; convert it before any
 * arithmetic.
 */
type Count = number | string | null;

type Highlight = { name: string; sort?: Count; offer_count?: Count };
type TopRow = { id: Id; univ_name?: Words; sort?: Count; offer_count?: Count };
/**
 * Only the id is certain. Each of the six words may be missing or null.
 */
type BoardCase = { id_news: Id } & Partial<
  Record<
    'cname_news' | 'detail_news' | 'cuniv_news' | 'cmajr_news' | 'auniv_news' | 'majr_news',
    Words
  >
>;
type ArticleGroup = {
  id: Id;
  college_name?: Words;
  major_name?: Words;
  articles?: readonly { id: Id; cover?: Words; title?: Words }[] | null;
};
export type OtherBoard = {
  id: Id;
  college_name?: Words;
  college_short_name?: Words;
  cover?: Words;
  custom_count?: Count;
  offer_count?: Count;
  offer_top?: Count;
};

export type BoardDetail = {
  record_info?: {
    custom_count?: Count;
    offer_count?: Count;
    offer_top_count?: Count;
    offer_top_rate?: Words;
    font_color?: Words;
    background_color_first?: Words;
    background_color_second?: Words;
    /** What its students are called. */
    college_short_name?: Words;
    college?: { college_name?: Words } | null;
    channel_code?: Words;
    /**
     * Any of the pictures may be absent, even when the object itself is there.
     */
    picture_params?: Partial<Record<'c3' | 'm1' | 'm2' | 'm3' | 'm4', Words>> | null;
  } | null;
  offer_list?: {
    offer_special?: readonly Highlight[] | null;
    offer_top?: readonly TopRow[] | null;
  } | null;
  case_list?: readonly BoardCase[] | null;
  article_list?: readonly ArticleGroup[] | null;
};

export type BoardRecommendations = {
  list?: readonly OtherBoard[] | null;
  school_name?: readonly string[] | null;
};

/** The two answers as one record; null where they make no page. */
export function readBoard(
  detail: ApiResponse<BoardDetail>,
  recommended: ApiResponse<BoardRecommendations>,
) {
  // The `{}` lets an answer without data be taken apart; `info` is then undefined and the next
  // line returns null.
  const { record_info: info, offer_list, case_list, article_list } = detail.data ?? {};
  // Only the detail answer can rule the page out. If the recommendations are missing, the two
  // lists made from them are just empty.
  if (detail.code !== 0 || !info || !offer_list) return null;
  // Below, colours fall back with `||` and the other fields with `??`: an empty colour counts as
  // none, while a count of 0 stays 0.
  const others = dataOf(recommended);
  return {
    name: info.college?.college_name ?? '',
    students: info.college_short_name ?? '',
    helped: info.custom_count ?? 0,
    offers: info.offer_count ?? 0,
    topOffers: info.offer_top_count ?? 0,
    topRate: info.offer_top_rate ?? '',
    channel: info.channel_code ?? '',
    pictures: info.picture_params ?? {},
    // Much of the page is white text, which needs a ground.
    ground: info.background_color_first || colors.brand,
    tint: info.background_color_second || colors.brandSoft,
    ink: info.font_color || colors.title,
    highlights: offer_list.offer_special ?? [],
    top100: offer_list.offer_top ?? [],
    cases: case_list ?? [],
    articleGroups: article_list ?? [],
    otherBoards: others?.list ?? [],
    otherNames: others?.school_name ?? [],
  };
}

export type Board = NonNullable<ReturnType<typeof readBoard>>;
