/*
 * Maps three route names to lazily imported screens, with `satisfies` checking the table while its
 * exact keys stay in the type.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  pk: lazyScreen(() => import('./programmes/MajorPk').then((m) => m.MajorPk)),
  pkuniv: lazyScreen(() => import('./universities/PkUniv').then((m) => m.PkUniv)),
  selectmajor: lazyScreen(() => import('./picker/MajorSelect').then((m) => m.MajorSelect)),
} satisfies ScreenTable;
