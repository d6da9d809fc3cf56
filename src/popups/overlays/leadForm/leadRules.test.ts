/*
 * Checks which objection `objectionTo` raises first for an incomplete lead, how it treats overseas
 * schools, and how `leadOf` reads an account without a school.
 */
import { EMPTY_LEAD, type Lead, leadOf, objectionTo } from './leadRules';

const TYPED = { college_name: 'Xyz', college_id: -1 };
const ABROAD = { schoolType: 1, ...TYPED } as const;
/**
 * The phone has 13 characters, but 11 once its spaces are removed, so it counts as whole.
 */
const COMPLETE: Lead = {
  ...EMPTY_LEAD,
  phone: '138 0013 8000',
  college_name: '南京大学',
  college_id: 5,
  forward_year: '2023',
  forward_country_arr: [7],
};

const SCHOOL = '请选择学校或填写学校名称!';

/** Each row also lacks all that the rows below it lack. */
const MISSING: [string, Partial<Lead>][] = [
  ['请填写手机号!', { phone: '' }],
  ['请选择本科院校学院!', TYPED],
  ['请选择本科入学年份！', { forward_year: '' }],
  ['请选择至少一个留学意向地区！', { forward_country_arr: [] }],
  ['手机号填写错误，请重新填写!', { phone: '138001380' }],
];

// Later sources win in `Object.assign`, so the gaps are applied from the last row up. In row 0 the
// empty phone thus replaces the short one of the last row.
test.each(MISSING.map(([objection], row) => [objection, row] as const))('%s', (objection, row) => {
  const gaps = MISSING.slice(row).map(([, gap]) => gap);
  const lead: Lead = Object.assign({}, COMPLETE, ...gaps.toReversed());
  expect(objectionTo(lead, false)).toBe(objection);
});

test.each<[string, Partial<Lead>, boolean, string | null]>([
  ['all', {}, true, null],
  ['an overseas school that the server does not know', ABROAD, false, null],
  ['an overseas school that may be one of the suggested', ABROAD, true, SCHOOL],
  ['no overseas school', { ...ABROAD, college_name: '' }, false, SCHOOL],
])('with %s', (_, changes, hasSuggestions, objection) => {
  expect(objectionTo({ ...COMPLETE, ...changes }, hasSuggestions)).toBe(objection);
});

// `Number` turns all three into 0, which falls back to `NO_ID`.
test.each([0, '', null])('an account with the school %j has chosen none', (buniv_id) => {
  expect(leadOf({ buniv_name: '', buniv_id }).college_id).toBe(EMPTY_LEAD.college_id);
});
