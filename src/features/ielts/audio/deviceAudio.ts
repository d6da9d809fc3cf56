import {
  type AudioPlayer,
  type AudioRecorder,
  createAudioPlayer,
  getRecordingPermissionsAsync,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { clock } from '#/core/time/clock';
import { ALREADY_STOPPED, type AudioPort } from './AudioPort';
import { prepareRecorder } from './prepareRecorder';

const REPORT_INTERVAL = 100;

let take: { recorder: AudioRecorder; endReports(): void } | undefined;
let playback: { player: AudioPlayer; isPaused: boolean; unlisten(): void } | undefined;

/** An iPhone records only in this mode, and unless told otherwise lets other apps' music play over the question. */
const setMode = (allowsRecording: boolean) =>
  setAudioModeAsync({ allowsRecording, playsInSilentMode: true, interruptionMode: 'doNotMix' });

function endPlayback() {
  if (!playback) return;
  const { player, unlisten } = playback;
  playback = undefined;
  unlisten();
  player.pause();
  player.remove();
  player.release();
}

export const deviceAudio: AudioPort = {
  allowMicrophone: async () =>
    (await getRecordingPermissionsAsync()).granted ||
    (await requestRecordingPermissionsAsync()).granted,

  async startRecorder(onProgress) {
    await deviceAudio.stopRecorder();
    await setMode(true);
    const recorder = await prepareRecorder();
    try {
      recorder.record();
    } catch (error) {
      // Android refuses to prepare a recorder again that is still prepared, and would take no more answers.
      await recorder.stop();
      throw error;
    }
    // The library sends no progress, and after the stop its time is 0.
    const report = () => onProgress(recorder.getStatus().durationMillis);
    const stopTimer = clock.every(REPORT_INTERVAL, report);
    take = {
      recorder,
      endReports() {
        stopTimer();
        report();
      },
    };
  },

  // Whatever the status says: what a phone paused by itself in the background, it would also resume.
  pauseRecorder: async () => take?.recorder.pause(),
  resumeRecorder: async () => take?.recorder.record(),

  async stopRecorder() {
    if (!take) return ALREADY_STOPPED;
    const { recorder, endReports } = take;
    take = undefined;
    endReports();
    await recorder.stop();
    // The take is safe by now, and the next playback sets the mode again.
    await setMode(false).catch(() => {});
    return recorder.uri ?? '';
  },

  async startPlayer(uri, { onReport, onFailure }) {
    endPlayback();
    const player = createAudioPlayer(uri, { updateInterval: REPORT_INTERVAL });
    // The end and a failure can each be told twice, so the first one removes the player.
    const listener = player.addListener('playbackStatusUpdate', (status) => {
      const length = status.duration * 1000;
      if (status.error || status.didJustFinish) endPlayback();
      if (status.error) onFailure();
      else if (status.didJustFinish) {
        const end = length || status.currentTime * 1000 || 1;
        onReport(end, end);
      } else if (length > 0) onReport(status.currentTime * 1000, length);
    });
    const own = { player, isPaused: false, unlisten: () => listener.remove() };
    playback = own;
    await setMode(take !== undefined);
    if (playback === own && !own.isPaused) player.play();
  },

  async pausePlayer() {
    if (!playback) return;
    playback.isPaused = true;
    playback.player.pause();
  },
  async resumePlayer() {
    if (!playback) return;
    playback.isPaused = false;
    playback.player.play();
  },
  seekPlayer: async (position) => playback?.player.seekTo(position / 1000),
  stopPlayer: async () => endPlayback(),
};
