import { PageNames } from '#/api/analytics';

export type FeedKind = {
  /** The page for which taps on its articles are recorded. */
  pageId: number;
  /** With fewer rows than this it asks for more by itself. */
  fewRows: number;
  /** Whether the survey makes a page of 19 articles a full one. */
  surveyCounts: boolean;
  /** What the block of the latest articles says of each: who wrote it, or when. */
  says: 'source' | 'age';
};

/** The same articles on the discover tab and on the news screen. */
export const feedKinds = {
  discover: { pageId: PageNames.Find, fewRows: 10, surveyCounts: false, says: 'age' },
  news: { pageId: PageNames.ArticleList, fewRows: 5, surveyCounts: true, says: 'source' },
} as const satisfies Record<string, FeedKind>;
