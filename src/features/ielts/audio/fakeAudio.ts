/*
 * Stands in for the device's microphone and player by keeping the callbacks it is given, which
 * `fakeDevice` then calls as the test wishes. Both objects share the variables below.
 */
import { ALREADY_STOPPED, type AudioPort, type PlaybackListener } from './AudioPort';

let takes = 0;
/**
 * Doubles as the sign that a take is running.
 */
let onProgress: ((time: number) => void) | undefined;
let listener: PlaybackListener | undefined;

/** For tests: a port without a device, whose reports the test sends. */
export const fakeAudio = {
  allowMicrophone: async (): Promise<boolean> => true,
  async startRecorder(report) {
    onProgress = report;
  },
  async pauseRecorder() {},
  async resumeRecorder() {},
  async stopRecorder(): Promise<string> {
    if (!onProgress) return ALREADY_STOPPED;
    onProgress = undefined;
    takes += 1;
    return `file:///take-${takes}`;
  },
  async startPlayer(_, next) {
    listener = next;
  },
  async pausePlayer() {},
  async resumePlayer() {},
  async seekPlayer() {},
  async stopPlayer() {
    listener = undefined;
  },
} satisfies AudioPort;

/**
 * Reports sent after a stop reach nobody and do no harm.
 */
export const fakeDevice = {
  isRecording: () => onProgress !== undefined,
  lastTake: () => `file:///take-${takes}`,
  recordUpTo: (time: number) => onProgress?.(time),
  playUpTo: (position: number, length: number) => listener?.onReport(position, length),
  failPlayback: () => listener?.onFailure(),
};
