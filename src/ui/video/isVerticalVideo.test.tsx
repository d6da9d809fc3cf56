/*
 * Checks that the sides alone decide on Android and for landscape, while elsewhere a portrait
 * orientation swaps what they mean.
 */
import { IS_ANDROID } from '#/core/device/platform';
import { isVerticalVideo } from './isVerticalVideo';

test.each([
  [1080, 1920, 'landscape', true],
  [1920, 1080, 'landscape', false],
  [1080, 1920, 'portrait', IS_ANDROID],
  [1920, 1080, 'portrait', !IS_ANDROID],
] as const)('%i by %i, held %s', (width, height, orientation, isVertical) => {
  expect(isVerticalVideo({ width, height, orientation })).toBe(isVertical);
});
