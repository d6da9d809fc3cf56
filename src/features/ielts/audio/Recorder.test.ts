/*
 * Runs `Recorder` with the real store on a fake device and a fake server. `recording` opens a
 * take, `finished` brings it to the shortest length that may be ended, and `publish` sends it off;
 * the tests then compare toasts, dialogs and the requests that went out. Most weight lies on what
 * overlaps or fails: leaving during a start, publishing during a slow stop, and retrying after a
 * refusal or a lost reply.
 */
import { filePart } from '#/api/catalogue/filePart';
import { config } from '#/core/settings/config';
import { after, LOST, ok, REFUSED, testBench, wait } from '../testBench';
import { fakeAudio, fakeDevice } from './fakeAudio';
import { Recorder } from './Recorder';

jest.mock('#/api/client/post');
jest.mock('#/api/catalogue/filePart', () => ({ filePart: jest.fn(async () => new Blob()) }));

const TOPIC = { id: 7, talk_id: 3, topic: 'Why?' };

/**
 * The default `talk_key` gives a take the limit of 60 seconds; `'2'` raises it to 180.
 */
async function recording(server = {}, talk_key: string | number = 1) {
  const bench = await testBench(server);
  const finish = jest.fn();
  const recorder = new Recorder(finish);
  await recorder.open({ ...TOPIC, talk_key });
  return { ...bench, recorder, finish };
}

async function finished(server = {}) {
  const bench = await recording(server);
  fakeDevice.recordUpTo(10_000);
  // The stop isn't awaited, so a test that goes on at once may find it still under way.
  bench.recorder.finishRecord();
  return bench;
}

/**
 * Doesn't await the upload, since one test lets the storage take 5000 ms, but lets one second
 * pass.
 */
async function publish(recorder: Recorder) {
  void recorder.uploadRecord();
  await wait(1000);
}

test('a take can be ended from ten seconds on', async () => {
  const { recorder, toasts } = await recording();
  fakeDevice.recordUpTo(9999);
  recorder.finishRecord();
  expect([recorder.isFinished, toasts.mock.lastCall]).toEqual([false, ['录音最少10秒哦']]);
  fakeDevice.recordUpTo(10_000);
  recorder.finishRecord();
  await wait();
  expect([recorder.isFinished, fakeDevice.isRecording()]).toEqual([true, false]);
});

test.each([
  [1, 60_000],
  ['2', 180_000],
])('a take for part %s ends by itself beyond %i ms, also the second', async (part, limit) => {
  const { recorder } = await recording({}, part);
  // The second round shows that the limit still holds after `reRecord`, which opens no new
  // session.
  for (const _ of ['first', 'second']) {
    fakeDevice.recordUpTo(limit);
    expect(recorder.isFinished).toBe(false);
    fakeDevice.recordUpTo(limit + 1);
    expect(recorder).toMatchObject({ isFinished: true, dialog: 'limit' });
    recorder.closeToast();
    recorder.reRecord();
    await wait();
  }
});

test('the background pauses a running take, and only that', async () => {
  const { recorder, audio } = await recording();
  recorder.leaveForeground();
  await wait();
  expect([recorder.dialog, audio.recordInfo.isPause]).toEqual(['pause', true]);
  recorder.closeToast();
  await wait();
  expect(audio.recordInfo.isPause).toBe(false);

  fakeDevice.recordUpTo(10_000);
  recorder.finishRecord();
  // The take is finished by now, so leaving the app must bring up no dialog.
  recorder.leaveForeground();
  expect(recorder.dialog).toBeNull();
});

test("another screen's take is neither limited nor discarded", async () => {
  const { recorder, audio } = await recording();
  recorder.discard();
  await wait();
  await audio.onStartRecord();
  // 100 seconds are beyond this topic's limit of 60, but the first `discard` ended the watching.
  // The second one finds no session and must leave the running take alone.
  fakeDevice.recordUpTo(100_000);
  recorder.discard();
  await wait();
  expect([recorder.dialog, fakeDevice.isRecording()]).toEqual([null, true]);
});

test('leaving discards a take that is still starting', async () => {
  await testBench();
  jest.spyOn(fakeAudio, 'allowMicrophone').mockImplementation(() => after(500, true));
  const recorder = new Recorder(() => {});
  void recorder.open(TOPIC);
  // `open` is still waiting for the permission, which comes after 500 ms and must then open
  // nothing.
  recorder.discard();
  await wait(500);
  expect([recorder.isOpen, fakeDevice.isRecording()]).toEqual([false, false]);
});

