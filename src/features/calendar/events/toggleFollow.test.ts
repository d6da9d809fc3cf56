/*
 * Checks the order of requests, toasts, records and change reports when a follow button is pressed
 * or a selection is saved. Stubs and callbacks write what happens into one shared `story`, so a
 * test compares a single list. `serve` has to run before the action, since it empties the story
 * and sets the token and the answer's code.
 */
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { toggle } from '#/filters/frame/chosen';
import { toggleFollow } from './toggleFollow';
import { firstSelection, saveSelection, type TypesQuestion } from './typesQuestion';

/** Everything that happens, in its order. */
let story: string[] = [];
/**
 * `void` drops the length that `push` returns. An empty word still leaves its space, hence the
 * expected 'report ' with a blank at the end.
 */
const tell = (...words: unknown[]) => void story.push(words.join(' '));

/**
 * The one `code` answers all three calls, with 0 as success. An empty `token` makes the user a
 * guest.
 */
function serve(code: number, token = 't') {
  story = [];
  Object.assign(stores, { userStore: { info: { token } } });
  jest.spyOn(toast, 'text').mockImplementation((text) => tell(text));
  jest
    .spyOn(api, 'getMajorEvents')
    .mockResolvedValue({ code, message: '不行', data: { event_ids: [1, 3] } });
  for (const name of ['addCalendarFollow', 'cancelCalendarFollow'] as const) {
    jest.spyOn(api, name).mockImplementation(async (fields = {}) => {
      tell(name, fields.type);
      return { code, message: '不行', data: null };
    });
  }
}

/**
 * Returns the question that was asked, or undefined if none was. The press is on programme 5 of
 * school 9, in the list of type 2.
 */
async function press(follow_status: boolean, logsFirst: boolean) {
  const questions: TypesQuestion[] = [];
  await toggleFollow(
    { type: 2, programme: { id: 5, follow_status }, school: { college_id: 9 } },
    {
      logsFirst,
      // `Object.values` keeps the order in which `toggleFollow` sets the fields, so 'log 9 2 5 9'
      // reads: unfollow, type 2, programme 5, school 9.
      addLog: (entry) => tell('log', ...Object.values(entry)),
      onGuest: () => tell('login'),
      onChange: (...change) => tell('change', ...change),
    },
    (question) => questions.push(question),
  );
  return questions[0];
}

// The list's type 2 comes first, then the server's 1 and 3, and the newly ticked 5 goes last.
test('a follow locks the type of its list and those followed before, and sends them in that order', async () => {
  serve(0);
  const question = await press(false, true);
  expect(question?.defaultIds).toEqual([2, 1, 3]);
  if (question) await saveSelection(question, toggle(firstSelection(question), 5));
  expect(story).toEqual([
    'addCalendarFollow 2,1,3,5',
    '操作成功',
    'log 8 2,1,3,5 5 9',
    'change 2 5 true',
  ]);
});

// A card records before its request, so the record stands even when the unfollow is refused. The
// sheet records afterwards, so a refusal leaves only the request and the message.
test.each([
  ['a card', 0, true, ['log 9 2 5 9', 'cancelCalendarFollow 2', '操作成功', 'change 2 5 false']],
  ['a card', 1, true, ['log 9 2 5 9', 'cancelCalendarFollow 2', '不行']],
  [
    'the sheet',
    0,
    false,
    ['cancelCalendarFollow 2', '操作成功', 'log 9 2 5 9', 'change 2 5 false'],
  ],
  ['the sheet', 1, false, ['cancelCalendarFollow 2', '不行']],
])('an unfollow from %s, answered with %d', async (_, code, logsFirst, expected) => {
  serve(code);
  await press(true, logsFirst);
  expect(story).toEqual(expected);
});

test.each([
  ['a guest', 0, '', ['login']],
  ['a refusal', 1, 't', ['不行']],
])('%s opens no dialog', async (_, code, token, expected) => {
  serve(code, token);
  expect(await press(false, true)).toBeUndefined();
  expect(story).toEqual(expected);
});

// An emptied selection goes out as a cancellation of types 1 to 5, and is still reported, as an
// empty string. A refused one is not reported.
test.each([
  [0, '', ['cancelCalendarFollow 1,2,3,4,5', '操作成功', 'report ']],
  [1, '4', ['addCalendarFollow 4', '不行']],
])('an edit answered with %d, of the set %p', async (code, selection, expected) => {
  serve(code);
  const question = {
    major_id: 5,
    defaultIds: [],
    ids: '1,4',
    report: (set: string) => tell('report', set),
  };
  expect(firstSelection(question)).toBe('1,4');
  await saveSelection(question, selection);
  expect(story).toEqual(expected);
});
