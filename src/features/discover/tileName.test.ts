/*
 * Place 2 is spoken as 3, and a web address ending in a known name still gets the fallback.
 */
import { tileName } from './tileName';

test.each([
  ['pathar://adviserlist', '顾问老师'],
  ['featurepage?topic_id=1', '留学专题'],
  ['https://example.com/rank', '推荐入口3'],
  [null, '推荐入口3'],
])('the tile that leads to %s is called %s', (url, name) => {
  expect(tileName(url, 2)).toBe(name);
});