test('publishing sends the newest take once, however slowly it stops', async () => {
  const { recorder, upload, sent, finish } = await finished();
  recorder.reRecord();
  await wait();
  fakeDevice.recordUpTo(12_000);
  const { stopRecorder } = fakeAudio;
  // Holds the stop back for 300 ms, so that the upload is asked for before the take has its
  // address.
  jest
    .spyOn(fakeAudio, 'stopRecorder')
    .mockImplementationOnce(() => after(300, 0).then(stopRecorder));
  recorder.finishRecord();
  recorder.choose(0);
  void recorder.uploadRecord();
  // These calls come during the upload and change nothing: one release goes out, with the
  // `overted: 0` chosen before it.
  recorder.choose(1);
  recorder.reRecord();
  await publish(recorder);

  expect(filePart).toHaveBeenLastCalledWith({
    uri: fakeDevice.lastTake(),
    name: 'sound.mp3',
    type: 'audio/mp3',
  });
  expect(upload.mock.calls.map(([form]) => [...(form as unknown as Iterable<unknown>)])).toEqual([
    [
      ['file', expect.any(Blob)],
      ['timestamp', expect.stringMatching(/^\d+$/)],
      ['sign', 'last'],
      ['source', 'config'],
      ['path', 'voice-file/list'],
      ['key', expect.stringMatching(/^voice-file\/list\/\d+_yasi\.mp3$/)],
      ['token', 'token'],
    ],
  ]);
  expect(sent('ReleaseAudio')).toEqual([
    { talk_id: 3, topic_id: 7, answer_audo: `${config.configHost}/stored`, overted: 0, channel: 1 },
  ]);
  expect([recorder.isOpen, finish.mock.calls.length]).toEqual([false, 1]);
});

test('the take outlives every failure, the token only a refused release', async () => {
  // Four tries: the upload fails, the storage refuses, the release is refused, and the last one
  // succeeds. It reuses the token of the third, hence three token requests in all.
  const releases = [REFUSED, ok()];
  const { recorder, upload, storeAfter, sent, toasts } = await finished({
    ReleaseAudio: () => releases.shift(),
  });
  upload.mockRejectedValueOnce(new Error('offline'));
  await publish(recorder);
  storeAfter(0, { error: 'bad token' });
  await publish(recorder);
  storeAfter(0);
  await publish(recorder);
  await publish(recorder);
  expect(toasts.mock.calls.flat()).toEqual([
    '上传失败,请重试',
    '上传失败,请重试',
    '服务繁忙',
    '上传成功',
  ]);
  expect(sent('token')).toHaveLength(3);
});

test('a take that was published without a reply goes out no second time, and as the student now wants it', async () => {
  // The first release gets no usable reply. The second try can't read the list and releases
  // nothing. The third finds the list empty and releases again, but the reply is lost. The fourth
  // finds the first address published as public and only switches it to 0.
  const releases = [{}, LOST];
  const lists = [LOST, ok({ data: [] })];
  const { recorder, storeAfter, sent, toasts, finish } = await finished({
    ReleaseAudio: () => releases.shift(),
    answerList: () =>
      lists.shift() ??
      ok({ data: [{ id: 4 }, { id: 5, overted: 1, answer_audo: `${config.configHost}/first` }] }),
  });
  storeAfter(0, { key: 'first' });
  await publish(recorder);
  expect(toasts.mock.lastCall).toEqual(['上传失败,请重试']);
  await publish(recorder);
  expect(sent('ReleaseAudio')).toHaveLength(1);
  storeAfter(0, { key: 'second' });
  await publish(recorder);
  recorder.choose(0);
  await publish(recorder);

  expect(sent('answerList')[0]).toEqual({ topic_id: 7, count: 10, page: 1, source: 1 });
  expect([sent('ReleaseAudio').length, sent('setOverted')]).toEqual([
    2,
    [{ answer_id: 5, overted: 0, channel: 1 }],
  ]);
  expect([toasts.mock.lastCall, finish.mock.calls.length]).toEqual([['上传成功'], 1]);
});

test('a take that is discarded during its upload is not released', async () => {
  const { recorder, storeAfter, sent, finish } = await finished();
  storeAfter(5000);
  await publish(recorder);
  // One second into an upload of five. When the storage answers at last, the session is aborted,
  // so neither a release nor `finish` may follow.
  recorder.close();
  recorder.discard();
  expect(recorder.isUploading).toBe(false);
  await wait(5000);
  expect([sent('ReleaseAudio'), finish.mock.calls]).toEqual([[], []]);
});
