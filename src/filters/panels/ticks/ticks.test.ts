/*
 * Checks the pure functions on id strings with three options.
 */
import { appliedLabel, inListOrder, knownLabel, tapChip } from './ticks';

const [A, B, C] = [
  { id: 1, name: '北京' },
  { id: 11, name: '上海' },
  { id: 21, name: '浙江' },
] as const;
const OPTIONS = [A, B, C];

test('ids count as wholes, and all chips are none', () => {
  expect(inListOrder(OPTIONS, '11')).toBe('11');
  expect(tapChip(OPTIONS, '21', A)).toBe('1,21');
  expect(tapChip(OPTIONS, '1,21', C)).toBe('1');
  // 11 would complete 1, 11 and 21, and a full set collapses to "".
  expect(tapChip(OPTIONS, '1,21', B)).toBe('');
});

// The last row parts the two labels: 9 is no option, so one counts two ids and the other only 21.
test.each([
  [undefined, '', ''],
  ['', '不限', '不限'],
  ['11', '上海', '上海'],
  ['9', '', ''],
  ['21,1', '省份(2)', '省份(2)'],
  ['21,9', '省份(2)', '浙江'],
])('the label for %p', (ids, applied, known) => {
  expect(appliedLabel('省份', OPTIONS, ids)).toBe(applied);
  expect(knownLabel('省份', OPTIONS, ids)).toBe(known);
});
