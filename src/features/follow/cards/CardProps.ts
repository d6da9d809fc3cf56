import type { FeedItem } from '#/account/types';
import type { PostRecord } from '#/ui/detail/PostRecord';

export type CardProps<Content> = {
  info: FeedItem<Content>;
  postAnalyticsData: PostRecord;
  /** The home tab's page, where the card stands on it. */
  selectId?: number;
};
