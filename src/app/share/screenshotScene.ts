import { PageNames } from '#/api/analytics/ids';
import type { Route } from '#/core/state/activeRoute';

const SHAREABLE = new Set([
  'home',
  'apply',
  'newuniv',
  'newmajor',
  'newcase',
  'article',
  'rankdetail',
  'rank',
  'casecollection',
  'articlecollection',
  'articlelist',
  'list',
  'listresult',
  'listexplain',
  'photoalbum',
]);

export const isShareable = (route: string) => SHAREABLE.has(route);

type Scene = (params: Record<string, unknown>) => string;

const byId: Scene = ({ id }) => `id=${id}`;

const SCENES: Record<number, Scene> = {
  [PageNames.NewUniv]: ({ id }) => `id_univ=${id}&t=A1`,
  [PageNames.Univ]: ({ id }) => `id_univ=${id}&t=A1`,
  [PageNames.NewMajor]: ({ id }) => `id_majr=${id}&t=A2`,
  [PageNames.Major]: ({ id }) => `id_majr=${id}&t=A2`,
  [PageNames.NewCase]: ({ id }) => `id_news=${id}&t=A3`,
  [PageNames.Case]: ({ id }) => `id_news=${id}&t=A3`,
  [PageNames.Article]: ({ id }) => `id_article=${id}&t=A4`,
  [PageNames.RankV2Detail]: byId,
  [PageNames.RankDetail]: byId,
  [PageNames.PhotoAlbum]: byId,
  [PageNames.CaseCollection]: byId,
  [PageNames.ArticleCollection]: byId,
  [PageNames.ArticleList]: ({ infotype, school_id, major_id }) =>
    `s=1,${infotype},${school_id},${major_id || 0}&t=A5`,
};

/** What the code on a shared screenshot tells the mini-program, and the page that it opens there. */
export function screenshotScene({ params }: Route, userId?: number) {
  const pageId = Number(params?.pageId);
  const place = params && pageId ? (SCENES[pageId]?.(params) ?? 't=A5') : '';
  const scene = userId ? `${place}&u=${userId}` : place;
  return {
    scene: scene || 'f=app',
    page: typeof params?.wxPath === 'string' ? params.wxPath : 'pages/home/index',
  };
}
