import { deviceAudio } from './deviceAudio';

jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }));

/** As on Android: a second preparation needs a stop before it, and a call may hold the microphone. */
const mockRecorder = {
  isPrepared: false,
  isBusy: true,
  uri: 'file:///take',
  record() {
    if (this.isBusy) throw new Error('start failed');
  },
  async stop() {
    this.isPrepared = false;
  },
  getStatus: () => ({ durationMillis: 0 }),
};
jest.mock('./prepareRecorder', () => ({
  async prepareRecorder() {
    if (mockRecorder.isPrepared) throw new Error('already prepared');
    mockRecorder.isPrepared = true;
    return mockRecorder;
  },
}));

test('after a take that could not start, the next one does', async () => {
  await expect(deviceAudio.startRecorder(() => {})).rejects.toThrow('start failed');
  mockRecorder.isBusy = false;
  await deviceAudio.startRecorder(() => {});
  await expect(deviceAudio.stopRecorder()).resolves.toBe('file:///take');
});
