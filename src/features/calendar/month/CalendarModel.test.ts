/*
 * Drives the calendar model with a fixed clock and API calls that stay unanswered until a test
 * answers them, and checks which requests an action sends and what the model then shows. `hold`
 * records the requests of one API method, `open` prepares stores and mocks and opens a model on
 * them, and `leave` closes that model after each test. Because answers are given by hand, a test
 * can send them late, out of order or not at all.
 */
import { observable, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { ApiResponse, Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { CalendarModel } from './CalendarModel';
import type { CalendarAction } from './calendarQuery';

type Request = { fields: Fields; answer: (data: unknown, code?: number) => Promise<void> };

/**
 * The returned array is live: it goes on filling in the order of sending, so index 0 is the
 * request made by the opening.
 */
function hold(
  name: 'getCalendarTypes' | 'getCalendarShow' | 'getCalendarRedPoint' | 'addCalendarLog',
) {
  const requests: Request[] = [];
  const ask = (fields: Fields) =>
    new Promise<ApiResponse>((resolve) => {
      const answer = async (data: unknown, code = 0) => {
        resolve({ code, message: '', data });
        // Lets the pending promise callbacks run, so the model has taken in the answer by the time
        // `answer` resolves.
        await jest.advanceTimersByTimeAsync(0);
      };
      requests.push({ fields, answer });
    });
  jest.spyOn(api, name).mockImplementation(ask as never);
  return requests;
}

/**
 * Replaced by each `open`, so that `afterEach` closes the model of the test that has just run.
 */
let leave = () => {};
function open(tab = 1) {
  // Months count from 0 here: this is 20 March 2024, the day found in the expected lines wherever
  // no other was chosen.
  jest.useFakeTimers({ now: new Date(2024, 2, 20) });
  // Observable, since the model's reaction has to notice when `signOut` empties `info`.
  const userStore = observable({ info: { token: 't', id_guest: 1 } as object | null });
  Object.assign(stores, { userStore });
  // The mocks must be in place before the model is built, because its constructor already takes
  // the list and marks methods from `api`.
  const sent = {
    types: hold('getCalendarTypes'),
    events: hold('getCalendarShow'),
    marks: hold('getCalendarRedPoint'),
    log: hold('addCalendarLog'),
  };
  const calendar = new CalendarModel(tab);
  leave = calendar.open();
  const signOut = () => runInAction(() => Object.assign(userStore, { info: null }));
  return { calendar, signOut, ...sent };
}
afterEach(() => leave());

/**
 * Joins the values in field order, so a changed order fails as well. `join` writes null as
 * nothing: an empty programme and school id leave the three spaces after the 0 in the log lines.
 */
const lines = (requests: Request[]) =>
  requests.map(({ fields }) => Object.values(fields).join(' '));
const ALL = '1,2,3,4,5,6,7';
const PRESS: CalendarAction = { kind: 'press', day: '2024-03-05' };
const SWIPE: CalendarAction = { kind: 'swipe', day: '2024-04-02' };
const OPEN: CalendarAction = { kind: 'fold', isExpanded: true };
const FILTER: CalendarAction = { kind: 'filter', type: '3,1' };
const SCHOOL = { college_id: 1, majors: [{ id: 5, follow_status: true }] };

// Each row gives a name, earlier actions, the action under test, and the lines expected for
// events, marks and log. A folded swipe from March to April asks only for April's marks, as the
// selected day stays. A filter after it therefore asks for the events of 5 March but the marks of
// April.
test.each<[string, CalendarAction[], CalendarAction, string[], string[], string[]]>([
  [
    'a day',
    [],
    PRESS,
    [`${ALL} 2024-3-5 1`],
    [`2024 3 ${ALL} 1`],
    [`2 6 3 0   2024-03-05 2024-03-05 1 ${ALL}`],
  ],
  [
    'the picker',
    [FILTER],
    { kind: 'pick', day: '2021-12-01' },
    ['3,1 2021-12-1 1'],
    ['2021 12 3,1 1'],
    ['2 5 3 0   2021-12-01 2021-12-01 1 3,1'],
  ],
  ['a folded swipe within the month', [], { kind: 'swipe', day: '2024-03-27' }, [], [], []],
  ['a folded swipe out of it', [], SWIPE, [], [`2024 4 ${ALL} 1`], []],
  [
    'a filter after that',
    [PRESS, SWIPE],
    FILTER,
    ['3,1 2024-3-5 1'],
    ['2024 4 3,1 1'],
    ['2 10 3 0   2024-03-05 2024-03-05 1 3,1'],
  ],
  ['unfolding after that', [SWIPE], OPEN, [], [`2024 3 ${ALL} 1`], []],
  ['an expanded swipe', [OPEN], SWIPE, [`${ALL} 2024-4-2 1`], [`2024 4 ${ALL} 1`], []],
  [
    'an empty filter',
    [FILTER],
    { kind: 'filter', type: '' },
    [`${ALL} 2024-3-20 1`],
    [`2024 3 ${ALL} 1`],
    ['2 10 3 0   2024-03-20 2024-03-20 1 3,1'],
  ],
  [
    'the own view',
    [PRESS, FILTER],
    { kind: 'view', tab: 2, isLogin: true },
    [`${ALL} 2024-3-20 2`],
    [`2024 3 ${ALL} 2`],
    ['2 4 3 0   2024-03-20 2024-03-20 1 3,1'],
  ],
  [
    'the own view of a guest',
    [],
    { kind: 'view', tab: 2, isLogin: false },
    [],
    [],
    [`2 4 3 0   2024-03-20 2024-03-20 1 ${ALL}`],
  ],
])('%s asks and records', (_, before, action, ...expected) => {
  const { calendar, events, marks, log } = open();
  for (const earlier of before) calendar.act(earlier);
  // Empties the live arrays in place, so that only the requests of the last action are compared.
  for (const requests of [events, marks, log]) requests.length = 0;
  calendar.act(action);
  expect([events, marks, log].map(lines)).toEqual(expected);
});

test('the two kinds of records keep their orders, and leaving names the view of the opening', () => {
  const { calendar, log } = open(2);
  calendar.act({ kind: 'view', tab: 1, isLogin: true });
  leave();
  const middle = 'from action_type event_type major_id univ_col_id date_choose time_select';
  // `slice(1)` skips the record of the opening. The switch of view is written by `addLog` and the
  // leaving by `logDirectly`, which puts `calendar_type` second.
  expect(log.slice(1).map(({ fields }) => Object.keys(fields).join(' '))).toEqual([
    `log_type ${middle} calendar_type event_select`,
    `log_type calendar_type ${middle} event_select`,
  ]);
  // The model was opened in view 2 and is in view 1 by now; the record of leaving still says 2.
  expect(log[2]?.fields).toMatchObject({ calendar_type: 2, action_type: 2, major_id: null });
});

test('a late answer is dropped, a failed day shows, and 刷新 asks for all that is missing', async () => {
  const { calendar, types, events, marks } = open();
  calendar.act(PRESS);
  for (const refused of [types[0], events[1], marks[1]]) await refused?.answer(null, 1);
  // The opening's answer arrives after that of the pressed day. If it were taken, the error would
  // give way to the cards of 20 March.
  await events[0]?.answer({ major_start: [SCHOOL] });
  await marks[0]?.answer(['2024-03-20']);
  expect(calendar).toMatchObject({ status: 'error', isEmpty: true, marks: [] });

  calendar.refresh();
  // One more of each: types go from 1 to 2, events and marks from 2 to 3. The press had not asked
  // for types, since the first request was still pending then.
  expect([types.length, events.length, marks.length]).toEqual([2, 3, 3]);
  await events[2]?.answer({ major_start: null });
  expect(calendar).toMatchObject({ status: 'success', isEmpty: true });
});

test('another view or filter begins without the marks of the last one, another day keeps them', async () => {
  const { calendar, marks } = open();
  await marks[0]?.answer(['2024-03-20']);
  calendar.act(PRESS);
  expect(calendar.marks).toEqual(['2024-03-20']);
  calendar.act(FILTER);
  expect(calendar.marks).toEqual([]);
  // Index 2 is the filter's request, after those of the opening and the press.
  await marks[2]?.answer(['2024-03-21']);
  calendar.act({ kind: 'view', tab: 2, isLogin: true });
  expect(calendar.marks).toEqual([]);
});

// The press repeats the refused request and gets the types, so the filter sends no third one.
test('refused types are asked for with the next list, until they have come', async () => {
  const { calendar, types } = open();
  await types[0]?.answer(null, 1);
  calendar.act(PRESS);
  await types[1]?.answer([{ id: 1, name: '申请开放' }]);
  calendar.act(FILTER);
  expect([types.length, calendar.types.length]).toEqual([2, 1]);
});

test.each([
  [1, 1],
  [2, 2],
])(
  'an unfollow in view %d shows at once and makes %d loads; a failed one keeps the cards',
  async (tab, loads) => {
    const { calendar, events, marks } = open(tab);
    await events[0]?.answer({ major_end: [SCHOOL] });
    // Type 2 is the second event key, which is `major_end`.
    calendar.takeFollow(2, 5, false);
    // In view 1 there is no second request and the optional call does nothing. In view 2 the
    // reload fails, and status and cards must outlast it.
    await events[1]?.answer(null, 1);
    expect([events.length, marks.length, calendar.status]).toEqual([loads, loads, 'success']);
    expect(calendar.events.major_end?.[0]?.majors).toEqual([{ id: 5, follow_status: false }]);
  },
);

// The second request of each kind comes from the model's reaction to the changed user, not from an
// action.
test('a sign-out drops events and marks and asks again', async () => {
  const { calendar, signOut, events, marks } = open(2);
  await events[0]?.answer({ major_end: [SCHOOL] });
  await marks[0]?.answer(['2024-03-20']);
  signOut();
  expect(calendar).toMatchObject({ status: 'loading', isEmpty: true, marks: [] });
  expect([events.length, marks.length]).toEqual([2, 2]);
});
