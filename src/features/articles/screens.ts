import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  article: lazyScreen(() => import('./article/Article').then((m) => m.Article)),
  articlecollection: lazyScreen(() =>
    import('./collection/ArticleCollection').then((m) => m.ArticleCollection),
  ),
  browsingHistory: lazyScreen(() =>
    import('./history/BrowsingHistory').then((m) => m.BrowsingHistory),
  ),
  featurepage: lazyScreen(() => import('./topic/FeaturePage').then((m) => m.FeaturePage)),
  studyabroadinfo: lazyScreen(() =>
    import('./news/StudyAbroadInfo').then((m) => m.StudyAbroadInfo),
  ),
  studyabroadnews: lazyScreen(() =>
    import('./hotNews/StudyAbroadNews').then((m) => m.StudyAbroadNews),
  ),
} satisfies ScreenTable;
