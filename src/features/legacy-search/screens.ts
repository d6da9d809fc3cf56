import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  search: lazyScreen(() => import('./page/LegacySearch').then((m) => m.LegacySearch)),
  searchresult: lazyScreen(() =>
    import('./result/LegacySearchResult').then((m) => m.LegacySearchResult),
  ),
  searchlist: lazyScreen(() => import('./list/LegacySearchList').then((m) => m.LegacySearchList)),
} satisfies ScreenTable;
