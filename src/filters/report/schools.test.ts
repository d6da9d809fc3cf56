/*
 * Checks how chosen school ids are grouped, named and ordered.
 */
import { areaGroups, inListOrder, normalizeIds, schoolsName, selectArea } from './schools';

/**
 * Area ids are text for some schools and numbers for others, and "7" must still find area 7.
 */
const LIST = ['剑桥', '牛津', 'UCL', '港大'].map((univ_name, index) => ({
  univ_col_id: index + 1,
  univ_name,
  area_id: univ_name === '港大' ? 11 : '7',
}));
const [britain, macau] = areaGroups(
  [
    { id: 7, name: '英国' },
    { id: 13, name: '中国澳门' },
  ],
  LIST,
);

test('不限 of an area adds the missing schools, then takes all of them out', () => {
  if (!britain || !macau) throw new Error('no areas');
  const all = selectArea('3,4,1', britain);
  // The area holds 1, 2 and 3, so only 2 is added; the second call leaves 4, a school from
  // elsewhere.
  expect(all).toBe('3,4,1,2');
  expect(selectArea(all, britain)).toBe('4');
  expect(selectArea('4', macau)).toBe('4');
});

test('names and orders of chosen schools', () => {
  const several = (count: number) => `学校(${count})`;
  expect(['', '2', '9', '2,1'].map((ids) => schoolsName(ids, LIST, several))).toEqual([
    '',
    '牛津',
    '',
    '学校(2)',
  ]);
  expect(inListOrder('4,1', LIST)).toBe('1,4');
  expect(normalizeIds(' 4,,1 ')).toBe(normalizeIds('1,4'));
});
