import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentType } from 'react';
import { FlatList } from 'react-native';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { sendSearchData } from '#/api/analytics/sendSearchData';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { queryClient } from '#/core/cache/queryClient';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { FilterBar } from '#/filters/host/FilterBar';
import { onBackKey } from '#/navigation/backKey';
import { newRouteTo } from '#/navigation/newRouteTo';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { InnerTab } from './findtab/InnerTab';
import { SearchV2 } from './page/SearchV2';
import { WordChip } from './page/WordChip';
import { ResultRow } from './resultlist/ResultRow';
import { SearchList } from './resultlist/SearchList';
import { SearchResult } from './results/SearchResult';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));
jest.mock('#/navigation/backKey', () => ({ onBackKey: jest.fn(() => () => {}) }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/api/analytics/sendSearchData', () => ({ sendSearchData: jest.fn() }));
// Here nothing scrolls, so the real one would fall back to its first page.
jest.mock('#/ui/lists/Pager', () => ({ Pager: ({ children }: { children: unknown }) => children }));

const Cover = () => null;

let server: Record<string, unknown>;
/** Answers that take a second. */
let slow: string[];

const press = async (
  name: string | RegExp,
  ms = 0,
  role: 'button' | 'tab' | 'radio' = 'button',
) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(ms);
};
const cover = () => act(async () => navigation.navigate('cover'));
const uncover = () => act(async () => navigation.goBack());
const asked = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields] : []));
const opened = () => jest.mocked(newRouteTo).mock.calls.map(([address]) => address);
const rows = (count: number, row: (id: number) => object) => ({
  data: Array.from({ length: count }, (_, place) => ({ id: place + 1, ...row(place + 1) })),
  total: 40,
  last_page: 1,
});

async function open(Screen: ComponentType<never>, params = {}) {
  drawScreens({ tested: Screen, cover: Cover, list: SearchList }, { name: 'tested', params });
  await wait(20);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await appStorage.clearAll();
  queryClient.clear();
  createStores();
  runInAction(() => {
    stores.userStore.info = { id_guest: 7, token: 'xiaoman' };
  });
  server = {};
  slow = [];
  jest.mocked(post).mockImplementation(async (path) => {
    if (slow.includes(path)) await clock.sleep(1000);
    return { code: 0, message: '', data: server[path] ?? [] };
  });
});
afterEach(() => jest.useRealTimers());

