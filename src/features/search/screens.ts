/*
 * Maps the feature's route names to its screens. Each entry holds a dynamic import, so a screen's
 * module is fetched only when its loader runs.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  innertab: lazyScreen(() => import('./findtab/InnerTab').then((m) => m.InnerTab)),
  searchv2: lazyScreen(() => import('./page/SearchV2').then((m) => m.SearchV2)),
  searchresultv2: lazyScreen(() => import('./results/SearchResult').then((m) => m.SearchResult)),
  searchlistv2: lazyScreen(() => import('./resultlist/SearchList').then((m) => m.SearchList)),
} satisfies ScreenTable;
