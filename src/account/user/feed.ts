import type { FeedEntry, FeedItem } from '../types';

const PAGE_SIZE = 10;

export const NEW_FEED = {
  /** A page is on its way. */
  loading: false,
  list: [] as FeedEntry[],
  total: 0,
  /** The page that comes next, from the second on. */
  currentPage: 1,
  isEnd: false,
  /** The next page didn't come. */
  hasFailed: false,
  /** The list is being pulled. */
  showLoading: false,
  last_feeds_id: 0,
  last_create_time: '',
  college_cursor: 0,
  major_cursor: 0,
  has_college: 1,
  has_major: 1,
  /** Each pull raises it, and the list is built anew from its top. */
  refreshVersion: 0,
};

export type Feed = typeof NEW_FEED;

export type FeedPage = Partial<
  Pick<
    Feed,
    | 'last_feeds_id'
    | 'last_create_time'
    | 'college_cursor'
    | 'major_cursor'
    | 'has_college'
    | 'has_major'
  >
> & { list?: FeedItem[] | null };

/** Asks for the page behind those that the feed holds. */
export const feedQuery = (feed: Feed) => ({
  last_feeds_id: feed.last_feeds_id,
  last_create_time: feed.last_create_time,
  per_page: PAGE_SIZE,
  college_cursor: feed.college_cursor,
  major_cursor: feed.major_cursor,
  has_college: feed.has_college,
  has_major: feed.has_major,
});

/** The feed with one more page, or with that page alone when it starts anew. */
export function addFeedPage(
  feed: Feed,
  page: FeedPage,
  { reset, asksForSurvey }: { reset: boolean; asksForSurvey: boolean },
): Feed {
  const isSecondPage = !reset && feed.currentPage === 2;
  const items = page.list ?? [];
  return {
    ...feed,
    list: [
      ...(reset ? [] : feed.list),
      ...(isSecondPage && asksForSurvey ? [{ type: 'survey-card' } as const] : []),
      ...items.map((item) => ({ ...item, isFold: true })),
    ],
    currentPage: reset ? 2 : feed.currentPage + 1,
    isEnd: page.list != null && items.length < PAGE_SIZE,
    last_feeds_id: page.last_feeds_id || 0,
    last_create_time: page.last_create_time || '',
    college_cursor: page.college_cursor || 0,
    major_cursor: page.major_cursor || 0,
    // 0 says that this page held none of them. The next one may.
    has_college: Number(page.has_college) || 1,
    has_major: Number(page.has_major) || 1,
  };
}
