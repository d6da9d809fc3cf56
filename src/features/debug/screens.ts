import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  debugpage: lazyScreen(() => import('./DebugPage').then((m) => m.DebugPage)),
  demo: lazyScreen(() => import('./DemoPuBu').then((m) => m.DemoPuBu)),
  example: lazyScreen(() => import('./ExamplePage').then((m) => m.ExamplePage)),
} satisfies ScreenTable;
