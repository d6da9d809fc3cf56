import { badgeAnimation } from './badgeAnimation';

/** Leads to the programme library. */
export const MajorBadgeAnimation = badgeAnimation(() => import('./majorBadge.json'));
