/*
 * Ties the mall's route names to their screens. The imports stand inside functions that lazyScreen
 * is given, so reading this table loads none of the screens.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * The keys are the names that navigate is called with. `satisfies` checks them against ScreenTable
 * and keeps their exact types.
 */
export const screens = {
  address: lazyScreen(() => import('./addresses/AddressList').then((m) => m.AddressList)),
  editaddress: lazyScreen(() => import('./addresses/EditAddress').then((m) => m.EditAddress)),
  comfirm: lazyScreen(() => import('./orders/ExchangeConfirm').then((m) => m.ExchangeConfirm)),
  ordersuccess: lazyScreen(() => import('./orders/OrderSuccess').then((m) => m.OrderSuccess)),
  gift: lazyScreen(() => import('./orders/RewardReceive').then((m) => m.RewardReceive)),
  vip: lazyScreen(() => import('./levels/MemberLevelPage').then((m) => m.MemberLevelPage)),
  viprecord: lazyScreen(() =>
    import('./levels/ContributionRecord').then((m) => m.ContributionRecord),
  ),
} satisfies ScreenTable;
