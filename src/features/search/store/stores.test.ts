/*
 * Drives the stores of the find tab and of the full search against a fake server under fake
 * timers. The post mock looks each path up in server, a table that beforeEach refills and a test
 * then changes, and answers at once or after a given delay. A test starts a store, moves the clock
 * with wait, and reads the store's state or, through asked, the fields that were sent. Several
 * expectations rest on which of two answers comes first, so delays and waits have to be changed
 * together.
 */
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { queryClient } from '#/core/cache/queryClient';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { IndexV2Store } from './IndexV2Store';
import { SearchResultStore } from './SearchResultStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

const REGIONS = 'v2/collegeapp/getcondition';
const CLASSES = 'v1/category/class';
const SCHOOLS = 'search/univInfo';
const MAJORS = 'v3/collegeapp/majors';
const CASES = 'mini/v2/case/index';
const ARTICLES = 'search/articles';
const TOPICS = 'specialtopics/display';
const ENTITY = 'search/appointEntity';

type Answer = { code?: number; data?: unknown; after?: number };

let server: Record<string, Answer | ((fields: Fields) => Answer)>;

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const asked = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields] : []));
const rows = (...ids: unknown[]) => ({
  data: { data: ids.map((id) => ({ id })), total: ids.length, last_page: 2 },
});
const ids = (list: readonly { id: unknown }[]) => list.map(({ id }) => id);

// Fake timers come first, so that timers set while the stores are made are under the test's
// control. The cache is emptied so that no answer of one test reaches the next.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(toast, 'error').mockImplementation();
  createStores();
  queryClient.clear();
  server = {
    [REGIONS]: { data: [{ key: 7, name: '英国' }] },
    [CLASSES]: { data: [{ name: '商科', children: [{ id: 101, name: '金融' }] }] },
  };
  // A refusal is a fulfilled promise with a code other than 0, not a rejected one. A path that
  // server lacks answers 0 with an empty list, so a test names just the answers it cares about.
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    const known = server[path] ?? {};
    const { code = 0, data = [], after } = typeof known === 'function' ? known(fields) : known;
    if (after) await clock.sleep(after);
    return { code, data, message: `${path} ${code}` };
  });
});
afterEach(() => jest.useRealTimers());

describe('the find tab', () => {
  const FOUND = 'v3/collegeapp/majors2';
  function open(options = {}) {
    const store = new IndexV2Store({ initTab: 1, ...options });
    store.init();
    return store;
  }

  // The class table comes at 300 ms. By 700 the majors have been asked for once with both presets
  // and the cases not at all; by 800 the cases follow, with the name that the region table gives
  // key 7.
  test('waits for what its presets need, then asks: the first page before the others', async () => {
    server[CLASSES] = { ...server[CLASSES], after: 300 };
    open({ presets: { area_id: '7', major_cate_ids: '101' } });
    await wait(700);
    expect(asked(FOUND)).toMatchObject([{ area_id: '7', major_cate_ids: '101', list_sort: 1 }]);
    expect(asked(CASES)).toEqual([]);
    await wait(100);
    expect(asked(CASES)).toMatchObject([{ area_id: '7', area_name: '英国' }]);
  });

  test.each([
    [REGIONS, { area_id: '7' }],
    [CLASSES, { major_cate_ids: '101' }],
  ])(
    'without the %s of its presets its lists fail, and one refresh brings all of them',
    async (table, presets) => {
      const known = server[table] ?? {};
      server = { ...server, [table]: { code: 1 }, [FOUND]: rows(1) };
      const { lists } = open({ presets });
      await wait(10_000);
      expect([lists.univ.status, lists.major.status]).toEqual(['error', 'error']);

      server[table] = known;
      void lists.major.reload();
      await wait(500);
      expect([lists.univ.status, ids(lists.major.items)]).toEqual(['success', [1]]);
      // The match checks the length too, so the majors were asked for once in all: nothing went
      // out while the table was lacking.
      expect(asked(FOUND)).toMatchObject([presets]);
    },
  );

  test('a silent table holds the lists up no longer than a silent list', async () => {
    server[REGIONS] = { after: 100_000 };
    const { lists } = open({ presets: { area_id: '7' } });
    await wait(30_000);
    expect(lists.major.status).toBe('error');
  });

  test('a filter that is taken off stays off, though a link has brought it', async () => {
    const store = open({ presets: { area_id: '7' } });
    await wait(1000);
    store.confirm('major', {});
    await wait(1000);
    expect(asked(FOUND).map((fields) => fields?.area_id)).toEqual(['7', undefined]);
  });

  // The filter's rows take 500 ms. The second page of the unfiltered list, asked for just before,
  // lands ahead of them at 100 or behind them at 900; in neither case may it mix with uk.
  test.each([100, 900])(
    'a filter during a page that takes %i ms has only its own rows',
    async (after) => {
      server[FOUND] = ({ area_id, page }) =>
        area_id ? { ...rows('uk'), after: 500 } : { ...rows(`all ${page}`), after };
      const store = open();
      await wait(1000);
      void store.lists.major.more();
      await wait();
      store.confirm('major', { area_id: '7' });
      await wait(1000);
      expect(ids(store.lists.major.items)).toEqual(['uk']);

      // Confirming the same filter again is recorded again. Two calls in all also show that
      // opening the tab and asking for more record nothing.
      store.confirm('major', { area_id: '7' });
      await wait(1000);
      const record = {
        page: 3,
        button_id: 379,
        select_condition: '{"page":1,"area_id":"7"}',
        select_return_total: 1,
      };
      expect(jest.mocked(sendAnylysisData).mock.calls).toMatchObject([[record], [record]]);

      server[FOUND] = { code: 1 };
      store.confirm('major', {});
      await wait();
      expect(store.lists.major).toMatchObject({ status: 'error', items: [] });
    },
  );
});

