import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens: ScreenTable = {
  webview: lazyScreen(() => import('./WebViewPage').then((m) => m.WebViewPage)),
};
