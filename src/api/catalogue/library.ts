/*
 * Passes requests for documents and e-books to `post`, either from named arguments with defaults
 * or from a `fields` object that goes through as it is.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Documents and e-books. */
export const library = {
  getDocType: <T>() => post<T>('doc/app/baseSetting'),
  // The arguments start with `doc_type`, the body with `grade`. `getDoc()` sends grade -1,
  // doc_type '-1', sort 0, page 1 and page_size 20; one default is a number and the other is text.
  getDoc: <T>(doc_type: Id = '-1', grade: Id = -1, sort = 0, page = 1, page_size = 20) =>
    post<T>('doc/app/docList', { grade, doc_type, sort, page, page_size }),
  getDocDetail: <T>(id: Id) => post<T>('doc/app/info', { id }),
  getDocRecommendList: <T>(id: Id) => post<T>('doc/app/hotList', { id }),
  exchangeDoc: <T>(id: Id) => post<T>('doc/app/exchange', { id }),
  getDocRecord: <T>(page = 1, page_size = 20) =>
    post<T>('doc/app/exchangeLog', { page, page_size }),

  getHbOptions: <T>(fields: Fields = {}) => post<T>('handbook/options', fields),
  getHbList: <T>(fields: Fields = {}) => post<T>('handbook/index', fields),
  getEHbDetail: <T>(fields: Fields = {}) => post<T>('handbookebook/detail', fields),
  getEHbShelf: <T>(fields: Fields = {}) => post<T>('handbookebook/viewlist', fields),
  getEHbViewDetail: <T>(fields: Fields = {}) => post<T>('handbookebook/view', fields),
  handleUpdateReading: <T>(fields: Fields = {}) => post<T>('handbookebook/updatereading', fields),
};
