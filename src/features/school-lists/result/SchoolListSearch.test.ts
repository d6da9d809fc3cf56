/*
 * Tests the search, its request fields and the texts of a card against a mocked API. Each request
 * is held in `lists` or `groups` in the order it was sent, and a test settles it by index through
 * `answer`, so that answers can arrive late, out of order or as failures. The indexes therefore
 * depend on how many requests each step sends: a load of the list adds one entry to both arrays.
 */
import { api } from '#/api/catalogue';
import type { ApiResponse, Fields } from '#/api/types';
import { askedDirection, scoreGap } from './rowTexts';
import { type Requirement, SchoolListSearch } from './SchoolListSearch';
import { searchParams } from './searchParams';

jest.mock('#/api/catalogue', () => ({
  api: { searchUnivListClient: jest.fn(), searchQsUnivGroup: jest.fn() },
}));
jest.mock('#/core/state/stores', () => ({ stores: { userStore: {} } }));
jest.mock('#/core/toast/toast', () => ({ toast: { error: jest.fn() } }));

const target = [
  { id: 101, name: '金融', parentId: 1 },
  { id: 201, name: '计算机', parentId: 2 },
];
/**
 * The score is a string, as the form gives it; the two directions have different parents, so ids
 * and parent ids can be told apart in the fields.
 */
const ASKED = { score: '85', college_id: 2, college_name: '北京大学', target };

type Call = { fields?: Fields; resolve: (answer: ApiResponse<never>) => void };
let lists: Call[];
let groups: Call[];

async function answer(call: Call | undefined, data: unknown, code = 0) {
  // An undefined call is skipped silently, so a wrong index shows up only in the expectations that
  // follow.
  call?.resolve({ code, message: '', data: data as never });
  // A timer runs after the pending promise callbacks, so the search has taken the answer in before
  // the test goes on.
  await new Promise((resolve) => setTimeout(resolve));
}
const page = (length: number, major_id = 1) => ({
  data: Array(length).fill({ major_id }),
  total: 40,
});

/**
 * The constructor sends nothing; `reload` sends the first list and group request, which are
 * `lists[0]` and `groups[0]` when one search is open.
 */
function open() {
  const search = new SchoolListSearch(ASKED);
  search.reload();
  return search;
}

beforeEach(() => {
  [lists, groups] = [[], []];
  // Each mock keeps the array it was given here, so the arrays have to be renewed before the mocks
  // are set.
  const heldIn = (calls: Call[]) => (fields?: Fields) =>
    new Promise<ApiResponse<never>>((resolve) => calls.push({ fields, resolve }));
  jest.mocked(api.searchUnivListClient).mockImplementation(heldIn(lists));
  jest.mocked(api.searchQsUnivGroup).mockImplementation(heldIn(groups));
});

const STUDENT = 'college_id=2 score=85';
const DIRECTIONS = 'major_cate_big=1,2 major_cate_small=101,201';
const REST = 'edu_fee_max_jg=250000 edu_years_jg= lang= lang_score= is_interview= prof_feature=';
const PAGING = `diy_sort_score=0 page=1 page_size=20 from=3 ${DIRECTIONS} edu_fee_jg=`;

// An empty lower fee goes out as 0 for `list` and `group`, is left out for `prefetch`, and is
// dropped with the other empty fields for `count`. The upper fee is in units of 10,000, so 25
// becomes 250000.
test.each([
  ['list', `univ_col_id=5 ${STUDENT} ${PAGING} edu_fee_min_jg=0 ${REST}`],
  ['group', `${STUDENT} ${PAGING} edu_fee_min_jg=0 ${REST}`],
  ['prefetch', `${STUDENT} ${PAGING} ${REST}`],
  [
    'count',
    `page=1 page_size=1 ${STUDENT} from=3 univ_col_id=5 diy_sort_score=0 ${DIRECTIONS} edu_fee_max_jg=250000`,
  ],
] as const)('the fields of the %s request', (request, text) => {
  const query = { ...ASKED, from: 3, univ_col_ids: '5', sort: 0, edu_fee_min: '', edu_fee_max: 25 };
  const [first, ...others] = Object.entries(searchParams(request, query));
  // The pairs are joined in order because the order itself is under test. Of the first field only
  // the name is compared, since its value comes from the config.
  expect([first?.[0], others.map((pair) => pair.join('=')).join(' ')]).toEqual(['orv_orb', text]);
});

// A page is full at 20 rows: 19 end the list, 20 leave it open, even though `total` says 40.
test.each([
  [0, true],
  [19, true],
  [20, false],
])('a page of %i rows ends the tab: %s', async (length, end) => {
  const search = open();
  await answer(lists[0], page(length));
  expect(search.list.end).toBe(end);
});

