import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  aipickschoolv2: lazyScreen(() => import('./forms/AiPickSchoolV2').then((m) => m.AiPickSchoolV2)),
  pickschoolplan: lazyScreen(() => import('./forms/PickSchoolPlan').then((m) => m.PickSchoolPlan)),
  aipickschoolv2result: lazyScreen(() =>
    import('./result/AiPickSchoolV2Result').then((m) => m.AiPickSchoolV2Result),
  ),
  aipickschoolv2projectlist: lazyScreen(() =>
    import('./school/SchoolProjectList').then((m) => m.SchoolProjectList),
  ),
} satisfies ScreenTable;
