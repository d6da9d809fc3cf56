/*
 * Maps route names to screens whose code is imported on demand; `satisfies` checks the table and
 * keeps the precise type of each entry.
 */
import type { ScreenProps, ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * Two routes share this import and draw the same component, each typed by its own route.
 */
const admissionCase = () => import('./detail/NewCase').then((m) => m.NewCase);

export const screens = {
  case: lazyScreen<ScreenProps<'case'>>(admissionCase),
  newcase: lazyScreen<ScreenProps<'newcase'>>(admissionCase),
  casecollection: lazyScreen(() =>
    import('./collection/CaseCollection').then((m) => m.CaseCollection),
  ),
  caselist: lazyScreen(() => import('./caselist/CaseList').then((m) => m.CaseList)),
} satisfies ScreenTable;
