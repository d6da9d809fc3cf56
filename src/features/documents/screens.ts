import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  documents: lazyScreen(() => import('./list/DocList').then((m) => m.DocList)),
  docdetail: lazyScreen(() => import('./detail/DocDetail').then((m) => m.DocDetail)),
  docread: lazyScreen(() => import('./pdf/DocRead').then((m) => m.DocRead)),
  docconfirm: lazyScreen(() => import('./exchange/DocConfirm').then((m) => m.DocConfirm)),
  docsuccess: lazyScreen(() => import('./exchange/DocSuccess').then((m) => m.DocSuccess)),
  docrecord: lazyScreen(() => import('./exchange/DocRecord').then((m) => m.DocRecord)),
} satisfies ScreenTable;
