import { appConfig } from '#/api/appConfig';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { readAddress } from '#/navigation/readAddress';
import { routeParams } from '#/navigation/routeParams';
import { FeatureTopicStore } from './FeatureTopicStore';
import { listFields } from './featureState';
import { type TopicKind, topicKindOf } from './topicKinds';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/appConfig');

const open = (type: number, params: Fields = {}) =>
  new FeatureTopicStore(topicKindOf(type) as TopicKind, '5', params);

const settle = () => new Promise((resolve) => setTimeout(resolve));
const rows = (id: number) => ({ code: 0, data: { data: [{ id }], total: 9, last_page: 3 } });
let answers: ((answer: object) => void)[];

beforeEach(() => {
  Object.assign(stores, { userStore: { info: null } });
  answers = [];
  jest.mocked(post).mockImplementation(() => new Promise((send) => answers.push(send as never)));
  for (const table of Object.values(appConfig)) {
    jest.mocked(table).mockResolvedValue({ code: 1, message: '', data: null });
  }
});

test.each([
  [1, {}, { topic_sort: 1 }],
  [1, { area_id: '12', rankName: 'x' }, { area_id: '12', rank_type: 'news_rank' }],
  [1, { area_id: '12,3', rank_params: '0' }, { area_id: '12,3', rank_params: '0' }],
  [2, { rank_type: 'qs_rank', rank_params: '0' }, { rank_type: 'qs_rank' }],
  [2, { edu_fee_min: '0', edu_fee_max: '' }, { edu_fee_min: 0, topic_sort: 1 }],
  [2, { edu_fee_min: '', edu_fee_max: '15' }, { edu_fee_max: 150_000, topic_sort: 1 }],
  [3, { rank_params: '0', area_name: '英国' }, { rank_params: '0' }],
])('a topic of type %d asks for %j', (type, query, fields) => {
  const { kind, filter } = open(type);
  const changed = { ...filter, query: { ...filter.query, ...query } };
  const { tabNames: _, ...sent } = listFields(kind, changed, '5', 2);
  expect(sent).toEqual({ page: 2, topic_id: '5', ...fields });
});

test('a shared link opens with the same filter, but for a whole category, which it cannot carry', () => {
  const shared = open(3);
  const query = { area_id: '7,11', current_status: '+1' };
  shared.confirm({ ...shared.filter.query, ...query }, 0, '地区（2）');
  shared.confirm({ ...shared.filter.query, major_first_cate: '1' }, 1, '商科');
  shared.confirm(shared.filter.query, 3, 'QS 300+');

  const params = routeParams(readAddress(`pathar://featurepage?${shared.featureState}`).address);
  const { filter } = open(3, params);
  expect(filter.query).toMatchObject({ ...query, major_first_cate: '' });
  expect(filter.tabNames).toEqual(['地区（2）', '', '', 'QS 300+']);
  expect(open(2, params).filter.query.area_id).toBe('');
  expect(open(1).featureState).toBe('tab=0&area_id=&tabNames=,&rank_params=&rank_type=&topic_id=5');
});

test('a link without labels gets that of its area', async () => {
  jest
    .mocked(appConfig.options)
    .mockResolvedValue({ code: 0, data: [{ key: 7, name: '英国' }] } as never);
  const topics = ['7', '3,5', '99'].map((area_id) => open(2, { tab: '1', area_id }));
  for (const topic of topics) topic.init();
  await settle();
  expect(topics.map(({ filter }) => filter.tabNames[0])).toEqual(['英国', '地区(2)', '']);
});

test('a filter overtakes a page, and a refused one leaves no rows', async () => {
  const store = open(1);
  store.init();
  answers[0]?.(rows(1));
  await settle();
  expect(store.list.items).toEqual([{ id: 1 }]);

  void store.list.more();
  store.confirm({ area_id: '7' }, 0, '英国');
  answers[2]?.(rows(7));
  answers[1]?.(rows(2));
  await settle();
  expect(store.list.items).toEqual([{ id: 7 }]);

  store.confirm({ area_id: '11' }, 0, '中国香港');
  answers[3]?.({ code: 1 });
  await settle();
  expect([store.list.status, store.list.items]).toEqual(['error', []]);
});