describe('a search for everything', () => {
  const onSections = jest.fn();
  const refused = { code: 1 };
  const exact = { data: { total: 1, type: 1, info: { univ_info: { univ_id: 9 } } } };

  // The last column is the types of the bar in order, empty for a search that succeeds with
  // nothing, null for one that fails. With no section found, a code of 1 still counts as an answer
  // while 400 fails the search, and topics don't save it. Found articles outweigh a 400, but a
  // refused entity fails the search even with cases found.
  test.each<[string, typeof server, string | null]>([
    ['an exact school and cases', { [SCHOOLS]: exact, [CASES]: rows(1), [TOPICS]: rows(1) }, '1,3'],
    ['articles alone', { [ARTICLES]: rows(1), [TOPICS]: rows(1) }, '0,4'],
    ['articles beside a lost request', { [ARTICLES]: rows(1), [CASES]: { code: 400 } }, '4'],
    ['topics alone', { [TOPICS]: rows(1) }, '0'],
    ['nothing, one refused', { [CASES]: refused }, ''],
    ['nothing, one lost', { [CASES]: { code: 400 }, [TOPICS]: rows(1) }, null],
    [
      'all refused',
      { [SCHOOLS]: refused, [MAJORS]: refused, [CASES]: refused, [ARTICLES]: refused },
      null,
    ],
    ['the entity refused', { [ENTITY]: refused, [CASES]: rows(1) }, null],
  ])('%s', async (_, answers, bar) => {
    Object.assign(server, answers);
    const store = new SearchResultStore();
    await store.search({ keyword: '词' }, onSections);
    expect(store.loadingStatus).toBe(bar === null ? 'error' : 'success');
    expect(store.found.headlist.map(({ type }) => type).join()).toBe(bar ?? '');
    expect(onSections).toHaveBeenCalledTimes(bar === null ? 0 : 1);
    // A code of 400 counts here as well, and four refusals still make one message.
    const isRefused = Object.values(answers).some((answer) => 'code' in answer);
    expect(toast.error).toHaveBeenCalledTimes(isRefused ? 1 : 0);
    expect(asked('search/noResultRecommend')).toHaveLength(bar === '' ? 1 : 0);
  });

  test.each([ENTITY, MAJORS, 'search/guess'])(
    'leaves nothing of one before whose %s is late',
    async (late) => {
      const slow = (path: string, { search_word }: Fields) =>
        path === late && search_word === 'A' ? 900 : 0;
      server[ENTITY] = (fields) => ({
        data: { search_type: fields.search_word === 'A' ? 1 : 2 },
        after: slow(ENTITY, fields),
      });
      server[MAJORS] = (fields) => ({ ...rows(fields.search_word), after: slow(MAJORS, fields) });
      server['search/guess'] = (fields) => ({
        data: [{ name: 'a' }],
        after: slow('search/guess', fields),
      });
      const store = new SearchResultStore();
      void store.search({ keyword: 'A' }, onSections);
      await wait(100);
      // A may have reported its sections before B began. B has a callback of its own, so a call
      // from here on would be a late one of A.
      onSections.mockClear();
      void store.search({ keyword: 'B' }, () => {});
      await wait(1000);
      // The next test gets guesses with a search_type of 1. B has 2 and expects none, so a guess
      // here would be A's.
      expect([ids(store.found.sections.major.list), store.guesses]).toEqual([['B'], []]);
      expect(onSections).not.toHaveBeenCalled();
    },
  );

  // The times fit if the sections are asked for at 3 s, without waiting longer for the entity:
  // cases come at 4, the search opens at 7, schools and guesses come at 8, and articles fail at
  // 12.
  test('opens 3 s after something was found, and what comes later joins in its place', async () => {
    server[SCHOOLS] = { data: { total: 1, info: rows('school').data }, after: 5000 };
    server[CASES] = ({ area_id }) => ({ ...rows(area_id ?? 'all'), after: 1000 });
    server[ARTICLES] = { code: 400, after: 9000 };
    server[ENTITY] = { data: { search_type: 1 }, after: 8000 };
    server['search/guess'] = { data: [{ name: '猜' }] };
    const store = new SearchResultStore();
    const bar = () => store.found.headlist.map(({ type }) => type).join();
    void store.search({ keyword: '词' }, onSections);
    await wait(6999);
    expect([store.loadingStatus, bar()]).toEqual(['loading', '']);
    await wait(1);
    expect([store.loadingStatus, bar(), store.found.isPartial]).toEqual(['success', '3', true]);
    store.confirm('case', { area_id: '7' });
    await wait(1000);
    expect([bar(), store.guesses]).toEqual(['1,3', [{ name: '猜' }]]);
    expect(toast.error).not.toHaveBeenCalled();

    await wait(4000);
    expect([bar(), store.found.isPartial]).toEqual(['1,3', undefined]);
    expect(store.found.sections.case.list).toEqual([{ id: '7' }]);
    expect(toast.error).toHaveBeenCalledTimes(1);
    // The callback gets the bar as it was on opening; the schools that join later don't call it
    // again.
    expect(onSections.mock.calls).toEqual([[[{ type: 3, name: '案例' }]]]);
  });

  test('a section stays under its newest filter, empty or failed, and a home college keeps its "-bk"', async () => {
    // Without a filter Number gives NaN, which no key matches, so the unfiltered row comes back. 7
    // is slow, 9 empty and 11 refused.
    server[CASES] = ({ area_id }) =>
      ({ 7: { ...rows('uk'), after: 500 }, 9: rows(), 11: refused })[Number(area_id)] ??
      rows('all');
    const store = new SearchResultStore();
    await store.search({ keyword: '南大', coll_type: '3' }, onSections);
    store.confirm('case', { area_id: '7' });
    // The answer for 9 comes at once and that for 7 at 500 ms, when it must be dropped.
    store.confirm('case', { area_id: '9' });
    expect(store.found.sections.case.status).toBe('loading');
    await wait(1000);
    // The filtered answer has a total of 0, yet the section keeps the 1 of the unfiltered search.
    expect(store.found.sections.case).toEqual({ list: [], total: 1, status: 'success' });
    store.clear('case');
    await wait();
    expect(store.found.sections.case.list).toEqual([{ id: 'all' }]);
    store.confirm('case', { area_id: '11' });
    await wait();
    expect(store.found.sections.case).toEqual({ list: [], total: 1, status: 'error' });
    expect(new Set(asked(CASES).map((fields) => fields?.search_word))).toEqual(
      new Set(['南大-bk']),
    );
  });
});
