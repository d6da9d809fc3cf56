/*
 * Drives Conversation without a screen, against a scripted server and fake timers. The tests stand
 * in for the bubbles by calling shown and handleShowDesc, and requests stay open until a test
 * answers or refuses them by name. This lets them check the state between a request and its
 * answer, where most guards against double taps and late events do their work.
 */
import { events } from '#/core/state/events';
import { startSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { DialogMessage } from '../records';
import { scriptedServer } from '../scriptedServer';
import { FRESH_BATCH } from '../turnTexts';
import { Conversation, conversationOf, MORE_PREFERENCES } from './Conversation';

// Jest hoists these mocks above the imports, so the modules under test already load with them.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const REGIONS = {
  save_key: 'ambition_areas',
  config: [
    { value: 1, title: '英国' },
    { value: 3, title: '新加坡' },
    { value: 12, title: '美国' },
  ],
};

let server: ReturnType<typeof scriptedServer>;
/**
 * Ends the talks after each test. A talk left running would still hear the settings event of a
 * later one.
 */
let stops: (() => void)[];

beforeEach(() => {
  jest.useFakeTimers();
  server = scriptedServer();
  stops = [];
});
afterEach(() => {
  for (const stop of stops) stop();
});

/**
 * Ids count from 0; even ones are questions, odd ones answers. An even length therefore ends with
 * an answer, an odd one with an unanswered question.
 */
const history = (length: number) =>
  Array.from({ length }, (_, id) => ({ id, msg_type: 1 + (id % 2), msg_content: `第${id}句` }));

/**
 * With no turns given, the talk words an opening question itself, and that question is live until
 * shown.
 */
async function opened(turns: DialogMessage[] = []) {
  const talk = new Conversation(7, () => {});
  stops.push(talk.start());
  await server.answer('dialogdetail', { id: 7, dialog_detail: turns });
  return talk;
}

const last = (talk: Conversation) => talk.turns.at(-1) as DialogMessage;

/** A new dialog whose first answer stands and asks for regions. */
async function asked() {
  // Leaves two turns, with the answer revealed and its step set, which onSelectPlan needs before
  // it accepts a chip.
  const talk = await opened();
  void talk.shown(last(talk));
  await server.answer('getsolution', { solution: { id: 50 }, preferencestep: REGIONS });
  talk.handleShowDesc(last(talk));
  return talk;
}

test('a turn asks once its bubble stands, and leads on once its answer is revealed', async () => {
  const talk = await opened();
  const question = last(talk);
  expect(server.sent('getsolution')).toEqual([]);
  // The first call marks the turn as done before it asks, so the second returns early.
  void talk.shown(question);
  void talk.shown(question);
  expect(server.sent('getsolution')).toEqual([{ dialog_id: 7, demand: question.msg_content }]);

  await server.answer('getsolution', { solution: { id: 50 }, preferencestep: REGIONS });
  // The answer has arrived but isn't revealed: the talk still waits, so the spacer stays and the
  // buttons stay away.
  expect([talk.offersNext, talk.hasSpacer]).toEqual([false, true]);
  talk.handleShowDesc(last(talk));
  expect([talk.offersNext, talk.hasSpacer, talk.step]).toEqual([true, false, REGIONS]);
});

test('after a refusal the question can be asked again as it is, once', async () => {
  const told = jest.spyOn(toast, 'text');
  const talk = await opened();
  const question = last(talk);
  void talk.shown(question);
  expect([talk.isThinking, talk.offersNext]).toEqual([true, false]);
  await server.refuse('getsolution');
  expect(told).toHaveBeenCalledWith('分析失败');
  expect([talk.isThinking, talk.offersNext]).toEqual([false, true]);

  // The last turn is a question, so it is sent again without looking up preferences or adding a
  // turn. The second call finds the talk waiting.
  void talk.handleReload();
  void talk.handleReload();
  expect(server.sent('getsolution').map(({ demand }) => demand)).toEqual([
    question.msg_content,
    question.msg_content,
  ]);
  await server.answer('getsolution', { solution: { id: 50 } });
  expect(talk.turns.map(({ id }) => id)).toEqual([question.id, 50]);
});

// Loading marks every turn of the history as done, so question 2 isn't live and its bubble
// triggers no request.
test('a history that ends unanswered asks nothing by itself', async () => {
  const talk = await opened(history(3));
  expect([talk.offersNext, talk.isLive(last(talk))]).toEqual([true, false]);
  expect(server.sent('getsolution')).toEqual([]);
});

// Without saved preferences a fresh batch is asked for; with one, the last question is repeated,
// here id 2 of 0 to 3.
test.each([
  [{ data: null }, FRESH_BATCH],
  [{ data: { ambition_areas: '7' } }, '第2句'],
])('after an answer, 重新推荐 with %j asks "%s" and nothing else', async (preference, text) => {
  const talk = await opened(history(4));
  // The first call sets the waiting flag at once. It turns away the second call and the way to the
  // settings, so the emitted text isn't expected either. Four turns become five.
  void talk.handleReload();
  void talk.handleReload();
  talk.handleShowMore();
  events.emit('aiPickSchool', '给我换一批稳妥一点的');
  await server.answer('dialogpreference', preference);
  expect([talk.turns.length, last(talk).msg_content]).toEqual([5, text]);
});

