import { lazyScreen } from '#/navigation/lazyScreen';
import type { ScreenTable } from '#/navigation/screenProps';

export const screens: ScreenTable = {
  login: lazyScreen(() => import('./login/LoginPage').then((m) => m.LoginPage)),
};
