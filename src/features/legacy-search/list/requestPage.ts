import { api } from '#/api/catalogue';
import { isAmerican } from '#/api/regions';
import { filledFields } from '#/filters/count/filledFields';
import type { ServerPage } from '#/ui/lists/readPage';
import type { ResultRecord, ResultType } from '../records';
import type { Scope } from '../scope';
import type { Filters } from './choices';

/** `major_id` narrows cases to one programme. */
export type ListScope = Scope & { type: ResultType; major_id?: string };

export type ResultPage = ServerPage<ResultRecord>;

export function requestPage(scope: ListScope, filters: Filters, page: number) {
  const { keyword, coll_type, univ_id: college_id } = scope;
  const { area_id, rank_type, major_small_id = '', province_id, college_rank } = filters;
  // The wrappers of the first three lists pick their own fields.
  const fields = filledFields({
    ...filters,
    keyword,
    coll_type,
    college_id,
    page,
    rank_type: rank_type || (isAmerican(area_id) ? 'news_rank' : ''),
    major_cate_ids: filters.majorString,
    major_news: scope.major_id,
  });
  switch (scope.type) {
    case 1:
      return api.getUnivList<ResultPage>(fields);
    case 2:
      return api.getMajorList<ResultPage>(fields);
    case 3:
      return api.getCaseList<ResultPage>(fields);
    case 4:
      return api.getArticleList<ResultPage>({
        keyword,
        coll_type,
        college_id,
        // The server's spelling.
        atricle_type: filters.articleType ?? null,
        order_type: filters.order === '2' ? 'reading' : 'create_at',
        page,
      });
    case 5:
      return api.getReportIndex<ResultPage>(filters.city ?? '', major_small_id, page, keyword);
    case 6:
      return api.getRecordList<ResultPage>(province_id ?? null, college_rank ?? null, page);
  }
}
