/*
 * Checks how a tap changes the selection: its order, ids that are numbers or texts, and the limit
 * of five.
 */
import { toggled } from './selection';

const of = (...ids: (number | string)[]) => ids.map((id) => ({ id }));

test.each([
  ['adds at the end', of(3, 1), 2, of(3, 1, 2)],
  ['takes away what the other list wrote as a text', of(3, '1', 2), 1, of(3, 2)],
  ['refuses a sixth', of(1, 2, 3, 4, 5), 6, null],
  ['takes one of five away', of(1, 2, 3, 4, 5), 5, of(1, 2, 3, 4)],
])('a tap %s', (_, selection, id, expected) => {
  expect(toggled(selection, { id })).toEqual(expected);
});
