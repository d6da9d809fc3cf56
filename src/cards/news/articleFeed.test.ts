/*
 * Checks the feed's pure functions without a server: the cursor that `fromGroups` builds, the rows
 * and next requests that follow a series of answers, and the texts for ages and lengths. The
 * helpers build articles, groups and whole feeds, so a table row needs to name just the numbers
 * that matter.
 */
import type { ArticleCategoryTab, FeedArticle } from '#/api/records/home';
import { asTexts } from '#test/asTexts';
import {
  applyAnswer,
  type FeedOptions,
  firstPage,
  fromGroups,
  LATEST,
  nextRequest,
  startFeed,
} from './articleFeed';
import { formatTime } from './formatTime';
import { relativeTime } from './relativeTime';

const articles = (count: number): FeedArticle[] =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, title: '' }));

/**
 * Holds a single article, so the number of rows in the result equals the number of groups.
 */
const group = (cate_id: number, current_page: number, last_page: number, check_preference = 0) => ({
  cate_id,
  current_page,
  last_page,
  page_count: 10,
  check_preference,
  list: articles(1),
});

// A group at page 2 of 5 asks for '12-3-10': category, next page, rows per page. One at 3 of 3
// adds nothing. When preferred groups are read to the end, the second argument takes over and the
// preference goes back to 2. The row with texts needs real numbers, since '9' < '10' is false.
test.each([
  ['every category with a further page', [group(12, 2, 5), group(15, 3, 3)], '12-3-10', 2, false],
  ['preferred categories', [group(12, 2, 5, 1), group(15, 1, 2)], '12-3-10,15-2-10', 1, false],
  ['the rest after the preferred ones', [group(12, 5, 5, 1)], '12-1-10,15-1-10', 2, false],
  ['numbers written as text', [asTexts(group(12, 9, 10, 1))], '12-10-10', 1, false],
  ['nothing after the last pages', [group(12, 5, 5), group(15, 3, 3)], '', 2, true],
])('recommendations go on with %s', (_what, groups, param, check_preference, is_end) => {
  const page = fromGroups(groups, '12-1-10,15-1-10');
  expect(page).toMatchObject({ param, check_preference, is_end });
  expect(page.list).toHaveLength(groups.length);
});

test('preferred categories end the feed when no others are known', () => {
  expect(fromGroups([group(12, 5, 5, 1)], '')).toMatchObject({ param: '', is_end: true });
});

/** The kinds of rows after each answer of so many articles, and whether there are more. */
function read(pages: number[], options: Partial<FeedOptions>, type = LATEST) {
  const tab: ArticleCategoryTab = { name: '', type, currentpage: 1, list: [], is_end: false };
  const all = { isFirst: true, newParam: '', score: 0, surveyCounts: false, ...options };
  let feed = startFeed(tab);
  return pages.map((count, index) => {
    // Later requests are written by hand, so a series can go on even where the feed has ended.
    const asked = index === 0 ? firstPage(feed) : { type, page: index + 1 };
    feed = applyAnswer(feed, asked, { list: articles(count), currentpage: `${index + 1}` }, all);
    // Articles made here have no `type`, so a text in that field marks the head block or the
    // survey.
    const special = feed.list.flatMap((row) => (typeof row.type === 'string' ? [row.type] : []));
    return [feed.list.length, ...special, feed.is_end ? 'end' : nextRequest(feed)];
  });
}

const next = (page: number, type = LATEST) => ({ type, page });
const head = 'latest_article';
const survey = 'survey-card';

// The first 20 articles become 17 rows: one block of 4 and 16 single ones. The second 20 and the
// survey make 38. A second page of 19 ends the feed at 37 rows, unless the survey counts and makes
// it 20. A score of 4, or none for a guest, brings no survey.
test.each([
  [
    [20, 20, 20],
    {},
    [
      [17, head, next(2)],
      [38, head, survey, next(3)],
      [58, head, survey, next(4)],
    ],
  ],
  [
    [20, 19],
    {},
    [
      [17, head, next(2)],
      [37, head, survey, 'end'],
    ],
  ],
  [
    [20, 19],
    { surveyCounts: true },
    [
      [17, head, next(2)],
      [37, head, survey, next(3)],
    ],
  ],
  [
    [20, 20],
    { score: 4 },
    [
      [17, head, next(2)],
      [37, head, next(3)],
    ],
  ],
  [
    [20, 20],
    { score: undefined },
    [
      [17, head, next(2)],
      [37, head, next(3)],
    ],
  ],
  [
    [20, 19],
    { isFirst: false },
    [
      [20, next(2)],
      [39, 'end'],
    ],
  ],
  [[3], {}, [[1, head, 'end']]],
  [[0], {}, [[0, 'end']]],
])('the latest in pages of %j with %j', (pages, options, expected) => {
  expect(read(pages, options)).toEqual(expected);
});

// The first answer for page 2 adds the survey, and page 1 then replaces the list and sets `pages`
// back to 1. `hasSurvey` outlives that, so the next page 2 adds none and the final list is without
// one.
test('a list that begins anew keeps to one survey', () => {
  const tab = { name: '', type: LATEST, currentpage: 1, list: articles(20), is_end: false };
  const options = { isFirst: true, newParam: '', score: 0, surveyCounts: false };
  const surveys = [2, 1, 2].reduce((feed, page) => {
    const data = { list: articles(20), currentpage: page };
    return applyAnswer(feed, { type: LATEST, page }, data, options);
  }, startFeed(tab));
  expect(surveys.list.filter(({ type }) => type === survey)).toEqual([]);
});

/**
 * This is noon in Beijing on 10 January 2026. It is passed to `relativeTime`, so the results don't
 * depend on the day of the run.
 */
const NOW = Date.UTC(2026, 0, 10, 4);
const HOUR = 3_600_000;

// Pairs such as 59,999 and 60,000 stand on both sides of a change of unit. A negative age is a
// time still to come and reads as one second. Twenty days back lies in 2025, and that text carries
// its year.
test.each([
  [-5_000, '1秒前'],
  [59_999, '59秒前'],
  [60_000, '1分钟前'],
  [24 * HOUR - 1, '23小时前'],
  [24 * HOUR, '1天前'],
  [48 * HOUR, '01月08日'],
  [72 * HOUR, '3天前'],
  [96 * HOUR, '01月06日'],
  [20 * 24 * HOUR, '2025年12月21日'],
])('an article that is %i ms old is of %s', (age, text) => {
  expect(relativeTime(NOW - age, NOW)).toBe(text);
});

test('a date that was never set is none', () => {
  expect(relativeTime('0000-00-00 00:00:00')).toBe('');
});

// Hours of 00 are dropped, other hours stay, and a length without hours is left as it is.
test.each([
  ['00:59:59', '59:59'],
  ['01:02:03', '01:02:03'],
  ['5:12', '5:12'],
])('a video of %s lasts %s', (length, text) => {
  expect(formatTime(length)).toBe(text);
});
