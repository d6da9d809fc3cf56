/*
 * Pins down the square's rules as tables of input and outcome: which model cards appear, where a
 * link leads, which growth badge and board card are shown, and which rows are drawn while
 * scrolling. The small builders lay a few given fields over a loaded but otherwise empty record,
 * so each case names just what matters to it. No component is rendered.
 */
import type { CaseInfo, Dashboard } from '#/account/types';
import { NO_BOARD, NO_CASE_INFO } from '#/account/user/board';
import { HEIGHT } from '#/core/device/layout';
import { caseTabOf } from '#/navigation/caseSquareTab';
import { boardCard } from './board';
import { caseModels, hasWeekRow, linkOutcome } from './caseModels';
import { growthBadge } from './header/growthBadge';
import { pageHeight, rowsInReach } from './heights';

// A fixed screen height makes the scroll bounds at the end reckonable; the rest of the layout
// module stays real.
jest.mock('#/core/device/layout', () => ({
  ...jest.requireActual('#/core/device/layout'),
  HEIGHT: 800,
}));

const entry = (total_count: number, sevendays_count = 0) => ({ total_count, sevendays_count });
const info = (given: Partial<CaseInfo>) => ({
  ...NO_CASE_INFO,
  loaded: true,
  recommend_case: entry(90),
  ...given,
});
const board = (given: Partial<Dashboard>) => ({ ...NO_BOARD, loaded: true, ...given });
/**
 * The count decides whether the same-school card appears: the cases below have it at 3 and not at
 * 2.
 */
const ofNanjing = (count: number) => ({
  sameschool_case: { ...entry(count), college_name: '南京大学' },
});

// The string lists each card's name, count and added cases; the last column tells whether the week
// row is shown. Without a board even the 90 recommended cases stay masked, while a school list
// with an entry shows its numbers. With a board, a missing recommendation entry reads as 0 0.
test.each<[boolean, Partial<CaseInfo>, string, boolean]>([
  [false, {}, '智能推荐 *** ??, 选校清单 *** ??', true],
  [false, { dreamschool_case: entry(4) }, '智能推荐 *** ??, 选校清单 4 0', true],
  [true, { ...ofNanjing(2), dreamschool_case: entry(0) }, '智能推荐 90 0, 选校清单 *** 0', false],
  [
    true,
    { ...ofNanjing(3), dreamschool_case: entry(0) },
    '智能推荐 90 0, 南京大学 3 0, 选校清单 0 0',
    false,
  ],
  [true, { sameschool_case: entry(5, 1) }, '智能推荐 90 0, 同校案例 5 1, 选校清单 *** ??', true],
  [
    true,
    { recommend_case: null, dreamschool_case: entry(4, 2) },
    '智能推荐 0 0, 选校清单 4 2',
    true,
  ],
])('the model bar, board %s with %j', (hasBoard, given, cards, weekRow) => {
  const models = caseModels(info(given), hasBoard);
  expect(models.map(({ name, count, added }) => `${name} ${count} ${added}`).join(', ')).toBe(
    cards,
  );
  expect(hasWeekRow(info(given), hasBoard)).toBe(weekRow);
});

/**
 * A signed-in student with a college and 3 same-school cases; the cases below replace whole fields
 * of this record.
 */
const STUDENT = {
  caseInfo: info(ofNanjing(3)),
  mydashboard: board({ college_name: '南京大学' }),
  isSignedIn: true,
};
const opens = (tab: string, startsGuide = false) => ({ tab: `${tab}_case`, startsGuide });

// An unknown `tab` wins over a valid `case_model`, so that link names nothing. The same-school tab
// starts the guide only for the signed-in student whose board has no intention; with 2 cases the
// link falls back to the recommended tab. An unloaded board or case info gives 'wait', a loaded
// board without a college 'nothing'.
test.each<[object, Partial<typeof STUDENT>, unknown]>([
  [{ tab: 'RECOMMEND' }, {}, opens('recommend')],
  [{ caseModel: 'follow' }, {}, opens('dreamschool')],
  [{ tab: 'other', case_model: 'follow' }, {}, ''],
  [{ case_model: 'Same_School' }, {}, opens('sameschool', true)],
  [{ tab: 'sameschool' }, { isSignedIn: false }, opens('sameschool')],
  [{ tab: 'sameschool' }, { mydashboard: board({ id_clss_title: '金融' }) }, opens('sameschool')],
  [{ tab: 'sameschool' }, { caseInfo: info(ofNanjing(2)) }, opens('recommend')],
  [{ tab: 'sameschool' }, { mydashboard: board({}) }, 'nothing'],
  [{ tab: 'sameschool' }, { mydashboard: NO_BOARD }, 'wait'],
  [{ tab: 'sameschool' }, { caseInfo: NO_CASE_INFO }, 'wait'],
])('a link with %j (%#)', (params, student, outcome) => {
  const wanted = caseTabOf({ name: 'square', params });
  // An empty string from `caseTabOf` passes straight through, which is the '' in the table.
  expect(wanted && linkOutcome(wanted, { ...STUDENT, ...student })).toEqual(outcome);
});

// Yesterday's count takes over at 10, not at 9. A week of 0 falls back to the 30 days even when
// yesterday has 10, and 30 days of 0 give no badge whatever the rest says.
test.each([
  [0, 5, 20, null],
  [30, 12, 9, { label: '七日新增', count: 12 }],
  [30, 12, 10, { label: '昨日新增', count: 10 }],
  [5, 0, 10, { label: '30日新增', count: 5 }],
])(
  'the growth badge for %i, %i and %i',
  (thirtydays_count, sevendays_count, yesterday_count, badge) => {
    expect(growthBadge({ thirtydays_count, sevendays_count, yesterday_count })).toEqual(badge);
  },
);

// There is no card before the board is loaded, nor once college, major and intention area are all
// known, even without `id_clss_title`.
test.each<[Partial<Dashboard>, unknown]>([
  [{ loaded: false }, null],
  [{}, 'invitation'],
  [{ id_clss_title: '金融' }, { background: '', intention: '金融' }],
  [
    { college_name: 'A', major_name: 'B' },
    { background: 'A | B', intention: '' },
  ],
  [
    { college_name: 'A', intention_area_title: 'C', id_clss_title: 'D' },
    { background: 'A', intention: 'C | D' },
  ],
  [{ college_name: 'A', major_name: 'B', intention_area_title: 'C' }, null],
])('the card of the board %j', (given, card) => {
  expect(boardCard(board(given))).toEqual(card);
});

test.each([0, 5000, 12_000])(
  'at %i the drawn rows cover the window, and the page keeps its height',
  (top) => {
    const heights = Array.from({ length: 100 }, (_, place) => (place % 2 ? 129 : 109));
    // Each row counts with its gap of 10, so the 100 rows take 6950 + 5950 = 12900.
    const whole = 50 * 139 + 50 * 119;
    const { from, to, before, after } = rowsInReach(heights, top);
    // The room left for undrawn rows must make up exactly for them: head 40, all rows, footer 35.
    expect(before + pageHeight(40, heights.slice(from, to)) + after).toBe(40 + whole + 35);
    expect(before).toBeLessThanOrEqual(Math.max(0, top - HEIGHT));
    // The drawn rows reach at least one screen below the window, or to the last row: at 12000 the
    // aim of 13600 is cut to 12900.
    expect(whole - after).toBeGreaterThanOrEqual(Math.min(whole, top + 2 * HEIGHT));
    // The window of 800 and a reach of 1600 on both sides span 4000, about 31 rows of 129 on
    // average, with a few more at the edges.
    expect(to - from).toBeLessThan(35);
  },
);
