/** Sizes are taken once at load, so every phone needs a fresh module. */
function on(width: number, height: number): typeof import('./layout') {
  let layout: typeof import('./layout') | undefined;
  // Gives `layout` a module registry of its own. The window and the insets must be replaced before
  // it is required, since it reads both while loading.
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height });
    jest.doMock('react-native-safe-area-context', () => ({ initialWindowMetrics: null }));
    layout = require('./layout');
  });
  if (!layout) throw new Error('layout did not load');
  return layout;
}

test('sizes follow the short side, also of a phone that lies on its side at the start', () => {
  // The width becomes 390, so sizes grow by 390 / 375 = 1.04: 13 turns into 13.52 and the nested 2
  // into 2.08, while `flex` keeps its number.
  const { WIDTH, HEIGHT, adaptW, createAdaptiveStyleSheet } = on(844, 390);
  expect([WIDTH, HEIGHT]).toEqual([390, 844]);
  const { text } = createAdaptiveStyleSheet({
    text: { fontSize: 13, color: '#303030', flex: 1, shadowOffset: { width: 0, height: 2 } },
  });
  expect(text).toEqual({
    fontSize: adaptW(13),
    color: '#303030',
    flex: 1,
    shadowOffset: { width: 0, height: 2.08 },
  });
  expect(adaptW(13)).toBeCloseTo(13.52);
});

test.each([
  [375, 812, 44],
  [375, 667, 20],
])('without insets an iPhone of %i by %i has its own bar height', (width, height, bar) => {
  const { IS_IOS, HEIGHT_STATUSBAR, MOBILE_TYPE_IPHONEX, adaptFontSize } = on(width, height);
  // Written to hold on either platform: on Android the flag is false at any height, and the bar
  // isn't compared.
  expect(MOBILE_TYPE_IPHONEX).toBe(IS_IOS && height === 812);
  if (IS_IOS) expect(HEIGHT_STATUSBAR).toBe(bar);
  expect(adaptFontSize(12)).toBe(IS_IOS ? 14 : 12);
});
