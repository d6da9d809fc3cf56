/*
 * Drives the store through its public methods and the device through `fakeDevice`, lets time pass
 * with `wait`, and then reads `playerInfo` or `recordInfo`. The cases concern what overlaps:
 * timers that outlive their playback, stops that overtake a start, and failures in quick
 * succession.
 */
import { reaction } from 'mobx';
import * as platform from '#/core/device/platform';
import { openAppSystemSettings } from '#/core/native/systemSettings';
import { after, testBench, wait } from '../testBench';
import { fakeAudio, fakeDevice } from './fakeAudio';

jest.mock('#/api/client/post');
jest.mock('#/core/native/systemSettings');
// Plain properties, so that `jest.replaceProperty` can switch `IS_IOS` for a single test.
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));

test('a playback ends beyond 96 %, and is emptied 600 ms later', async () => {
  const { audio } = await testBench();
  await audio.onStartPlayer('a');
  // 9600 / 10000 is exactly 0.96 and doesn't count as over yet; one millisecond more does.
  fakeDevice.playUpTo(9600, 10_000);
  expect(audio.playerInfo).toMatchObject({ isPause: false, isFinish: false, recordTime: '00:09' });
  fakeDevice.playUpTo(9601, 10_000);
  await wait(599);
  expect(audio.playerInfo).toMatchObject({ isPause: true, isFinish: true, uri: 'a' });
  await wait(1);
  expect(audio.playerInfo).toMatchObject({ isFinish: false, uri: '', recordSecs: 0 });
});

test.each([
  ['an end', () => fakeDevice.playUpTo(1000, 1000)],
  ['a failure', fakeDevice.failPlayback],
])('the timer of %s leaves the next playback alone', async (_, end) => {
  const { audio } = await testBench();
  await audio.onStartPlayer('a');
  end();
  await wait(100);
  // The timer of `a` is due 500 ms into `b`, where it must not empty the `uri`.
  await audio.onStartPlayer('b');
  await wait(1000);
  expect(audio.playerInfo).toMatchObject({ uri: 'b', isPause: false, isFinish: false });
});

test('each of two failures in a row has its pulse', async () => {
  const { audio } = await testBench();
  const pulses: boolean[] = [];
  reaction(
    () => audio.playerInfo.isFinish,
    (isFinish) => pulses.push(isFinish),
  );
  jest.spyOn(fakeAudio, 'startPlayer').mockRejectedValue(new Error('no sound'));
  await audio.onStartPlayer('a');
  await wait(10);
  // The start of `b` lowers the flag that the failure of `a` raised, so the second failure can
  // raise it again; the last timer then lowers it.
  await audio.onStartPlayer('b');
  await wait(600);
  expect(pulses).toEqual([true, false, true, false]);
  expect(audio.playerInfo.uri).toBe('');
});

test('a stop calls off a playback that still waits for the library', async () => {
  const { audio } = await testBench();
  const start = jest.spyOn(fakeAudio, 'startPlayer');
  void audio.onStartPlayer('a');
  // The start is still loading the port here, and the stop outdates it before it reaches
  // `startPlayer`.
  await audio.onStopPlayer();
  await wait();
  expect(start).not.toHaveBeenCalled();
});

test.each([
  [true, '请在设置中打开麦克风权限'],
  [false, '请在允许录音权限之后重试'],
])('a refused microphone leads to the settings (iOS: %s)', async (isIos, text) => {
  const { audio, toasts } = await testBench();
  jest.mocked(openAppSystemSettings).mockClear();
  jest.replaceProperty(platform, 'IS_IOS', isIos);
  jest.spyOn(fakeAudio, 'allowMicrophone').mockResolvedValue(false);
  expect(await audio.onStartRecord()).toBe(false);
  expect(toasts).toHaveBeenCalledWith(text);
  await wait(1499);
  expect(openAppSystemSettings).not.toHaveBeenCalled();
  await wait(1);
  expect(openAppSystemSettings).toHaveBeenCalledTimes(1);
});

test('a stop waits for a slow start, and a second stop keeps the file', async () => {
  const { audio } = await testBench();
  jest.spyOn(fakeAudio, 'allowMicrophone').mockImplementation(() => after(500, true));
  void audio.onStartRecord();
  // Queued behind the start, which waits 500 ms for the permission. The stop after it finds no
  // take running and has to keep the address.
  void audio.onStopRecord();
  await wait(500);
  await audio.onStopRecord();
  expect(fakeDevice.isRecording()).toBe(false);
  expect(audio.recordInfo).toMatchObject({ isFinish: true, uri: fakeDevice.lastTake() });
});
