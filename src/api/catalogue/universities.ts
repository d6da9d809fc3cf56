/*
 * Asks for universities, programmes, their articles and comparisons through `post`. Bodies are
 * made in three ways: from named arguments, from fields picked one by one, or from the caller's
 * `fields` with fixed values laid over them. The way matters when adding a filter, because picked
 * fields drop whatever they don't name. `informationList` makes the two article lists that share
 * their arguments.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/**
 * Makes an article list for one path. School, page and major have no default and are undefined
 * when left out. `page` is third, so a caller without a school must pass undefined before it.
 */
const informationList =
  (path: string) =>
  <T>(
    type: Id = 1,
    school_id?: Id,
    page?: number,
    page_size = 10,
    infotype: Id = 1,
    major_id?: Id,
  ) =>
    post<T>(path, { type, school_id, page, page_size, infotype, major_id });

/** Universities and programmes: pages, lists, their articles and videos, comparison. */
export const universities = {
  getUnivBaseV2: <T>(schoolid: Id) =>
    post<T>('mini/v2/university/getBaseInfo', { schoolid, channel_his: 1 }),
  getUnivAllMajorV3: <T>(schoolid: Id, show_count: Id = 'all') =>
    post<T>('mini/v2/university/getAllMajorV2', { schoolid, show_count }),
  getAllMajorV2Likeness: <T>(fields: Fields = {}) =>
    post<T>('mini/v2/university/getAllMajorV2Likeness', fields),
  getUnivReportList: <T>(univ_id: Id) => post<T>('mini/v2/university/report', { univ_id }),
  getSchoolAlbum: <T>(fields: Fields = {}) => post<T>('mini/v2/university/album', fields),
  getUnivVideoV2: <T>(school_id: Id, major_id: Id = '', type = 1) =>
    post<T>('mini/v2/information/info', { school_id, major_id, type }),
  getRegionalHomepage: <T>(fields: Fields = {}) => post<T>('mini/v1/country/index', fields),
  // The size follows the spread and can't be changed by the caller: `{ page: 2, page_size: 50 }`
  // asks for page 2 with 20 entries.
  getUnivListV3: <T>(fields: Fields = {}) =>
    post<T>('mini/v2/university/index', { ...fields, page_size: 20 }),
  getUnivListV3B: <T>(fields: Fields = {}) =>
    post<T>('mini/v2/university/index2', { ...fields, page_size: 20 }),
  getUnivListCount: <T>(fields: Fields = {}) => post<T>('mini/v2/university/indexCount', fields),
  getNewestrankV2: <T>() => post<T>('mini/v2/university/topRanks'),
  getMajrBaseV2: <T>(majorid: Id) =>
    post<T>('mini/v2/major/getMajorInfo', { majorid, channel_his: 1, score_multi: 1 }),
  getMajorCourseList: <T>(major_id: Id) => post<T>('mini/v2/major/courses', { major_id }),
  getUserSchoolInfo: <T>() => post<T>('mini/v2/major/gpacheck'),

  getOption: <T>() => post<T>('v2/collegeapp/getcondition'),
  // Only the fields named here get through, so a new filter must be added to both the parameters
  // and the body. A `page_size` that is missing or undefined becomes 20; null would be sent as
  // null.
  getUnivList: <T>({
    area_id,
    sub_area_name,
    rank_params,
    rank_type,
    keyword,
    page,
    page_size = 20,
  }: Fields = {}) =>
    post<T>('v2/collegeapp/colleges', {
      area_id,
      sub_area_name,
      rank_params,
      rank_type,
      keyword,
      page,
      page_size,
    }),
  // Picks its fields as `getUnivList` does; a `sub_area_name`, which that method sends, would be
  // dropped here.
  getMajorList: <T>({
    area_id,
    major_cate_ids,
    major_first_cate,
    rank_params,
    rank_type,
    keyword,
    college_id,
    page,
    page_size = 20,
  }: Fields = {}) =>
    post<T>('v2/collegeapp/majors', {
      area_id,
      major_cate_ids,
      major_first_cate,
      rank_params,
      rank_type,
      keyword,
      college_id,
      page,
      page_size,
    }),
  // Passes on all the caller's fields but fixes the size at 30. Page 2 thus starts after 30
  // entries, not after 20 as in `getMajorList` by default, so don't switch between them within one
  // list.
  getMajorListV3: <T>(fields: Fields = {}) =>
    post<T>('v3/collegeapp/majors', { ...fields, page_size: 30 }),
  getMajorListV3B: <T>(fields: Fields = {}) =>
    post<T>('v3/collegeapp/majors2', { ...fields, page_size: 30 }),
  getMajorListCount: <T>(fields: Fields = {}) => post<T>('v3/collegeapp/filtercount', fields),

  // Here `page` comes second and `infotype` third; in `getInfoList` they are third and fifth.
  getInfoListByCountry: <T>(country_id: Id, page: number, infotype: Id = 1, page_size = 10) =>
    post<T>('information/infobycountry', { country_id, infotype, page, page_size }),
  getInfoList: informationList('information/infobytype'),
  getInfoListCollege: informationList('collegelib/app/informationList'),

  compareIndex: <T>(fields: Fields = {}) =>
    post<T>('majorcompair/index', { ...fields, score_multi: 1 }),
  compareRecordMajor: <T>(fields: Fields = {}) => post<T>('majorcompair/recordofmajor', fields),
  // The ids travel as one string, so a caller with several must join them first.
  syncBrowseRecord: <T>(ids: string) => post<T>('majorcompair/history', { ids, channel: 1 }),
  getMajorHistoryList: <T>(fields: Fields = {}) => post<T>('historylist/historyList', fields),
  majorRelatedMajors: <T>(fields: Fields = {}) => post<T>('majorcompare/relatedmajors', fields),
  univRelatedlist: <T>(fields: Fields = {}) => post<T>('v2/university/relatedlist', fields),
  univPk: {
    // Reached one level down, as `api.univPk.univcompair`. The index spreads groups at the top
    // level only, so a later group with its own `univPk` would replace this one whole.
    univcompair: <T>(fields: Fields = {}) => post<T>('univcompair/idnex', fields),
    poplist: <T>(fields: Fields = {}) => post<T>('univcompair/poplist', fields),
  },
};
