/*
 * Checks the text that `Cell` draws for one row and one column, over several row kinds. Each case
 * gives the kind, the column's id, the field's value and the expected text. The rendered tree is
 * flattened into one string, so the order of the texts counts and their styling does not.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import type { CompareRow } from '../visibleSections';
import { Cell } from './Cell';

type Node = string | { children?: Node[] | null } | null;
const textOf = (node: Node): string =>
  typeof node === 'string' ? node : (node?.children ?? []).map(textOf).join('');

/**
 * `dates(0, 1)` makes an opening and one deadline, which shows no round; `dates(0, 1, 2)` adds a
 * second deadline, and then both deadlines carry a badge.
 */
const dates = (...rounds: number[]) => ({
  children: rounds.map((labelRound) => ({ labelRound, time: `T${labelRound}` })),
});

test.each<[CompareRow['cell'], number, unknown, string]>([
  [undefined, 1, 0, '0'],
  [undefined, 1, null, '/'],
  [undefined, 0, undefined, ''],
  ['tagged', 1, { tags: ['最低'] }, '/最低'],
  ['location', 1, {}, ''],
  ['language', 1, { country_id: 12, ac: 1, total: 7 }, '接受雅思申请总分 7\n小分 /'],
  ['language', 1, { country_id: 12, ac: null }, '不接受雅思申请/'],
  ['language', 1, { country_id: 7, total: 7, segments: null }, ''],
  [
    'language',
    1,
    { country_id: 7, segments: [{ total: 7, Listening: 6 }] },
    '总分 7\n听力 6\n阅读 /\n口语 /\n写作 /',
  ],
  ['timeline', 0, undefined, ''],
  ['timeline', 1, {}, '/'],
  ['timeline', 1, dates(0, 1), '开放申请T0截止申请T1'],
  ['timeline', 1, dates(0, 1, 2), '开放申请T0截止申请T1Round 1T2Round 2'],
])('a %s cell of column %d with %j', async (cell, id, value, text) => {
  await render(
    <View>
      <Cell column={{ id, value }} row={{ label: '雅思', field: 'value', cell }} />
    </View>,
  );
  expect([screen.toJSON()].flat().map(textOf).join('')).toBe(text);
});
