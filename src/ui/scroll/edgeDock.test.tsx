/*
 * Checks where a floating button rests after a drag, and that tucking it away can be undone.
 */
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { restPlace, tuckedX } from './edgeDock';

const LEFT = 20;
const RIGHT = WIDTH - 70;

// The comparison is strict, so `WIDTH / 2 - 40` itself already goes to the right.
test.each([
  [-30, LEFT],
  [WIDTH / 2 - 41, LEFT],
  [WIDTH / 2 - 40, RIGHT],
  [WIDTH - 10, RIGHT],
])('let go at the left %i, a button rests at %i', (x, rest) => {
  expect(restPlace({ x, y: 400 }, 'top')).toEqual({ x: rest, y: 400 });
});

test.each([
  [50, 'top', 100],
  [HEIGHT - 20, 'top', HEIGHT - 70],
  [HEIGHT - 100, 'top', HEIGHT - 100],
  [HEIGHT - 100, 'bottom', HEIGHT - 170],
] as const)('let go %i from the %s, it rests at %i', (y, from, rest) => {
  expect(restPlace({ x: LEFT, y }, from).y).toBe(rest);
});

// A tucked button's place still tells its side: -25 lies in the left half.
test.each([LEFT, RIGHT])('it tucks itself away behind its own edge and comes back to %i', (x) => {
  const tucked = tuckedX(x, true);
  expect(tucked).toBe(x === LEFT ? -25 : WIDTH - 25);
  expect(tuckedX(tucked, false)).toBe(x);
});
