import { parseQueryString, toQueryString } from './queryString';

test.each([
  ['page', {}],
  ['page?', {}],
  ['a?x=1?y=2&z', { y: '2', z: '' }],
  ['?a=1?b', { a: '1?b' }],
  ['p?id=1&id=2&name=%E5%A4%A7%20&x=a=b', { id: '2', name: '大 ', x: 'a' }],
  ['p?k=%E0&%41=1', { k: '%E0', A: '1' }],
])('reads %s', (url, params) => {
  expect(parseQueryString(url)).toEqual(params);
});

const endless: Record<string, unknown> = {};
endless.self = endless;

test.each([
  [{ pageId: 1, wxPath: 'a', absent: undefined, nothing: null }, 'nothing='],
  [{ id: 0, 'a b': '大&', on: false }, 'id=0&a%20b=%E5%A4%A7%26&on=false'],
  [{ list: [1], record: { a: 1 } }, 'list=%5B1%5D&record=%7B%22a%22%3A1%7D'],
  [{ endless }, 'endless=%5Bobject%20Object%5D'],
  [['a'], ''],
  ['a=1', ''],
  [null, ''],
])('writes %p', (params, query) => {
  expect(toQueryString(params)).toBe(query);
});
