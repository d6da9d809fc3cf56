/*
 * Runs typed texts through both score functions: what the field shows while typing, and what is
 * counted. With steps of 0.5, 6.3 is 12.6 steps, rounds to 13 and gives 6.5.
 */
import { MapLangRequire } from '../listFilterTables';
import { settleScore, typeScore } from './score';

test.each([
  ['雅思', 2, '6.3', '6.5', '6.5'],
  ['雅思', '2', '6.2', '6', '6'],
  ['雅思', 2, '8.75', '9', '9'],
  ['雅思', 2, '75', '9', '9'],
  ['雅思', 2, '5.', '5.', '5'],
  ['雅思', 2, '.', '.', ''],
  ['雅思', 2, 'abc', '', ''],
  ['托福', 3, '130', '120', '120'],
  ['托福', '3', '8', '8', '8'],
  ['a test that the list lacks', 99, '130.4', '130', '130'],
])('%s (%j): "%s" reads "%s" and counts as "%s"', (_, test, text, shown, score) => {
  expect(typeScore(text, test, MapLangRequire)).toBe(shown);
  expect(settleScore(text, test, MapLangRequire)).toBe(score);
});
