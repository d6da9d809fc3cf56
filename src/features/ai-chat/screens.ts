/*
 * Maps each route name to its screen. An entry imports its module inside a callback and picks the
 * named export, since `import()` resolves to the whole module.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  aipickschool: lazyScreen(() => import('./entry/AiPickSchool').then((m) => m.AiPickSchool)),
  aipicklist: lazyScreen(() =>
    import('./conversation/AiPickSchoolList').then((m) => m.AiPickSchoolList),
  ),
  aipicksetting: lazyScreen(() =>
    import('./settings/AiPickSchoolSetting').then((m) => m.AiPickSchoolSetting),
  ),
  aipickdetail: lazyScreen(() =>
    import('./plan/AiPickSchoolDetail').then((m) => m.AiPickSchoolDetail),
  ),
} satisfies ScreenTable;