describe('the find tab', () => {
  const PREFERENCE = 'preference/getPreference';

  test('records each page from entering to leaving, and forgets a tap on the page that was left', async () => {
    await open(InnerTab, { tab: '9' });
    await wait(2000);
    await press('学校', 0, 'tab');
    await press('排序', 100);
    await press('专业', 3000, 'tab');
    expect(screen.queryByText('排名优先', { includeHiddenElements: true })).toBeNull();
    events.emit('screenshot');
    await cover();
    events.emit('screenshot');
    await uncover();

    expect(jest.mocked(sendAnylysisData).mock.calls.flat()).toMatchObject([
      { page: 2, type: 0 },
      { page: 2, button_id: 248, module_name: '排序' },
      { page: 2, type: 2, browsing_time: 2 },
      { page: 3, type: 0 },
      { page: 3, type: 3, browsing_time: 5 },
      { page: 3, type: 2, browsing_time: 3 },
      { page: 3, type: 0 },
    ]);
  });

  test('asks a student without preferences once, and only while it is on show', async () => {
    server[PREFERENCE] = { preference: [] };
    slow = [PREFERENCE];
    await open(InnerTab);
    await cover();
    await wait(2000);
    expect(opened()).toEqual([]);

    for (const stay of [100, 2000, 2000]) {
      await uncover();
      await wait(stay);
      await cover();
    }
    expect(opened()).toEqual(['preference?type=list']);
    expect(asked(PREFERENCE)).toHaveLength(2);
  });

  test("a student's filter ends with the session, a guest's lasts through the login", async () => {
    await open(InnerTab);
    const sortByRank = async () => {
      await press('排序', 1000);
      await press('排名优先', 0, 'radio');
    };
    const sortFor = async (id_guest?: number) => {
      await act(async () =>
        runInAction(() => {
          stores.userStore.info = id_guest ? { id_guest, token: `${id_guest}` } : null;
        }),
      );
      await wait(1000);
      return asked('mini/v2/university/index2').at(-1)?.list_sort;
    };
    await sortByRank();
    expect(await sortFor()).toBe(1);
    await sortByRank();
    expect(await sortFor(8)).toBe(2);
    expect(await sortFor(9)).toBe(1);
  });

  test('a further page of programmes draws nothing around the list anew, and a filter only its own page', async () => {
    server['v3/collegeapp/majors2'] = { ...rows(3, () => ({})), last_page: 2 };
    await open(InnerTab, { tab: '1', ispage: true });
    await wait(1000);
    // Whatever draws a page anew gives its bar new props.
    const bars = () => screen.UNSAFE_getAllByType(FilterBar).map(({ props }) => props);
    const before = bars();
    const list = screen.UNSAFE_getAllByType(FlatList)[1];
    const size = { width: 375, height: 700 };
    await act(async () => {
      list?.props.onScroll({
        nativeEvent: { contentOffset: { y: 400 }, contentSize: size, layoutMeasurement: size },
      });
      list?.props.onEndReached();
    });
    await wait(2000);
    expect(list?.props.data).toHaveLength(6);
    expect(bars().filter((props) => !before.includes(props))).toHaveLength(0);
    await press('类别');
    expect(bars().filter((props) => !before.includes(props))).toHaveLength(1);
  });

  test('programmes that are due for another load wait until they are seen', async () => {
    await open(InnerTab, { tab: '1' });
    await wait(1000);
    const loads = async () => {
      await wait(100);
      return asked('v3/collegeapp/majors2').length;
    };
    const refresh = () => events.emit('eventEmitter', { type: 'squarerefresh' });
    refresh();
    expect(await loads()).toBe(2);
    await cover();
    refresh();
    refresh();
    expect(await loads()).toBe(2);
    await uncover();
    expect(await loads()).toBe(3);
    await press('案例', 0, 'tab');
    refresh();
    expect(await loads()).toBe(3);
    await press('专业', 0, 'tab');
    expect(await loads()).toBe(4);
  });

  test.each([
    [false, 1],
    [true, 0],
  ])('left before the programmes come: %j, guides: %i', async (isLeft, guides) => {
    runInAction(() => {
      stores.userStore.guideType = 'major';
    });
    server['v3/collegeapp/majors2'] = rows(1, () => ({ major_cname: '金融学' }));
    slow = ['v3/collegeapp/majors2'];
    await open(InnerTab, { tab: '1', ispage: true });
    if (isLeft) await press('案例', 0, 'tab');
    await wait(1000);
    const card = screen.getByText('金融学', { includeHiddenElements: true });
    fireEvent(card, 'layout', { nativeEvent: { layout: { height: 160 } } });
    await wait(200);
    const records = jest.mocked(sendAnylysisData).mock.calls.flat();
    expect(records.filter(({ button_id }) => button_id === 431)).toHaveLength(guides);
  });
});

test('a search waits a second for the hidden words, runs once, and not after the page was left', async () => {
  await open(SearchV2);
  jest.mocked(post).mockReturnValue(new Promise(() => {}));
  fireEvent.changeText(screen.getByLabelText('搜索词'), 'UCL');
  await press('搜索', 100);
  await press('搜索', 2000);
  await press('搜索', 100);
  await cover();
  await wait(2000);
  expect(opened()).toEqual(['searchresultv2?keyword=UCL&search_type=2&click_source=1']);
});

