/*
 * Checks the plain rules of the student's store without a store or a server: paging of the feed,
 * items in groups, reading of the board, and where the guide may open. Each rule is a function
 * from values to a value, so the tables below list input beside the expected result.
 */
import { boardOf } from './board';
import { addFeedPage, type FeedPage, feedQuery, NEW_FEED } from './feed';
import { isGuideBlocked, isGuideBlockedNow } from './guideRules';
import { moveItem } from './markGroups';

const items = (count: number) => Array.from({ length: count }, () => ({}) as never);

// A full page of 10 leaves the end open and 9 close it, while an answer without a list says
// nothing of the end. The lengths also show that a reset adds no survey card, though one is asked
// for.
test.each<[FeedPage, number, boolean]>([
  [{ list: items(10) }, 10, false],
  [{ list: items(9) }, 9, true],
  [{}, 0, false],
])('page %#: %i entries, last one %s', (page, length, isEnd) => {
  const feed = addFeedPage(NEW_FEED, page, { reset: true, asksForSurvey: true });
  expect(feed).toMatchObject({ list: { length }, isEnd, currentPage: 2 });
});

test('the next page is asked for with the cursors of the last, a 0 of its flags as 1', () => {
  const page = { last_feeds_id: 7, last_create_time: '2026-03-01', has_college: 0, has_major: 1 };
  const feed = addFeedPage(NEW_FEED, page, { reset: false, asksForSurvey: false });
  expect(feedQuery(feed)).toEqual({
    last_feeds_id: 7,
    last_create_time: '2026-03-01',
    per_page: 10,
    college_cursor: 0,
    major_cursor: 0,
    has_college: 1,
    has_major: 1,
  });
});

test('an item lies in the chosen groups only, and once in each', () => {
  const groups = [{ id: 1, list: [{ id: 7 }] }, { id: 2, list: [{ id: 7 }, { id: 8 }] }, { id: 3 }];
  // Item '7' goes to groups 1 and 3. Group 1 holds it already and stays as it is, group 2 loses it
  // and keeps 8, and group 3, which has no list, gets one.
  const ids = moveItem(groups, [1, '3'], '7').map(({ list }) => list?.map(({ id }) => Number(id)));
  expect(ids).toEqual([[7], [8], [7]]);
});

test.each([
  ['1,3', [1, 3]],
  ['0', [0]],
  ['', []],
  [null, []],
  [
    [7, '11'],
    [7, 11],
  ],
])('the board reads %j as %j', (intention_area, expected) => {
  expect(boardOf({ intention_area }).intention_area).toEqual(expected);
});

test.each([
  [{ name: 'webview' }, true],
  [{ name: 'preferencesetv2' }, true],
  [{ name: 'aipickschool' }, true],
  [{ name: 'searchv2' }, true],
  [{ name: 'univ', params: { id: '12' } }, true],
  [{ name: 'newmajor', params: { id: 12 } }, true],
  [{ name: 'univ', params: { id: '12a' } }, false],
  [{ name: 'rank', params: { id: 12 } }, false],
])('over %j the guide is blocked: %s', (route, isBlocked) => {
  expect(isGuideBlocked(route)).toBe(isBlocked);
  // With the login on top, the route below it counts. With the login at the bottom there is
  // nothing below, so the active route at index 1 counts.
  const login = { name: 'login' };
  expect(isGuideBlockedNow({ index: 1, routes: [route, login] })).toBe(isBlocked);
  expect(isGuideBlockedNow({ index: 1, routes: [login, route] })).toBe(isBlocked);
});
