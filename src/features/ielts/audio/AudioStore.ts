/*
 * Keeps the state of one recording and one playback in two observable records and drives the audio
 * port, which is loaded on first use. Recorder calls pass through a queue and reach the device one
 * after the other. Player calls aren't queued: each start or stop raises a counter, and what an
 * older playback still delivers is dropped because its number no longer matches. The token for
 * uploads is fetched and held here too.
 */
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { IS_IOS } from '#/core/device/platform';
import { openAppSystemSettings } from '#/core/native/systemSettings';
import { observeClass } from '#/core/state/observeClass';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { ALREADY_STOPPED, type AudioPort } from './AudioPort';
import { loadAudioPort } from './loadAudioPort';
import { clockText } from './timeTexts';

/** `recordSecs` and `duration` are milliseconds. */
const NO_TAKE = {
  isPause: true,
  isFinish: false,
  isRecording: false,
  recordSecs: 0,
  recordTime: '',
  uri: '',
};
/**
 * The `duration` isn't 0 even before the first report, so that `recordSecs / duration` is 0 and
 * not NaN.
 */
const NO_PLAYBACK = {
  isFinish: false,
  isPause: true,
  recordSecs: 0,
  recordTime: '',
  duration: 100_000,
  uri: '',
};
const AT_START = { recordSecs: 0, recordTime: clockText(0) };

/** So much of a recording counts as all of it. */
const END = 0.96;
const PULSE = 600;
const UNKNOWN_LENGTH = 1_000_000;
const SETTINGS_DELAY = 1500;

/**
 * The app's one take and one playback. `playerInfo.isFinish` rises for a moment whenever a playback ends,
 * is stopped or fails. Hosted pages can call whatever is public here.
 */
export class AudioStore {
  /**
   * Both records are changed in place, so a reference taken once, as in `Recorder.open`, goes on
   * showing the changes.
   */
  recordInfo = { ...NO_TAKE };
  playerInfo = { ...NO_PLAYBACK };
  uploadToken = '';

  #port: AudioPort | undefined;
  #lastRecorderCall: Promise<unknown> = Promise.resolve();
  /** Counts starts and stops: reports, answers and timers of an earlier one change nothing. */
  #playback = 0;

  constructor() {
    observeClass(this, AudioStore);
  }

