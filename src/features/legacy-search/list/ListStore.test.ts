import { runInAction } from 'mobx';
import { appConfig } from '#/api/appConfig';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { QsRank } from '#/filters/listFilterTables';
import type { ResultType } from '../records';
import { areaChoice, classChoice } from './choices';
import { ListStore } from './ListStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const GROUPS = [
  {
    id: 1,
    name: '商科类',
    children: [
      { id: 11, name: '金融' },
      { id: 12, name: '会计' },
    ],
  },
];

let requests: { fields?: Fields; answer: (rows: number[] | null) => Promise<unknown> }[];
const sent = () => requests.at(-1)?.fields;
const labels = (store: ListStore) => store.tab.map(({ currentName }) => currentName);
const ids = (store: ListStore) => store.list.items.map(({ id }) => id);

function open(type: ResultType) {
  createStores();
  for (const table of ['options', 'categoryClass'] as const) {
    jest.spyOn(appConfig, table).mockResolvedValue({ code: 0, message: '', data: [] });
  }
  requests = [];
  jest.mocked(post).mockImplementation(
    (_, fields) =>
      new Promise((resolve) => {
        const answer = (rows: number[] | null) => {
          const data = { data: rows?.map((id) => ({ id })), total: 40, last_page: 2 };
          resolve({ code: rows ? 0 : 1, message: '', data });
          return new Promise(setImmediate);
        };
        requests.push({ fields, answer });
      }),
  );
  const store = new ListStore({ type, keyword: '大学', univ_id: '5', coll_type: 1 });
  store.start();
  return store;
}

test('an area drops every other filter, and the United States bring their own ranking', () => {
  const store = open(2);
  store.choose(1, classChoice(GROUPS, { index: 0, ids: '11', offset: 0 }));
  store.choose(2, { filters: { rank_type: 'qs_rank', rank_params: '0' }, label: 'TOP50' });
  expect(sent()).toMatchObject({ rank_params: '0', major_cate_ids: '11', college_id: '5' });
  expect(labels(open(2))).toEqual(['', '', '']);

  const plain = { keyword: '大学', college_id: '5', page: 1, page_size: 20 };
  store.choose(0, areaChoice('12', '美国'));
  expect(sent()).toEqual({ ...plain, area_id: '12', rank_type: 'news_rank' });
  expect(labels(store)).toEqual(['美国', '', '']);
  expect([store.filters.rankIndex, store.optionRank]).toEqual([1, [QsRank]]);
  store.choose(0, areaChoice('', '不限'));
  expect(sent()).toEqual(plain);
});

test.each([
  [0, '', '商科', 1, '11,12'],
  [0, '12', '会计', 1, '12'],
  [0, '11,12', '商科(2)', 1, '11,12'],
  [null, '11,12', '不限(2)', undefined, '11,12'],
  [null, '', '', undefined, null],
])('group %s with the classes "%s"', (index, chosen, label, major_first_cate, major_small_id) => {
  const choice = classChoice(GROUPS, { index, ids: chosen, offset: 0 });
  expect(choice.label).toBe(label);
  open(3).choose(1, choice);
  expect(sent()).toMatchObject({ major_first_cate, major_cate_ids: chosen || undefined });
  open(5).choose(0, choice);
  expect(sent()).toMatchObject({ major_small_id, univ_id: '' });
});

test('a category is cleared by 不限 or a second tap, also the one whose id is -1', () => {
  const store = open(4);
  runInAction(() => Object.assign(stores.homeStore, { tabs: [{ type: -1, name: '推荐' }] }));
  const after = (position: number) => {
    store.toggleType(position);
    return [sent()?.atricle_type, labels(store)[0]];
  };
  const [chosen, none] = [
    [-1, '推荐'],
    [null, ''],
  ];
  expect([0, 0, 0, -1, -1].map(after)).toEqual([chosen, none, chosen, none, none]);
  expect(requests).toHaveLength(6);
});

test.each([
  [1, true],
  [1, false],
  [2, true],
  [2, false],
])('a filter overtakes page %i (answered first: %s)', async (page, isOldFirst) => {
  const store = open(1);
  if (page === 2) {
    await requests[0]?.answer([1]);
    void store.list.more();
  }
  const found = jest.spyOn(toast, 'text').mockClear();
  store.choose(0, areaChoice('7', '英国'));
  const [old, fresh] = requests.slice(-2);
  if (isOldFirst) await old?.answer([2]);
  await fresh?.answer([7]);
  if (!isOldFirst) await old?.answer([2]);
  void store.list.more();
  expect(sent()).toMatchObject({ area_id: '7', page: 2 });
  await requests.at(-1)?.answer([8]);
  expect(ids(store)).toEqual([7, 8]);
  expect(found.mock.calls).toEqual([['共找到40个学校', 1000]]);

  store.choose(0, areaChoice('9', '澳大利亚'));
  await requests.at(-1)?.answer(null);
  expect([store.list.status, ids(store)]).toEqual(['error', []]);
  void store.list.reload();
  expect(sent()).toMatchObject({ area_id: '9', page: 1 });
});
