/*
 * Ties the route names of these libraries to their screens. Each module is reached through a
 * dynamic import inside a loader, and `then` picks its named export.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  intern: lazyScreen(() => import('./internships/InternList').then((m) => m.InternList)),
  interndetail: lazyScreen(() =>
    import('./internships/InternshipDetail').then((m) => m.InternshipDetail),
  ),
  race: lazyScreen(() => import('./competitions/RaceIndex').then((m) => m.RaceIndex)),
  racedetail: lazyScreen(() => import('./competitions/NewRaceDetail').then((m) => m.NewRaceDetail)),
} satisfies ScreenTable;
