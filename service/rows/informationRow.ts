import type { Article } from '../data/articles.ts';
import { articleRow } from './articleRow.ts';
import { FILM } from './universityPage.ts';

/** An article or a lecture in the lists of a university, a programme or a country. */
export function informationRow(article: Article) {
  const row = articleRow(article);
  return {
    ...row,
    article_id: article.id,
    create_at: row.time,
    url: `pathar://article?id=${article.id}`,
    ...(article.video && {
      video: FILM,
      video_length: row.video_length.slice(3),
      type: article.category.name,
    }),
  };
}
