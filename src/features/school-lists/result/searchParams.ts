import type { Fields } from '#/api/types';
import { config } from '#/core/settings/config';
import { filledFields } from '#/filters/count/filledFields';
import type { ListFilterQuery } from '#/filters/types';
import type { ListQuery } from '#/navigation/listResult';
import { joined } from '../listQuery';

export const PAGE_SIZE = 20;

/** The student's query with the filters and, in `from`, the tab. */
export type SchoolListQuery = ListFilterQuery & ListQuery & { from: number };

/** The rows, the schools that go with them, the schools of a tab not yet shown, or a panel's number. */
type Request = 'list' | 'group' | 'prefetch' | 'count';

/** The fields of a search. Their order differs by request, and the sign depends on it. */
export function searchParams(request: Request, query: SchoolListQuery, page = 1): Fields {
  const { college_id, score, from, target } = query;
  const orv_orb = config.schoolListMarker;
  const univ_col_id = query.univ_col_ids ?? '';
  const diy_sort_score = query.sort ?? '';
  const bound = (name: string, wan: number | string = '') => {
    if (wan !== '') return { [name]: Number(wan) * 10_000 };
    return request === 'list' || request === 'group' ? { [name]: 0 } : {};
  };
  const narrowing = {
    major_cate_big: joined(target, 'parentId'),
    major_cate_small: joined(target, 'id'),
    edu_fee_jg: query.edu_fee ?? '',
    ...bound('edu_fee_min_jg', query.edu_fee_min),
    ...bound('edu_fee_max_jg', query.edu_fee_max),
    edu_years_jg: query.edu_years ?? '',
    lang: query.lang ?? '',
    lang_score: query.lang_score ?? '',
    is_interview: query.is_interview ?? '',
    prof_feature: query.special_list ?? '',
  };

  if (request === 'count') {
    const head = { orv_orb, page, page_size: 1, college_id, score, from };
    return filledFields({ ...head, univ_col_id, diy_sort_score, ...narrowing });
  }
  // The school panel offers every school that the other filters leave.
  const head = { orv_orb, ...(request === 'list' && { univ_col_id }), college_id, score };
  return { ...head, diy_sort_score, page, page_size: PAGE_SIZE, from, ...narrowing };
}
