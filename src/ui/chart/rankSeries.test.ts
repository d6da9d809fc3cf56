/*
 * Checks how a row of ranks splits into a solid and a dashed line. Both are written as texts in
 * which `_` is a year without a rank.
 */
import { rankSeries, type Series } from './rankSeries';

const read = (text: string): Series =>
  text ? text.split(' ').map((rank) => (rank === '_' ? null : Number(rank))) : [];
/**
 * Two decimals keep the table readable: from 50 to 40 in three steps, the dashed line passes 46.67
 * and 43.33.
 */
const write = (series: Series) =>
  series.map((rank) => (rank === null ? '_' : Number(rank.toFixed(2)))).join(' ');

test.each([
  // ranks, worst rank, solid line, dashed line
  ['5 6 7', 7, '5 6 7', ''],
  ['_ _ _', 1, '', ''],
  ['_ 50 _ _ 40 38', 50, '_ 50 _ _ 40 38', '50 50 46.67 43.33 40 _'],
  ['_ _ 12 15 _ 18', 18, '_ _ 12 15 _ 18', '12 12 12 15 16.5 18'],
  ['10 _ _ 13 15 _', 15, '10 _ _ 13 15 _', '10 11 12 13 15 _'],
  ['10 12 _ _', 12, '10 12 _ _', '_ 12 _ _'],
  ['_ _ _ _ _ _ _ 50 60', 60, '61 _ _ 61 _ _ _ 50 60', '50 50 50 50 50 50 50 50 _'],
  ['1 2 3 4 5 6 7 _ 13', 13, '1 2 3 4 5 6 7 _ 13', '14 _ _ _ _ _ 7 10 13'],
  ['3 4 _ _ _ _ _ _', 4, '3 4 _ _ 5 _ _ _', '_ 4 _ _ 5 _ _ _'],
  ['3 _ _ _ _ _ _ _', 3, '3 _ _ 4 _ _ _ _', '3 _ _ 4 _ _ _ _'],
  [
    '7 _ _ _ _ _ _ 14 _ _ _ _ _ _ 21',
    21,
    '7 _ _ 0 _ _ _ 14 _ _ 22 _ _ _ 21',
    '7 8 9 10 11 12 13 14 15 16 17 18 19 20 21',
  ],
])('%s', (text, max, solid, dashed) => {
  // Frozen, so that a write into the caller's ranks throws instead of passing unnoticed.
  const ranks = Object.freeze(read(text));
  const { data, dataDashed } = rankSeries(ranks, max);
  expect([write(data), write(dataDashed)]).toEqual([solid, dashed]);
});
