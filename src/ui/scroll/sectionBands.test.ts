/*
 * Checks which section a line belongs to, with plain bands and with those fitted to a short page
 * end.
 */
import { HEIGHT } from '#/core/device/layout';
import { fitToEnd, sectionAt, sectionBands } from './sectionBands';

const places = new Map([
  ['简介', { top: 0 }],
  ['专业', { top: 500 }],
  ['资讯', { top: 1500 }],
  ['案例', { top: 1900 }],
]);
/**
 * 理由 has no place, so 专业 reaches down to 1500.
 */
const IDS = ['简介', '专业', '理由', '资讯', '案例'];

test.each([
  [1, '简介'],
  [500, undefined],
  [501, '专业'],
  [1499, '专业'],
  [9000, '案例'],
])('the line %i lies in %s; a section that was never laid out has no part', (line, section) => {
  expect(sectionAt(sectionBands(IDS, places), line)).toBe(section);
});

test.each([
  [1429, '专业'],
  [1431, '资讯'],
  [1469, '资讯'],
  [1471, '案例'],
  [1540, '案例'],
])('on a page that ends at about the line 1510, %i lies in %s', (line, section) => {
  // With the end at 1510, 资讯 gets 1430 to 1470 and 案例 starts there.
  const bands = fitToEnd(sectionBands(IDS, places), 1510 + HEIGHT - 44 - 84);
  expect(sectionAt(bands, line)).toBe(section);
});
