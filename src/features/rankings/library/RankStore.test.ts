/*
 * Tests how the choice of year and brand behaves in the store together with the pure helpers of
 * rankFilters. The tree below stands for the server's options, and fake timers let the delayed
 * opening of the panel be run on demand.
 */
import type { Dimension, RankFilterOption, RankFilterTree } from '../records';
import { RankStore } from './RankStore';
import { ANY, buildRanksV2ListParams, getFilterOptions, patchOf } from './rankFilters';

const [Y24, Y23] = [2024, 2023].map((value) => ({ label: String(value), value })) as [
  RankFilterOption,
  RankFilterOption,
];
const QS = { label: 'QS', value: 5 };
const TIMES = { label: 'Times', value: 6 };
/**
 * Both branches describe the same pairs from either side: 2024 has QS alone, 2023 has both brands.
 * TIMES therefore leaves 2023 as its one year.
 */
const TREE: RankFilterTree = {
  year: {
    children: [
      { ...Y24, children: [QS] },
      { ...Y23, children: [QS, TIMES] },
    ],
  },
  brand: {
    children: [
      { ...QS, children: [Y24, Y23] },
      { ...TIMES, children: [Y23] },
    ],
  },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const year = (option: RankFilterOption): [Dimension, RankFilterOption] => ['year', option];
const brand = (option: RankFilterOption): [Dimension, RankFilterOption] => ['brand', option];

// The dimension chosen first keeps its full list and narrows the other, whose list then has no 不限.
// Changing or clearing the first drops the second: 2024, QS, then 2023 leaves '2023/', and QS,
// 2024, then QS again leaves '/'.
test.each([
  [[year(Y24)], '2024/', '不限 2024 2023', 'QS'],
  [[year(Y24), brand(QS)], '2024/QS', '不限 2024 2023', 'QS'],
  [[year(Y24), brand(QS), year(Y23)], '2023/', '不限 2024 2023', 'QS Times'],
  [[year(Y24), brand(QS), year(ANY)], '/', '不限 2024 2023', '不限 QS Times'],
  [[year(Y24), brand(QS), brand(QS)], '2024/', '不限 2024 2023', 'QS'],
  [[brand(TIMES)], '/Times', '2023', '不限 QS Times'],
  [[brand(QS), year(Y24), brand(QS)], '/', '不限 2024 2023', '不限 QS Times'],
  [[year({ label: '1999', value: 1999 })], '1999/', '不限 2024 2023', ''],
])('taps %# leave %s', (taps, names, years, brands) => {
  const store = new RankStore();
  for (const [currentTab, option] of taps) {
    // The tab has to be set first, since patchOf learns from the values which dimension the option
    // belongs to.
    store.updateInfo({ currentTab }, 1208);
    store.updateInfo(patchOf(store.values, option), 1208);
  }
  // Overriding currentTab in a copy lists both dimensions from one state without touching the
  // store.
  const listed = (currentTab: Dimension) =>
    getFilterOptions(TREE, { ...store.values, currentTab })
      .map(({ label }) => label)
      .join(' ');
  expect(`${store.values.yearName}/${store.values.brandName}`).toBe(names);
  expect([listed('year'), listed('brand')]).toEqual([years, brands]);
  // Choices made under 1208 must not leak into the state of 1209.
  expect(store.data1209.startSelectType).toBeUndefined();
});

test('a title opens, switches and closes the panel, and another category cancels its tap', () => {
  const store = new RankStore();
  const tap = (dimension: Dimension) => {
    store.tapTitle(dimension, 0);
    jest.runAllTimers();
    return store.show && store.values.currentTab;
  };
  // The second tap on brand closes the panel, so tap returns false instead of a dimension.
  expect([tap('year'), tap('brand'), tap('brand')]).toEqual(['year', 'brand', false]);

  store.tapTitle('year', 500);
  // Comes while the 500 ms of the tap are still running; without the cancelling, the panel would
  // open over the new category.
  store.setCurrentTab(1209);
  jest.runAllTimers();
  expect(store.show).toBe(false);
});

test('no choice is sent as an empty text', () => {
  // The 0 goes out as an empty text and the text '5' as a number. The comparison also fixes the
  // order of the properties.
  expect(Object.values(buildRanksV2ListParams(1208, 0, '5', 2))).toEqual([1208, '', 5, 2, 20]);
});
