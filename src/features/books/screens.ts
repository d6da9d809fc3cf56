import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  database: lazyScreen(() => import('./library/DataBase').then((m) => m.DataBase)),
  dataresult: lazyScreen(() => import('./library/DataResult').then((m) => m.DataResult)),
  datarecord: lazyScreen(() => import('./library/DataRecord').then((m) => m.DataRecord)),
  datadetail: lazyScreen(() => import('./library/DataDetail').then((m) => m.DataDetail)),
  dataread: lazyScreen(() => import('./reader/DataRead').then((m) => m.DataRead)),
} satisfies ScreenTable;
