/*
 * Pins two pure steps that come before a list is asked for: the exact fields listFields makes of a
 * kind, a filter and an asker, and the filters presetQueries makes of a link's ids. Both run on
 * plain tables, so no store or server is needed.
 */
import type { ListFilterQuery } from '#/filters/types';
import type { ListKind } from './listKinds';
import { type Asker, listFields } from './listRequest';
import { presetQueries } from './presets';

const TAB = { keyword: '', isFindTab: true, user_id: 5 };
const WORD = { search_word: '南大' };

// The last column leaves out page, which the check adds. The "0" of rank_params stays for univ but
// is dropped for major and case, and bgY: 0 must survive the dropping of empty fields.
test.each<[ListKind, ListFilterQuery, Partial<Asker>, object]>([
  [
    'univ',
    { area_id: '12', area_name: '美国' },
    {},
    { ...WORD, area_id: '12', rank_type: 'news_rank' },
  ],
  [
    'univ',
    { area_id: '12,7', rank_params: '0', left_id: '1', list_sort: 2 },
    TAB,
    { area_id: '12,7', rank_params: '0', list_sort: 2, user_id: 5 },
  ],
  [
    'major',
    {
      rank_params: '0',
      edu_fee_min: '0',
      edu_fee_max: '50',
      moreName: '更多',
      cate_name: '金融',
      list_sort: 2,
    },
    { coll_type: 3 },
    { ...WORD, edu_fee_min: 0, edu_fee_max: 500_000, cate_name: '金融' },
  ],
  ['major', { edu_fee_min: '', edu_fee_max: '', search_word: '旧词', show: true }, {}, WORD],
  [
    'case',
    { rank_params: '0', bgY: 0, list_sort: 2 },
    { coll_type: 3 },
    { search_word: '南大-bk', bgY: 0, coll_type: 3, page_size: 20 },
  ],
  [
    'info',
    { info_id: -1 },
    { keyword: '' },
    { cate_id: '', order_type: 'create_at', page_size: 20 },
  ],
  [
    'info',
    { info_id: 12, info_sort_id: 2 },
    {},
    { ...WORD, cate_id: 12, order_type: 'reading', page_size: 20 },
  ],
])('%s under %j for %j', (kind, query, asker, sent) => {
  const guest = { keyword: '南大', coll_type: 1, isFindTab: false };
  // Strict equality also fails on a key that is present but undefined, so a field meant to be left
  // out must be really absent.
  expect(listFields(kind, query, 2, { ...guest, ...asker })).toStrictEqual({ page: 2, ...sent });
});

const group = (name: string, ...ids: number[]) => ({
  id: 0,
  name,
  children: ids.map((id) => ({ id, name: `方向${id}` })),
});
/**
 * The order matters: 12 stands before 3, so a link's "3,12" comes out as "12,3". No table holds
 * 99, which stands for an unknown id.
 */
const TABLES = {
  options: [
    { key: 12, name: '美国' },
    { key: 3, name: '英国' },
  ],
  majorList: [group('商科', 1, 2, 3), group('工科', 4)],
};

test.each([
  [{ area_id: '12,99' }, { area_id: '12', area_rank_name: '美国' }],
  [{ area_id: '3,12' }, { area_id: '12,3', area_rank_name: '地区/排名(2)' }],
  [{ area_id: '99', major_cate_ids: '99' }, {}],
  [{ major_cate_ids: 4 }, { major_cate_ids: '4', cate_name: '方向4' }],
  [{ major_cate_ids: '1,2,99' }, { major_cate_ids: '1,2,99', cate_name: '商科(3)' }],
  [{ major_cate_ids: '1,2,4' }, { major_cate_ids: '1,2,4', cate_name: '类别(3)' }],
])('the presets %j', (presets, query) => {
  const queries = presetQueries(presets, TABLES);
  expect(queries.major).toEqual(query);
  // Classes narrow majors only, so they must not leak into the case filter.
  expect(queries.case).not.toHaveProperty('major_cate_ids');
});
