/*
 * Checks how a card's path gets its query, and that a page and its collect type lead to the same
 * source.
 */
import { PageNames } from '#/api/analytics/ids';
import { cardPath, sourceOfCollectType, sourceOfPage } from './cardPath';

// An article has no source, so no `t` is added. An empty path also skips `from=app`, which leaves
// `u` to open the query with "?".
test.each([
  ['/pages/x', PageNames.NewUniv, 7, '/pages/x?from=app&t=10900089999&u=7'],
  ['/pages/x?id=1', PageNames.NewMajor, 7, '/pages/x?id=1&from=app&t=10900099999&u=7'],
  ['/pages/x?from=app', PageNames.NewCase, 0, '/pages/x?from=app&t=10900109999'],
  ['/pages/x?id=1', PageNames.Article, 0, '/pages/x?id=1&from=app'],
  ['', PageNames.Article, 7, '?u=7'],
])('a card of "%s" from page %i, shared by user %i', (path, page, user, expected) => {
  expect(cardPath(path, sourceOfPage(page), user)).toBe(expected);
});

// Type 7 and the article page agree by both having no source.
test('an item names its source as its page does', () => {
  const pages = [PageNames.NewUniv, PageNames.NewMajor, PageNames.NewCase, PageNames.Article];
  expect([1, 2, 3, 7].map(sourceOfCollectType)).toEqual(pages.map(sourceOfPage));
});
