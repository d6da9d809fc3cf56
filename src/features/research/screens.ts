import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  research: lazyScreen(() => import('./courses/EnhancePage').then((m) => m.EnhancePage)),
  enhance: lazyScreen(() => import('./offers/SciencePage').then((m) => m.SciencePage)),
  mentorlist: lazyScreen(() => import('./mentors/MentorList').then((m) => m.MentorList)),
  mentordetail: lazyScreen(() => import('./mentors/MentorDetail').then((m) => m.MentorDetail)),
  projectdetail: lazyScreen(() => import('./project/ProjectDetail').then((m) => m.ProjectDetail)),
  service: lazyScreen(() => import('./services/ServicePage').then((m) => m.ServicePage)),
  serviceV2: lazyScreen(() => import('./services/ServicePage').then((m) => m.ServicePageV2)),
} satisfies ScreenTable;
