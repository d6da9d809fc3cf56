import { PageNames } from '#/api/analytics/ids';
import { getPageInfo, isDetailPage } from './pageInfo';

test.each([
  ['article?id=1', 'Article', '1'],
  ['newuniv?id=12&t=1', 'Univ', '12'],
  ['newmajor?t=1&id=3', 'WebViewPage', ''],
  ['article?id=1&from=adviser?id=2', 'Adviser', '2'],
  ['rankdetail?id=5', 'RankDetail', '5'],
  ['https://points.example/integral/master-talk-detail/42?report?id=7', 'WebViewPage', '42'],
  ['home', 'WebViewPage', ''],
] as const)('%s is the page %s of object "%s"', (url, page, id) => {
  expect(getPageInfo(url)).toEqual({ id, name: PageNames[page] });
});

test('detail pages are records with a number, and web pages', () => {
  const urls = ['newcase?id=5', 'webview?url=a', 'http://a', 'case?id=', 'report?id=5', 'home'];
  expect(urls.filter(isDetailPage)).toEqual(urls.slice(0, 3));
});
