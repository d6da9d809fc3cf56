import type { ArticleRecord } from '../records';

const CASE = 3;

/** Title, picture and readers of a row that may stand for an admission case: nobody counts the readers of that. */
export const caseOrArticle = (data: ArticleRecord) =>
  Number(data.type) === CASE
    ? { title: data.title_news, picture: data.logo_univ, data: { ...data, reading: undefined } }
    : { title: data.title, picture: data.cover, data };
