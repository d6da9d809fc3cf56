import { PageNames } from '#/api/analytics/ids';
import { screenshotScene } from './screenshotScene';

const HOME = 'pages/home/index';

test.each([
  [
    'programme',
    { pageId: PageNames.NewMajor, id: 12, wxPath: 'm' },
    34,
    'id_majr=12&t=A2&u=34',
    'm',
  ],
  ['home tab', { pageId: PageNames.Home }, 34, 't=A5&u=34', HOME],
  [
    'articles',
    { pageId: PageNames.ArticleList, infotype: 1, school_id: 2 },
    0,
    's=1,1,2,0&t=A5',
    HOME,
  ],
  ['no parameters', undefined, 0, 'f=app', HOME],
])('%s', (_, params, userId, scene, page) => {
  expect(screenshotScene({ name: 'x', params }, userId)).toEqual({ scene, page });
});