  async onStartRecord(): Promise<boolean> {
    // Resets the time before queueing: a watcher of the length, such as the limit in `Recorder`,
    // must see it fall before the new take can exceed it again.
    this.#setTake(AT_START);
    const hasStarted = await this.#withRecorder(async () => {
      const port = await this.#loadPort();
      if (!(await port.allowMicrophone())) {
        toast.text(IS_IOS ? '请在设置中打开麦克风权限' : '请在允许录音权限之后重试');
        clock.after(SETTINGS_DELAY, openAppSystemSettings);
        return false;
      }
      await port.startRecorder((time) =>
        this.#setTake({ recordSecs: time, recordTime: clockText(time), isRecording: true }),
      );
      this.#setTake({ ...AT_START, isRecording: true, isPause: false, isFinish: false });
      return true;
    });
    // The flag can still be up from an earlier take, or from reports that came before the start
    // failed. The recorder is then stopped before the flag falls.
    if (!hasStarted && this.recordInfo.isRecording) {
      await this.#withRecorder(async () => this.#port?.stopRecorder());
      this.#setTake({ ...AT_START, isRecording: false });
    }
    return hasStarted === true;
  }

  async onPauseRecord() {
    await this.#withRecorder(async () => {
      // Checked inside the queue and not before it, so that a pause during a slow start sees the
      // take which that start brought.
      if (this.recordInfo.isPause || this.recordInfo.isFinish) return;
      await this.#port?.pauseRecorder();
      this.#setTake({ isPause: true });
    });
  }

  async onResumeRecord() {
    await this.#withRecorder(async () => {
      const { isPause, isFinish, isRecording } = this.recordInfo;
      if (!isRecording || !isPause || isFinish) return;
      await this.#port?.resumeRecorder();
      this.#setTake({ isPause: false });
    });
  }

  async onStopRecord() {
    await this.#withRecorder(async () => {
      const address = (await this.#port?.stopRecorder()) ?? ALREADY_STOPPED;
      const { uri, isFinish } = this.recordInfo;
      // A take that was lost in a failed stop must not pass for the one before it.
      const kept = isFinish ? uri : '';
      this.#setTake({
        isRecording: false,
        isPause: true,
        isFinish: true,
        uri: address === ALREADY_STOPPED ? kept : address,
      });
    });
  }

  /**
   * Claims the player: the start, both listener calls and the closing timer are bound to this
   * call's number. An empty address leaves the current playback alone.
   */
  async onStartPlayer(uri: string) {
    if (!uri) return;
    const ifCurrent = this.#nextPlayback();
    const onFailure = ifCurrent(() => void this.onStopPlayer());
    const onReport = ifCurrent((position: number, length: number) => {
      const isOver = position / length > END;
      if (isOver) {
        clock.after(
          PULSE,
          ifCurrent(() => this.#setPlayback({ recordSecs: 0, isFinish: false, uri: '' })),
        );
      }
      this.#setPlayback({
        ...(isOver && { isPause: true, isFinish: true }),
        duration: length || UNKNOWN_LENGTH,
        recordSecs: position,
        recordTime: clockText(position),
      });
    });

    this.#setPlayback({ uri, recordSecs: 0, isFinish: false });
    try {
      const port = await this.#loadPort();
      // Skipped if another start or a stop came while the port was loading.
      await ifCurrent(() => port.startPlayer(uri, { onReport, onFailure }))();
      // A very short recording may be over before `startPlayer` resolves, and must then stay
      // paused.
      ifCurrent(() => this.#setPlayback({ isPause: this.playerInfo.isFinish }))();
    } catch {
      onFailure();
    }
  }

  async onPausePlayer() {
    await this.#withPlayer((port) => port.pausePlayer(), { isPause: true });
  }

  async onResumePlayer() {
    await this.#withPlayer((port) => port.resumePlayer(), { isPause: false });
  }

  async onSeekPlayer(position: number) {
    await this.#withPlayer((port) => port.seekPlayer(position), {});
  }

  async onStopPlayer() {
    // Outdates the old playback's reports and timer before the device is asked to stop.
    const ifCurrent = this.#nextPlayback();
    const lower = ifCurrent(() => this.#setPlayback({ isFinish: false }));
    try {
      await this.#port?.stopPlayer();
    } catch {
      // `isFinish` may still be up from a playback whose own timer was just outdated, so it is
      // lowered even when the stop fails.
      lower();
      return;
    }
    ifCurrent(() =>
      this.#setPlayback({ isPause: true, isFinish: true, recordSecs: 0, recordTime: '', uri: '' }),
    )();
    clock.after(PULSE, lower);
  }

  /**
   * Asks the server on each call. A refusal gives '' and leaves the held token as it was.
   */
  async getUploadToken(): Promise<string> {
    const { code, data } = await api.getUploadToken<{ token?: string | null }>();
    if (code !== 0) return '';
    runInAction(() => {
      this.uploadToken = data?.token ?? '';
    });
    return this.uploadToken;
  }

  /**
   * Resets the state only; neither the recorder nor the player is told to stop.
   */
  clearRecordInfo() {
    this.#setTake(NO_TAKE);
    this.#setPlayback(NO_PLAYBACK);
  }

  clearToken() {
    this.uploadToken = '';
  }

  async #loadPort() {
    this.#port ??= await loadAudioPort();
    return this.#port;
  }

  /** One call after the other, so that a stop also ends a take that is still starting. Failures stay quiet. */
  #withRecorder<T>(call: () => Promise<T>): Promise<T | undefined> {
    // The catch keeps the chain resolved, as a rejection would make the queue skip the calls after
    // it.
    const done = this.#lastRecorderCall.then(call).catch(() => undefined);
    this.#lastRecorderCall = done;
    return done;
  }

  /** A playback that has ended takes no more orders: its timer is about to empty it. */
  async #withPlayer(call: (port: AudioPort) => Promise<void>, change: Partial<typeof NO_PLAYBACK>) {
    if (!this.#port || this.playerInfo.isFinish) return;
    // Noted before the call: a pause of one recording that is answered late must not mark the next
    // one as paused.
    const playback = this.#playback;
    try {
      await call(this.#port);
    } catch {
      return;
    }
    if (playback === this.#playback) this.#setPlayback(change);
  }

  /** Answers a wrapper for what may happen only until the next start or stop. */
  #nextPlayback() {
    this.#playback += 1;
    // If a start raises the counter from 4 to 5, its wrappers run while it is 5 and answer
    // undefined once the next start or stop makes it 6.
    const own = this.#playback;
    return <Args extends unknown[], T>(run: (...args: Args) => T) =>
      (...args: Args) =>
        own === this.#playback ? run(...args) : undefined;
  }

  #setTake(change: Partial<typeof NO_TAKE>) {
    runInAction(() => Object.assign(this.recordInfo, change));
  }

  #setPlayback(change: Partial<typeof NO_PLAYBACK>) {
    runInAction(() => Object.assign(this.playerInfo, change));
  }
}
