import type { AudioPort } from './AudioPort';

/** At first use, so that the launch opens no audio session and the first script holds no audio library. */
export const loadAudioPort = (): Promise<AudioPort> =>
  import('./deviceAudio').then((m) => m.deviceAudio);
