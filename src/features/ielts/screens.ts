import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  yasi: lazyScreen(() => import('./bank/Yasi').then((m) => m.Yasi)),
  yasilist: lazyScreen(() => import('./bank/YasiList').then((m) => m.YasiList)),
  yasidetail: lazyScreen(() => import('./bank/YasiDetail').then((m) => m.YasiDetail)),
  yasimyrecord: lazyScreen(() => import('./answers/YasiMyRecord').then((m) => m.YasiMyRecord)),
  yasiscorerecord: lazyScreen(() =>
    import('./answers/YasiScoreRecord').then((m) => m.YasiScoreRecord),
  ),
  mocktest: lazyScreen(() => import('./exam/MockTest').then((m) => m.MockTest)),
  mockstart: lazyScreen(() => import('./exam/MockStart').then((m) => m.MockStart)),
  mockrecord: lazyScreen(() => import('./exam/MockRecord').then((m) => m.MockRecord)),
  mockdetail: lazyScreen(() => import('./exam/MockDetail').then((m) => m.MockDetail)),
} satisfies ScreenTable;
