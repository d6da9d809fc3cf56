/*
 * Gathers the requests for cases from several path families, so a method's name does not tell
 * which one it uses. Some methods pass the caller's fields on whole; others pick, fix or default
 * them.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Admission cases, the case square and case collections. */
export const cases = {
  // The case comes first and the adviser second: (88, 7) sends id_news 88 and adviser_id 7.
  getCaseDetailV2: <T>(id_news: Id, adviser_id?: Id) =>
    post<T>('mini/v2/case/detail', { adviser_id, id_news, channel_his: 1 }),
  getCaseCollection: <T>(fields: Fields = {}) => post<T>('mini/v2/case/tagNews', fields),
  getCaseScrollList: <T>(fields: Fields = {}) => post<T>('mini/v2/case/scrollList', fields),
  // The page size is fixed: 20 replaces whatever size the caller gives.
  getCaseListV3: <T>(fields: Fields = {}) =>
    post<T>('mini/v2/case/index', { ...fields, page_size: 20 }),
  getCaseListCount: <T>(fields: Fields = {}) => post<T>('mini/v2/case/indexCount', fields),
  getCaseFilter: <T>() => post<T>('mini/v2/case/newsIndexFilter'),
  offerFeedback: <T>(fields: Fields = {}) => post<T>('mini/v2/case/feedback', fields),

  // Sends just the fields listed here; a new filter must be added both to the parameter and to the
  // object below, or it is silently dropped. Defaults stand in for undefined but not for null.
  // With { area_id: 1, page: 2 }, keyword and college_id become '', coll_type 1 and page_size 20.
  getCaseList: <T>({
    area_id,
    major_first_cate,
    major_cate_ids,
    gpa,
    bmajortype,
    keyword = '',
    college_id = '',
    coll_type = 1,
    major_news,
    page,
    page_size = 20,
  }: Fields = {}) =>
    post<T>('v2/collegeapp/cases', {
      area_id,
      major_first_cate,
      major_cate_ids,
      gpa,
      bmajortype,
      keyword,
      college_id,
      coll_type,
      major_news,
      page,
      page_size,
    }),

  caseRelatelist: <T>(fields: Fields = {}) => post<T>('v2/case/relatedlist', fields),

  getSquareIndex: <T>() => post<T>('v2/case_square/show'),
  getMydashboard: <T>() => post<T>('v2/case_square/getmydashboard'),
  getSquareFilter: <T>() => post<T>('v2/case_square/case_filter'),
  getSquareList: <T>(fields: Fields = {}) => post<T>('v2/case_square/case_list', fields),
  savePreference: <T>(fields: Fields = {}) => post<T>('v2/case_square/save_preference', fields),
  squareFocusRecommend: <T>(fields: Fields = {}) => post<T>('v2/case_square/recommendList', fields),
  // Easily confused with squareFocusRecommend, which posts to the recommendList path; this one
  // posts to follow.
  squareRecommendFocus: <T>(fields: Fields = {}) => post<T>('focus/frontend/Index/follow', fields),
  csCaseDetail: <T>(id: Id, origin = 'app') => post<T>('case_collect/show', { id, origin }),
  csCaseList: <T>(id: Id, page: number, page_size = 20) =>
    post<T>('case_collect/caselist', { id, page, page_size }),
};
