/*
 * Maps two route names to their screens, importing each module only when its loader runs.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  searchschoolmajors: lazyScreen(() =>
    import('./SearchSchoolMajors').then((m) => m.SearchSchoolMajors),
  ),
  searchschoolmajorscenter: lazyScreen(() =>
    import('./SearchSchoolMajorsCenter').then((m) => m.SearchSchoolMajorsCenter),
  ),
} satisfies ScreenTable;
