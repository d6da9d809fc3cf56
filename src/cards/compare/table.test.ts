/*
 * Checks the helpers of the comparison table without drawing anything. The first test pairs
 * intakes with the columns' dates, the second feeds columns to `visibleSections` and compares what
 * it leaves as one string, the third checks the scroll ranges of pinned headers. The tests share
 * no state.
 */
import { attachIntakes } from './attachIntakes';
import { NO_END, pinRanges } from './pinRanges';
import type { PkItem } from './records';
import { COST_ROWS, visibleSections } from './visibleSections';

// Only identical labels pair up: undefined, null and an empty string each count as a label of
// their own.
test.each([
  [undefined, undefined, true],
  [null, null, true],
  ['提前批', '提前批', true],
  [undefined, null, false],
  [undefined, '', false],
  [null, '', false],
])(
  'an intake labelled %p and dates labelled %p belong together: %p',
  (ahead_label, label, match) => {
    const season = { enroll_time: '秋', enroll_time_origin: 9 };
    const dates = { ...season, year: '2026', label, children: [] };
    const { columns, intakes } = attachIntakes({
      data: [{ id: 1, apptime_v2: [dates] }, { id: 2 }],
      appTimeCompair: [2025, 2026].map((year) => ({ ...season, year, ahead_label })),
    });
    expect(intakes.map(({ value }) => value)).toEqual(['time0', 'time1']);
    // The dates carry the year as the string '2026', the intake as a number, and they still meet
    // in `time1`. A column without a match gets an empty object.
    expect(columns.map(({ time0, time1 }) => [time0, time1])).toEqual([
      [{}, match ? dates : {}],
      [{}, {}],
    ]);
  },
);

const ROWS = {
  basics: [{ label: '时长', field: 'years' }],
  costs: COST_ROWS,
  requirements: [{ label: 'GPA', field: 'gpa' }],
};

test.each<[string, PkItem[], boolean, string]>([
  ['no columns', [], true, '基本信息:时长 留学费用:申请费,学费,住宿费,生活费 申请要求:GPA'],
  ['the add column', [{ id: 0 }], true, '基本信息:'],
  [
    'empty values',
    [
      { id: 1, years: 0, room_fee: '', gpa: null },
      { id: 2, years: '0', gpa: '0.00' },
    ],
    true,
    '基本信息:',
  ],
  [
    'one value among zeros',
    [
      { id: 1, years: '0' },
      { id: 2, years: '2' },
    ],
    true,
    '基本信息:时长',
  ],
  ['an empty record', [{ id: 1 }, { id: 2, gpa: {} }], true, '基本信息: 申请要求:GPA'],
  [
    'hidden fees',
    [{ id: 1, apply_fee: 1, edu_fee: {}, room_fee: 1 }],
    false,
    '基本信息: 留学费用:住宿费',
  ],
  ['nothing but hidden fees', [{ id: 1, apply_fee: 1 }], false, '基本信息:'],
])('the rows of %s', (_, columns, showsFees, expected) => {
  // An array in a template joins with commas, so a section without rows leaves just its title and
  // colon.
  const drawn = visibleSections(ROWS, columns, showsFees).map(
    ({ title, rows }) => `${title}:${rows.map(({ label }) => label)}`,
  );
  expect(drawn.join(' ')).toBe(expected);
});

// The first range ends at 979, one before the next starts at 980. A header without a known top
// gets 0 and no end.
test('a header stays until the next drawn one arrives, wherever the table begins', () => {
  expect(pinRanges([300, 900, undefined], 250)).toEqual([
    { offsetY: 380, endOffsetY: 979 },
    { offsetY: 980, endOffsetY: NO_END },
    { offsetY: 0, endOffsetY: NO_END },
  ]);
});
