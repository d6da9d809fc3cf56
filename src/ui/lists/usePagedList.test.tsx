/*
 * Drives `usePagedList` through `renderHook` with a `load` whose answers the test gives by hand,
 * so it decides when and in what order they arrive. `openList` starts a list under the key `uk`;
 * `ask` changes the key and `do` runs `more` or `reload`. Each request lands in `calls` in the
 * order of asking, and `sent` turns them into texts such as `uk 1` to compare.
 */
import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ApiResponse } from '#/api/types';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { PagingOptions } from './PageLoader';
import type { ServerPage } from './readPage';
import { usePagedList } from './usePagedList';

const STUDENT = { id_guest: 5, token: 't' };

type Answer = ServerPage<string>;
type Call = { key: string; page: number; answer: (answer: ApiResponse<Answer>) => Promise<void> };

let calls: Call[];

/** Every call stays out until the test answers it. */
function openList(options?: PagingOptions<Answer>) {
  // A second `openList` in one test starts the record afresh, so `calls[0]` then belongs to the
  // newer list.
  calls = [];
  const hook = renderHook(
    ({ key }: { key: string }) => {
      const load = (page: number) =>
        new Promise<ApiResponse<Answer>>((resolve) => {
          // The async `act` lets the promise chain behind the answer, and the renders it causes,
          // finish before the test goes on.
          const answer = (value: ApiResponse<Answer>) => act(async () => resolve(value));
          calls.push({ key, page, answer });
        });
      return usePagedList<string>(key, load, options);
    },
    { initialProps: { key: 'uk' } },
  );
  return {
    list: () => hook.result.current,
    ask: (key: string) => hook.rerender({ key }),
    // `void` drops the promise of the step: it may wait for an answer that the test gives only
    // later, and awaiting it here would hang.
    do: (step: 'more' | 'reload') => act(async () => void hook.result.current[step]()),
  };
}

const page = (rows: string, current_page: number | string, last_page: number | string) => ({
  code: 0,
  message: '',
  data: { data: rows.split(' '), total: '9', current_page, last_page },
});
const failure = { code: 400, message: '网络异常', data: {} };
const sent = () => calls.map(({ key, page }) => `${key} ${page}`);

beforeEach(() => {
  createStores();
  // Spying again on a method already spied on gives back the same spy, so its calls from the test
  // before must be cleared.
  jest.spyOn(toast, 'error').mockClear();
});

// Compared as texts, '9' comes after '10' and the list would end at once; as numbers, 9 of 10
// leaves one page to ask for. A `more` during a load, or after the end, sends nothing, so five
// steps make two requests.
test('pages come one after the other until the last, also when their numbers are texts', async () => {
  const { list, do: run } = openList();
  expect(list()).toMatchObject({ items: [], status: 'loading' });
  await run('more');
  await calls[0]?.answer(page('a b', '9', '10'));
  await run('more');
  await run('more');
  await calls[1]?.answer(page('c', '10', '10'));
  await run('more');
  expect(sent()).toEqual(['uk 1', 'uk 2']);
  expect(list()).toMatchObject({ items: ['a', 'b', 'c'], total: 9, end: true, status: 'success' });
});

// The calls are 0 for `uk 1`, 1 for `uk 2`, 2 for `us 1` and 3 for `au 1`, answered as 0, 3, 2, 1.
// Only 0 and 3 were current when they came, hence two calls of `onAnswer` and no toast for the
// late failure.
test('answers to earlier questions are dropped, in whatever order they come', async () => {
  const onAnswer = jest.fn();
  const { list, ask, do: run } = openList({ onAnswer });
  await calls[0]?.answer(page('a', 1, 3));
  await run('more');
  ask('us');
  expect(list()).toMatchObject({ items: ['a'], status: 'loading' });
  ask('au');
  await calls[3]?.answer(page('x', 1, 1));
  await calls[2]?.answer(failure);
  await calls[1]?.answer(page('b', 2, 3));
  expect(sent()).toEqual(['uk 1', 'uk 2', 'us 1', 'au 1']);
  expect(list()).toMatchObject({ items: ['x'], end: true, status: 'success' });
  expect(onAnswer).toHaveBeenCalledTimes(2);
  expect(toast.error).not.toHaveBeenCalled();
});

// Either way the page count starts over: the fourth request is `uk 1`, not `uk 3`, and its row `n`
// replaces what was kept instead of joining it.
test.each([
  ['keep', { items: ['a', 'b'], end: false, status: 'success' }],
  ['clear', { items: [], total: 0, end: false, status: 'error' }],
] as const)('after a failed reload: %s; the next load is page 1', async (onFail, state) => {
  const { list, do: run } = openList({ onFail });
  await calls[0]?.answer(page('a', 1, 3));
  await run('more');
  await calls[1]?.answer(page('b', 2, 3));
  await run('reload');
  await calls[2]?.answer(failure);
  expect(list()).toMatchObject(state);
  expect(toast.error).toHaveBeenCalledWith('网络异常');
  await run('more');
  await calls[3]?.answer(page('n', 1, 3));
  expect(sent()).toEqual(['uk 1', 'uk 2', 'uk 1', 'uk 1']);
  expect(list().items).toEqual(['n']);
});

// `onFail: 'clear'` concerns reloads, so a refused page 2 leaves row `a` in place. The second list
// shows the opposite case: after a change of key even the default setting drops the old rows.
test('a refused question leaves no rows of the one before; a refused further page keeps its own', async () => {
  const { list, do: run } = openList({ onFail: 'clear' });
  await calls[0]?.answer(page('a', 1, 3));
  await run('more');
  await calls[1]?.answer(failure);
  expect(list()).toMatchObject({ items: ['a'], status: 'success', hasFailed: true });

  const kept = openList();
  await calls[0]?.answer(page('a', 1, 1));
  kept.ask('us');
  await calls[1]?.answer(failure);
  expect(kept.list()).toMatchObject({ items: [], end: false, status: 'error' });
});

// Without `current_page` the page asked for counts: the first answer is page 1 of 2, so `more`
// goes on, and the second is page 2 of 2. An empty page ends the list even at 2 of 9, or scrolling
// would ask on and on.
test.each([
  ["doesn't name its page", { data: ['b'], last_page: 2 }, ['a', 'b']],
  ['is empty but promises more', { data: [], current_page: 2, last_page: 9 }, ['a']],
  ['is null', null, ['a']],
])('a list ends with an answer that %s', async (_, data, items) => {
  const { list, do: run } = openList();
  await calls[0]?.answer({ code: 0, message: '', data: { data: ['a'], last_page: 2 } });
  await run('more');
  await calls[1]?.answer({ code: 0, message: '', data });
  expect(list()).toMatchObject({ items, end: true });
});

test("another student sees nothing of the last one's list", async () => {
  const { list } = openList();
  await calls[0]?.answer(page('a', 1, 1));
  // Neither the key nor the options change here; the new user alone makes the list empty itself
  // and ask for page 1 again.
  act(() => runInAction(() => Object.assign(stores.userStore, { info: STUDENT })));
  expect(sent()).toEqual(['uk 1', 'uk 1']);
  expect(list()).toMatchObject({ items: [], status: 'loading' });
  await calls[1]?.answer(failure);
  expect(list()).toMatchObject({ items: [], status: 'error' });
});
