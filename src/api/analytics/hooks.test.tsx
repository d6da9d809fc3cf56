/*
 * Renders the two analytics hooks and compares the fields that reach the mocked `post`, so the
 * real gate and the real sending functions run in between.
 */
import { renderHook } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { ClickTypes, EventTypes, PageNames, usePostAnalysisData, usePostSearchData } from '.';

jest.mock('#/api/client/post', () => ({
  post: jest.fn(async () => ({ code: 0, message: '', data: {} })),
}));

/** The fields of all requests so far. */
async function sent() {
  // Sending is async, so the pending promises get to run before the calls are read.
  await new Promise(setImmediate);
  return jest.mocked(post).mock.calls.map(([, fields]) => fields);
}

beforeEach(() => {
  // This forgets the calls but keeps the mock's reply. The consent and the id set below open the
  // gate on Android.
  jest.clearAllMocks();
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
});

test('a screen sends its page, its subject and its context; a call may differ for once', async () => {
  const { result } = renderHook(() => usePostAnalysisData(PageNames.Univ, 12));
  result.current.setCurrentRef({ scroll_top: 300 });
  result.current.postAnalyticsData();
  // These fields go into this record alone: the kept context still has `scroll_top` 300, as the
  // third record shows.
  result.current.postAnalyticsData({ type: EventTypes.PageEvent, scroll_top: 0, f_related_id: 13 });
  result.current.postAnalyticsData({ button_id: ClickTypes.Search });
  const own = { page: PageNames.Univ, f_related_id: 12, scroll_top: 300 };
  expect(await sent()).toMatchObject([
    { ...own, type: EventTypes.ButtonEvent, button_id: null },
    { ...own, type: EventTypes.PageEvent, scroll_top: 0, f_related_id: 13 },
    { ...own, button_id: ClickTypes.Search },
  ]);
});

test('a screen without a page id sends nothing', async () => {
  const { result } = renderHook(() => usePostAnalysisData(undefined));
  result.current.postAnalyticsData();
  expect(await sent()).toEqual([]);
});

test('clicks on results are counted from each search on', async () => {
  const { result } = renderHook(usePostSearchData);
  const search = { keyword: '清华' };
  const click = { type: 2, count: 1 };
  // Only `count` is merged into the kept fields, so no keyword follows into a click. The count
  // runs null, 1, 2, then null at the second search and 1 again.
  for (const fields of [search, click, click, search, click]) result.current.postSearchData(fields);
  expect(await sent()).toEqual([
    { keyword: '清华', type: 1, count: null },
    { type: 2, count: 1 },
    { type: 2, count: 2 },
    { keyword: '清华', type: 1, count: null },
    { type: 2, count: 1 },
  ]);
});
