/*
 * Loads an article together with its related ones and holds the result back until the follow
 * status of its school has been heard. load merges both answers into one value, useLoaded keeps
 * it, and the hook reports loading until both sides are ready.
 */
import { useState } from 'react';
import { api } from '#/api/catalogue';
import type { ArticleRecord } from '#/cards/records';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { withNumbers } from '#/core/values/withNumbers';
import { CollectionType } from '#/ui/detail/CollectionType';
import { useFollowStatus } from '#/ui/detail/useFollowStatus';
import { useLoaded } from '#/ui/page/useLoaded';
import type { WholeArticle } from './records';

async function load(id: string, adviserId: string | undefined, isWanted: () => boolean) {
  if (!id) return null;
  const [{ code, data, message }, related] = await Promise.all([
    api.ArticleDetail<WholeArticle>(id, adviserId),
    api.getArticleRecommend<ArticleRecord[]>(id, adviserId),
  ]);
  // Asked after the await, so a load that is no longer wanted fails without a toast.
  if (code !== 0 && isWanted()) toast.error(message);
  if (code !== 0 || !data) return null;
  // A failed recommendation only empties this list; the article still shows.
  const recommeds = related.code === 0 && Array.isArray(related.data) ? related.data : [];
  return {
    ...withNumbers(
      data,
      'is_new',
      'article_kind',
      'level_limit',
      'video_format',
      'down_file_right',
    ),
    author: data.author && withNumbers(data.author, 'id', 'type', 'adviser_status', 'userid'),
    recommeds,
  };
}

/** An article with its related ones, and whether the school that wrote it is followed. For an `observer`. */
export function useArticle(id: string, adviserId?: string) {
  const { value, status, reload } = useLoaded((isWanted) => load(id, adviserId, isWanted), {
    spinsAgain: true,
  });
  // Empty unless the author is a school, and then there is nothing to wait for.
  const school = (value?.author?.type === 3 && value.author.userid) || '';
  const [isFollow, , isHeard] = useFollowStatus({
    cid: school,
    collectType: CollectionType.海外院校,
  });

  // It waits so that the button doesn't flip under the reader's eyes; a later login takes nothing away.
  const isWaiting = Boolean(useUserStore().info?.token && school) && !isHeard;
  // Goes from false to true only. Setting it during render makes React render again at once, and
  // the !isShown test ends that after one round.
  const [isShown, setShown] = useState(false);
  if (value && !isWaiting && !isShown) setShown(true);

  return {
    article: isShown ? value : undefined,
    status: status === 'success' && !isShown ? 'loading' : status,
    isFollow: Boolean(isFollow),
    reload,
  };
}
