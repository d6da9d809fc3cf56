/*
 * Pins down the pure rules behind the competition screens: how presets become request values and
 * labels, how dates become texts and time steps, and which tab belongs to a scroll offset. Fixed
 * instants take the place of the clock, so the results don't depend on the day of the run.
 */
import { ANY, labelsOf, listValues, presetFilter } from './raceFilter';
import { cardTags, enrolmentLine, timeline } from './raceTexts';
import { offsetOfTab, tabAt, tabBands } from './tabBands';

const OPTIONS = {
  levels: [ANY, { id: 2, name: '国家级' }],
  classes: [{ id: 6, name: '工程技术', sub: [{ id: 61, name: '程序设计' }] }],
};

// Values come in the order level, team, class, sub-class, status; labels in the order class,
// level, team, status. An unknown sub-class falls back to the name of its class, and an unknown
// class is still sent but has no label.
test.each([
  [{}, [null, null, null, null, null], ''],
  [
    { level: 0, team: '0', classes: '0', join_status: 0 },
    [null, 0, 0, null, 0],
    '不限 不限 不限 不限',
  ],
  [
    { classes: '6', sub_classes: 61, level: '2', join_status: '2' },
    [2, null, 6, 61, 2],
    '程序设计 国家级 正在报名',
  ],
  [{ classes: 6, sub_classes: '99' }, [null, null, 6, 99, null], '工程技术'],
  [{ classes: '9', level: 'abc', team: '' }, [null, null, 9, null, null], ''],
])('the presets %j', (params, values, labels) => {
  const filter = presetFilter(params);
  expect(listValues(filter)).toEqual(values);
  expect(Object.values(labelsOf(OPTIONS, filter)).filter(Boolean).join(' ')).toBe(labels);
});

test('a preset has no label until the options have come', () => {
  expect(labelsOf({ classes: [], levels: [] }, presetFilter({ classes: 6 })).classes).toBe('');
});

const NOW = Date.parse('2026-05-12T12:00:00+08:00');

// The time now is 12:00. A start on 05-14 at 15:00 is 2 days and 3 hours off, cut to 2 and raised
// by one to 3. A start 10 hours ago is cut to 0 and gives 1, and one 30 hours ago gives -1 + 1 =
// 0, which reads as today.
test.each([
  [1, '05-14 15:00', '距报名开始还剩3'],
  ['1', '05-12 22:00', '距报名开始还剩1'],
  [1, '05-12 02:00', '距报名开始还剩1'],
  [1, '05-11 06:00', '报名今天开始'],
  [1, '05-09 12:00', '即将报名'],
  [2, '05-13 08:00', '报名今天截止'],
  ['2', '05-13 18:00', '距报名截止还剩1'],
  [2, '05-10 12:00', '正在报名'],
  [2, '', '正在报名'],
  [3, '05-20 12:00', '报名已结束'],
  [0, '05-20 12:00', '距报名截止还剩8'],
])('status %p with the date %s', (join_status, date, line) => {
  const field = Number(join_status) === 1 ? 'start_enroll' : 'end_enroll';
  const { text, days = '' } = enrolmentLine(
    { join_status, [field]: date ? `2026-${date}` : null },
    NOW,
  );
  expect(text + days).toBe(line);
});

test('a piece of work takes the place of the second class', () => {
  const race = { classes_text: '甲,乙,丙', rank_name: '省级' };
  expect(cardTags(race)).toEqual(['甲', '乙', '省级']);
  expect(cardTags({ ...race, is_opus: '1' })).toEqual(['甲', '省级', '报名时交作品']);
  expect(cardTags({ classes_text: null })).toEqual([]);
});

test.each([
  ['2026-05-12', '2026-05-11 23:59', '比赛开始时间 false,报名截止时间 true'],
  ['2026-05-12', '2026-05-12', '报名截止时间 true,比赛开始时间 true'],
  ['待定', '2026-05-01', '报名截止时间 true,比赛开始时间 false'],
  ['2026-05-11', null, '报名截止时间 false'],
])(
  'the timeline of deadline %s and start %s, just after midnight in Beijing',
  (end_enroll, start_compete, steps) => {
    // This instant is 16:05 of the day before in UTC, so the first row would fail if days were
    // counted in UTC.
    const found = timeline({ end_enroll, start_compete }, Date.parse('2026-05-12T00:05+08:00'));
    expect(found.map(({ title, active }) => `${title} ${active}`).join()).toBe(steps);
  },
);

describe('the tabs of a competition', () => {
  const places = [200, 400, 600, 800].map((top) => ({ top, height: 190 }));

  test('take over 60 points above their sections', () => {
    const bands = tabBands(places, 2000);
    expect([0, 340, 341, 741].map((offset) => tabAt(bands, offset))).toEqual([undefined, 0, 1, 3]);
    expect(offsetOfTab(bands, 3, 2600)).toBe(765);
  });

  test.each([3, 4])(
    'share the end of a short page of %i sections, and the last leads to that end',
    (count) => {
      const bands = tabBands(places.slice(0, count), 300);
      // A Set keeps the order of first insertion, so the comparison also checks that the tabs
      // first come up in their order as the offset grows.
      const passed = Array.from({ length: 300 }, (_, offset) => tabAt(bands, offset));
      expect([...new Set(passed)]).toEqual([undefined, 0, 1, 2, 3].slice(0, count + 1));
      expect(offsetOfTab(bands, count - 1, 900)).toBe(900);
    },
  );
});
