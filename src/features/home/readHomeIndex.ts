/*
 * Reshapes the server's home record into what the home page keeps, with numbers for types, lists
 * where single values may come, and a tab for each category. The one article list of the answer
 * belongs to a single category, so firstRows fills that tab from it and leaves the others to load
 * later.
 */
import type { ArticleCategoryTab, FeedArticle, HomeIndexRecord } from '#/api/records/home';
import { fromGroups, LATEST, RECOMMENDED, withHeadBlock } from '#/cards/news/articleFeed';
import { isSet } from '#/core/values/isSet';
import { listOf } from '#/core/values/listOf';
import { withNumbers } from '#/core/values/withNumbers';

type ArticleType = HomeIndexRecord['article_type'][number];

/** Asks for the first page of every category, for when those that a student prefers have ended. */
const firstPages = (types: ArticleType[]) =>
  types
    .filter(({ type, page_count }) => type !== RECOMMENDED && page_count)
    .map(({ type, page_count }) => `${type}-1-${page_count}`)
    .join(',');

/** What the home page keeps of the server's answer, but for the waterfall's ad. Throws when a part is missing. */
export function readHomeIndex(index: HomeIndexRecord, previousParam: string) {
  const { article_list } = index;
  const article_type = index.article_type.map((one) => withNumbers(one, 'type', 'page_count'));
  const latest_article = listOf(index.latest_article);
  const hasRecommended = article_type.some(({ type }) => type === RECOMMENDED);
  // Page counts of 10 and 20 for types 4 and 6 give 4-1-10,6-1-20, if neither is the recommended
  // one. Without a recommended tab the earlier value stays.
  const newParam = hasRecommended ? firstPages(article_type) : previousParam;

  const firstRows = (type: number): Pick<ArticleCategoryTab, 'list' | 'is_end'> => {
    if (type === RECOMMENDED) return fromGroups(article_list?.list ?? [], newParam);
    if (type === LATEST) return { list: withHeadBlock(latest_article), is_end: false };
    // Without an article list this compares with NaN, which equals no type, so the tab starts
    // empty.
    const isIncluded = type === Number(article_list?.cate);
    // Copied, and rid of the last_page markers below, as these tabs hold articles only.
    const included = isIncluded ? [...(article_list?.list ?? [])] : [];
    return {
      list: included.filter((entry): entry is FeedArticle => !('last_page' in entry)),
      is_end: false,
    };
  };

  return {
    lanmu: [...index.icons_trends],
    topicAd: index.advertise_14 ? listOf(index.advertise_14.list) : null,
    service_shows: isSet(index.service_shows),
    case_tj: index.case_tj ?? null,
    latest_article,
    leftside_article: index.leftside_article ?? null,
    rightside_article: listOf(index.rightside_article),
    newParam,
    tabs: article_type.map(
      ({ name, is_show, type }): ArticleCategoryTab => ({
        name,
        is_show,
        type,
        currentpage: 1,
        ...firstRows(type),
      }),
    ),
  };
}
