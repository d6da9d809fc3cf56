/*
 * Checks the further filters, the classes and the job titles as plain functions, without rendering
 * a panel. The tap tables fold a list of taps through `tap`, each getting the state that the one
 * before returned, and hand the end state to `confirm`. The rows then compare the query fields and
 * the title.
 */
import type { ListFilterQuery } from '../../types';
import * as classes from './classes';
import * as further from './further';
import { employmentName } from './jobs';

/**
 * These are chip ids, not amounts: chip 1 spans 10 to 15 and chip 5 starts at 30.
 */
const fee = (id: number) => ({ group: 'edu_fee', id });
const slide = (min: number, max: number) => ({ range: { min, max } });

// Tapping 2, then 1 gives "1,2", because the ids follow the tuition table and not the taps. The
// ids differ by 1, one less than the number of chips, so they are a run from 10 to 20. For 1, 2
// and 4 the difference is 3 where a run needs 2, so both bounds stay empty.
test.each<[string, further.FurtherTap[], fields: ListFilterQuery, header: string, label: string]>([
  ['two chips', [fee(2), fee(1)], bounds('1,2', 10, 20), '10-20万', '更多（2）'],
  ['chips with a gap', [fee(1), fee(2), fee(4)], bounds('1,2,4', '', ''), '', '更多（3）'],
  ['any', [fee(3), fee(0)], bounds('0', 0, ''), '', '不限'],
  ['any, then a chip', [fee(0), fee(5)], bounds('5', 30, ''), '30万以上', '30万以上'],
  ['a chip twice', [fee(1), fee(1)], bounds('', '', ''), '', ''],
  ['a slide onto a chip', [slide(10, 15)], bounds('1', 10, 15), '10-15万', '10-15万'],
  ['a slide from the start', [slide(0, 10)], bounds('', '', 10), '10万以下', '更多（1）'],
  ['a slide to the end', [slide(20, 32)], bounds('', 20, ''), '20万以上', '更多（1）'],
  ['a slide over all', [fee(1), slide(0, 32)], bounds('', '', ''), '', ''],
])('tuition: %s', (_, taps, fields, header, label) => {
  const state = taps.reduce((before, tap) => further.tap(before, tap).state, further.start({}));
  expect(further.confirm(state)).toMatchObject({ ...fields, moreName: label });
  expect(further.rangeName(state)).toBe(header);
  // Chip 0 has no bounds either, but it means any tuition and must not count as a gap.
  expect(further.rangeOf(state).isBroken).toBe(state.edu_fee === '1,2,4');
});

/**
 * An empty string is an open end: a slide to 32 passes the highest number, 30, and leaves the
 * maximum empty.
 */
function bounds(edu_fee: string, edu_fee_min: number | '', edu_fee_max: number | '') {
  return { edu_fee, edu_fee_min, edu_fee_max };
}

const exam = (id: number | string) => ({ group: 'lang', id });

// The state keeps "6." while it is being typed, and `confirm` settles it to "6". An id from a link
// is a string, so "2" and 2 must be the same test for the second tap to take it back.
test.each<[string, further.FurtherTap[], lang: unknown, score: string, label: string]>([
  ['a score', [exam(2), { score: '6.5' }], 2, '6.5', '雅思'],
  ['a score without its digit', [exam(2), { score: '6.' }], 2, '6', '雅思'],
  ['another test', [exam(2), { score: '6.5' }, exam(3)], 3, '', '托福'],
  ['none needed', [exam(1)], 1, '1', '免语言要求'],
  ['a test from a link, taken back', [exam('2'), { score: '7' }, exam(2)], '', '', ''],
  ['all taken back', [fee(1), exam(2), { score: '7' }, 'reset'], '', '', ''],
])('language: %s', (_, taps, lang, lang_score, moreName) => {
  const state = taps.reduce((before, tap) => further.tap(before, tap).state, further.start({}));
  expect(further.confirm(state)).toMatchObject({ lang, lang_score, moreName });
});

const GROUPS = [
  {
    id: 1,
    name: '商科',
    children: ['金融', '会计', '管理'].map((name, index) => ({ id: 11 + index, name })),
  },
  { id: 2, name: '工科', children: [{ id: 21, name: '计算机' }] },
];

/** "商科" is its 不限, "商科 金融" a sub-class. */
function tapOn(words: string): classes.ClassTap {
  const [name, childName] = words.split(' ');
  // A word that names no group, such as 重置, becomes a reset.
  const group = GROUPS.find((one) => one.name === name);
  return group
    ? { group, child: group.children.find((child) => child.name === childName) }
    : 'reset';
}

test.each<[taps: string[], whole: string, single: string, label: string, chosen: number[]]>([
  [['商科 金融', '商科 会计', '商科'], '1', '', '商科', [1]],
  [['商科', '商科 会计'], '', '12', '会计', [12]],
  [['商科', '工科 计算机'], '1', '21', '类别（2）', [1, 21]],
  [['商科', '工科'], '1,2', '', '类别（2）', [1, 2]],
  [['商科 管理', '商科 金融', '商科 会计'], '', '13,11,12', '商科（3）', [13, 11, 12]],
  [['商科 管理', '商科 金融', '工科 计算机'], '', '13,11,21', '类别（3）', [13, 11, 21]],
  [['商科 管理', '商科 管理'], '', '', '', []],
  [['商科', '工科 计算机', '重置'], '', '', '', []],
])('classes: %j', (taps, major_first_cate, major_cate_ids, cate_name, chosen) => {
  // The rows start from "0", which none of the expected ids keep.
  const state = taps.reduce(
    (before, words) => classes.tap(before, tapOn(words)).state,
    classes.start({ major_cate_ids: '0' }),
  );
  expect(classes.confirm(state, GROUPS)).toEqual({
    major_first_cate,
    major_cate_ids,
    cate_name,
    classY: 0,
  });
  // The order of the taps is kept: 管理, 金融, 会计 give 13, 11, 12.
  expect(state.chosen.map(({ id }) => id)).toEqual(chosen);
});

test('a form gets numbers, and 0 for any class', () => {
  const pick = (major_cate_ids: string) =>
    classes.pick({ major_first_cate: '', major_cate_ids }, GROUPS);
  expect(pick('21,11')).toMatchObject({
    major_cate_ids: [21, 11],
    major_cate_names: ['计算机', '金融'],
  });
  for (const none of ['', '0']) {
    expect(pick(none)).toMatchObject({ major_cate_ids: [0], major_cate_names: [] });
  }
});

test.each([
  ['', ''],
  ['12', '研究'],
  ['12,11', '金融（2）'],
  ['12,11,21', '就业（3）'],
])('jobs "%s" are called "%s"', (chosen, label) => {
  const job = (id: number, name_subtype: string) => ({ id, name_subtype });
  const groups = [
    { id: 1, name_cate: '金融', children: [job(11, '投行'), job(12, '研究')] },
    { id: 2, name_cate: '互联网', children: [job(21, '开发')] },
  ];
  expect(employmentName(chosen, groups)).toBe(label);
});
