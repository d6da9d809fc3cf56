/*
 * Maps three route names to screens whose modules are imported through functions, each picking its
 * named export from the module.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  list: lazyScreen(() => import('./form/PickSchoolList').then((m) => m.PickSchoolList)),
  listresult: lazyScreen(() => import('./result/ListResult').then((m) => m.ListResult)),
  listexplain: lazyScreen(() => import('./ListExplain').then((m) => m.ListExplain)),
} satisfies ScreenTable;
