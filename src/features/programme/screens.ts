/*
 * Maps route names to screens that are imported on demand; major and newmajor share one loader and
 * so show the same component.
 */
import type { ScreenProps, ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

const programme = () => import('./detail/NewMajor').then((m) => m.NewMajor);

export const screens = {
  major: lazyScreen<ScreenProps<'major'>>(programme),
  newmajor: lazyScreen<ScreenProps<'newmajor'>>(programme),
  majorcourse: lazyScreen(() => import('./courses/MajorCourseList').then((m) => m.MajorCourseList)),
} satisfies ScreenTable;
