import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { FeedArticle } from '#/api/records/home';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';

/** Opens an article, or the admission case that it stands for, and records the tap for the page. */
export function openArticle({ id, id_news }: FeedArticle, pageId: number): void {
  // What only fills a place has nothing to open.
  if (!isSet(id) && !isSet(id_news)) return;
  void postClick(EventTypes.ButtonEvent, pageId, {}, ClickTypes.ArticleDetail, { related_id: id });
  void stores.onePassStore.login(
    isSet(id_news) ? addressTo('case', { id: id_news }) : addressTo('article', { id }),
  );
}
