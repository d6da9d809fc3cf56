/*
 * Checks the scroll arithmetic at its edges, in plain numbers.
 */
import { isNearEnd } from './isNearEnd';
import { barShift } from './tabPlaces';

test.each([
  [900, 2_000, true],
  [899, 2_000, false],
  [0, 599, false],
])('%i points down a page of %i the articles go on: %s', (y, content, isNear) => {
  expect(isNearEnd({ y, view: 600, content })).toBe(isNear);
});

// A block at 327 sticks from 300 on; one at 20 sticks from 0, not from -7.
test.each([
  [300, 327, 0],
  [310, 327, 10],
  [1, 20, 1],
])('%i points down, the bar of a block at %i has moved by %i', (scrollY, top, shift) => {
  expect(barShift(scrollY, top)).toBe(shift);
});
