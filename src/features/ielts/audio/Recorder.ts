/*
 * Leads a spoken answer from the start of its recording, through pausing, ending and repeating it,
 * to its publication. The recording itself lives in the shared audio store; this class adds the
 * length limits, the dialogs and a session that tells whether the take is its own. `open` begins
 * the session and `discard` aborts it, and asynchronous steps check its signal after waiting.
 * Addresses released without a reply are remembered, so that a retry first looks for them on the
 * server.
 */
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { isUnanswered } from '#/api/noReply';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { ServerPage } from '#/ui/lists/readPage';
import { hasCueCard, isPublic, type YasiAnswer, type YasiTopic } from '../records';
import { discardTake } from './discardTake';
import { SHORTEST_TAKE } from './shortestTake';
import { uploadTake } from './uploadTake';

const longestTake = (topic: YasiTopic) => (hasCueCard(topic) ? 180_000 : 60_000);

/** A practice answer on its way from the record button to the server: the state of `RecorderModal`. */
export class Recorder {
  isOpen = false;
  isFinished = false;
  isUploading = false;
  /**
   * 1 makes the answer public, 0 doesn't.
   */
  overted: 0 | 1 = 1;
  dialog: 'confirm' | 'pause' | 'limit' | null = null;
  /** The question for which the take was started, whatever the screen loads meanwhile. */
  topic: YasiTopic | null = null;

  private readonly finish: () => void;
  /** From the start of a take until it is published or discarded. The store's take may be another screen's. */
  private session: AbortController | null = null;
  /** The addresses under which the take went out without a reply. It may have been published. */
  private unanswered: string[] = [];

  constructor(finish: () => void) {
    this.finish = finish;
    makeAutoObservable(this, { topic: observableRef }, { autoBind: true });
  }

  private get isTaking() {
    return this.isOpen && !this.isFinished;
  }

  async open(topic: YasiTopic) {
    if (this.session) return;
    const session = new AbortController();
    // Set before the first await, so that a second press during a slow start begins nothing.
    this.session = session;
    this.unanswered = [];
    const { onStartRecord, recordInfo } = stores.audioStore;
    const hasStarted = await onStartRecord();
    // Leaves `session` untouched, as a newer `open` may have set its own by now.
    if (session.signal.aborted) return;
    if (!hasStarted) {
      this.session = null;
      return;
    }
    // Watching a boolean runs the effect at the crossing and not on each report. It falls back
    // when a new take resets the time, and can then fire again.
    const unwatch = reaction(
      () => recordInfo.recordSecs > longestTake(topic),
      (isOver) => {
        if (!isOver || !this.isTaking) return;
        this.finishRecord();
        this.dialog = 'limit';
      },
    );
    session.signal.addEventListener('abort', () => unwatch());
    runInAction(() => Object.assign(this, { isOpen: true, isFinished: false, overted: 1, topic }));
  }

  /** While the microphone is starting nothing covers the screen, and the student may move on. */
  cancelStart() {
    if (!this.isOpen) this.discard();
  }

  finishRecord() {
    const { recordInfo, onStopRecord } = stores.audioStore;
    // A take that is too short simply goes on recording.
    if (recordInfo.recordSecs < SHORTEST_TAKE) return toast.text('录音最少10秒哦');
    this.isFinished = true;
    void onStopRecord();
  }

  reRecord() {
    if (!this.isFinished || this.isUploading) return;
    this.isFinished = false;
    // The old addresses belong to the take that is being replaced.
    this.unanswered = [];
    void stores.audioStore.onStopPlayer();
    void stores.audioStore.onStartRecord();
  }

  choose(overted: 0 | 1) {
    if (this.isUploading) return;
    if (overted === 0) toast.text('公开录音可以获得大家的点\n赞，期待听到你的声音～');
    this.overted = overted;
  }

  async uploadRecord() {
    const { topic } = this;
    if (!this.session || !topic || this.isUploading) return;
    const { signal } = this.session;
    this.isUploading = true;
    void stores.audioStore.onStopPlayer();
    const answer = await this.publish(topic, signal);
    // `discard` has already lowered `isUploading`, and a newer session may be using it.
    if (signal.aborted) return;
    this.isUploading = false;
    if (!answer) return;
    if (answer.code !== 0) return toast.text(answer.message);
    toast.text('上传成功');
    this.discard();
    this.finish();
  }

  /**
   * Asks for confirmation when there is a take to lose, and otherwise leaves at once.
   */
  close() {
    const { isRecording, isFinish } = stores.audioStore.recordInfo;
    if (isRecording || isFinish) this.interrupt('confirm');
    else this.discard();
  }

  leaveForeground() {
    if (this.isTaking) this.interrupt('pause');
  }

  /** Back from a dialog to the take. */
  closeToast() {
    if (this.isTaking) void stores.audioStore.onResumeRecord();
    this.dialog = null;
  }

  discard() {
    if (!this.session) return;
    // Aborts first, so that a waiting `open` or `publish` gives up. Without a session nothing gets
    // this far, which protects another screen's take.
    this.session.abort();
    this.session = null;
    this.isUploading = false;
    this.isOpen = false;
    this.dialog = null;
    void discardTake();
  }

  private async publish({ id: topic_id, talk_id }: YasiTopic, signal: AbortSignal) {
    const { overted, unanswered } = this;
    if (unanswered.length > 0) {
      const own = await api.answerList<ServerPage<YasiAnswer>>({
        topic_id,
        count: 10,
        page: 1,
        source: 1,
      });
      // While the list can't be read, a new release might publish the take twice, so the failed
      // answer is returned instead.
      if (signal.aborted || own.code !== 0) return own;
      const published = own.data?.data?.find(({ answer_audo }) =>
        unanswered.includes(answer_audo ?? ''),
      );
      // The student may have chosen otherwise since.
      if (published && isPublic(published) === (overted === 1)) return own;
      if (published) return api.setOverted({ answer_id: published.id, overted });
    }
    const release = async (answer_audo: string) => {
      const answer = await api.releaseAudio({ talk_id, topic_id, answer_audo, overted });
      // Goes into the list taken at the start: after a discard and a new `open`, a late address
      // can't end up among the new take's.
      if (isUnanswered(answer)) unanswered.push(answer_audo);
      return answer;
    };
    return uploadTake('practice', release, signal);
  }

  private interrupt(dialog: 'confirm' | 'pause') {
    void stores.audioStore.onPauseRecord();
    this.dialog = dialog;
  }
}
