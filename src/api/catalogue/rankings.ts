/*
 * Asks for rankings, admission reports, records and data on home universities. Each method makes
 * one `post` call and remembers nothing, so filters and page must be given again for each further
 * page. `getAllTopList` alone picks its path at call time, through `topListPath`; the other paths
 * are fixed.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { isAmerican } from '../regions';
import type { Id } from './Id';

/** One country has a board of its own; the others have one for applications and one for admissions. */
const topListPath = (country_id: Id | undefined, type: number) => {
  // Tested before `type`, because these countries lead to the same board whether `type` is 0 or 1.
  if (isAmerican(country_id)) return 'applyoffer/dsranking';
  // Only 1 leads to the applications. Any other number, such as the default 0 of `getAllTopList`,
  // leads to the admissions.
  return type === 1 ? 'applyoffer/applyranking' : 'applyoffer/successfulranking';
};

/** Rankings, admission reports and records, boards of Chinese home universities. */
export const rankings = {
  getNewestran: <T>() => post<T>('rank/v3/newestrank'),
  getRankliblist: <T>(fields: Fields = {}) => post<T>('rank/v3/rankliblist', fields),
  getRanFilters: <T>(fields: Fields = {}) => post<T>('rank/v3/filters', fields),
  getRankChart: <T>(fields: Fields = {}) => post<T>('rank/v3/rankchart', fields),
  getRankDetailNew: <T>(id: Id) => post<T>('rank/rankLibInfo', { id }),
  getRankClassNew: <T>(fields: Fields = {}) => post<T>('rank/rankLibClass', fields),
  getRankSuggest: <T>(key: string) => post<T>('rank/rankCommend', { key }),
  getRankLibInfoUnivBubble: <T>(fields: Fields = {}) =>
    post<T>('rank/rankLibInfoUnivBubble', fields),
  getRankLibInfoAdviser: <T>() => post<T>('rank/rankLibInfoAdviser'),

  getApplyRankIndex: <T>(fields: Fields = {}) => post<T>('applyRank/index', fields),
  getApplyRankYears: <T>(fields: Fields = {}) => post<T>('applyRank/years', fields),

  // `country_id` and `type` do double duty: they choose the path and also go out in the body. For
  // a country that isn't American, leaving `type` out asks for admissions.
  getAllTopList: <T>(
    country_id: Id | undefined,
    aply_year: Id = '',
    type = 0,
    page = 1,
    per_page = 20,
  ) => post<T>(topListPath(country_id, type), { country_id, aply_year, type, page, per_page }),
  // Goes to the board that `topListPath` keeps for American ids, whatever country is passed. Its
  // defaults differ from `getAllTopList`: the year is null instead of an empty string, and `type`
  // is 1 instead of 0.
  getDSList: <T>(
    country_id: Id = '',
    aply_year: Id | null = null,
    type = 1,
    page = 1,
    per_page = 20,
  ) => post<T>('applyoffer/dsranking', { country_id, aply_year, type, page, per_page }),
  getYearsOption: <T>(country_id: Id, rankingtype = 1) =>
    post<T>('applyoffer/rankingyears', { country_id, rankingtype }),
  getEnumMajor: <T>() => post<T>('applyoffer/enummajor'),

  // `univ_id` is the fifth argument but the third field of the body. Area and major have no
  // default, so a caller without them must still pass undefined to reach `page`.
  getReportIndex: <T>(
    area_id: Id | undefined,
    major_small_id: Id | null | undefined,
    page: number,
    keyword = '',
    univ_id: Id = '',
    per_page = 20,
  ) => post<T>('applyreport/index', { area_id, major_small_id, univ_id, keyword, page, per_page }),
  getReportDetail: <T>(report_id: Id) => post<T>('applyreport/show', { report_id }),
  getReportAreas: <T>() => post<T>('applyreport/areas'),
  getReportSuggest: <T>(keyword: string) => post<T>('applyreport/search', { keyword }),

  // Asks for 100 entries a page unless told otherwise, against 20 in the lists above, so page 2
  // starts after 100 entries.
  getRecordList: <T>(
    province_id: Id | null | undefined,
    college_rank: Id | null | undefined,
    page: number,
    per_page = 100,
  ) => post<T>('record/index', { province_id, college_rank, page, per_page }),
  getRecordBase: <T>(id: Id) => post<T>('record/detail', { id }),
  getRecordRecommend: <T>(id: Id) => post<T>('record/recommend', { id }),
  getProvincce: <T>() => post<T>('record/province'),

  getCollegeId: <T>() => post<T>('collegelib/checkusercollegeid'),
  getCollegeList: <T>(fields: Fields = {}) => post<T>('collegelib/collegelist', fields),
  getCollegeOptions: <T>() => post<T>('collegelib/options'),
  getCollegeAchievements: <T>() => post<T>('collegelib/achievements'),
  getCollegeBase: <T>(school_id: Id) => post<T>('collegelib/app/baseInfo', { school_id }),
  getCollegeCase: <T>(school_id: Id) => post<T>('collegelib/app/showSuccess', { school_id }),
  getCollegeMajors: <T>(school_id: Id) => post<T>('collegelib/app/allMajors', { school_id }),
  getCollegeNews: <T>(school_id: Id) => post<T>('collegelib/app/material', { school_id }),
};
