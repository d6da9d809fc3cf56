/*
 * Plays mock exams through `ExamRun` with a fake audio device, a fake server and controlled time.
 * `started` builds the bench and returns small steps such as hearing a sound or speaking an
 * answer; `goTo` chains them up to a given question. The tests then look at the phase, at what was
 * sent, at the sounds begun and at the calls of `close` and `showResult`. The device is shared by
 * the module, so a test drives whatever its own run has playing or recording.
 */
import { fakeAudio, fakeDevice } from '../audio/fakeAudio';
import { after, LOST, ok, REFUSED, testBench, wait } from '../testBench';
import { ExamRun } from './ExamRun';
import { phaseOf } from './runner';

// Jest lifts these calls above the imports, so `ExamRun` gets the mocks. The file part becomes an
// empty blob, and no recording has to exist on disk.
jest.mock('#/api/client/post');
jest.mock('#/api/analytics/postClick');
jest.mock('#/api/catalogue/filePart', () => ({ filePart: async () => new Blob() }));

/**
 * Ids run on from `first`, and the sound is named after the id: talk(3, 13, 3) has the questions
 * 13, 14 and 15 with q13, q14 and q15.
 */
const talk = (id: number, first: number, count: number) => ({
  id,
  topics: Array.from({ length: count }, (_, at) => ({
    id: first + at,
    topic_audo: `q${first + at}`,
  })),
});
/**
 * 12 + 1 + 3 = 16 questions whose ids equal their positions 0 to 15, which lets the tests compare
 * the two directly. The talk with id 4 has no topics and must not disturb the count.
 */
const exam = (part3 = [talk(3, 13, 3)]) =>
  ok({
    id: 9,
    topics_and_answer: { part1: [talk(1, 0, 12), { id: 4 }], part2: [talk(2, 12, 1)], part3 },
  });

async function started(server: Parameters<typeof testBench>[0] = {}) {
  const bench = await testBench({ mockExam: () => exam(), ...server });
  const ways = { close: jest.fn(), showResult: jest.fn() };
  // The spy is set before the run starts, so that it also records the first prompt.
  const played = jest.spyOn(fakeAudio, 'startPlayer');
  const run = new ExamRun('', ways);
  // `start` returns the cleanup; calling `end` stands for leaving the screen.
  const end = run.start();
  await wait();

  const act = async (
    type: 'skip' | 'replay' | 'prepared' | 'answer' | 'back' | 'stay' | 'interrupted' | 'resend',
  ) => {
    run.send({ type });
    await wait();
  };
  const hear = async () => {
    // Position equals duration, which is how the device reports a sound played to its end.
    fakeDevice.playUpTo(1000, 1000);
    await wait();
  };
  const speak = async (time = 12_500) => {
    await act('answer');
    fakeDevice.recordUpTo(time);
    run.send({ type: 'longPress', time });
    // The short wait lets upload and release go through, unless the test has slowed the storage.
    await wait(10);
  };
  /** Until the question at `index` waits for its answer, or the closing prompt plays. */
  const goTo = async (index: number, pass = hear) => {
    for (let step = 0; step < 60 && !run.state.isFinished; step += 1) {
      const phase = phaseOf(run.state);
      if (phase === 'preparation') await act('prepared');
      else if (phase === 'prompt') await pass();
      else if (phase === 'question') await hear();
      else if (run.state.index === index) return;
      else await speak();
    }
  };
  const sounds = () => played.mock.calls.map(([uri]) => uri.split('/').pop());
  return { ...bench, ...ways, run, end, act, hear, speak, goTo, played, sounds };
}

// Skipped prompts are still begun, so both ways expect the same list of sounds.
test.each(['heard', 'skipped'])('a whole exam whose prompts are %s', async (way) => {
  const { goTo, hear, act, sounds, sent, showResult, upload } = await started();
  const pass = way === 'heard' ? hear : () => act('skip');
  await goTo(16, pass);
  expect(showResult).not.toHaveBeenCalled();
  await pass();

  const questions = (first: number, count: number) =>
    talk(0, first, count).topics.map(({ topic_audo }) => topic_audo);
  // q12 is missing on purpose: the question of part 2 is read during the preparation and not
  // played.
  expect(sounds()).toEqual([
    'part1-voice.MP3',
    ...questions(0, 12),
    '1698286607.mp3',
    '1698128225.mp3',
    ...questions(13, 3),
    '1698128268.mp3',
  ]);
  const releases = sent('mockExamReleaseAudio');
  expect(releases.map(({ topic_id }) => topic_id)).toEqual([...Array(16).keys()]);
  // A take of 12,500 ms is sent as 13 seconds.
  expect(releases[12]).toMatchObject({ mock_exam_id: 9, talk_id: 2, answer_audo_duration: 13 });
  expect(
    Object.fromEntries(upload.mock.lastCall?.[0] as unknown as Iterable<[string, string]>).key,
  ).toMatch(/^voice-file\/mock_test\/\d+_mock_test\.mp3$/);
  expect([sent('mockExamComplete').length, showResult.mock.calls]).toEqual([1, [[9, true]]]);
});

