/*
 * Maps route names to the consultant screens, each loaded through its own dynamic import.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * `satisfies` checks the table but keeps its exact keys and types. Each `then` picks the named
 * export out of the module.
 */
export const screens = {
  adviserlist: lazyScreen(() => import('./library/AdviserList').then((m) => m.AdviserList)),
  adviser: lazyScreen(() => import('./profile/Adviser').then((m) => m.Adviser)),
  adviserhonor: lazyScreen(() => import('./profile/Honor').then((m) => m.Honor)),
  consultantmarketing: lazyScreen(() =>
    import('./marketing/ConsultantMarketing').then((m) => m.ConsultantMarketing),
  ),
  clue: lazyScreen(() => import('./booking/Clue').then((m) => m.Clue)),
  cluesuccess: lazyScreen(() => import('./booking/ClueSuccess').then((m) => m.ClueSuccess)),
} satisfies ScreenTable;
