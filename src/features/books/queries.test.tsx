/*
 * Checks which requests the book queries send and which status they end in, with `post` mocked and
 * the real query client in use. The fields of the sent requests, turned into JSON, show what was
 * answered from the cache: a shared key leaves no second entry.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { queryClient } from '#/core/cache/queryClient';
import { wait } from '#test/steps';
import {
  useHandbookDetailQuery,
  useHandbookListQuery,
  useHandbookReaderQuery,
  useHandbookShelfQuery,
} from './queries';

jest.mock('#/api/client/post');

const sent = () => jest.mocked(post).mock.calls.map(([, fields]) => JSON.stringify(fields));

beforeEach(() => {
  // One answer fits both kinds of query: the list reads the page fields, with 2 as the last page,
  // and the detail reads `handbook`.
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (_, { page } = {}) => ({
      code: 0,
      message: '',
      data: { data: [{ id: page }], current_page: String(page), last_page: 2, handbook: { id: 1 } },
    }));
});
afterEach(() => {
  // The client is shared by all tests, and an answer left in it would spare the next test the
  // request it counts.
  queryClient.clear();
  jest.useRealTimers();
});

test('library and empty search share their pages, as do a code and its text', async () => {
  const { result, rerender } = renderHook(useHandbookListQuery, { initialProps: {} });
  const show = async (filter: Parameters<typeof useHandbookListQuery>[0]) => {
    rerender(filter);
    await waitFor(() => expect(result.current.status).toBe('success'));
  };
  await show({});
  await act(result.current.more);
  await waitFor(() => expect(result.current.end).toBe(true));
  await show({ keyword: '' });
  expect(result.current.items).toEqual([{ id: 1 }, { id: 2 }]);
  await show({ keyword: '', type: 2 });
  await show({ type: '2', order: '0' });
  // Five steps, three requests: the empty keyword finds the two pages loaded without one, and type
  // '2' with order '0' finds the answer for type 2.
  expect(sent()).toEqual([
    '{"listtype":1,"type":"","order":0,"page_size":20,"page":1}',
    '{"listtype":1,"type":"","order":0,"page_size":20,"page":2}',
    '{"keyword":"","listtype":1,"type":2,"order":0,"page_size":20,"page":1}',
  ]);
});

test('an answer without a book is a failure, in the reader too', async () => {
  jest.useFakeTimers();
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: null });
  const { result } = renderHook(() => [
    useHandbookDetailQuery(1, 7).status,
    useHandbookReaderQuery(1, 7).status,
  ]);
  // Fake time runs on far enough for the repeated tries to end; before that the status is not yet
  // an error.
  await wait(7_100);
  expect(result.current).toEqual(['error', 'error']);
});

test('a book is kept for its student; without an id or a student nothing is asked', async () => {
  const { result } = renderHook(() => [
    useHandbookDetailQuery(1, 7).status,
    useHandbookDetailQuery('0', 7).status,
    useHandbookShelfQuery(null).status,
  ]);
  // An id of '0' is an error at once, whereas a shelf without a student goes on loading.
  await waitFor(() => expect(result.current).toEqual(['success', 'error', 'loading']));
  expect(sent()).toEqual(['{"id":1}']);
  expect(queryClient.getQueryData(['user', '7', 'handbook', 'detail', '1'])).toBeDefined();
});
