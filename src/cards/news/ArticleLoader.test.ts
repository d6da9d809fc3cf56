/*
 * Drives one loader through a refusal, a retry, a pause and the last page, with fake timers and a
 * mocked `post` as the server. The steps share that loader and one growing list of asked pages, so
 * their order matters.
 */
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { ArticleLoader } from './ArticleLoader';
import { feedKinds } from './feedKinds';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const rows = Array.from({ length: 20 }, (_, index) => ({ id: index, title: '' }));

/**
 * Read at the moment of a call, so it has to be set before the step that sends the request.
 */
let answer: { code: number; data: object };
const askedPages = () =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) => (path === 'v4/index_article' ? [fields?.page] : []));

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  jest.mocked(post).mockReset();
  jest.mocked(post).mockImplementation(async () => ({ message: '', ...answer }) as never);
});
afterEach(() => jest.useRealTimers());

test('only the shown tab loads, a refused first page comes again, and the end is never reached in vain', async () => {
  const tab = { name: '', type: 12, currentpage: 1, list: [], is_end: false };
  const loader = new ArticleLoader(tab, feedKinds.discover);
  const settle = () => jest.advanceTimersByTimeAsync(0);

  loader.fill();
  loader.onEnd();
  expect(askedPages()).toEqual([]);

  answer = { code: 500, data: {} };
  loader.stand({ isFirst: false, isShown: true });
  loader.fill();
  await settle();
  expect(loader.isFailed).toBe(true);
  loader.onEnd();
  loader.refresh();
  await jest.advanceTimersByTimeAsync(100);
  expect(askedPages()).toEqual([1]);

  answer = { code: 0, data: { list: rows, currentpage: 1 } };
  loader.retry();
  await settle();
  expect(askedPages()).toEqual([1, 1]);
  expect(loader.feed.list).toHaveLength(20);

  // Some 100 ms of the pause begun by `fill` are gone. The end is remembered, the refresh is
  // dropped, and page 2 goes out at 2,000 ms, between the checks at 1,900 and 2,100.
  loader.onEnd();
  loader.refresh();
  await jest.advanceTimersByTimeAsync(1_800);
  expect([loader.isLoading, askedPages()]).toEqual([true, [1, 1]]);
  answer = { code: 500, data: {} };
  await jest.advanceTimersByTimeAsync(200);
  expect(askedPages()).toEqual([1, 1, 2]);

  // The refusal left `currentpage` at 1, so page 2 is asked for again. Its 19 rows are fewer than
  // a full page of 20, which ends the feed at 39.
  answer = { code: 0, data: { list: rows.slice(1), currentpage: 2 } };
  await jest.advanceTimersByTimeAsync(2_000);
  loader.onEnd();
  await settle();
  expect(askedPages()).toEqual([1, 1, 2, 2]);
  expect([loader.feed.list.length, loader.feed.is_end]).toEqual([39, true]);
});
