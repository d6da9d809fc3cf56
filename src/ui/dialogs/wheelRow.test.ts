/*
 * Checks rounding and limits: dragged to 1.9 the wheel goes on to row 1, but 1.99 already counts
 * as 2.
 */
import { wheelRow } from './wheelRow';

test.each([
  ['nearest', 2.4, 2],
  ['nearest', 1.5, 2],
  ['nearest', -0.8, 0],
  ['nearest', 5.2, 4],
  ['drag', 2.1, 3],
  ['drag', 1.9, 1],
  ['drag', 1.99, 2],
  ['drag', 4.3, 4],
] as const)(
  'rounding %s, a wheel of 5 turned from row 2 to %f rests on %i',
  (rounding, turned, row) => {
    expect(wheelRow({ turned, from: 2, count: 5, rounding })).toBe(row);
  },
);
