import type { ComponentType } from 'react';
import { CaseSquare } from '#/features/cases';
import { Home } from '#/features/home';
import type { ScreenProps } from '#/navigation/screenProps';
import type { TabName } from '#/navigation/tabs';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * The screen of each tab. The home page is the first thing that shows, so its code comes with the first
 * bundle; the others are a `lazyScreen`.
 */
export const tabScreens: { [Name in TabName]: ComponentType<ScreenProps<Name>> } = {
  home: Home,
  apply: lazyScreen(() => import('#/features/search').then((m) => m.InnerTab)),
  square: CaseSquare,
  course: lazyScreen(() => import('#/features/discover').then(({ Find }) => Find)),
  me: lazyScreen(() => import('#/features/me').then((m) => m.Me)),
};
