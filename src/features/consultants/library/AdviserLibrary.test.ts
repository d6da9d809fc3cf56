/*
 * Drives the library's model without a screen. Requests are held in calls in the order they were
 * sent, and a test answers them by index, so it can let an old answer arrive after a newer
 * request. Fake timers stand for the two waits: 50 ms before a query is shown and 500 ms after the
 * last letter. The checks look at the visible rows, the status and above all the number of
 * requests, which tells whether kept rows were used again.
 */
import { post } from '#/api/client/post';
import type { ApiResponse, Fields } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { AdviserLibrary } from './AdviserLibrary';
import { firstChoice, type LibraryParams } from './libraryFilters';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

let calls: { fields?: Fields; resolve: (answer: ApiResponse<unknown>) => void }[];
let library: AdviserLibrary;
const scroll = { reset: jest.fn(), pin: jest.fn() };
const toasted = jest.spyOn(toast, 'error');

/**
 * The default is just the wait that the model puts before a query.
 */
const wait = (ms = 50) => jest.advanceTimersByTimeAsync(ms);
const range = (from: number, count: number) => Array.from({ length: count }, (_, at) => from + at);
const rows = (ids: number[]) => ids.map((id) => ({ id }));
const shown = () => library.rows.map(({ id }) => id);

/**
 * A refusal has code 1 and no data. Waiting 0 ms lets the code after the awaited post run before
 * the test goes on.
 */
async function answer(call: number, ids: number[] | 'refused', booth: number[] = []) {
  calls[call]?.resolve(
    ids === 'refused'
      ? { code: 1, message: '繁忙', data: null }
      : { code: 0, message: '', data: { adviser_list: rows(ids), booth_adviser: rows(booth) } },
  );
  await wait(0);
}
async function open(params: LibraryParams = {}) {
  library = new AdviserLibrary(firstChoice(params), scroll);
  library.open();
  await wait();
}
async function choose(...option: Parameters<AdviserLibrary['choose']>) {
  library.choose(...option);
  await wait();
}
/**
 * The texts follow each other without a pause, so only the last one counts. 550 ms covers the 500
 * of the search and then the 50 of the query.
 */
async function type(...texts: string[]) {
  for (const text of texts) library.search(text);
  await wait(550);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  calls = [];
  jest
    .mocked(post)
    .mockImplementation(
      (_, fields) => new Promise((resolve) => calls.push({ fields, resolve } as (typeof calls)[0])),
    );
});

test.each([
  [{}, '', 1],
  [{ tab: '1', order: '3' }, 2, 3],
  [{ tab: '5', order: 'x' }, '', 1],
])('opens with %j', async (params, adviser_type, order) => {
  // Params come as text: order '3' is sent as the number 3, while an unknown tab '5' and order 'x'
  // fall back to the first choices.
  await open(params);
  const slot = { channel: 898, page: 1096, positions: 1097 };
  // The sign depends on the fields' order.
  expect(JSON.stringify(calls[0]?.fields)).toBe(
    JSON.stringify({
      ...{ adviser_type, order, level: '', keyword: '' },
      ...{ ...slot, page_num: 1, page_size: 20 },
    }),
  );
});

test.each([
  [0, '', [1, 2, 3]],
  [1, '', [1, 2, 3]],
  [2, '', [2, 3]],
  [0, '许', [2, 3]],
])('the booth on tab %d with the keyword %p', async (tab, keyword, expected) => {
  await open({ tab });
  // Even an empty keyword leads to a second request, because the first is still unanswered and
  // there are no rows to show. Hence the answer goes to call 1. Where the booth shows, [1, 2]
  // comes before [2, 3] and the repeated 2 appears once.
  await type(keyword);
  await answer(1, [2, 3], [1, 2]);
  expect(shown()).toEqual(expected);
});

test.each([
  ['a short first page', [range(1, 19)], 21, true],
  ['a full one', [range(1, 20)], 22, false],
  ['a full second', [range(1, 20), range(20, 20)], 41, false],
  ['a page of repeats', [range(1, 20), range(1, 20)], 22, true],
])('after %s', async (_, pages, count, isEnd) => {
  // The booth of the first page adds 2 rows, that of later pages none: 20 + 2 = 22 after one full
  // page. The second page, 20 to 39, repeats 20 and so adds 19, which makes 41. A page that brings
  // nothing new ends the list, as a short one does. The doubled more() may send one request at
  // most.
  await open();
  for (const [page, ids] of pages.entries()) {
    await answer(page, ids, [100 + page * 10, 101 + page * 10]);
    library.more();
    library.more();
  }
  expect(shown()).toHaveLength(count);
  expect(calls).toHaveLength(pages.length + (isEnd ? 0 : 1));
});

test('a late answer fills the tab that was left, which then shows without a request', async () => {
  await open();
  await choose('tab', 2);
  // Tab 0 gets its rows, but the status stays 'loading' because the student now waits for tab 2.
  // The refusal of tab 2 is later just as silent, since by then tab 0 is shown.
  await answer(0, [1]);
  expect(library.status).toBe('loading');
  await choose('tab', 0);
  await answer(1, 'refused');
  expect([library.status, shown(), calls.length]).toEqual(['success', [1], 2]);
  expect(toasted).not.toHaveBeenCalled();
});

test('answers to a query that was given up change nothing', async () => {
  await open();
  await answer(0, range(1, 20));
  library.more();
  // The new filter's first page takes the place of the pending second page, so call 1 no longer
  // counts. Going back to '' finds the old rows under their own query and drops call 2 in turn.
  await choose('level', 1);
  await answer(1, [21]);
  await choose('level', '');
  await answer(2, [99]);
  expect(shown()).toEqual(range(1, 20));
});

test('a refused filter is asked for again, and never gets the old rows', async () => {
  await open();
  await answer(0, range(1, 20));
  await choose('level', 1);
  await answer(1, 'refused');
  // The tab still holds the 20 rows of the old query. As their key differs from the present one,
  // more() must not add to them.
  library.more();
  expect([library.status, calls.length]).toEqual(['error', 2]);

  await choose('tab', 2);
  await choose('tab', 0);
  expect(calls[3]?.fields).toMatchObject({ adviser_type: '', level: 1, page_num: 1 });
  expect(shown()).toEqual([]);
});

test('a refused further page keeps the rows and is asked for again', async () => {
  await open();
  await answer(0, range(1, 20));
  library.more();
  await answer(1, 'refused');
  expect(library.tab.hasFailed).toBe(true);
  // A failed page doesn't move nextPage on, so this asks for page 2 again and clears the failure
  // at once.
  library.more();
  expect(toasted).toHaveBeenCalledWith('繁忙');
  expect([shown().length, calls[2]?.fields?.page_num]).toEqual([20, 2]);
  expect(library.tab.hasFailed).toBe(false);
});

test('a letter typed and deleted asks again only after a failure', async () => {
  await open();
  await answer(0, 'refused');
  // After a failure there are no rows, so the unchanged query is sent again. The second time its
  // rows are there and show without a request.
  await type('许', '');
  await answer(1, [1]);
  await type('许', '');
  expect([library.status, shown(), calls.length]).toEqual(['success', [1], 2]);
  expect(scroll.pin).not.toHaveBeenCalled();

  // The spaces are trimmed before sending. A changed keyword that isn't empty also pins the
  // results under the small header once they arrive.
  await type(' 许 ');
  await answer(2, [1]);
  expect(calls[2]?.fields?.keyword).toBe('许');
  expect(scroll.pin).toHaveBeenCalledWith(true);
});
