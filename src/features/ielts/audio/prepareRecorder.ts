import {
  AudioModule,
  AudioQuality,
  type AudioRecorder,
  IOSOutputFormat,
  type RecordingOptions,
  RecordingPresets,
} from 'expo-audio';
import { IS_IOS } from '#/core/device/platform';
import { TAKE_EXTENSION } from './takeExtension';

const { android, ios, web, ...preset } = RecordingPresets.HIGH_QUALITY;
const COMMON = {
  ...preset,
  numberOfChannels: 2,
  fileName: 'yasi',
  extension: `.${TAKE_EXTENSION}`,
};
const OPTIONS: RecordingOptions = {
  ...COMMON,
  android: { ...android, audioEncoder: 'aac', audioSource: 'mic' },
  ios: { ...ios, outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH },
  web,
};

let recorder: AudioRecorder | undefined;

/** The one recorder, ready for a take. The library makes recorders only for components. */
export async function prepareRecorder(): Promise<AudioRecorder> {
  // The constructor takes this system's options flat, the preparation takes them nested.
  recorder ??= new AudioModule.AudioRecorder({
    ...COMMON,
    ...(IS_IOS ? OPTIONS.ios : OPTIONS.android),
  });
  await recorder.prepareToRecordAsync(OPTIONS);
  return recorder;
}
