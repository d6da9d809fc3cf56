/*
 * Checks which path and fields each count source posts, and which number it reads from the answer.
 * The network's `post` is replaced by a mock, so the real query merging, field filtering, yuan
 * conversion and answer reading run up to that call. The last test goes the other way and proves
 * that loaded programmes are counted with no request at all.
 */
import { post } from '#/api/client/post';
import type { ListFilterQuery } from '../types';
import { listCount } from './listCount';
import { reportCount } from './reportCount';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const answer = (code: number, data: unknown) =>
  jest.mocked(post).mockResolvedValue({ code, message: '', data });

const query = { area_id: '7', rank_type: 'qs_rank', edu_fee_min: 10, edu_fee_max: 30, level: 0 };
const changes = { rank_type: '', rank_params: '0' };
/**
 * The empty `rank_type` of the changes overrides "qs_rank" and is then dropped, while the text "0"
 * and the number 0 both count as values and are sent.
 */
const fields = { area_id: '7', rank_params: '0', level: 0 };
const bounds = { edu_fee_min: 10, edu_fee_max: 30 };
/**
 * Only some endpoints take yuan: 10 becomes 10 × 10,000 = 100,000. The others get the panel's own
 * figures, as in `bounds`.
 */
const yuan = { edu_fee_min: 100_000, edu_fee_max: 300_000 };

test.each([
  ['学校', listCount('学校'), 'mini/v2/university/indexCount', bounds, { num: 12 }, 12],
  ['专业', listCount('专业'), 'v3/collegeapp/filtercount', yuan, 12, 12],
  ['案例', listCount('案例'), 'mini/v2/case/indexCount', bounds, 0, 0],
  [
    'a collection',
    listCount('案例', '案例合集案例'),
    'mini/v2/case/tagNews',
    bounds,
    { news: { total: 12 } },
    12,
  ],
  ['an empty collection', listCount('案例', '案例合集案例'), 'mini/v2/case/tagNews', bounds, {}, 0],
  ['学校 of a report', reportCount('学校'), 'bachelorEval/collegeFilterCount', yuan, 12, 12],
  ['专业 of a report', reportCount('专业'), 'bachelorEval/majorFilterCount', yuan, 12, 12],
])('%s: path, fields and number', async (_, source, path, fees, data, count) => {
  answer(0, data);
  expect(await source(query, changes)).toBe(count);
  expect(post).toHaveBeenLastCalledWith(path, { ...fields, ...fees });

  // The same data under a failing code must give no number, so that the one on the button stays.
  answer(400, data);
  expect(await source(query, changes)).toBeUndefined();
});

test('open bounds of tuition', async () => {
  answer(0, null);
  const open = { edu_fee_min: '', edu_fee_max: '' };
  // A least fee of 0 is sent as 0, but a highest fee of 0 means open and becomes "". The schools
  // of a report leave an open bound out altogether.
  const cases: [typeof reportCount, string, ListFilterQuery, object][] = [
    [listCount, '专业', {}, open],
    [listCount, '专业', { edu_fee_min: 0, edu_fee_max: 0 }, { edu_fee_min: 0, edu_fee_max: '' }],
    [reportCount, '专业', {}, open],
    [reportCount, '学校', { edu_fee_min: 20, edu_fee_max: '' }, { edu_fee_min: 200_000 }],
  ];
  for (const [count, typeName, bound, sent] of cases) {
    expect(await count(typeName)(bound, {})).toBeUndefined();
    expect(post).toHaveBeenLastCalledWith(expect.anything(), sent);
  }
});

test('programmes that the screen has loaded are counted without the server', () => {
  const list = [
    { major_ids: '3,4', major_detail_ids: '41', major_cname: '金融学', major_ename: 'MSc Finance' },
    { major_ids: '3', major_detail_ids: '42', major_cname: '会计', major_ename: null },
    { major_ids: '', major_detail_ids: '41', major_cname: '数据科学', major_ename: 'Data Science' },
  ];
  const count = (changes: ListFilterQuery) =>
    listCount('专业', '专业列表')({ list, keyword: '' }, changes);
  // Forgets the calls of the tests above, which would otherwise fail the last expectation.
  jest.mocked(post).mockClear();
  expect([
    count({}),
    count({ major_first_cate: '3', major_cate_ids: '41' }),
    count({ major_first_cate: '', major_cate_ids: '41' }),
    count({ keyword: 'FINANCE' }),
    count({ keyword: '会计' }),
  ]).toEqual([3, 2, 2, 1, 1]);
  expect(post).not.toHaveBeenCalled();
});
