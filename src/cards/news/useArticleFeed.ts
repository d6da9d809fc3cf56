import { useEffect, useLayoutEffect, useState } from 'react';
import type { ArticleCategoryTab, FeedArticle } from '#/api/records/home';
import { useUserStore } from '#/core/state/useStores';
import { usePressGuard } from '#/ui/usePressGuard';
import { ArticleLoader } from './ArticleLoader';
import type { FeedKind } from './feedKinds';
import { openArticle } from './openArticle';

type Place = {
  /** Among the tabs. */
  index: number;
  isShown: boolean;
  kind: FeedKind;
};

/** The articles of a tab, for an `observer`. Another student gets other recommendations. */
export function useArticleFeed(tab: ArticleCategoryTab, { index, isShown, kind }: Place) {
  const [loader] = useState(() => new ArticleLoader(tab, kind));
  const isFirst = index === 0;
  useLayoutEffect(() => loader.stand({ isFirst, isShown }), [loader, isFirst, isShown]);
  useEffect(() => loader.leave, [loader]);

  const token = useUserStore().info?.token;
  useEffect(() => {
    if (isFirst && token) loader.refresh();
  }, [loader, isFirst, token]);

  const { list } = loader.feed;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab that comes into view may be short
  useEffect(() => loader.fill(), [loader, list, isShown]);

  const guardedOpen = usePressGuard(
    (article: FeedArticle) => openArticle(article, kind.pageId),
    600,
    'run',
  );
  // The rows get the same function each time, or all of them would be drawn again with every new page.
  const [open] = useState(() => guardedOpen);

  return { loader, open };
}
