import type { Id } from '#/api/catalogue/Id';
import type { ArticleRecord } from '#/cards/records';

export type Author = {
  /** 0: the service itself. */
  id?: number | null;
  /** 3: a school, which is followed by its `userid`. */
  type?: number | null;
  userid?: Id | null;
  /** 1: a consultant, with the next as id. */
  adviser_status?: number | null;
  adviser_id?: Id | null;
  name?: string | null;
  avatar?: string | null;
  level?: string | null;
  position?: string | null;
  talk_num?: number | null;
};

/** An article on its own page. */
export type WholeArticle = ArticleRecord & {
  desc?: string | null;
  covers?: readonly string[] | null;
  /** HTML; made in the new editor when `is_new` is 1. */
  content?: string | null;
  is_new?: number | null;
  /** 1 a text, 2 a video. */
  article_kind?: number | null;
  video?: string | null;
  /** 2: upright. */
  video_format?: number | null;
  hot_cover?: string | null;
  head_img?: string | null;
  bottom_img?: string | null;
  /** The address of its one attachment. */
  file_list?: string | null;
  down_file_num?: number | null;
  /** 1: not for guests. */
  down_file_right?: number | null;
  collections?: readonly { collection_id: Id; name?: string | null }[] | null;
  author?: Author | null;
  /** Where a reposted article comes from. */
  media_origin?: string | null;
  media_originurl?: string | null;
};
