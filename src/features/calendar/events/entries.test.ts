/*
 * Checks by table when a card shows its entries in full and what its summary says otherwise. Each
 * row holds a type, a view, the entries and the expected text.
 */
import type { CalendarEvent } from '../records';
import { showsInFull, summaryOf } from './entries';

const school = (univ_name: string, length: number) => ({
  univ_name,
  majors: Array.from({ length }, (_, id) => ({ id })),
});
/**
 * The jobs can be empty objects, because only their number is read.
 */
const company = (company_name: string, length: number) => ({
  company_name,
  jobs: Array.from({ length }, () => ({})),
});

test.each<[number, number, CalendarEvent[], string]>([
  [1, 1, [school('A', 1)], 'in full'],
  [1, 1, [school('A', 2)], 'A1所学校共2个专业'],
  [
    5,
    1,
    [school('A', 3), school('B', 4), { univ_name: 'C', majors: null }],
    'A、B等3所学校共7个专业',
  ],
  [5, 2, [school('A', 3), school('B', 4)], 'in full'],
  [6, 1, [{ name: 'X' }], 'in full'],
  [6, 2, [{ name: 'X' }, { name: 'Y' }], 'X等2个竞赛'],
  [7, 1, [company('A', 1)], 'in full'],
  [7, 2, [company('A', 2), company('B', 1)], 'A、B2个公司共3个岗位'],
])('a card of type %d in view %d, case %#', (type, tab, entries, shown) => {
  // Joining the pieces turns the counts into text, so one string covers the whole summary.
  const list = { type, entries };
  expect(showsInFull(list, tab) ? 'in full' : summaryOf(list).join('')).toBe(shown);
});
