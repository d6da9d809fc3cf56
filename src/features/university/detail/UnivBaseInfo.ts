import type { Id } from '#/api/catalogue/Id';
import type { BoothAdviser } from '#/ui/detail/FooterConsultantAB';
import type { TopMediaSet } from '#/ui/media/HandleVideoData';

/** A place in a ranking; without `value` the university isn't in it. */
type RankEntry = { value?: Id | null; year?: Id | null; ranklibid?: Id | null };

/** The amount as shown, and its currency and period. */
export type FeeText = { fee?: string | null; coin?: string | null };

export type Banner = { id: Id; img: string; url: string; position?: Id | null };

export type UnivBaseInfo = {
  id?: Id | null;
  univ_name?: string | null;
  univ_ename?: string | null;
  univ_abbname?: string | null;
  /** The logo. */
  imageurl?: string | null;
  country_id?: number | null;
  country_name?: string | null;
  flag?: string | null;
  /** The logo needs no white behind it. */
  is_njstar?: number | null;
  /** The introduction: HTML from the server, plain text once it is loaded. */
  univ_info?: string | null;
  univ_url?: string | null;
  address?: string | null;
  /** What it is a member of; `id` is that of an article. */
  univ_tagurl?: readonly { tag: string; id?: number | null }[] | null;
  /** Its places with QS, U.S.News and the Times, in this order. */
  shotcut?: readonly (RankEntry | null)[] | null;
  tuition_fee_text?: FeeText | null;
  room_fee_text?: FeeText | null;
  living_fee_text?: FeeText | null;
  /** HTML. */
  choose_reason?: string | null;
  /** The first is the page's consultant. */
  booth_adviser?: readonly BoothAdviser[] | null;
  attaches?: TopMediaSet | null;
  advertise?: readonly Banner[] | null;
  share_imgs?: readonly { file_url?: string }[] | null;
  share_cover_url?: string | null;
  attach_share?: string | null;
};
