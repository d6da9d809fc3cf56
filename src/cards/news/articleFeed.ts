import type { Id } from '#/api/catalogue/Id';
import type {
  ArticleCategoryTab,
  ArticleGroup,
  ArticlePage,
  FeedArticle,
  FeedRow,
} from '#/api/records/home';
import { withNumbers } from '#/core/values/withNumbers';

/** The two feeds that are no category. */
export const RECOMMENDED = -1;
export const LATEST = -2;

const FULL_PAGE = 20;
const IN_HEAD_BLOCK = 4;

/** A category's rows so far, and where they go on. */
export type ArticleFeed = Omit<ArticleCategoryTab, 'name' | 'is_show'> & {
  /** Loaded since the list last began anew. */
  pages: number;
  /** Asked once how good the recommendations are. */
  hasSurvey: boolean;
};

/** The fields of "v4/index_article", in the server's order. */
export type FeedRequest =
  { type: number; page: number } | { type: string; check_preference: number };

export type FeedOptions = {
  /** Whether it is the first of the tabs. */
  isFirst: boolean;
  /** Leads through all categories, when the preferred ones are read. */
  newParam: string;
  /** The student's mark for the recommendations: 0 is none yet, a guest has nothing. */
  score?: number | null;
  /** Whether the survey makes a page of 19 a full one. */
  surveyCounts: boolean;
};

type Entry = FeedArticle | ArticleGroup;
const isGroup = (entry: Entry): entry is ArticleGroup => 'last_page' in entry;
const isArticle = (entry: Entry): entry is FeedArticle => !isGroup(entry);

/** The rows of every category but the recommendations. */
const articlesIn = (entries: ArticlePage['list']): FeedArticle[] =>
  [...(entries ?? [])].filter(isArticle);

/** Recommendations come in groups: their rows, and the cursor that asks for the next page of each. */
export function fromGroups(entries: ArticlePage['list'], newParam = '') {
  const groups = [...(entries ?? [])]
    .filter(isGroup)
    .map((group) =>
      withNumbers(group, 'current_page', 'last_page', 'page_count', 'check_preference'),
    );
  const cursor = groups
    .filter(({ current_page, last_page }) => current_page < last_page)
    .map(({ cate_id, current_page, page_count }) => `${cate_id}-${current_page + 1}-${page_count}`)
    .join(',');
  const isPreferred = groups.some(({ check_preference }) => check_preference === 1);
  const param = cursor || (isPreferred ? newParam : '');
  return {
    list: groups.flatMap(({ list }) => list ?? []),
    param,
    check_preference: isPreferred && cursor ? 1 : 2,
    is_end: !param,
  } satisfies Partial<ArticleCategoryTab>;
}

/** The first articles of the latest stand in one block. */
export const withHeadBlock = (articles: readonly FeedArticle[]): FeedRow[] =>
  articles.length === 0
    ? []
    : [
        { type: 'latest_article', list: articles.slice(0, IN_HEAD_BLOCK) },
        ...articles.slice(IN_HEAD_BLOCK),
      ];

export const startFeed = (tab: ArticleCategoryTab): ArticleFeed => ({
  ...tab,
  pages: 1,
  hasSurvey: false,
});

export const firstPage = ({ type }: Pick<ArticleFeed, 'type'>): FeedRequest => ({ type, page: 1 });

/** What to ask for next; null when there is no more. */
export function nextRequest(feed: ArticleFeed): FeedRequest | null {
  const { type, list, currentpage, is_end, param, check_preference = 2 } = feed;
  if (is_end) return null;
  // A refused first page is asked for again.
  if (list.length === 0) return firstPage(feed);
  if (type !== RECOMMENDED) return { type, page: currentpage + 1 };
  return param ? { type: param, check_preference } : null;
}

export function applyAnswer(
  feed: ArticleFeed,
  asked: FeedRequest,
  data: ArticlePage,
  { isFirst, newParam, score, surveyCounts }: FeedOptions,
): ArticleFeed {
  const isFirstPage = 'page' in asked && asked.page === 1;
  const isRecommended = feed.type === RECOMMENDED;
  const isLatest = feed.type === LATEST && isFirst;
  const asksOpinion =
    (isRecommended || isLatest) &&
    !isFirstPage &&
    feed.pages === 1 &&
    !feed.hasSurvey &&
    score === 0;

  let page: Partial<ArticleFeed> & { list: FeedRow[] };
  if (isRecommended) {
    page = fromGroups(data.list, newParam);
  } else {
    const articles = articlesIn(data.list);
    const counted = articles.length + Number(asksOpinion && surveyCounts);
    page = {
      list: isLatest && isFirstPage ? withHeadBlock(articles) : articles,
      is_end: counted < FULL_PAGE,
    };
  }
  return {
    ...feed,
    ...page,
    list: [
      ...(isFirstPage ? [] : feed.list),
      ...page.list,
      ...(asksOpinion ? [{ type: 'survey-card' } as const] : []),
    ],
    currentpage: Number(data.currentpage),
    pages: isFirstPage ? 1 : feed.pages + 1,
    hasSurvey: feed.hasSurvey || asksOpinion,
  };
}

/** Rows may come twice while new ones push them onto the next page. */
export const rowId = (row: FeedRow): Id =>
  'list' in row || row.type === 'survey-card' ? row.type : `${row.id_news ?? ''}/${row.id ?? ''}`;
