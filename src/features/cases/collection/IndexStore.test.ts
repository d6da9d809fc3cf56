/*
 * Runs IndexStore on fake timers against a mocked post, checking which answer wins, which fields
 * are sent, and how answers turn into status, filters and end. The share path is tested apart, as
 * a plain function.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { IndexStore } from './IndexStore';
import { sharePath } from './sharePath';

// Jest hoists this above the imports, so the store's requests reach the mock.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * 1000 ms outlasts the slowest mocked answer of 500, and the async form lets promises settle
 * between timers.
 */
const wait = () => jest.advanceTimersByTimeAsync(1000);

async function opened(answer: (fields: Fields) => unknown) {
  jest.mocked(post).mockImplementation(async (_, fields = {}) => {
    // Area 7 answers after 500 ms and the rest after 10, so an earlier question can be answered
    // last.
    await clock.sleep(fields.area_id === '7' ? 500 : 10);
    return { code: 0, message: '', data: answer(fields) };
  });
  const store = new IndexStore('3');
  store.init();
  await wait();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(toast, 'error').mockImplementation();
  // The store reads stores.userStore when it loads, so the stores must exist before init.
  createStores();
});
afterEach(() => jest.useRealTimers());

// The empty gpa_news is dropped, per_page 0 becomes 20, and user_id 8 gives way to the guest's
// undefined id, which is dropped too.
test('the newest filter wins, and its own four fields go over what a panel returned', async () => {
  const store = await opened(({ area_id }) => ({ news: { data: [{ id_news: area_id }] } }));
  store.confirm({ ...store.caseQuery, area_id: '7' }, 0);
  store.confirm({ ...store.caseQuery, area_id: '9', gpa_news: '', per_page: 0, user_id: 8 }, 2);
  await wait();
  expect(store.case.items).toEqual([{ id_news: '9' }]);
  expect(jest.mocked(post).mock.lastCall?.[1]).toStrictEqual({
    currentTab: 2,
    show: false,
    recommend_name: '智能排序',
    list_sort: 1,
    classY: 0,
    bgY: 0,
    moreY: 0,
    area_id: '9',
    tag_id: '3',
    page: 1,
    per_page: 20,
  });
});

// 30 cases give no filters and 31 do. An answer without current_page ends the list, and one
// without news is an error despite its code 0.
test.each([
  [
    { news_num: 30, news: { data: [{}], current_page: '2', last_page: '3' } },
    'success',
    false,
    false,
  ],
  [{ news_num: 31, news: { current_page: 3, last_page: 3 } }, 'success', true, true],
  [{ news: { last_page: 3 } }, 'success', false, true],
  [{ news_num: 31 }, 'error', false, false],
])('the answer %j', async (answer, ...expected) => {
  const { case: list, hasFilters } = await opened(() => answer);
  expect([list.status, hasFilters, list.end]).toEqual(expected);
});

test('the share path', () => {
  const query = {
    area_id: '7,9',
    area_name: '地区(2)',
    bgName: '985',
    major_first_cate: '1',
    year_aply: '2',
  };
  expect(sharePath('3', query)).toBe(
    '/subPackage1/pages/casenewcollection/index?area_id=7,9&tabNames=地区(2),,985,&rank_params=&rank_type=&major_cate_ids=&bmajortype=&gpa_news=&lang_score_status=&lang_total_score_up=&lang_total_score_down=&current_status=&edu_years=&year_aply=2&school_rank=&tag_news=&id=3',
  );
});