test('clicks are numbered from each search on, and the box suggests when it gets the focus', async () => {
  server['search/articles'] = rows(11, (id) => ({ title: `文章${id}号` }));
  server['search/suggestWords'] = [{ id: 4, cname: '曼大', type: 1 }];
  await open(SearchResult, { keyword: '签证', click_source: '4' });
  expect(screen.queryByText('文章11号')).toBeNull();
  await press(/文章2号/, 1000);
  await press(/查看全部/, 1000);
  expect(opened()).toEqual([
    'article?id=2',
    'searchlistv2?type=4&keyword=%E7%AD%BE%E8%AF%81&coll_type=1',
  ]);

  expect(asked('search/suggestWords')).toEqual([]);
  const box = screen.getByLabelText('搜索词');
  fireEvent(box, 'focus');
  await wait(50);
  // The back key leaves the suggestions first.
  expect(screen.getByText('曼大')).toBeTruthy();
  await act(async () => void jest.mocked(onBackKey).mock.lastCall?.[0]());
  expect(screen.queryByText('曼大')).toBeNull();
  fireEvent(box, 'focus');
  await wait(50);
  await press(/曼大/);
  await press(/文章1号/);
  expect(asked('search/appointEntity').at(-1)).toEqual({
    search_type: 1,
    sure_type: 1,
    sure_relate_id: 4,
    search_word: '曼大',
  });
  const first = { search_name: '签证', result_plate: '4', has_result: 1, search_source: '4' };
  expect(jest.mocked(sendSearchData).mock.calls.flat()).toMatchObject([
    { ...first, type: 1, count: null },
    { ...first, type: 2, count: 1, clicked_page: 4, clicked_type: 1, related_id: 2 },
    { ...first, type: 2, count: 2, clicked_type: 2 },
    { search_name: '曼大', search_source: 1, type: 1, count: null },
    { search_name: '曼大', type: 2, count: 1 },
  ]);
});

test('a filter opens without drawing the results anew', async () => {
  server['search/articles'] = rows(3, (id) => ({ title: `文章${id}号` }));
  await open(SearchResult, { keyword: '签证' });
  const drawn = () => screen.UNSAFE_getAllByType(ResultRow).map(({ props }) => props);
  const before = drawn();
  await press('排序');
  expect(screen.getByText('按阅读量排序')).toBeTruthy();
  expect(drawn().filter((props) => !before.includes(props))).toEqual([]);
});

test('a search without results offers a consultant, and the schools that have a name', async () => {
  server['search/noResultRecommend'] = {
    booth_adviser: { id: 9, name: '陆景行', tag: null },
    recommend_keywords: [
      { id: 3, univ_name: null },
      { id: 4, univ_name: '牛津大学' },
    ],
  };
  await open(SearchResult, { keyword: 'zzqq' });
  await press('去添加');
  await press('去添加');
  const records = jest.mocked(sendAnylysisData).mock.calls.flat();
  expect(records.filter(({ related_id }) => related_id === 9)).toMatchObject([
    { module_name: '聚合搜索无结果点开获客助手' },
  ]);
  expect(screen.UNSAFE_getAllByType(WordChip)).toHaveLength(1);

  await press('牛津大学');
  expect(asked('v1/search/record')).toMatchObject([{ keyword: '牛津大学', hotKeywordType: 5 }]);
  expect(asked('search/appointEntity').at(-1)).toMatchObject({ sure_type: 1, sure_relate_id: 4 });
});

test('a result list opened by a link has no divider, and the cross in its box leads back', async () => {
  server['search/articles'] = rows(12, (id) => ({ title: `文章${id}号` }));
  await open(Cover);
  await act(async () => navigation.navigate('list', { type: 4, keyword: '签证' }));
  await wait(20);
  expect(screen.getByText('文章10号')).toBeTruthy();
  expect(screen.queryByText('以上内容已浏览')).toBeNull();
  await press('清空', 20);
  expect(navigation.getCurrentRoute()?.name).toBe('tested');
});

test("a result list goes on under its section's filter, until another one takes the divider", async () => {
  server['search/articles'] = rows(12, (id) => ({ title: `文章${id}号` }));
  await appStorage.setItem('infoQuery', JSON.stringify({ info_id: 12, info_name: '攻略' }));
  await open(SearchList, { type: 4, keyword: '签证' });
  expect(screen.getByText('以上内容已浏览')).toBeTruthy();

  await press('排序');
  await press('按阅读量排序', 0, 'radio');
  expect(screen.queryByText('以上内容已浏览')).toBeNull();
  expect(asked('search/articles')).toMatchObject([
    { search_word: '签证', cate_id: 12, order_type: 'create_at' },
    { search_word: '签证', cate_id: 12, order_type: 'reading' },
  ]);
  screen.unmount();
  expect((await appStorage.getItem('infoQuery')).value).toBeNull();
});
