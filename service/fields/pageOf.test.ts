import type { Fields } from '../family.ts';
import { pageOf } from './pageOf.ts';

const ROWS = Array.from({ length: 45 }, (_, index) => index + 1);

test.each([
  ['nothing', {}, [1, 20], 3],
  ['the last page', { page: '3' }, [41, 45], 3],
  ['a page after the last', { page: '4' }, [], 3],
  ['15 of them', { page: '2', page_size: '15' }, [16, 30], 3],
  ['another name for the size', { per_page: '100' }, [1, 45], 1],
  ['the total alone', { page: '1', per_page: '0' }, [], 1],
])('asked for %s', (_, fields: Fields, [first, last], last_page) => {
  const { data, ...rest } = pageOf(ROWS, fields);
  expect([data[0], data.at(-1)]).toEqual([first, last]);
  expect(rest).toEqual({ total: 45, current_page: Number(fields.page ?? 1), last_page });
});
