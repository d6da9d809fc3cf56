import { badgeAnimation } from './badgeAnimation';

/** Leads to the cases of students from the same school. */
export const SameSchoolCaseBadgeAnimation = badgeAnimation(
  () => import('./sameSchoolCaseBadge.json'),
);
