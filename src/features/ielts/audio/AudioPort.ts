/** What `stopRecorder` answers when no take was running. */
export const ALREADY_STOPPED = 'Already stopped';

export type PlaybackListener = {
  onReport(position: number, length: number): void;
  onFailure(): void;
};

/** The device's one recorder and one player. All times are milliseconds. */
export type AudioPort = {
  /** Asks the student only while it isn't granted. */
  allowMicrophone(): Promise<boolean>;
  startRecorder(onProgress: (time: number) => void): Promise<void>;
  pauseRecorder(): Promise<void>;
  resumeRecorder(): Promise<void>;
  /** Answers the address of the take's file. */
  stopRecorder(): Promise<string>;
  /** Takes the place of whatever plays. */
  startPlayer(uri: string, listener: PlaybackListener): Promise<void>;
  pausePlayer(): Promise<void>;
  resumePlayer(): Promise<void>;
  seekPlayer(position: number): Promise<void>;
  stopPlayer(): Promise<void>;
};
