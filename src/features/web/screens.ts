import { lazyScreen } from '#/navigation/lazyScreen';
import type { ScreenTable } from '#/navigation/screenProps';

export const screens: ScreenTable = {
  webview: lazyScreen(() => import('./WebViewPage').then((m) => m.WebViewPage)),
};
