/*
 * Ties two calendar routes to their screens, whose modules are brought in by dynamic imports.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  calendar: lazyScreen(() => import('./month/CalendarPage').then((m) => m.CalendarPage)),
  calendarlist: lazyScreen(() => import('./followed/CalendarList').then((m) => m.CalendarList)),
} satisfies ScreenTable;
