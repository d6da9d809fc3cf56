/*
 * Checks the guide's places by their numbers on two phones, one 375 points wide, where the scale
 * is 1, and one 320 wide, where it is about 0.853. The tab bar's height is split off each phone,
 * as the function takes it as an argument of its own.
 */
import { getTypedGuideConfig } from './getTypedGuideConfig';

const IPHONE = { width: 375, height: 812, statusBar: 44, tabBar: 79 };
const SMALL_ANDROID = { width: 320, height: 640, statusBar: 24, tabBar: 55 };

/** Left and top of the clear spot, the tip and the button. */
test.each([
  ['plan', IPHONE, [7, 231.2], [24, 288.2], [64, 396.2]],
  ['major', IPHONE, [129.5, 154], [159.5, 226.3], [210.5, 320.3]],
  ['case', IPHONE, [153, 740], [164.8, 577.5], [215.8, 671]],
  ['plan', SMALL_ANDROID, [6, 200.6], [20.5, 249.3], [54.6, 341.4]],
  ['major', SMALL_ANDROID, [110.5, 136.6], [136.1, 198.3], [179.6, 278.5]],
  ['case', SMALL_ANDROID, [130.6, 591], [140.6, 452.3], [184.1, 532.1]],
  ['unknown', IPHONE, [7, 231.2], [24, 288.2], [64, 396.2]],
])('%s on %j', (type, { tabBar, ...phone }, spot, tip, button) => {
  const { target, guideImageStyle, buttonStyle } = getTypedGuideConfig(type, tabBar, phone);
  const places = [{ left: target.x, top: target.y }, guideImageStyle, buttonStyle];
  // One decimal is enough: on the small phone the spot of 'case' is at 640 - 49.03 = 590.97, which
  // the table gives as 591.
  const round = (value: number) => Math.round(value * 10) / 10;
  expect(places.map(({ left, top }) => [round(left), round(top)])).toEqual([spot, tip, button]);
});
