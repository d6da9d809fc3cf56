import { useRef } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { usePagedList } from '#/ui/lists/usePagedList';
import type { DetailCase } from './records';

export type CaseQuery =
  { univ_id: Id; from: 1 } | { major_id: Id; from: 2 } | { major_id: Id; from: 3; case_id: Id };

export type CasePage = ApiResponse<DetailCase[]>;

const PER_PAGE = 20;

export function askForCases(query: CaseQuery, page: number): Promise<CasePage> {
  const subject = 'univ_id' in query ? { univ_id: query.univ_id } : { major_id: query.major_id };
  // The subject's field keeps its place before the page's: the sign depends on the order.
  return api.getCaseScrollList<DetailCase[]>({ ...subject, page, per_page: PER_PAGE, ...query });
}

function read(data: DetailCase[]) {
  const rows = Array.isArray(data) ? data : [];
  return { rows, total: rows.length, end: rows.length < PER_PAGE };
}

/**
 * The cases at the end of a detail page. Nothing is asked while `query` is null.
 * @param first the first page, where the screen has asked for it together with its record
 */
export function useCasePages(query: CaseQuery | null, first?: CasePage) {
  const used = useRef<CasePage>(undefined);
  const load = async (page: number): Promise<CasePage> => {
    if (page === 1 && first && first !== used.current) {
      used.current = first;
      return first;
    }
    return askForCases(query as CaseQuery, page);
  };
  return usePagedList(query, load, { read, quiet: true });
}
