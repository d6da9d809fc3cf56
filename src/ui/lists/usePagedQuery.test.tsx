/*
 * Runs `usePagedQuery` against the app's own `queryClient`, with faked timers and a `load` that
 * answers at once. `asked` notes each request as key and page, such as `uk2`, and those named in
 * `refused` get `refusal` instead of rows. Each row is named after its request, so the items show
 * which pages the list holds.
 */
import { onlineManager } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { pagedEnvelopeQuery } from '#/api/envelopeQuery';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { queryClient } from '#/core/cache/queryClient';
import { toast } from '#/core/toast/toast';
import { wait } from '#test/steps';
import { readPage, type ServerPage } from './readPage';
import { usePagedQuery } from './usePagedQuery';

let refusal: ApiResponse<never>;
let refused: string[];
let asked: string[];

function openList() {
  const hook = renderHook(
    ({ key }: { key: string }) => {
      const load = async (page: number): Promise<ApiResponse<ServerPage<string>>> => {
        asked.push(key + page);
        if (refused.includes(key + page)) return refusal;
        // Two pages for every key: after page 1 there is more, after page 2 the list ends.
        return { code: 0, message: '', data: { data: [key + page], last_page: 2 } };
      };
      const query = pagedEnvelopeQuery({ queryKey: ['list', key], load, read: readPage<string> });
      return usePagedQuery(query, { keepPrevious: true });
    },
    { initialProps: { key: 'uk' } },
  );
  return { list: () => hook.result.current, ask: (key: string) => hook.rerender({ key }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The cache is shared by the tests, and rows left under `uk` would answer the next one.
  queryClient.clear();
  onlineManager.setOnline(true);
  jest.spyOn(toast, 'error').mockClear();
  refusal = { code: 1, message: '服务繁忙', data: null };
  [refused, asked] = [[], []];
});

test('a refused page keeps the rows and comes at the next try; a reload asks for page 1 alone', async () => {
  refused = ['uk2'];
  const { list } = openList();
  await wait(10);
  void list().more();
  await wait(10);
  expect(list()).toMatchObject({ items: ['uk1'], status: 'success', hasFailed: true });
  expect(toast.error).toHaveBeenCalledWith('服务繁忙');

  // Nothing is refused from here on, and `asked` counts only the retry and the reload.
  [refused, asked] = [[], []];
  void list().more();
  await wait(10);
  expect(list()).toMatchObject({ items: ['uk1', 'uk2'], end: true, hasFailed: false });
  // Two pages are held, yet the reload asks for `uk1` alone and drops `uk2`, so the list is
  // open-ended again.
  void list().reload();
  await wait(10);
  expect(asked).toEqual(['uk2', 'uk1']);
  expect(list()).toMatchObject({ items: ['uk1'], end: false });
});

test('offline another filter ends in a failure without the old rows, and loads when the network is back', async () => {
  const { list, ask } = openList();
  await wait(10);
  onlineManager.setOnline(false);
  // `load` returns this same object, so the change holds for its later answers.
  refusal.code = NO_REPLY;
  refused = ['us1'];
  ask('us');
  await wait(10);
  expect(list()).toMatchObject({ items: ['uk1'], isPrevious: true, end: false });
  // Long enough for the query to give up; until then the old rows stay as placeholders.
  await wait(8_000);
  expect(list()).toMatchObject({ items: [], status: 'error' });

  refused = [];
  // Only a mounted client hears that the network is back, so this must come before
  // `setOnline(true)`.
  queryClient.mount();
  onlineManager.setOnline(true);
  await wait(10);
  queryClient.unmount();
  expect(list()).toMatchObject({ items: ['us1'], status: 'success' });
});
