/*
 * Ties the names of routes to lazily loaded screens. Each import sits inside a function, so its
 * module is asked for only when that function is called.
 */
import type { ScreenProps, ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

/**
 * Shared by two routes, which show the same component but are each typed with their own
 * parameters.
 */
const university = () => import('./detail/NewUniv').then((m) => m.NewUniv);

/**
 * satisfies checks the table against ScreenTable and still keeps the exact type of each entry.
 */
export const screens = {
  univ: lazyScreen<ScreenProps<'univ'>>(university),
  newuniv: lazyScreen<ScreenProps<'newuniv'>>(university),
  schoolmajorlist: lazyScreen(() =>
    import('./programmes/SchoolMajorList').then((m) => m.SchoolMajorList),
  ),
  articlelist: lazyScreen(() => import('./articles/ArticleList').then((m) => m.ArticleList)),
  photoalbum: lazyScreen(() => import('./album/PhotoAlbum').then((m) => m.PhotoAlbum)),
  areahomepage: lazyScreen(() => import('./country/AreaHomePage').then((m) => m.AreaHomePage)),
} satisfies ScreenTable;
