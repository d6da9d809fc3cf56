/*
 * Sends the requests of the application calendar and of the study-cost calculator to `post`. The
 * two halves share no state, and ids from one answer must be carried to the next call by the
 * caller.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Application calendar and study-cost calculator. */
export const tools = {
  getCalendarTypes: <T>() => post<T>('calendar/types'),
  getCalendarShow: <T>(fields: Fields = {}) => post<T>('calendar/show', fields),
  getCalendarRedPoint: <T>(fields: Fields = {}) => post<T>('calendar/redPoint', fields),
  addCalendarLog: <T>(fields: Fields = {}) => post<T>('calendar/addLog', fields),
  getCalendarList: <T>(fields: Fields = {}) => post<T>('calendar/followMajors', fields),
  // Following and unfollowing have separate paths here, whereas `follow` in the follows group uses
  // one path with a `status`.
  addCalendarFollow: <T>(fields: Fields = {}) => post<T>('calendar/follow', fields),
  cancelCalendarFollow: <T>(fields: Fields = {}) => post<T>('calendar/unFollow', fields),
  getUnivByKeyword: <T>(keyword: string) => post<T>('calendar/colleges', { keyword }),
  // Expects `univ_col_id`, while `getMajorEvents` expects `major_id`. Both are plain `Id`s, so the
  // compiler won't notice a mix-up.
  getMajorById: <T>(univ_col_id: Id) => post<T>('calendar/majors', { univ_col_id }),
  getMajorEvents: <T>(major_id: Id) => post<T>('calendar/getMajorEvents', { major_id }),

  getExpenseCityList: <T>() => post<T>('abroadFee/areas'),
  createReport: <T>(fields: Fields = {}) => post<T>('abroadFee/v2/createReport', fields),
  reportDetail: <T>(fields: Fields = {}) => post<T>('abroadFee/v2/reportDetail', fields),
  recommendColleges: <T>(fields: Fields = {}) => post<T>('abroadFee/v2/recommendColleges', fields),
};
