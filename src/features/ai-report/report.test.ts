/*
 * Pins down the rules of a report: which parameters a list request carries and in what order, how
 * a tuition range is named, how gears are counted, what a programme card tells, and which gear
 * stays marked while a list scrolls. The scroll cases run on fake timers, because the lock that
 * holds the mark ends by itself after a time.
 */
import { peersLine, programmeFacts } from './cards/programmeFacts';
import { type Gear, toAiPickSchoolResultSummary } from './gears';
import { IndexStore } from './result/IndexStore';
import { buildAiPickSchoolResultListParams } from './result/queries';
import { GearSpy, TOP_GAP } from './school/GearSpy';

test('a list is asked for by what is chosen, in order, and by nothing else that a panel returns', () => {
  const store = new IndexStore({});
  // Entries are compared because `toEqual` on plain objects ignores the order of keys.
  const params = () => Object.entries(buildAiPickSchoolResultListParams('4', store.filters, 2));
  const always = Object.entries({ eval_id: '4', page: 2, per_page: 10 });
  expect(params()).toEqual(always);

  store.setActiveCate(2);
  store.setMajorMore({
    edu_fee: '0',
    edu_fee_min: '0',
    edu_fee_max: 15,
    level: 3,
    show: true,
    moreName: '',
  });
  store.setMajorSort(3, '成功率升序');
  // `level` is the chosen gear 2, not the panel's 3, and the upper limit of 15 goes out as
  // 150,000.
  expect(params()).toEqual([
    ...always,
    ...Object.entries({ level: 2, sort: 3, edu_fee: '0', edu_fee_max: 150_000, edu_fee_min: 0 }),
  ]);
  expect(store.filters).not.toHaveProperty('level');
  // A panel's own `show: true` must not leave the menu open.
  expect(store.majorQuery.show).toBe(false);
});

test.each([
  ['1,3', '', '', '更多（2）'],
  ['2', '15', '20', '15-20万'],
  ['1', '0', '10', '10万以下'],
  ['5', '30', '', '30万以上'],
  ['', '15', '20', ''],
])('the tuition %s from %s to %s reads "%s"', (edu_fee, edu_fee_min, edu_fee_max, label) => {
  const { majorQuery } = new IndexStore({ edu_fee, edu_fee_min, edu_fee_max });
  // Without a band the limit is dropped too: '' && '15' is ''.
  expect(majorQuery).toMatchObject({ moreName: label, edu_fee_min: edu_fee && edu_fee_min });
});

// The total is 3 + 5 = 8: 'x' counts as 0 and level 4 is skipped.
test('only the three gears count', () => {
  const rows = [
    [1, 3],
    ['2', '5'],
    [3, 'x'],
    [4, 9],
  ].map(([level, major_num]) => ({ level, major_num }));
  expect(toAiPickSchoolResultSummary(rows)).toEqual({ 0: 8, 1: 3, 2: 5, 3: 0 });
});

test.each([
  [{ lang: { total: 0, lang_name: '雅思' }, career: ' ' }, ['学费', '雅思 0']],
  [
    { lang: { total: '' }, edu_years: { unit: '年' }, career: '审计' },
    ['学费', '项目时长 年', '就业方向 审计'],
  ],
])('the strip of %j', (row, columns) => {
  const facts = programmeFacts({ id: 1, ...row });
  expect(facts.map(({ label, value, unit }) => `${label} ${value}${unit}`.trim())).toEqual(columns);
});

// Too few like students give way to the count of all: 9 yields 120, but 12 is kept.
test.each([
  [9, '120', 120],
  ['12', 120, 12],
  ['x', 0, undefined],
])(
  'of %s like and %s in all, the card names %s',
  (collection_count, total_collection_count, count) => {
    expect(peersLine({ id: 1, collection_count, total_collection_count })?.count).toBe(count);
  },
);

describe('the marked pin', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function open(gear: Gear, tops: number[]) {
    const scrollTo = jest.fn();
    const spy = new GearSpy(gear, { topOf: (one) => tops[one - 1], scrollTo });
    spy.scrollToCate(gear);
    return { spy, scrollTo };
  }

  test('stays while the list moves there, and follows a drag at once', () => {
    const { spy, scrollTo } = open(2, [14, 414, 900]);
    expect(scrollTo).toHaveBeenCalledWith(414 - TOP_GAP);
    // 100 lies between the tops of gears 1 and 2, yet the lock keeps 2 marked.
    spy.onScroll(100);
    expect(spy.active).toBe(2);
    spy.unlockScrollLock();
    spy.onScroll(100);
    expect(spy.active).toBe(1);
  });

  test("a second tap outlasts the first one's lock; then an empty gear gives way", () => {
    const { spy } = open(1, [14, 414, 414]);
    jest.advanceTimersByTime(500);
    spy.scrollToCate(2);
    jest.advanceTimersByTime(700);
    // 1200 ms after the first tap but only 700 after the second, whose lock still holds.
    spy.onScroll(414);
    expect(spy.active).toBe(2);
    jest.advanceTimersByTime(400);
    // Now 1100 ms after the second tap, the lock is over. Gears 2 and 3 share the top 414, so 2 is
    // empty and 3 is marked.
    spy.onScroll(414);
    expect(spy.active).toBe(3);
  });
});
