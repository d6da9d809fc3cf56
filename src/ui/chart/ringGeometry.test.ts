/*
 * Checks how shares become angles and outlines, and how a point finds its slice.
 */
import { ringSweeps, sliceAt, slicePath } from './ringGeometry';

const SHAPE = { inner: 45, outer: 65, corner: 6, gap: 1 };
const pathsOf = (values: (number | string | null)[]) =>
  ringSweeps(values).map((sweep) => slicePath(sweep, SHAPE));

test('shares may be texts; what is none draws nothing', () => {
  expect(ringSweeps(['10', 'x', 30]).map(({ end }) => end)).toEqual([90, 90, 360]);
  expect(pathsOf([])).toEqual([]);
  expect(pathsOf(['0', null, -1])).toEqual(['', '', '']);
  expect(pathsOf([0.001, 100]).join()).not.toContain('NaN');
});

test('a single slice goes by the bottom of both circles', () => {
  expect(pathsOf([5])[0]).toMatch(/A65 65 0 0 1 0.00 65.00.*A45 45 0 0 0 0.00 45.00/);
});

test.each([
  [40, -40, 0],
  [-60, 0, 1],
  [0, 85, 1],
  [60, -60, -1],
  [5, 5, -1],
])('the point %d, %d lies on slice %d', (x, y, index) => {
  // Slice 0 covers 0 to 90 degrees out to 65, slice 1 the rest out to 90. The point 60, -60 lies
  // at 45 degrees but about 85 away, beyond slice 0, while 0, 85 still hits slice 1.
  const slices = ringSweeps([1, 3]).map((sweep, place) => ({ ...sweep, outer: place ? 90 : 65 }));
  expect(sliceAt(slices, 45, { x, y })).toBe(index);
});
