/*
 * Checks the calendar's date arithmetic at its edges: year range, grid, page turns and panel
 * height. The clock is set before each test, because the bounds depend on the current year.
 */
import { calendarYears, dayAfterTurn, monthGrid, panelHeight } from './days';

// Months count from 0 here, so this is 26 December 2026.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 26) }));

test('the years reach one beyond the present, and at least 2025', () => {
  expect(calendarYears()).toEqual([2020, 2021, 2022, 2023, 2024, 2025, 2026, 2027]);
  jest.setSystemTime(new Date(2023, 0, 1));
  expect(calendarYears().at(-1)).toBe(2025);
});

test('a month is six weeks from a Sunday on', () => {
  const grid = monthGrid('2024-03-05');
  expect([grid[0]?.[0], grid[0]?.[4], grid[5]?.[6]]).toEqual([
    '2024-02-25',
    '2024-02-29',
    '2024-04-06',
  ]);
});

// A folded turn keeps the weekday and is clamped to the bounds: from Sunday 2020-01-05 back gives
// 2020-01-01. Another turn back stays in that week, hence null.
test.each([
  ['2026-12-26', '2026-12-26', true, 1, '2027-01-01'],
  ['2024-03-31', '2024-03-31', true, -1, '2024-02-01'],
  ['2027-12-01', '2027-12-01', true, 1, null],
  ['2020-01-20', '2020-01-20', true, -1, null],
  ['2024-03-26', '2024-03-05', false, 1, '2024-04-02'],
  ['2020-01-05', '2020-01-05', false, -1, '2020-01-01'],
  ['2020-01-01', '2020-01-05', false, 1, '2020-01-05'],
  ['2020-01-01', '2020-01-05', false, -1, null],
])(
  'from %s with %s selected, expanded %p, a turn by %d shows %s',
  (shown, selected, isExpanded, step, day) => {
    expect(dayAfterTurn({ shown, selected, isExpanded }, step)).toBe(day);
  },
);

// May 2025 starts on a Thursday: 1 + floor((4 + 31) / 7) = 6 weeks, so 335. December 2025 comes to
// 5 but is tall by rule.
test.each([
  ['2025-06-10', 290],
  ['2025-05-10', 335],
  ['2026-02-10', 290],
  ['2025-12-10', 335],
])('the expanded panel of %s is %d high', (selected, height) => {
  expect(panelHeight({ selected, isExpanded: true })).toBe(height);
});
