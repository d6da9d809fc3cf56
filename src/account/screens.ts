/*
 * Ties the route names of the account area to their pages, whose modules are fetched by dynamic
 * imports inside the loaders given to `lazyScreen`.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * Callers navigate by these keys, as in `newRouteTo('deregister')`, so renaming one breaks them.
 * The pages are named exports, which `then` picks out of the module. `satisfies` checks the table
 * but keeps its exact keys in the type.
 */
export const screens = {
  login: lazyScreen(() => import('./login/LoginPage').then((m) => m.LoginPage)),
  acode: lazyScreen(() => import('./phone/AcodePage').then((m) => m.AcodePage)),
  modifypasspage: lazyScreen(() => import('./phone/ModifyPassPage').then((m) => m.ModifyPassPage)),
  bindphonepage: lazyScreen(() => import('./binding/BindPhonePage').then((m) => m.BindPhonePage)),
  bindwxpage: lazyScreen(() => import('./binding/BindWxPage').then((m) => m.BindWxPage)),
  help: lazyScreen(() => import('./settings/Help').then((m) => m.Help)),
  setting: lazyScreen(() => import('./settings/SettingPage').then((m) => m.SettingPage)),
  messageset: lazyScreen(() => import('./settings/MessageSetPage').then((m) => m.MessageSetPage)),
  privacyauthorization: lazyScreen(() =>
    import('./settings/PrivacyAuthorization').then((m) => m.PrivacyAuthorization),
  ),
  usersetting: lazyScreen(() => import('./profile/UserSettingPage').then((m) => m.UserSettingPage)),
  nickerpage: lazyScreen(() => import('./profile/NickerPage').then((m) => m.NickerPage)),
  deregister: lazyScreen(() => import('./deregister/Deregister').then((m) => m.Deregister)),
} satisfies ScreenTable;
