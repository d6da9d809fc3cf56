/*
 * Lists the bottom tabs with their starting parameters, and derives from that list both the type
 * of their names and the check for it.
 */
import { PageNames } from '#/api/analytics/ids';
import type { RouteEntry } from './routes';

/** The bottom tabs: routes of the screen `tab`, not of the root stack. */
export const tabRoutes = [
  { name: 'home', initialParams: { pageId: PageNames.Home } },
  { name: 'apply', initialParams: { pageId: PageNames.UnivList, wxPath: 'pages/apply/list' } },
  { name: 'square', initialParams: { pageId: PageNames.CaseSquare } },
  { name: 'course', initialParams: { pageId: PageNames.Find } },
  { name: 'me', initialParams: { pageId: PageNames.Me } },
] as const satisfies RouteEntry[];

/**
 * Follows the list through `as const`: a tab added above joins this union by itself.
 */
export type TabName = (typeof tabRoutes)[number]['name'];

export const isTab = (name: string): name is TabName => tabRoutes.some((tab) => tab.name === name);
