/*
 * Plays lists of choices through the reducer and compares the answer they lead to, then checks how
 * answers pass through addresses and are read from links.
 */
import { routeParams } from '#/navigation/routeParams';
import { parseAnswerString, stringifyAnswerObject } from '../costAnswer';
import { costQuestions } from './costQuestions';
import { answerOf, type Choice, choose, reportAddress, UNANSWERED } from './questionnaire';

/**
 * One shared object, because the reducer compares countries by identity and a copy would not count
 * as the same.
 */
const BRITAIN = { id: 7, children: [{ id: 701 }, { id: 702 }] };
const UK: Choice = { kind: 'country', country: BRITAIN };
const US: Choice = { kind: 'country', country: { id: 12, children: [{ id: 1201 }] } };
/**
 * Covers a string id and null for the cities at once.
 */
const SINGAPORE: Choice = { kind: 'country', country: { id: '10', children: null } };
const SECOND: Choice = { kind: 'city', row: 1 };
/**
 * Names the row at the time of the tap, which may differ from the row in the state by then.
 */
const confirm = (cityRow: number): Choice => ({
  kind: 'confirmCity',
  tapped: { country: BRITAIN, cityRow },
});
/**
 * Takes each question's first option. For `field` that is 6, hence `3:6` followed by ones.
 */
const SEVEN = costQuestions.map(
  ({ key, options }): Choice => ({ kind: 'answer', key, value: options[0]?.value ?? 0 }),
);
const answerAfter = (choices: Choice[]) => answerOf(choices.reduce(choose, UNANSWERED));

test.each<[string, Choice[], string | null]>([
  ['no country', [], null],
  ['a country without cities', [UK, confirm(0), SINGAPORE], '1:10,2:0'],
  ['a pending city', [UK], null],
  ['a confirmed city', [UK, SECOND, confirm(1)], '1:7,2:702'],
  ['a touch of the wheel after that', [UK, confirm(0), { kind: 'touchWheel' }], null],
  ['the same country again', [UK, confirm(0), UK], null],
  ['another country while the page scrolls on', [UK, US, confirm(0)], null],
  ['another city while the page scrolls on', [UK, SECOND, confirm(0)], null],
])('%s', (_, choices, place) => {
  // The seven answers come first, which also shows that choosing a country keeps them.
  const answer = answerAfter([...SEVEN, ...choices]);
  expect(answer && stringifyAnswerObject(answer)).toBe(
    place && `${place},3:6,4:1,5:1,6:1,7:1,8:1,9:1`,
  );
});

// This country needs no city, so the dropped `field` is the only gap.
test('one open question is one too many', () => {
  expect(answerAfter([SINGAPORE, ...SEVEN.slice(1)])).toBeNull();
});

// The text form loses the type of the id '10', while the JSON form keeps its quotes.
test('the answer comes through the router in both forms', () => {
  expect(routeParams(reportAddress('a&b', { 1: '10', 2: 0 }))).toEqual({
    id: 'a&b',
    answer: '1:10,2:0',
    answerObject: '{"1":"10","2":0}',
  });
});

// Pieces without a key are dropped, values that aren't numbers become 0, and of two equal keys the
// later wins: `1:9:3` is read as 9.
test.each([
  ['1:7,,4:x', '1:7,4:0'],
  ['4%3A2%2C1%3A7', '1:7,4:2'],
  ['1:7,1:9:3,:5,2', '1:9,2:0'],
  ['1:7,2:%E0', '1:7,2:0'],
  [undefined, ''],
])('the answer %p is read as %p', (text, read) => {
  expect(stringifyAnswerObject(parseAnswerString(text))).toBe(read);
});
