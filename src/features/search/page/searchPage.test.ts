/*
 * Checks the search page's logic without rendering it: shortening and folding of chips, merging of
 * the hot word, dropping of nameless entries, and what a tap opens, reports and stores. The
 * network call and the navigation are mocked, while the storage is really written and read.
 */
import { api } from '#/api/catalogue';
import { createStores } from '#/app/createStores';
import { parseQueryString } from '#/core/addresses/queryString';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HOT_HISTORY, searchHistory } from '#/ui/search/searchHistory';
import { askSuggestions } from './askSuggestions';
import { chipText, foldedCount } from './foldHistory';
import { hotCards } from './hotCards';
import { searchStarts } from './searchStarts';

// Jest hoists these mocks above the imports, so the modules loaded there already get them.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

test('a chip shows nine letters of a longer word', () => {
  expect(['123456789', '1234567890'].map(chipText)).toEqual(['123456789', '123456789...']);
});

test.each([
  [[], null],
  [[7, 7, 7, 7, 7, 7], null],
  // The arrow needs the room of the sixth.
  [[7, 7, 7, 7, 7, 7, 1], 5],
  [[30, 30, 30, 30, 30], 4],
])('words of %j letters fold to %j', (lengths, count) => {
  expect(
    foldedCount(
      lengths.map((length) => '字'.repeat(length)),
      375,
    ),
  ).toBe(count);
});

// In the last case the list's own "a" is removed first, and of b and c with orders 2 and 3 the
// word goes before c.
test.each([
  ['x', 0, 'xabc'],
  ['x', '2', 'axbc'],
  ['x', 'none', 'abcx'],
  ['a', 3, 'bac'],
])("a new student's word %s with priority %j", (hotword_name, hotword_priority, names) => {
  const hot_rank_list = [...'abc'].map((name, place) => ({ name, order: place + 1 }));
  // The empty second list must vanish, as the expectation holds a single card.
  const cards = hotCards({ hot_rank_list, us_rank_list: [] }, { hotword_name, hotword_priority });
  expect(cards.map(({ items }) => items.map(({ name }) => name).join(''))).toEqual([names]);
});

test('a suggestion or hot word without a name is not offered', async () => {
  const data = [{ id: 1, cname: null }];
  jest.spyOn(api, 'getSuggestWords').mockResolvedValue({ code: 0, message: '', data });
  expect(await askSuggestions('曼')).toBeNull();
  expect(hotCards({ us_rank_list: [{ name: null as never }] }, null)).toEqual([]);
});

/**
 * Full of characters with a meaning in addresses, so it comes back whole only if it was encoded.
 */
const keyword = 'A&B #1 50%?';
type Starts = ReturnType<typeof searchStarts>;

// The columns are the name, the tap, the origin expected by recordSearch and the parameters
// besides the keyword. Numbers are expected as strings, because they are read back from the
// address.
test.each<[string, (starts: Starts) => void, number, object]>([
  [
    'a suggestion',
    (page) => page.openEntry({ keyword, id: 4, type: 3, search_type: 1 }, 1),
    0,
    { univ_id: '4', coll_type: '3', search_type: '1', click_source: '1' },
  ],
  [
    'a link chip without a link',
    (page) => page.openEntry({ keyword, type: 2, isHref: true }, 4),
    3,
    { click_source: '4' },
  ],
  [
    'a regional hot word',
    (page) => page.openHotItem({ name: keyword, id: 4, type: 1 }, false),
    4,
    { univ_id: '4', coll_type: '1', search_type: '1', click_source: '2' },
  ],
  [
    'a main hot word without a link',
    (page) => page.openHotItem({ name: keyword }, true),
    1,
    { search_type: '1', click_source: '2' },
  ],
])('%s opens its results and enters the history as a search', async (_, tap, origin, params) => {
  // Calls recorded in the case before would otherwise count here. Storage is emptied for the same
  // reason, since the history must hold exactly one entry.
  jest.clearAllMocks();
  createStores();
  await appStorage.clearAll();
  const recordSearch = jest.spyOn(api, 'recordSearch');
  tap(searchStarts({ post() {}, postSearchData() {}, showHistory() {}, setText() {} }));
  const history = await searchHistory.read(HOT_HISTORY);
  // Lets promises still pending from the tap settle before the mocks are examined.
  await new Promise(setImmediate);

  const address = jest.mocked(newRouteTo).mock.lastCall?.[0] ?? '';
  expect(parseQueryString(address)).toEqual({ keyword, ...params });
  expect(recordSearch.mock.calls).toEqual([[keyword, origin]]);
  // The chip that came in with isHref set must be stored without it, like a plain search.
  expect(history.map((entry) => [entry.keyword, entry.isHref])).toEqual([[keyword, undefined]]);
});
