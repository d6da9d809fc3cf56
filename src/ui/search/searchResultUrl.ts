import type { Id } from '#/api/catalogue/Id';
import { addressTo } from '#/navigation/addressTo';

export type SearchResultParams = {
  keyword: string;
  /** What was picked, and its kind: 1 a university, 2 a programme, 3 a university at home. */
  univ_id?: Id | null;
  coll_type?: Id | null;
  /** 1 chosen from a list, 2 typed. */
  search_type?: Id | null;
  /** 1 the box or a suggestion, 2 a hot list, 3 a guess or a recommendation, 4 the history. */
  click_source?: Id;
};

/** The address of all results of a search. */
export const searchResultUrl = (search: SearchResultParams) =>
  addressTo('searchresultv2', {
    keyword: search.keyword,
    univ_id: search.univ_id || undefined,
    coll_type: search.coll_type || undefined,
    search_type: search.search_type || undefined,
    click_source: search.click_source,
  });
