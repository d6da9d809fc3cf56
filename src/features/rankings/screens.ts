/*
 * Maps the route names of the rankings to their screens, each behind a dynamic import, so that a
 * screen's module can wait until it is needed.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * `satisfies` checks the entries against `ScreenTable` and still keeps the exact keys in the type.
 */
export const screens = {
  rank: lazyScreen(() => import('./library/RankComponent').then((m) => m.RankComponent)),
  ranksearch: lazyScreen(() => import('./library/RankSearch').then((m) => m.RankSearch)),
  rankdetail: lazyScreen(() => import('./detail/DetailComponent').then((m) => m.DetailComponent)),
  toplist: lazyScreen(() => import('./boards/MainApply').then((m) => m.MainApply)),
  topdslist: lazyScreen(() => import('./boards/DsRankList').then((m) => m.DsRankList)),
  ukaccepted: lazyScreen(() => import('./boards/UkAccepted').then((m) => m.UkAccepted)),
  ukexplan: lazyScreen(() => import('./boards/Explan').then((m) => m.Explan)),
} satisfies ScreenTable;