test('an exam can be finished when no sound loads', async () => {
  const { played, goTo, showResult } = await started();
  played.mockRejectedValue(new Error('no sound'));
  fakeDevice.failPlayback();
  await wait();
  // The way to pass a prompt rejects here, so the test fails as soon as any prompt waits for the
  // student instead of moving on by itself.
  await goTo(16, () => Promise.reject(new Error('waits for a sound')));
  expect(showResult).toHaveBeenCalledTimes(1);
});

test('a question whose sound stalls can be heard again or answered', async () => {
  const { run, act, audio } = await started();
  await act('skip');
  // Progress at 200 starts the waiting time anew. The question is given up after 8000 ms without
  // progress, not 8000 ms after it began.
  for (const position of [100, 200]) {
    fakeDevice.playUpTo(position, 1000);
    await wait(7999);
    expect(phaseOf(run.state)).toBe('question');
  }
  await wait(1);
  expect([phaseOf(run.state), audio.playerInfo.uri]).toEqual(['ready', '']);
  await act('replay');
  expect(phaseOf(run.state)).toBe('question');
});

test('a late exam begins when it is there, and an incomplete one is a failure', async () => {
  // The first exam has no talks in part 3 and counts as incomplete, the second is whole.
  const answers = [exam([]), exam()];
  const { run, hear, sounds } = await started({
    mockExam: () => after(5000, answers.shift() ?? REFUSED),
  });
  await hear();
  await wait(5000);
  expect([run.state.status, sounds()]).toEqual(['error', ['part1-voice.MP3']]);
  void run.load();
  await wait(5000);
  // The loaded exam goes straight on with q0, as the prompt was already heard before the failure.
  expect([phaseOf(run.state), sounds()[1]]).toEqual(['question', 'q0']);
});

test('the preparation takes sixty seconds', async () => {
  const { run, goTo, speak, hear } = await started();
  // Position 11 is the last of part 1. Its answer leads to a prompt, and the countdown begins when
  // that has been heard.
  await goTo(11);
  await speak();
  await hear();
  await wait(59_000);
  expect([phaseOf(run.state), run.state.seconds]).toEqual(['preparation', 1]);
  await wait(1000);
  expect(phaseOf(run.state)).toBe('ready');
});

// Position 0 belongs to part 1 and position 12 is the one question of part 2, which have different
// limits.
test.each([
  [0, 45_000],
  [12, 120_000],
])(
  'at position %i the limit, a long press and the background submit once',
  async (index, limit) => {
    const { run, goTo, act, upload, storeAfter, sent } = await started();
    await goTo(index);
    // Set after `goTo`, so the earlier answers go through quickly and just this upload takes a
    // second, in which the other ways to submit are tried.
    storeAfter(1000);
    await act('answer');
    fakeDevice.recordUpTo(limit);
    // The limit itself is still allowed; the take is submitted 1 ms beyond it.
    expect(run.state.isSubmitting).toBe(false);
    fakeDevice.recordUpTo(limit + 1);
    expect(run.state.isSubmitting).toBe(true);
    fakeDevice.recordUpTo(limit + 100);
    run.send({ type: 'longPress', time: limit });
    await act('interrupted');
    await act('stay');
    await wait(1000);
    expect([
      upload.mock.calls.length,
      sent('mockExamReleaseAudio').length,
      run.state.index,
    ]).toEqual(Array(3).fill(index + 1));
  },
);

test('a refused answer is told, and stays for another long press', async () => {
  const answers = [REFUSED];
  const { run, goTo, speak, toasts } = await started({
    mockExamReleaseAudio: () => answers.shift() ?? ok(),
  });
  await goTo(0);
  await speak();
  expect([phaseOf(run.state), toasts.mock.calls]).toEqual(['recording', [['服务繁忙']]]);
  // No new recording is made: the take is kept after the refusal and sent by the second long
  // press.
  run.send({ type: 'longPress', time: 12_500 });
  await wait(10);
  expect(run.state.index).toBe(1);
});

