/*
 * Sends searches, suggestions, feedback and usage logs to `post`. Keywords go out just as the
 * caller gives them, without trimming or a test for empty text. The log methods come from
 * `logOfTool2`, which stamps them with fixed values, and `feedback` adds the device's id.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { DEVICE_INFO } from '#/core/settings/globals';
import type { Id } from './Id';

/**
 * Makes a log method for one path. The fixed values follow the spread, so a caller can't change
 * them: `{ tool_type: 5 }` still goes out with `tool_type` 2 and `channel` 1.
 */
const logOfTool2 =
  (path: string) =>
  <T>(fields: Fields = {}) =>
    post<T>(path, { ...fields, tool_type: 2, channel: 1 });

/** Search and the school-list query. */
export const search = {
  searchHotMsgs: <T>() => post<T>('v1/searchkey/listforcustom', { platform: 1 }),
  recordSearch: <T>(keyword: string, hotKeywordType = 1, type = 0, source = 1) =>
    post<T>('v1/search/record', { keyword, hotKeywordType, type, source }),
  getSearchSuggest: <T>(keyword: string) => post<T>('search/suggest', { keyword }),
  // The college is the second argument but the last field. `getSearchResult('law')` sends the
  // keyword, `coll_type` 1 and an empty `college_id`.
  getSearchResult: <T>(keyword: string, college_id: Id = '', coll_type = 1) =>
    post<T>('search/appindex', { keyword, coll_type, college_id }),
  getSuggestWords: <T>(fields: Fields = {}) => post<T>('search/suggestWords', fields),
  getAppointEntity: <T>(fields: Fields = {}) => post<T>('search/appointEntity', fields),
  getUnivInfo: <T>(fields: Fields = {}) => post<T>('search/univInfo', fields),
  getArticlesV3: <T>(fields: Fields = {}) => post<T>('search/articles', fields),
  getGuessThink: <T>(fields: Fields = {}) => post<T>('search/guess', fields),
  noResultRecommend: <T>() => post<T>('search/noResultRecommend'),
  getRankList: <T>() => post<T>('search/rankList'),
  // The device id is read at each call, not once when this object is built, and it replaces any
  // `device_id` the caller passes.
  feedback: <T>(fields: Fields = {}) =>
    post<T>('search/feedback', { ...fields, device_id: DEVICE_INFO.deviceId }),
  getArticleList: <T>(fields: Fields = {}) => post<T>('v2/article/search', fields),
  getSchools: <T>(keyword: string) => post<T>('colleges/list', { college_type: 1, keyword }),

  getSearchCount: <T>() => post<T>('es/search/getSearchCount'),
  searchUnivListClient: <T>(fields: Fields = {}) => post<T>('es/search/searchUnivListApp', fields),
  searchUnivListAppFull: <T>(fields: Fields = {}) =>
    post<T>('es/search/searchUnivListAppFull', fields),
  searchQsUnivGroup: <T>(fields: Fields = {}) => post<T>('es/search/searchUnivGroupApp', fields),
  insertSearchLog: logOfTool2('pickcollege/Log/insertSearchLog'),
  insertClickLog: logOfTool2('pickcollege/Log/insertClickLog'),
  userShareData: logOfTool2('pickcollege/Log/insertShareLog'),
};
