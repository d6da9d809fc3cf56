/*
 * Checks the intake rounds and the entry requirements of the first programme. Both tests depend on
 * the data tables, so an edit there can break them without any change to the code.
 */
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { listRequirement } from '../find/listRequirement.ts';
import { intakeRows } from '../rows/intakeRows.ts';

const DAY = 24 * 3_600_000;
const [FIRST] = PROGRAMMES;
// Stops with a clear message on an empty table, and lets the compiler treat `FIRST` as defined
// from here on.
if (!FIRST) throw new Error('There are no programmes');

test('the rounds move on with the day of the request', () => {
  const statuses = (days: number) =>
    intakeRows(FIRST, Date.now() + days * DAY).map(({ children }) =>
      children.map(({ status }) => status),
    );
  expect(statuses(0)).toEqual([[3, 3, 2], [1]]);
  // 400 days on, every round has reached status 3.
  expect(statuses(400)).toEqual([[3, 3, 3], [3]]);
});

test('the first programme has each of the four answers for some school', () => {
  // An accepted school with a score of 0 counts as an answer of its own, which makes four out of
  // three kinds.
  const answers = HOME_UNIVERSITIES.map((home) => listRequirement(FIRST, home)).map((asked) =>
    asked.kind === 'accepted' && asked.score === 0 ? 'no mark' : asked.kind,
  );
  expect(new Set(answers)).toEqual(new Set(['accepted', 'no mark', 'refused', 'unlisted']));
});
