/*
 * Checks that lengths are rounded down, turn into minutes only from 61 seconds, and may be null.
 */
import { durationLabel } from './timeTexts';

test.each([
  [45.8, '45"'],
  [59.9, '59"'],
  [60.4, '60"'],
  [61, `1'01"`],
  [120, `2'00"`],
  [null, '0"'],
])('%s seconds are labelled %s', (seconds, label) => {
  expect(durationLabel(seconds)).toBe(label);
});
