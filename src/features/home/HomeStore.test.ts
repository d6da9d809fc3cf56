import { post } from '#/api/client/post';
import type { HomeIndexRecord } from '#/api/records/home';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { CacheManager } from '#/core/cache/CacheManager';
import { startSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import type { HomeStore } from './HomeStore';
import { getRotatingWaterfallAd } from './waterfallAd';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const INDEX: HomeIndexRecord = {
  icons_trends: [{ module_id: 1, name: 'server', icon: '', url: '' }],
  advertise_12: { list: [{ id: 5, img: 'a' }] },
  service_shows: true,
  case_tj: { sevendays_count: 3, yesterday_count: 1 },
  article_type: [
    { name: '推荐', type: -1, page_count: 0 },
    { name: '最新', type: -2, page_count: 0 },
    { name: '攻略', type: 12, page_count: 10 },
  ],
  article_list: {
    cate: -1,
    list: [{ cate_id: 12, current_page: 1, last_page: 1, page_count: 10, check_preference: 1 }],
  },
};

type Answer = { code?: number; data?: unknown };

let store: HomeStore;
let index: (call: number) => Promise<Answer> | Answer;
let page: (fields: Fields) => Promise<Answer> | Answer;
let asked: string[];

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  asked = [];
  index = () => ({ data: INDEX });
  page = ({ page: number = 1 }) => ({
    data: {
      waterfall: [{ obj_type: '1', id: `${number}` }],
      page: Number(number) + 1,
      show_type: 1,
    },
  });
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    const name = path.split('/').pop() ?? '';
    asked.push(String(fields.error_type ?? name));
    const answers: Record<string, () => Promise<Answer> | Answer> = {
      index_new: () => index(asked.filter((one) => one === 'index_new').length),
      getWaterFall: () => page(fields),
    };
    return { code: 0, message: '', data: {}, ...(await answers[name]?.()) } as never;
  });
  store = createStores().homeStore;
});
afterEach(() => jest.useRealTimers());

const load = async (force = false) => {
  const loaded = store.init(force);
  await jest.advanceTimersByTimeAsync(3000);
  await loaded;
  await jest.advanceTimersByTimeAsync(0);
};
const cards = () => store.waterfall.list.map(({ id }) => id).join();
const late = async () => {
  await clock.sleep(3001);
  return { data: INDEX };
};

test.each<[when: string, isCached: boolean, answer: typeof index, expected: object]>([
  ['in time', false, () => ({ data: INDEX }), { status: 'success', first: 'server', cards: '1' }],
  ['in time', true, () => ({ data: INDEX }), { status: 'success', first: 'server', cards: '1' }],
  ['late', false, late, { status: null, first: '学校', cards: '1', error: true }],
  ['late', true, late, { status: 'success', first: 'cached', cards: '1', error: true }],
  ['refused', false, () => ({ code: 9 }), { status: null, first: '学校', cards: '1', error: true }],
  [
    'refused',
    true,
    () => ({ code: 9 }),
    { status: 'success', first: 'cached', cards: '1', error: true },
  ],
  [
    'with nothing for empty lists',
    false,
    () => ({ data: { ...INDEX, latest_article: {}, rightside_article: '', article_list: null } }),
    { status: 'success', first: 'server', cards: '1' },
  ],
  [
    'without article_type',
    false,
    () => ({ data: { ...INDEX, article_type: undefined } }),
    { status: null, first: '学校', cards: '1' },
  ],
])('an index %s, with another one on the device: %s', async (_when, isCached, answer, expected) => {
  await load();
  const cached = await CacheManager.get<object>({ key: 'homeIndexData' });
  if (isCached) {
    const lanmu = [{ ...INDEX.icons_trends[0], name: 'cached' }];
    await CacheManager.set({ key: 'homeIndexData' }, { ...cached, lanmu });
  } else await CacheManager.clear();

  store = createStores().homeStore;
  asked = [];
  index = answer;
  await load();
  expect({
    status: store.loadingStatus,
    first: store.lanmu[0]?.name,
    cards: cards(),
    ...(asked.includes('interface_timeout') && { error: true }),
  }).toEqual(expected);
  expect(asked).toContain('show');
  expect(store.waterfall.loading).toBe(false);
});

test('an earlier version may have kept null or a record for an empty list', async () => {
  index = () => ({ code: 9 });
  const lists = { lanmu: null, topicAd: {}, latest_article: null, rightside_article: '' };
  await CacheManager.set({ key: 'homeIndexData' }, { ...lists, tabs: [] });
  await load();
  expect(store).toMatchObject({
    lanmu: [],
    topicAd: [],
    latest_article: [],
    rightside_article: [],
  });
});

test('the categories of articles start with what the index brings', async () => {
  await load();
  expect(store.newParam).toBe('12-1-10');
  expect(store.tabs).toMatchObject([
    { type: -1, param: '12-1-10', check_preference: 2, is_end: false },
    { type: -2, list: [], is_end: false },
    { type: 12, list: [], is_end: false },
  ]);
});

test('only a page without anything to show has failed', async () => {
  index = () => ({ data: { ...INDEX, icons_trends: [] } });
  await load();
  index = () => ({ code: 9 });
  await load(true);
  expect(store.loadingStatus).toBe('error');
});

