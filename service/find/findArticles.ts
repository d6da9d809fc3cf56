import { ARTICLES, type Article } from '../data/articles.ts';
import type { Fields } from '../family.ts';
import { containsWord } from './containsWord.ts';

/** The articles that a search finds: newest first, or the most read. */
export function findArticles(
  { search_word, cate_id, order_type }: Fields,
  withCases = false,
): Article[] {
  const found = ARTICLES.filter(
    ({ title, abstract, category, caseId }) =>
      (withCases || !caseId) &&
      (!cate_id || category.id === Number(cate_id)) &&
      containsWord(search_word, title, abstract),
  );
  return order_type === 'reading' ? found.sort((one, other) => other.reading - one.reading) : found;
}