// `lists[1]` is the second page and `lists[2]` the first page under the new sort. The late second
// page must not fill the list after the failure.
test('a confirm overtakes a page that is out, and its failure leaves no old rows', async () => {
  const search = open();
  await answer(lists[0], page(20));
  void search.list.more();
  search.narrow({ sort: 1 });
  await answer(lists[2], null, 1);
  await answer(lists[1], page(20));
  expect([search.list.status, search.list.items]).toEqual(['error', []]);

  void search.list.reload();
  expect(lists[3]?.fields).toMatchObject({ page: 1, diy_sort_score: 1 });
});

// The second screen takes `lists[1]`, so tab 3 of the first is `lists[2]`. Returning to tab 1
// sends a fourth request.
test('each tab and each screen loads for itself, also a tab that comes back', async () => {
  const search = open();
  const other = open();
  search.showTab(3);
  await answer(lists[2], page(1, 3));
  await answer(lists[0], page(1, 1));
  await answer(lists[1], page(1, 2));
  expect([search.list.items, other.list.items]).toEqual([[{ major_id: 3 }], [{ major_id: 2 }]]);

  search.showTab(1);
  expect(lists.map(({ fields }) => fields?.from)).toEqual([1, 1, 3, 1]);
});

// The older answer is settled last and must be dropped. Tab 1 then has its schools, so the
// prefetch asks for 3 and 2, in the order of `TABS`.
test('the newest schools hold, and only missing tabs are fetched ahead', async () => {
  const search = open();
  search.narrow({ lang: 2 });
  await answer(groups[1], ['new']);
  await answer(groups[0], ['old']);
  search.prefetchGroups();
  expect(search.groups).toEqual({ 1: ['new'] });
  expect(groups.slice(2).map(({ fields }) => fields?.from)).toEqual([3, 2]);
});

// `groups[0]` is from opening; the prefetch adds tabs 1, 3 and 2 as `groups[1]` to `groups[3]`.
// School 5 is thus known in tab 1 and absent from tab 3, while tab 2 is still unknown.
test('a chosen school narrows only the tabs that have it, and comes back with them', async () => {
  const search = open();
  search.prefetchGroups();
  await answer(groups[1], [{ univ_col_id: 5 }, { univ_col_id: 7 }]);
  await answer(groups[2], [{ univ_col_id: 6 }]);
  search.narrow({ univ_col_ids: '5', schoolName: '剑桥大学' });
  const shown = (from: Requirement) => {
    search.showTab(from);
    return [lists.at(-1)?.fields?.univ_col_id, search.filter.schoolName];
  };
  expect(shown(3)).toEqual(['', '']);
  // The further filters hand back the whole query.
  search.narrow({ ...search.query, lang: 2 });
  expect(shown(1)).toEqual(['5', '剑桥大学']);
  // The schools of this tab come late.
  expect(shown(2)).toEqual(['5', '剑桥大学']);
  // Tab 2 turns out to lack school 5, so the search clears the choice for it and loads the list
  // again.
  await answer(groups.at(-1), [{ univ_col_id: 6 }]);
  expect([lists.at(-1)?.fields?.univ_col_id, search.filter.schoolName]).toEqual(['', '']);
  // What is known of the tab is of the filter before.
  search.narrow({ lang: '' });
  shown(1);
  // Tab 2 is still known by its old answer with school 6 alone, so the choice stays out until the
  // next answer brings 5.
  expect(shown(2)).toEqual(['', '']);
  await answer(groups.at(-1), [{ univ_col_id: 5 }]);
  expect([lists.at(-1)?.fields?.univ_col_id, search.filter.schoolName]).toEqual(['5', '剑桥大学']);
  // A choice that was made here meanwhile stays.
  search.showTab(2);
  search.narrow({ univ_col_ids: '7', schoolName: '牛津大学' });
  await answer(groups.at(-1), [{ univ_col_id: 5 }]);
  expect(search.filter.schoolName).toBe('牛津大学');
});

test('a card names the gap and the direction that was asked for', () => {
  const row = { major_id: 1, score_require: '88', major_small_name: '会计，计算机，金融' };
  // 88 - 85.5 is written with two decimals. A score that is not a number, or is empty, gives no
  // text.
  expect(['85.5', '8a', ''].map((score) => scoreGap(row, score))).toEqual(['2.50', '', '']);
  expect(scoreGap({ major_id: 1, score_require: null }, '85')).toBe('');
  // The programme's own order decides: 计算机 comes before 金融 there, although the student named 金融
  // first.
  expect([askedDirection(row, target), askedDirection(row, [])]).toEqual(['计算机', '']);
});
