/*
 * Checks where the indicator stands under each label and how far the strip scrolls to centre one.
 */
import { centring, indicatorTargets } from './stripPlaces';

test('the indicator gets its places only when every label is measured', () => {
  // A label 40 wide leaves 16 beside the indicator's 24, hence 8; the next gives 40 + (68 - 24) /
  // 2 = 62.
  const first = { x: 0, width: 40 };
  expect(indicatorTargets([first, undefined])).toEqual([]);
  expect(indicatorTargets([first, { x: 40, width: 0 }])).toEqual([]);
  expect(indicatorTargets([first, { x: 40, width: 68 }])).toEqual([8, 62]);
});

// With a view of 300, the last tab would ask for 640 + 30 - 150 = 520 and is held at 700 - 300 =
// 400.
test.each([
  ['the first tab stays at the left end', 0, 700, 0],
  ['an inner tab comes to the middle', 300, 700, 180],
  ['the last tab stays at the right end', 640, 700, 400],
  ['a short strip does not move', 200, 280, 0],
])('%s', (_, x, content, offset) => {
  expect(centring({ x, width: 60 }, 300, content)).toBe(offset);
});
