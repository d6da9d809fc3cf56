/*
 * Pins the shrinking between 0 and 200, also when pulled below the top.
 */
import { shrunkHeight } from './videoHeight';

test.each([
  [-40, 450],
  [120, 330],
  [200, 250],
  [500, 250],
])('scrolled by %i, an upright video is %i high', (scrollY, height) => {
  expect(shrunkHeight(450, scrollY)).toBe(height);
});
