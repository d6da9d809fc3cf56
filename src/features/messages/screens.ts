/*
 * Maps the two route names to their screens, each imported through its own loader.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  msgcenter: lazyScreen(() => import('./MsgCenter').then((m) => m.MsgCenter)),
  notifyMsg: lazyScreen(() => import('./NotifyMsg').then((m) => m.NotifyMsg)),
} satisfies ScreenTable;
