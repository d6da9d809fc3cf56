/*
 * Checks the rules of choosing classes without any screen: a series of taps must give the right
 * ids and label, and applied ids must light the right chips.
 */
import { classChoiceOf, classLabel, isLit, NO_CLASSES, tapClass } from './classChoice';

/**
 * The ids overlap as text, 1 with 11 and 2 with 21, so matching by substring would show up. The
 * last group has no classes.
 */
const GROUPS = [
  {
    name: '商科',
    child: [
      { id: 1, name: '金融' },
      { id: 11, name: '会计' },
    ],
  },
  {
    name: '工科',
    child: [
      { id: 2, name: '机械' },
      { id: 21, name: '土木' },
    ],
  },
  { name: '其他', child: null },
];

/** A group alone is a tap on its 不限. */
type Tap = [group: number, id?: number];

test.each<[Tap[], string, string]>([
  [[], '', ''],
  [[[0, 11]], '11', '会计'],
  [
    [
      [0, 11],
      [0, 1],
    ],
    '11,1',
    '商科（2）',
  ],
  [
    [
      [0, 1],
      [1, 2],
    ],
    '1,2',
    '类别（2）',
  ],
  [[[0, 11], [0]], '1,11', '商科'],
  [[[1, 21], [0]], '21,1,11', '类别（2）'],
  [[[0], [0, 11]], '11', '会计'],
  [[[0], [1, 2], [0]], '2', '机械'],
])('the taps %j choose %p, labelled %p', (taps, ids, label) => {
  // Each tap works on the result of the one before. A tap of one number leaves `id` undefined and
  // so stands for 不限.
  const choice = taps.reduce((before, tap) => tapClass(GROUPS, before, ...tap), NO_CLASSES);
  expect([choice.ids, classLabel(GROUPS, choice)]).toEqual([ids, label]);
});

test('a group whose classes are all applied comes back as its 不限', () => {
  // The order of the ids doesn't matter: 1 and 11 are both there, so group 0 is whole and its
  // single chips are dark. Of group 1 only class 2 is lit.
  const choice = classChoiceOf(GROUPS, '11,2,1');
  const chips: Tap[] = [[0], [0, 1], [1], [1, 2], [1, 21], [2]];
  expect(chips.map((chip) => isLit(choice, ...chip))).toEqual([
    true,
    false,
    false,
    true,
    false,
    false,
  ]);
});
