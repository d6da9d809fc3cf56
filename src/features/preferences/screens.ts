/*
 * Maps route names to screens whose modules are imported on demand; `satisfies` checks the table's
 * shape while its exact keys stay known to the type checker.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  preference: lazyScreen(() => import('./settings/Preference').then((m) => m.Preference)),
  preferenceset: lazyScreen(() =>
    import('./settings/PreferenceSetting').then((m) => m.PreferenceSetting),
  ),
  preferencesetv2: lazyScreen(() =>
    import('./study/PreferenceSettingV2').then((m) => m.PreferenceSettingV2),
  ),
  boardsetting: lazyScreen(() => import('./board/BoardSetting').then((m) => m.BoardSetting)),
} satisfies ScreenTable;
