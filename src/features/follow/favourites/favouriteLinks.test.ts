/*
 * Pins down where each type of favourite leads, in the app and when shared, and how the question
 * before removal is worded.
 */
import { IntegralUrlPrefix, ShareUrlPrefix } from '#/api/clientConfig';
import { addressOf, removalQuestion, shareOf } from './favouriteLinks';

const url = 'https://example.com/talk';
/**
 * A report in the full list opens this web address, while one in a group opens a screen of the
 * app.
 */
const REPORT = `${IntegralUrlPrefix()}/admissionReport?id=9&showLoading=false`;

// The columns are type, place, address in the app, shared link, mini program page and the verb in
// the question. Type 1 appears twice because its page depends on the place.
test.each([
  [1, 'list', 'univ?id=9', '/univ/9', '/pages/univ/detail?id_univ=', '关注'],
  [1, 'group', 'univ?id=9', '/univ/9', '/subCollege/univ/detail?id_univ=', '关注'],
  [2, 'group', 'major?id=9', '/majr/9', '/subCollege/major/detail?id_majr=', '关注'],
  [3, 'list', 'case?id=9', '/newst/9', '/pages/case/detail?id_news=', '收藏'],
  [5, 'list', 'interndetail?id=9', '/post/9', '', '收藏'],
  [7, 'group', 'article?id=9', '/article/9', '/pages/article/detail?id_article=', '收藏'],
  [8, 'list', 'racedetail?id=9', url, '', '收藏'],
  [10, 'list', REPORT, '/report/9', '/pages/report/detail?id=', '收藏'],
  [10, 'group', 'reportdetail?id=9', '/report/9', '/pages/report/detail?id=', '收藏'],
  [4, 'list', url, url, '', '收藏'],
  [11, 'list', url, url, '', '收藏'],
] as const)('type %d in the %s', (type, place, address, link, page, word) => {
  const item = { cid: 9, type, url };
  // The default covers favourites shared without such a path.
  const { shareLink, shareWXMinPath = '' } = shareOf(item, place).params;
  expect(addressOf(item, place)).toBe(address);
  expect(shareLink).toBe(link === url ? url : ShareUrlPrefix() + link);
  expect(shareWXMinPath).toBe(page && `${page}9&from=app`);
  expect(removalQuestion(item)).toBe(`确定要删除这个${word}吗？`);
});

// Other items of type 11 use their own address, as the table's last row shows.
test('a home university without an address of its own opens in the app', () => {
  const item = { cid: 9, type: 11, url: '' };
  expect(addressOf(item, 'list')).toBe('college?id=9');
  expect(shareOf(item, 'list').params.shareLink).toBe(`${ShareUrlPrefix()}/college/9`);
});
