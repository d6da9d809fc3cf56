/*
 * Checks boxes for a picture with a ratio of 2.5, so a width of 375 gives a height of 150.
 */
import { fitPicture } from './fitPicture';

test.each([
  [{ width: 375 }, { width: 375, height: 150 }],
  [{ height: 30 }, { width: 75, height: 30 }],
  [
    { width: 100, height: 100 },
    { width: 100, height: 100 },
  ],
  [{ width: 0 }, { width: 750, height: 300 }],
])('a picture of 750 by 300 in %j', (wanted, box) => {
  expect(fitPicture({ width: 750, height: 300 }, wanted)).toEqual(box);
});
