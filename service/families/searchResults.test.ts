/*
 * Checks the search calls together through the handler table: suggested words must lead to
 * results, and nicknames must lead to the right school. The tests run on the service's real data,
 * so changes to that data can break them.
 */
import type { Fields } from '../family.ts';
import { families } from './index.ts';

/**
 * Calls a handler directly and without a user, as a visitor. The type is only a cast, and an
 * unknown path yields undefined.
 */
const ask = <T>(path: string, fields: Fields = {}) =>
  families[path]?.({ fields, headers: new Headers() }) as T;

type Word = {
  keyword?: string;
  name?: string;
  cname?: string;
  type?: number;
  harf?: string;
  href?: string;
};

/**
 * Universities, programmes, cases, articles: the arrays of numbers and booleans below follow this
 * order.
 */
const LISTS = ['search/univInfo', 'v3/collegeapp/majors', 'mini/v2/case/index', 'search/articles'];

const totals = (search_word: string) =>
  LISTS.map((path) => ask<{ total: number }>(path, { search_word }).total);

test('every word that the service offers finds something', () => {
  const offered = [
    ...Object.values(ask<Record<string, Word[]>>('v1/searchkey/listforcustom')),
    ...Object.values(ask<Record<string, Word[]>>('search/rankList')),
    ask<Word[]>('search/guess', { search_word: '签证' }),
    ...[...'南金学'].map((search_word) => ask<Word[]>('search/suggestWords', { search_word })),
  ].flat();
  // Entries with a link are left out, while an empty href still counts as a search word. Home
  // universities, type 3, get the suffix '-bk', which makes the search look at cases.
  const words = offered
    .filter(({ harf, href }) => !harf && !href)
    .map(
      ({ keyword, name, cname, type }) => `${keyword ?? name ?? cname}${type === 3 ? '-bk' : ''}`,
    );
  expect(words.filter((word) => !totals(word).some(Boolean))).toEqual([]);
});

test('some words show each form of the results', () => {
  // Each total must exceed its number here: the filter collects the totals that do not, and
  // expects none.
  const shown = [3, 20, 10, 10];
  expect(totals('大学').filter((total, kind) => total <= Number(shown[kind]))).toEqual([]);
  expect(totals('签证').map(Boolean)).toEqual([false, false, false, true]);
  expect(totals('南京大学-bk').map(Boolean)).toEqual([false, false, true, false]);
  expect(ask('search/univInfo', { search_word: '曼彻斯特大学' })).toMatchObject({ type: 1 });
});

test.each([
  ['曼大', '曼彻斯特大学'],
  ['哥大', '哥伦比亚大学'],
  ['港科大', '香港科技大学'],
  ['ic', '帝国理工学院'],
  ['NTU', '南洋理工大学'],
  ['University of British Columbia', '英属哥伦比亚大学'],
])('%s finds %s alone, and its programmes', (search_word, name) => {
  expect(ask('search/univInfo', { search_word })).toMatchObject({
    type: 1,
    info: { univ_info: { univ_name: name } },
  });
  expect(ask<Word[]>('search/suggestWords', { search_word })).toMatchObject([{ cname: name }]);
  const { data } = ask<{ data: { univ_name: string }[] }>('v3/collegeapp/majors', { search_word });
  expect(new Set(data.map(({ univ_name }) => univ_name))).toEqual(new Set([name]));
});
