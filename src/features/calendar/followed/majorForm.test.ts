/*
 * Replays picks and typing on the form's pure functions and checks what a confirmation would
 * return and which programmes are offered.
 */
import { changeForm, EMPTY_FORM, matchingProgrammes, readForm } from './majorForm';

type Change = Parameters<typeof changeForm>[1];

const FINANCE = { id: 5, major_cname: '金融' };
const OTHER_SCHOOL: Change = { kind: 'pickSchool', school: { id: 2, univ_name: '剑桥大学' } };
const PICKS: Change[] = [
  { kind: 'pickSchool', school: { id: 1, univ_name: '牛津大学' } },
  { kind: 'programmes', programmes: [FINANCE] },
  { kind: 'pickProgramme', programme: FINANCE },
];
/**
 * Starts from the empty form each time, picks school and programme, then applies the one change
 * under test.
 */
const after = (change: Change) => [...PICKS, change].reduce(changeForm, EMPTY_FORM);

// The first text is longer than the picked name, so the school's id survives; the second is one
// character shorter, which counts as deleting and clears it.
test.each<[Change, object]>([
  [
    { kind: 'typeSchool', text: '牛津大学院' },
    { major_id: 5, univ_id: 1 },
  ],
  [{ kind: 'typeSchool', text: '牛津大' }, { problem: '请先选择学校' }],
  [{ kind: 'typeProgramme', text: '会计' }, { problem: '请先选择专业' }],
  [OTHER_SCHOOL, { problem: '请先选择专业' }],
])('after both picks and %j, 确定 finds %j', (change, result) => {
  expect(readForm(after(change))).toEqual(result);
});

// The list is replaced after the picks, while the text still reads 金融.
test('a programme without a name is not offered', () => {
  const form = after({ kind: 'programmes', programmes: [{ id: 6, major_cname: null }, FINANCE] });
  expect(matchingProgrammes(form)).toEqual([FINANCE]);
});

test('another school never lists the programmes of the last one', () => {
  expect(matchingProgrammes(after(OTHER_SCHOOL))).toEqual([]);
});
