import { getFilterAreaId } from './getFilterAreaId';

test.each([
  ['1,0,3', '15,1205', '1,3,1332,1205'],
  ['7,7,1332', '80,14', '7,1332'],
  ['0', '99', ''],
  [undefined, undefined, ''],
])('regions %s with other countries %s', (intention_area, other_forward_country, ids) => {
  expect(getFilterAreaId({ intention_area, other_forward_country })).toBe(ids);
});
