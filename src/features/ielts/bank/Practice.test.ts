/*
 * Runs `Practice` against a simulated server and the fake audio port, and checks which question it
 * settles on and when it records. Each test starts from `opened`, may replace the server's
 * answers, and lets time pass with `wait` so that slow answers arrive in a chosen order.
 */
import type { Fields } from '#/api/types';
import { fakeAudio, fakeDevice } from '../audio/fakeAudio';
import { after, ok, REFUSED, testBench, wait } from '../testBench';
import { Practice } from './Practice';

jest.mock('#/api/client/post');

/** Of a talk with three questions, whose ids are 11 to 13. */
const detail = ({ topic_no }: Fields, my_answer = {}) =>
  ok({
    topic_stat: [{}, {}, {}],
    topic: { topic: Number(topic_no) > 3 ? null : { id: 10 + Number(topic_no), talk_id: 1 } },
    answer: { my_answer },
  });

/**
 * The test's own handlers come last and so win over the default. The load is not awaited; the
 * second of waiting also covers the repeated load that follows a first success.
 */
async function opened(server: Parameters<typeof testBench>[0] = {}, topicNo?: string) {
  const bench = await testBench({ topicDetail: (fields) => detail(fields), ...server });
  const practice = new Practice('1', topicNo);
  void practice.load();
  await wait(1000);
  return { ...bench, practice };
}

// 'abc' is not a number and falls back to 1. For '9' the answer lists three questions, so 3 is
// loaded instead, and the attempt at 9 logs no view.
test.each([
  [undefined, 1],
  ['abc', 1],
  ['2', 2],
  ['9', 3],
])('the link to question %p opens number %i, with two view logs', async (topicNo, number) => {
  const { practice, sent } = await opened({}, topicNo);
  expect(practice.number).toBe(number);
  expect(sent('createClickLog').map(({ type, topic_id }) => [type, topic_id])).toEqual([
    ['view', 10 + number],
    ['view', 10 + number],
  ]);
});

// Question 2 answers after 500 ms, when question 3 is already there. The list of question 1 takes
// 3000 ms and is still under way when the student moves on.
test('late answers about an earlier question are dropped', async () => {
  const { practice } = await opened({
    topicDetail: (fields) => after(fields.topic_no === 2 ? 500 : 10, detail(fields)),
    answerList: ({ topic_id }) =>
      after(topic_id === 11 ? 3000 : 10, ok({ data: [{ id: topic_id }], last_page: 1 })),
  });
  practice.nextTopic();
  practice.nextTopic();
  await wait(5000);
  expect([practice.topic?.id, practice.answers.items, practice.waitsFor]).toEqual([
    13,
    [{ id: 13 }],
    null,
  ]);
});

test('nothing is recorded for a question that is loading or has failed', async () => {
  let isDown = true;
  const { practice } = await opened({
    topicDetail: (fields) => after(100, fields.topic_no === 2 && isDown ? REFUSED : detail(fields)),
  });
  // The press comes while question 2 is wanted but question 1 is still loaded, so it is ignored.
  practice.nextTopic();
  practice.recordSound();
  await wait(1000);
  expect(practice.status).toBe('error');

  // After a failure the first press only loads the question again; it takes another one to record.
  isDown = false;
  practice.recordSound();
  await wait(1000);
  expect([practice.status, fakeDevice.isRecording()]).toEqual(['success', false]);
  practice.recordSound();
  await wait();
  expect(practice.recorder).toMatchObject({ isOpen: true, topic: { id: 12 } });
});

test('no second answer while one is graded, and a failed reload keeps the question', async () => {
  let isDown = false;
  const { practice, toasts } = await opened({
    topicDetail: (fields) => (isDown ? REFUSED : detail(fields, { id: 5, is_grade: 1 })),
  });
  // The reload fails for the question already loaded, so only a toast tells of it and the status
  // stays.
  isDown = true;
  await practice.load('pull');
  practice.recordSound();
  expect(toasts.mock.calls.flat()).toEqual(['服务繁忙', '请等待评分建议出现后，再次录音哦']);
  expect(practice.status).toBe('success');
});

test('a take that is still starting ends with its question', async () => {
  const { practice } = await opened();
  // The permission takes 500 ms, and the student moves on in the meantime. When it is granted, the
  // start has been cancelled, so no sheet opens and no recording runs.
  jest.spyOn(fakeAudio, 'allowMicrophone').mockImplementation(() => after(500, true));
  practice.recordSound();
  practice.nextTopic();
  await wait(1000);
  expect([practice.recorder.isOpen, fakeDevice.isRecording()]).toEqual([false, false]);
});