test('who leaves while the assistant thinks comes back to the same question, and the next student to none', async () => {
  const open = () => conversationOf(7, () => {});
  const talk = open();
  const leave = talk.start();
  await server.answer('dialogdetail', { id: 7 });
  void talk.shown(last(talk));
  // A talk that is still on screen isn't handed out again; only leaving makes it available.
  expect(open()).not.toBe(talk);
  leave();
  expect(open()).toBe(talk);
  stops.push(talk.start());
  // The dialog is already loaded, so starting again sends no second dialogdetail.
  expect([talk.status, server.sent('dialogdetail').length]).toEqual(['success', 1]);

  leave();
  // A new session makes the pending request stale, so the next student gets a fresh talk even
  // though the old one is over.
  startSession();
  expect(open()).not.toBe(talk);
  await server.answer('getsolution', { solution: { id: 50 } });
  expect(server.sent('getsolution')).toHaveLength(1);
});

test('chips within the wait are saved together, and nothing else starts a turn meanwhile', async () => {
  const talk = await asked();
  // The second chip, at 900 ms, restarts the wait of 1,000. The repeated one at 1,800 is ignored
  // and restarts nothing, so the save goes out at 1,900.
  talk.onSelectPlan(12);
  jest.advanceTimersByTime(900);
  talk.onSelectPlan(3);
  jest.advanceTimersByTime(900);
  talk.onSelectPlan(3);
  void talk.handleReload();
  expect(server.sent('savedialogpreference')).toEqual([]);
  jest.advanceTimersByTime(100);
  await server.answer('savedialogpreference');
  expect(server.sent('savedialogpreference')).toEqual([
    { dialog_id: 7, save_key: 'ambition_areas', ambition_areas: '12,3' },
  ]);
  expect(server.sent('dialogpreference')).toEqual([]);
  // The saved value keeps the order of the taps, 12 before 3, while the sentence names the regions
  // in the order of the config.
  expect(last(talk).msg_content).toBe('给我换一批新加坡地区、美国地区的');
});

test('the last chip and a refused save both drop the picks', async () => {
  const talk = await asked();
  talk.onSelectPlan(1);
  // Cancels the pending save of chip 1 and clears the picks, but keeps the step, so chip 3 can
  // still be picked below.
  talk.onSelectPlan(MORE_PREFERENCES);
  jest.advanceTimersByTime(1_000);
  expect(newRouteTo).toHaveBeenCalledWith('aipicksetting?id=7');

  talk.onSelectPlan(3);
  jest.advanceTimersByTime(1_000);
  await server.refuse('savedialogpreference');
  // The array must match in length too, which proves that chip 1 was never sent.
  expect(server.sent('savedialogpreference')).toMatchObject([{ ambition_areas: '3' }]);
  expect(talk).toMatchObject({ planValue: '', step: null, isWaiting: false });
  expect(talk.turns).toHaveLength(2);
});

test('only the screen that opened the settings takes their text', async () => {
  // Both talks listen to the same event; focused() withdraws the expectation of the first one.
  const [below, above] = [await opened(history(2)), await opened(history(2))];
  below.handleShowMore();
  below.focused();
  above.handleShowMore();
  events.emit('aiPickSchool', '给我换一批稳妥一点的');
  expect([below.turns.length, above.turns.length]).toEqual([2, 3]);
});

// Ids 5 to 10 show first. The pulls bring in 1 to 4, then 0, and the third finds nothing older, so
// no spinner starts.
test('eleven turns come as six, four and one', async () => {
  const talk = await opened(history(11));
  const pulls = [1, 2, 3].map(() => {
    talk.pull();
    const seen = [talk.turns[0]?.id, talk.isPulling];
    // Lets the spinner end; during it a further pull would be ignored.
    jest.advanceTimersByTime(800);
    return seen;
  });
  expect(pulls).toEqual([
    [1, true],
    [0, true],
    [0, false],
  ]);
});

// Six of ten turns show at first. The question makes seven, the pull eleven and the answer twelve,
// because the answer is appended to the turns as they stand when it arrives.
test('a pull during a turn neither plays it again nor asks again', async () => {
  const talk = await opened(history(10));
  void talk.handleReload();
  await server.answer('dialogpreference', { data: null });
  const question = last(talk);
  void talk.shown(question);
  talk.pull();
  void talk.shown(question);
  await server.answer('getsolution', { solution: { id: 50 } });
  expect(server.sent('getsolution')).toHaveLength(1);
  expect(talk.turns).toHaveLength(12);
  expect(talk.turns.filter((turn) => talk.isLive(turn))).toMatchObject([{ id: 50 }]);
});
