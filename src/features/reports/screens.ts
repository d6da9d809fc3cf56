import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  report: lazyScreen(() => import('./library/Report').then((m) => m.Report)),
  reportsearch: lazyScreen(() => import('./library/ReportSearch').then((m) => m.ReportSearch)),
  reportresult: lazyScreen(() => import('./library/ReportResult').then((m) => m.ReportResult)),
  reportdetail: lazyScreen(() => import('./detail/ReportDetail').then((m) => m.ReportDetail)),
  achievement: lazyScreen(() => import('./boards/Achievement').then((m) => m.Achievement)),
  achievementlist: lazyScreen(() =>
    import('./boards/AchievementList').then((m) => m.AchievementList),
  ),
  college: lazyScreen(() => import('./colleges/College').then((m) => m.College)),
  collegelist: lazyScreen(() => import('./colleges/CollegeList').then((m) => m.CollegeList)),
} satisfies ScreenTable;
