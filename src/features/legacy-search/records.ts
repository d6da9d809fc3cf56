import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

/** The numbers of `SearchType`. */
export const RESULT_TYPES = [1, 2, 3, 4, 5, 6] as const;

export type ResultType = (typeof RESULT_TYPES)[number];

/** A row of any type: each has its own id and some of the texts. */
export type ResultRecord = Loose<
  Record<'id' | 'id_news' | 'report_id' | 'news_count', Id> &
    Record<'univ_name' | 'univ_ename' | 'univ_logo' | 'sort' | 'city', string> &
    Record<'major_cname' | 'major_ename' | 'title' | 'pic', string> &
    Record<'title_news' | 'detail_news' | 'logo_univ' | 'univrank_news' | 'time_news', string>
>;

export const keyOf = ({ id, report_id, id_news }: ResultRecord) => [id, report_id, id_news].join();
