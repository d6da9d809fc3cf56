import { firstTurn, nextTurn } from './screenTurn';

const [A, B, GUEST] = [1, 2, undefined];
const [ON_TOP, COVERED] = [true, false];

type Step = [student: number | undefined, isOnTop: boolean, shown: number | 'nothing'];

test.each<[string, Step[]]>([
  [
    'a guest who logs in keeps the screen, also below the login',
    [
      [GUEST, ON_TOP, 0],
      [GUEST, COVERED, 0],
      [A, COVERED, 0],
      [A, ON_TOP, 0],
    ],
  ],
  [
    'the same student comes back to a covered screen as it was',
    [
      [A, ON_TOP, 0],
      [A, COVERED, 0],
      [A, ON_TOP, 0],
    ],
  ],
  [
    'after a sign-out it starts anew once, when the login above it is done, even for the same student',
    [
      [A, ON_TOP, 0],
      [GUEST, ON_TOP, 0],
      [GUEST, COVERED, 'nothing'],
      [A, COVERED, 'nothing'],
      [A, ON_TOP, 1],
    ],
  ],
  [
    'a login without a screen of its own',
    [
      [A, ON_TOP, 0],
      [GUEST, ON_TOP, 0],
      [B, ON_TOP, 1],
    ],
  ],
  [
    'the next student gets nothing that a guest has read in between',
    [
      [A, ON_TOP, 0],
      [GUEST, COVERED, 'nothing'],
      [GUEST, ON_TOP, 1],
      [GUEST, COVERED, 1],
      [B, COVERED, 'nothing'],
      [B, ON_TOP, 2],
    ],
  ],
  [
    'a guest who became a student is one',
    [
      [GUEST, ON_TOP, 0],
      [A, ON_TOP, 0],
      [B, ON_TOP, 1],
    ],
  ],
])('%s', (_, steps) => {
  let turn = firstTurn(steps[0]?.[0]);
  const shown = steps.map(([student, isOnTop]) => {
    turn = nextTurn(turn, student, isOnTop);
    expect(nextTurn(turn, student, isOnTop)).toBe(turn);
    return turn.state === 'cleared' ? 'nothing' : turn.number;
  });
  expect(shown).toEqual(steps.map(([, , expected]) => expected));
});
