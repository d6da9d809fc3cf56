import type { Id } from '#/api/catalogue/Id';

/** A consultant in the library. */
export type AdviserRow = {
  id: Id;
  ava?: string | null;
  name?: string | null;
  level_text?: string | null;
  position_text?: string | null;
  tag?: string[] | null;
  work_year?: number | string | null;
  news_count?: number | null;
  /** Their latest; it may come as an empty record. */
  article?: { id?: Id | null; title?: string | null } | null;
  /** Only for those whom the server has placed in the library's booth. */
  booth_record_id?: Id | null;
  exclusive_id?: Id | null;
};
