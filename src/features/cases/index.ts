import { lazyPiece } from '#/ui/page/lazyPiece';
import { lazyScreen } from '#/ui/page/lazyScreen';

// Each comes by itself: the tab bar shows the guide, and must not bring the square along.

export const CaseSquare = lazyScreen(() => import('./square/CaseSquare').then((m) => m.CaseSquare));

export const CaseSquareSameSchoolGuideMask = lazyPiece(
  () =>
    import('./guide/CaseSquareSameSchoolGuideMask').then((m) => m.CaseSquareSameSchoolGuideMask),
  { missing: () => null },
);
