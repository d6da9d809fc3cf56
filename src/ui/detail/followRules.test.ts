/*
 * Pins down which question comes before giving an item up, and which link leads to a study group.
 */
import { followAlertKind, groupLinkId } from './followRules';

test.each([
  [1, 3, 'univFollow'],
  [1, 0, 'follow'],
  [1, null, 'univFollow'],
  [2, 3, 'follow'],
  [7, 0, 'collect'],
  [11, 0, 'collect'],
] as const)('type %d with %d programmes is given up by the question "%s"', (type, count, kind) => {
  expect(followAlertKind(type, count)).toBe(kind);
});

// '7' shows that a country's id may be a text. Types 1 to 3 pick places 0 to 2 of its links, so
// type 10 finds none.
test.each([
  [10, [9, 11, 13]],
  [11, [8, 10, 12]],
  ['7', [27, 29, 31]],
  [9, [28, 30, 32]],
  [14, [undefined, undefined, undefined]],
  [undefined, [undefined, undefined, undefined]],
])('study groups of country %s', (country, links) => {
  expect(([1, 2, 3] as const).map((type) => groupLinkId(type, country))).toEqual(links);
  expect(groupLinkId(10, country)).toBeUndefined();
});