test('the confirmation silences a question and pauses a take; the permission dialog opens none', async () => {
  const { run, act, audio, close } = await started();
  await act('skip');
  await act('back');
  // The silenced question counts as heard, so the student finds it ready to answer after staying.
  expect([run.state.isAsking, phaseOf(run.state)]).toEqual([true, 'ready']);
  await act('stay');

  // The permission takes 500 ms, and the interruption in that time stands for the system dialog
  // covering the app.
  jest.spyOn(fakeAudio, 'allowMicrophone').mockImplementationOnce(() => after(500, true));
  await act('answer');
  await act('interrupted');
  await wait(500);
  expect(run.state).toMatchObject({ isAsking: false, isRecord: true });
  await act('interrupted');
  expect(audio.recordInfo.isPause).toBe(true);
  await act('stay');
  expect([audio.recordInfo.isPause, close.mock.calls]).toEqual([false, []]);
});

test('leaving during an upload releases nothing and plays nothing', async () => {
  const { goTo, speak, storeAfter, end, sent, sounds } = await started();
  await goTo(0);
  storeAfter(1000);
  await speak();
  end();
  await wait(2000);
  // q0 is still the last sound, so the finished upload neither released the answer nor moved on to
  // q1.
  expect([sent('mockExamReleaseAudio'), sounds().pop()]).toEqual([[], 'q0']);
});

test('leaving during the closing prompt asks nothing and opens no result', async () => {
  const { goTo, act, end, close, showResult } = await started();
  await goTo(16);
  await act('back');
  end();
  await wait(1000);
  // The completion has already been accepted here, so going back closes at once without a
  // question, and the result does not open afterwards.
  expect([close.mock.calls.length, showResult.mock.calls]).toEqual([1, []]);
});

test('a completion without a reply is sent again, by itself and by the student, until the server answers', async () => {
  const answers = [LOST, LOST, LOST];
  const { run, goTo, hear, act, sent, close, showResult, toasts } = await started({
    mockExamComplete: () => answers.shift() ?? ok(),
  });
  const tries = () => sent('mockExamComplete').length;
  await goTo(16);
  expect(phaseOf(run.state)).toBe('completion');
  await hear();
  await act('back');
  // As long as no reply has come, going back asks first, and a closing prompt that has ended does
  // not open the result.
  expect([run.state.isAsking, close.mock.calls, showResult.mock.calls]).toEqual([true, [], []]);

  await wait(2000);
  expect(tries()).toBe(2);
  // The student's press comes before the next automatic try and counts as the third.
  await act('resend');
  expect(tries()).toBe(3);
  // After the third loss the pause is 8000 ms: at 7999 there are still three tries, and 1 ms later
  // the fourth.
  await wait(7999);
  expect(tries()).toBe(3);
  await wait(1);
  // The success also withdraws the open question about leaving. Lost replies raise no toast,
  // unlike refusals.
  expect([tries(), run.state.isAsking, toasts.mock.calls]).toEqual([4, false, []]);
  expect(showResult.mock.calls).toEqual([[9, true]]);
  await wait(60_000);
  expect(tries()).toBe(4);
});

// A refusal as fifth try is followed by another, while one as sixth or seventh ends the sending
// with false. Losses alone do not end it: six of them are still followed by a seventh try.
test.each([
  ['a busy server', [LOST, ...Array(4).fill(REFUSED), ok()], true],
  ['a server that never takes it', Array(6).fill(REFUSED), false],
  ['a server that is back and refuses it', [...Array(6).fill(LOST), REFUSED], false],
])('a refused completion is told and sent again: %s', async (_case, answers, isTaken) => {
  // Both counts are taken before the run starts, because `shift` empties the array as the server
  // answers.
  const tries = answers.length;
  const refusals = answers.filter((answer) => answer === REFUSED).length;
  const { goTo, hear, sent, showResult, toasts } = await started({
    mockExamComplete: () => answers.shift() ?? LOST,
  });
  await goTo(16);
  await hear();
  expect(showResult).not.toHaveBeenCalled();
  await wait(120_000);
  expect([sent('mockExamComplete').length, showResult.mock.calls]).toEqual([tries, [[9, isTaken]]]);
  expect(toasts.mock.calls).toEqual(Array(refusals).fill(['服务繁忙']));
});

test('a completion is no longer sent when the screen has gone', async () => {
  // The server stays silent for good, so a timer left running after `end` would show up as a
  // second request within the minute.
  const { goTo, end, sent } = await started({ mockExamComplete: () => LOST });
  await goTo(16);
  end();
  await wait(60_000);
  expect(sent('mockExamComplete')).toHaveLength(1);
});
