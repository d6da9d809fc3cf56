/*
 * Offers the web page's screen as webview, its module behind a dynamic import.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  webview: lazyScreen(() => import('./WebViewPage').then((m) => m.WebViewPage)),
} satisfies ScreenTable;
