/*
 * Checks the older search paths by calling their handlers directly, without a server. The tests
 * compare one search with another instead of fixed totals, so they don't depend on exact counts in
 * the data.
 */
import type { Fields } from '../family.ts';
import { families } from './index.ts';

type Found = { total: number; data: { sort: string }[] };

/**
 * T is a claim about the answer's shape and isn't checked. An unknown path gives undefined, and
 * reading from it fails the test.
 */
const ask = <T = Found>(path: string, fields: Fields) =>
  families[path]?.({ fields, headers: new Headers() }) as T;

test('the rank band 0 is the best fifty, not "any"', () => {
  const ranks = (rank_params?: string) =>
    ask('v2/collegeapp/colleges', { rank_type: 'qs_rank', rank_params, page_size: 500 }).data.map(
      ({ sort }) => Number(sort.split(' ').at(-1)),
    );
  // A rank of 0 or less lies outside the band, hence the lower limit.
  expect(ranks('0')).toEqual(ranks().filter((rank) => rank > 0 && rank <= 50));
  expect(ranks('0').length).toBeLessThan(ranks().length);
});

test('classes narrow their group', () => {
  const count = (fields: Fields) => ask('v2/collegeapp/majors', fields).total;
  const classes = { major_cate_ids: '209,210' };
  // Adding the group to its own classes must change nothing; joining the two would raise the
  // count.
  expect(count({ major_first_cate: '1', ...classes })).toBe(count(classes));
  expect(count(classes)).toBeLessThan(count({ major_first_cate: '1' }));
});

test('the keyword wins over the id of a school that it does not name', () => {
  const cases = (fields: Fields) =>
    ask<{ case: Found }>('search/appindex', { keyword: '清华大学', ...fields }).case.total;
  expect(cases({ college_id: 1, coll_type: 2 })).toBeGreaterThan(0);
  // With coll_type 1 the id must have no effect, so the count equals that of the keyword alone.
  expect(cases({ college_id: 1, coll_type: 1 })).toBe(cases({}));
});
