/*
 * Renders the whole page against a mocked `post`, so that each test chooses by path which requests
 * fail or come back empty. The stores are built anew before each test and then filled in place,
 * which is why a test can start with or without categories. Fake timers carry the waits inside the
 * page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { drawScreens } from '#test/drawScreens';
import { Find } from './Find';

// Jest lifts these mocks above the imports, so the page gets the mocked functions although it is
// imported earlier in the text.
jest.mock('#/navigation/newRouteTo');
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const rows = [
  { id: 5, id_news: 88, title: '录取案例', type: 3, reading: 7_001 },
  { id: 6, title: '申请攻略', reading: 7_002 },
];

const show = () => drawScreens({ course: Find });

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
});

test('categories that did not come with the home page can be asked for again', async () => {
  // Read on each call, so setting it later changes the answer without a new mock.
  let index: object | null = null;
  jest.mocked(post).mockImplementation(async (path) => {
    return { code: 0, message: '', data: path === 'v5/index_new' ? index : null } as never;
  });
  show();
  await screen.findByText('加载失败了');

  const list = [{ id: 6, title: '申请攻略', cover_type: 2, article_kind: 1, covers: null }];
  const article_type = [{ name: '攻略', type: 12 }];
  index = { icons_trends: [], article_type, article_list: { cate: 12, list } };
  await act(async () => void fireEvent.press(screen.getByText('刷新')));
  await screen.findByText('申请攻略');
});

test('the page does without its entries, and opens what an article stands for', async () => {
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 't' };
    // With tabs already there, the page doesn't call `init` for the categories.
    stores.homeStore.tabs = [{ name: '攻略', type: 12, currentpage: 1, list: rows, is_end: true }];
  });
  jest.mocked(post).mockImplementation(async (path) => {
    const isRefused = path === 'v1/discover/index';
    return { code: isRefused ? 500 : 0, message: '', data: {} } as never;
  });

  show();
  await screen.findByText('更多探索');
  // Nobody counts the readers of a case.
  expect(screen.queryByText('7001')).toBeNull();
  screen.getByText('7002');

  const shown = screen.getByText('录取案例');
  // Two quick presses on one article must open one route and count one tap.
  await act(async () => {
    fireEvent.press(shown);
    fireEvent.press(shown);
  });
  // The route takes `id_news` (88), while the tap below is reported under the row's own `id` (5).
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([['case?id=88']]);
  const taps = jest
    .mocked(post)
    .mock.calls.flatMap(([, fields]) => (fields?.button_id === 230 ? [fields] : []));
  expect(taps).toMatchObject([{ page: 140, related_id: 5 }]);
});

test('a refused further page is asked for again with a tap', async () => {
  runInAction(() => {
    stores.homeStore.tabs = [{ name: '攻略', type: 12, currentpage: 1, list: rows, is_end: false }];
  });
  // Even with code 0, an answer without data counts as a failed page and brings up the retry line.
  let data: object | null = null;
  jest.mocked(post).mockImplementation(async (path) => {
    return { code: 0, message: '', data: path === 'v4/index_article' ? data : {} } as never;
  });
  show();
  const retry = await screen.findByText('加载失败，点击重试');
  data = { list: [{ id: 7, title: '文书怎么写' }], currentpage: 2 };
  fireEvent.press(retry);
  expect(screen.getByText('正在加载中')).toBeOnTheScreen();
  // Waits up to 3000 ms, longer than the library's default.
  await screen.findByText('文书怎么写', {}, { timeout: 3000 });
  expect(screen.getByText('没有更多数据了')).toBeOnTheScreen();
});
