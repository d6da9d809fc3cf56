/*
 * Follows choices made with `choose` and `write` through to the fields that `reasonFields` makes
 * of them.
 */
import { type Choice, choose, NO_CHOICE, OTHER, REASONS, reasonFields, write } from './reasons';

const typed = write(NO_CHOICE, '已经拿到录取');

test.each<[string, Choice, number | '', string]>([
  ['nothing', NO_CHOICE, '', ''],
  ['a listed reason', choose(NO_CHOICE, 6), 6, '隐私考虑'],
  ['one that was taken back', choose(choose(NO_CHOICE, 6), 6), '', ''],
  ['a reason of their own', typed, OTHER, '已经拿到录取'],
  ['one that was written and deleted', write(typed, ''), OTHER, ''],
  ['a listed reason after writing', choose(typed, 1), 1, '有其他常用账号'],
])('who chooses %s', (_case, choice, dere_reason_num, dere_reason) => {
  const fields = reasonFields(choice, REASONS);
  // Compared as lists of entries, because equality of objects would overlook the order, and the
  // fields are signed in it.
  expect(Object.entries(fields)).toEqual([
    ['dere_reason_num', dere_reason_num],
    ['dere_reason', dere_reason],
  ]);
});
