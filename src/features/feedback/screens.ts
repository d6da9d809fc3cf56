/*
 * Registers the feedback screen, whose module is loaded through a dynamic import.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  feedback: lazyScreen(() => import('./FeedBack').then((m) => m.FeedBack)),
} satisfies ScreenTable;
