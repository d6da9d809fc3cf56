/*
 * Maps the feature's route names to lazily imported screens; the two collection routes share one
 * module. `satisfies` checks the table against `ScreenTable` while keeping its exact keys.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  follow: lazyScreen(() => import('./feed/Follow').then((m) => m.FollowScreen)),
  followdetail: lazyScreen(() => import('./homepage/FollowDetail').then((m) => m.FollowDetail)),
  followlist: lazyScreen(() => import('./list/FollowList').then((m) => m.FollowList)),
  collection: lazyScreen(() => import('./favourites/Favourites').then((m) => m.CollectList)),
  collectiondetail: lazyScreen(() =>
    import('./favourites/Favourites').then((m) => m.CollectDetail),
  ),
} satisfies ScreenTable;
