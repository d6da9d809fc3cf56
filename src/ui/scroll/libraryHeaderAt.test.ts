/*
 * Checks the header's moving parts at chosen scroll offsets and its fixed layout, for three sets
 * of sizes.
 */
import { type LibraryHeaderSizes, libraryHeaderAt, libraryLayout } from './libraryHeaderAt';

/** A phone as wide as the designs, with a system bar of 20 points. */
jest.mock('#/core/device/layout', () => ({
  // Leaves sizes unscaled, so the expected numbers can be worked out from the constants.
  adaptW: (size: number) => size,
  HEIGHT_HEADER: 64,
  HEIGHT_NAVBAR: 44,
  HEIGHT_STATUSBAR: 20,
  PD_20: 20,
}));

/**
 * `filterHeight` matters to the layout alone; `end` also changes the movement.
 */
const competitions = { filterHeight: 44, filterGap: 12, end: 72 };
const reports = { filterHeight: 40, filterGap: 12, end: 72 };
const consultants = { filterHeight: 40, filterGap: 12, end: 58 };

/**
 * Opacities become percentages, so that rounding doesn't flatten them to 0 or 1.
 */
const numbers = (y: number, sizes: LibraryHeaderSizes) => {
  const { titleOpacity, groundOpacity, search, filterTop } = libraryHeaderAt(y, sizes);
  const { top, height, left, right } = search;
  return [titleOpacity * 100, groundOpacity * 100, top, height, left, right, filterTop].map(
    Math.round,
  );
};

// The offset 24 is two thirds of the way to 36: the search box goes from 74 towards 64 and stands
// at 67.3, the filter bar from 122 towards 108 at 112.7. Offsets outside the range are clamped, so
// -50 equals 0.
test.each([
  [-50, [100, 0, 74, 36, 20, 20, 122], [100, 0, 74, 36, 20, 20, 122]],
  [0, [100, 0, 74, 36, 20, 20, 122], [100, 0, 74, 36, 20, 20, 122]],
  [24, [0, 33, 67, 35, 29, 76, 113], [0, 41, 67, 34, 29, 76, 113]],
  [36, [0, 50, 64, 34, 34, 104, 108], [0, 62, 64, 34, 34, 104, 108]],
  [58, [0, 81, 41, 33, 40, 98, 81], [0, 100, 26, 32, 44, 94, 64]],
  [72, [0, 100, 26, 32, 44, 94, 64], [0, 100, 26, 32, 44, 94, 64]],
])('scrolled by %i: title, ground, search box, filter bar', (y, most, ofConsultants) => {
  expect(numbers(y, competitions)).toEqual(most);
  expect(numbers(y, reports)).toEqual(most);
  expect(numbers(y, consultants)).toEqual(ofConsultants);
});

// `listTop` is 122 plus the filter's height: 166 for 44.
test.each([
  [competitions, { expandedHeight: 122, listTop: 166, dropDownTop: 108, smallFrom: 72 }],
  [reports, { expandedHeight: 122, listTop: 162, dropDownTop: 104, smallFrom: 72 }],
  [consultants, { expandedHeight: 122, listTop: 162, dropDownTop: 104, smallFrom: 58 }],
])('the layout of %j', (sizes, layout) => {
  expect(libraryLayout(sizes)).toEqual(layout);
});
