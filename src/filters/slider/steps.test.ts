/*
 * Checks the arithmetic of the steps without a slider: reading a place, resting after a release
 * and placing the start values. The cases centre on fractions, where plain rounding down or up
 * would land one step off.
 */
import { type Knob, lastStep, placesFor, restPlace, stepAt, valueAt } from './steps';

const TUITION = { min: 0, max: 32, step: 1 };
const LAST = lastStep(TUITION);

test.each([542 / 2.625, 413 / 2.75, 414 / 2.75, 415 / 2.75])(
  'on a track of %d points a knob that stands on a step reads that step',
  (width) => {
    const unit = width / LAST;
    // The ends are left out: with the other knob at 0 the upper one can't rest on 0, nor the lower
    // one on 32 beside one at 32.
    for (let value = 1; value < LAST; value++) {
      const ends = { from: 0, to: LAST };
      // Goes the way of a drag, from a finger at 100 to points and back to steps, to pick up the
      // same rounding errors.
      const under = (100 + value * unit - 100) / unit;
      const read = (knob: Knob) =>
        valueAt(TUITION, stepAt(knob, restPlace(knob, under, ends, LAST)));
      expect([read('from'), read('to')]).toEqual([value, value]);
    }
  },
);

test.each<[string, Knob, place: number, other: number, rest: number]>([
  ['between steps', 'from', 3.9, 32, 3],
  ['between steps', 'to', 10.4, 0, 10.4],
  ['past the other', 'from', 20, 10, 9],
  ['past the other, between steps', 'from', 20, 10.4, 9],
  ['past the other, in the first step', 'from', 3, 0.5, 0],
  ['past the other', 'to', 4, 10, 11],
  ['off the start', 'from', -4, 32, 0],
  ['off the end', 'to', 40, 0, 32],
])('let go %s, the "%s" knob at %d rests beside %d at %d', (_, knob, place, other, rest) => {
  const places = knob === 'from' ? { from: 0, to: other } : { from: other, to: LAST };
  // For the lower knob at 20 beside 10.4: step 20 isn't below 11, so it takes 10.4 - 1 = 9.4,
  // rounded down to 9.
  expect(restPlace(knob, place, places, LAST)).toBe(rest);
});

test('start values', () => {
  const cases: [least: number | undefined, most: number | undefined, from: number, to: number][] = [
    [10, 15, 10, 15],
    [10, 10, 10, 20],
    [10, 33, 10, 20],
    [undefined, 15, 0, 20],
  ];
  for (const [least, most, from, to] of cases) {
    // The last three cases have no usable range, so the upper knob keeps the 20 passed in.
    expect(placesFor(TUITION, least, most, 20)).toEqual({ from, to });
  }
  // 0.3 / 0.1 comes out just under 3; rounded down as it is, it would read as 0.2.
  const tenths = { min: 0, max: 1, step: 0.1 };
  const { from, to } = placesFor(tenths, 0.3, 0.7);
  expect([valueAt(tenths, from), valueAt(tenths, to)]).toEqual([0.3, 0.7]);
});