test('a refresh starts at page 1, whatever is still on its way', async () => {
  await load();
  await store.loadWaterfallData();
  expect(cards()).toBe('1,2');

  const third = Promise.withResolvers<Answer>();
  page = () => third.promise;
  const older = store.loadWaterfallData();
  page = () => ({ data: { waterfall: [{ obj_type: '1', id: 'new' }], page: 2, show_type: 1 } });
  const slow = Promise.withResolvers<Answer>();
  index = () => slow.promise;
  const refresh = store.init(true);
  third.resolve({ data: { waterfall: [{ obj_type: '1', id: '3' }], page: 4, show_type: 1 } });
  await older;
  expect(store.waterfall.loading).toBe(true);
  slow.resolve({ data: INDEX });
  await refresh;
  await jest.advanceTimersByTimeAsync(0);
  expect(cards()).toBe('new');
});

test('the cards are on their way before the index has come', async () => {
  index = late;
  void store.init();
  await jest.advanceTimersByTimeAsync(0);
  expect(asked).toEqual(['getWaterFall', 'index_new']);
});

test.each([
  ['taken by the next load', 0, () => {}, 1],
  ['dropped for somebody else', 0, startSession, 2],
  ['asked for again when it was refused', 9, () => {}, 2],
])('an answer that was asked for ahead is %s', async (_, code, meanwhile, requests) => {
  index = (call) => ({ code: call === 1 ? code : 0, data: INDEX });
  store.askAhead();
  await jest.advanceTimersByTimeAsync(1000);
  meanwhile();
  await load();
  const count = () => asked.filter((name) => name === 'index_new').length;
  expect([count(), store.loadingStatus, cards()]).toEqual([requests, 'success', '1']);
  await load(true);
  expect(count()).toBe(requests + 1);
});

test('of two loads at once the later one counts', async () => {
  index = async (call) => {
    await clock.sleep(call === 1 ? 200 : 100);
    return { data: { ...INDEX, icons_trends: [{ module_id: call }] } };
  };
  void store.init(true);
  await load(true);
  expect(store.lanmu).toEqual([{ module_id: 2 }]);
  expect(cards()).toBe('1');
});

describe('an index that comes after three seconds', () => {
  /** The entry that the page shows, after loads whose answers take so long. They begin three seconds apart. */
  const shownAfter = async (delays: number[], meanwhile = () => {}) => {
    index = async (call) => {
      await clock.sleep(delays[call - 1] ?? 0);
      return { data: { ...INDEX, icons_trends: [{ module_id: call }] } };
    };
    for (const _ of delays) await load(true);
    meanwhile();
    await jest.advanceTimersByTimeAsync(10_000);
    return store.lanmu[0]?.module_id;
  };
  const start = 197;

  test.each<[when: string, delays: number[], meanwhile: () => void, shown: number]>([
    ['is shown', [4000], () => {}, 1],
    ['is dropped for somebody else', [4000], startSession, start],
    ['is dropped after a newer one', [8000, 100], () => {}, 2],
    ['is better than none, where the next is lost', [5000, 60_000], () => {}, 1],
  ])('%s', async (_, delays, meanwhile, shown) => {
    expect(await shownAfter(delays, meanwhile)).toBe(shown);
  });

  test('moves no card for an ad, but keeps all for the next start', async () => {
    await shownAfter([4000]);
    expect(store).toMatchObject({ waterfallAd: null, topicAd: [{}, {}], hasStartTopicAds: true });
    expect(asked.filter((name) => /timeout|empty/.test(name))).toEqual(['interface_timeout']);
    store = createStores().homeStore;
    void store.init();
    await store.kept;
    expect(store).toMatchObject({ waterfallAd: { id: 5 }, topicAd: null, tabs: [{}, {}, {}] });
  });
});

test('a tapped entry loses its red dot once the server knows', async () => {
  const entry = { module_id: 1, name: '', icon: '', url: '', is_show_red: true };
  index = () => ({ data: { ...INDEX, icons_trends: [entry, { ...entry, module_id: 2 }] } });
  await load();
  expect(await store.computedRedDot(entry)).toBe(1);
  expect(store.lanmu.map(({ is_show_red }) => is_show_red)).toEqual([false, true]);
});

test('the OFFER badge stays away until the next day', async () => {
  jest.setSystemTime(new Date(2026, 2, 1, 23));
  store.setShowCase();
  const isShown = async () => {
    store = createStores().homeStore;
    await jest.advanceTimersByTimeAsync(0);
    return store.showCase;
  };
  expect(await isShown()).toBe(false);
  jest.setSystemTime(new Date(2026, 2, 2, 1));
  expect(await isShown()).toBe(true);
});

describe('the ad of the waterfall', () => {
  const ads = [1, 2, 3].map((id) => ({ id, img: '' }));
  const next = async (list = ads) => (await getRotatingWaterfallAd(list))?.id;

  test('changes with every load and starts anew with another choice', async () => {
    expect([await next(), await next(), await next(), await next()]).toEqual([1, 2, 3, 1]);
    const more = [...ads, { id: 4, img: '' }];
    expect([await next(more), await next(more), await next([])]).toEqual([1, 2, undefined]);
  });

  test('is first the one that brought the student, if it has a page', async () => {
    stores.appStore.newUserCreativeConfig = { ad_image_url: 'i', creative_id: 9 };
    expect(await next()).toBe(1);
    stores.appStore.newUserCreativeConfig = { ad_image_url: 'i', creative_id: 9, page_url: 'p' };
    expect([await next(), await next()]).toEqual(['9', 1]);
  });

  test('is the first when the record of the turns is broken', async () => {
    await next();
    const { value } = await appStorage.getItem('waterfallAdRotationV1');
    await appStorage.setItem('waterfallAdRotationV1', { ...Object(value), nextIndex: 'x' });
    expect(await next()).toBe(1);
  });
});
