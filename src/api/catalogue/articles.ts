/*
 * Turns ids, pages and filters into requests for articles, collections and topics, and returns
 * what post returns. Fixed channel values are added here rather than by the callers.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Articles, article collections, feature topics and the browsing history. */
export const articles = {
  getArticlesV2: <T>(fields: Fields = {}) => post<T>('v4/index_article', fields),
  // Without an adviser the key stays in the object as undefined. Unlike this call,
  // getArticleRecommend sends no channel_his.
  ArticleDetail: <T>(id: Id, adviser_id?: Id) =>
    post<T>('article/view', { id, adviser_id, channel_his: 1 }),
  getArticleRecommend: <T>(id: Id, adviser_id?: Id) =>
    post<T>('article/recommend', { id, adviser_id }),
  recommendscore: <T>(score: number) => post<T>('article/recommendscore', { score }),
  unlike: <T>(id: Id) => post<T>('article/unlike', { id }),
  downloadNum: <T>(id: Id) => post<T>('article/incrDownNum', { id }),
  getArticleType: <T>() => post<T>('v2/articleType'),
  getHotspotReport: <T>(fields: Fields = {}) => post<T>('app/collection/articles', fields),
  getCollectionDetail: <T>(id: Id) => post<T>('articlecollection/detail', { id }),
  getCollectionList: <T>(id: Id, page: number, page_size: number) =>
    post<T>('articlecollection/list', { id, page, page_size }),
  specialtopics: {
    getInfo: <T>(topic_id: Id) => post<T>('specialtopics/getInfo', { topic_id }),
    // The channel is set after the spread, so a channel among the caller's fields is replaced by
    // 1.
    getSpecialtopicsList: <T>(fields: Fields = {}) =>
      post<T>('specialtopics/getList', { ...fields, channel: 1 }),
  },
  getTopicEntry: <T>(fields: Fields = {}) => post<T>('specialtopics/display', fields),
  historyDel: <T>(fields: Fields = {}) => post<T>('history/del', fields),
};
