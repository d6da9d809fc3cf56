import { AudioModule, type AudioRecorder, RecordingPresets } from 'expo-audio';

/** The library's types describe the phones' module only. */
type WebModule = { AudioRecorderWeb: new (options: object) => AudioRecorder };

/** Browsers record WebM, into memory. */
export async function prepareRecorder(): Promise<AudioRecorder> {
  const { AudioRecorderWeb } = AudioModule as unknown as WebModule;
  const recorder = new AudioRecorderWeb(RecordingPresets.HIGH_QUALITY.web);
  await recorder.prepareToRecordAsync();
  return recorder;
}
