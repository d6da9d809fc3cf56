/*
 * Checks the rules for choosing a batch and its left step, the reading of numbers sent as text,
 * the geometry of the line and the place of a note, on batches made of no more than a status and
 * percents.
 */
import { asTexts } from '#test/asTexts';
import { firstChoice, lastIntakeWith, leftStepOf, readIntakes, stepGeometry } from './timeline';

const batch = (status: number, ...percents: number[]) => ({
  status,
  children: percents.map((percent) => ({ percent })),
});

// In the second row the step at 40 has index 3, so 2 stands at the left. In the fourth no step is
// under way, and the index must not fall below 0.
test.each([
  [[batch(3, 100, 100, 100), batch(3, 100)], 0, 0],
  [[batch(3, 100), batch(2, 100, 100, 100, 40, 0)], 1, 2],
  [[batch(2, 40, 0)], 0, 0],
  [[batch(2, 100, 100, 0)], 0, 0],
  [[batch(3, 100), batch(1, 100, 100, 40)], 1, 0],
  [[], 0, 0],
])('%j opens on batch %i at step %i', (batches, chosen, step) => {
  expect(firstChoice(batches)).toEqual({ batch: chosen, step });
});

test('an intake reads the same with its numbers as text', () => {
  const intakes = [{ year: '2027', children: [batch(3, 100), { ...batch(2, 100, 40), head: 1 }] }];
  expect(readIntakes(asTexts(intakes))).toEqual(intakes);
});

test('an ended batch is shown at its end, if it has more than two steps', () => {
  expect([batch(3, 100, 100, 100, 100, 100), batch(3, 100, 100)].map(leftStepOf)).toEqual([3, 0]);
});

// Rows at 100 percent name no rocket, as none is drawn there; `toMatchObject` lets them leave it
// out.
test.each([
  [0, 3, 80, { left: 0, width: 40, rocket: 32 }],
  [0, 3, 100, { left: 0, width: 50 }],
  [0, 1, 100, { left: 0, width: 150 }],
  [1, 3, 60, { left: -48.5, width: 60, rocket: 2 }],
  [2, 3, 100, { left: -48.5, width: 150 }],
  [1, 2, 50, { left: -148.5, width: 100, rocket: -58 }],
  [1, 2, 100, { left: -148.5, width: 250 }],
])('step %i of %i at %i%%', (i, n, p, expected) => {
  expect(stepGeometry(i, n, p)).toMatchObject(expected);
});

test('a note goes under the last intake with such a batch', () => {
  const intakes = [{ children: [{ head: 2 }] }, {}, { children: [{ head: 0 }, { head: 2 }] }, {}];
  expect([lastIntakeWith(2, intakes), lastIntakeWith(1, intakes)]).toEqual([2, -1]);
});
