/*
 * Runs a sitting of a mock exam as a loop between state and device. Events enter through `send`,
 * `advance` turns them into a new state plus commands, and `#carryOut` performs those commands,
 * several of which report their outcome as a further event. The reactions and timers set up in
 * `start` add what happens without a press: finished audio, recording progress, countdown ticks,
 * stalls and retries. The function that `start` returns ends the sitting, after which `send`
 * ignores whatever still arrives.
 */
import { observable, reaction, runInAction } from 'mobx';
import { EventTypes, PageNames, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { NO_REPLY } from '#/api/noReply';
import { contentUrl } from '#/core/addresses/contentUrl';
import { IS_ANDROID } from '#/core/device/platform';
import { openAppSystemSettings } from '#/core/native/systemSettings';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { discardTake } from '../audio/discardTake';
import { loadAudioPort } from '../audio/loadAudioPort';
import { uploadTake } from '../audio/uploadTake';
import { logClick } from '../clickLog';
import type { MockExam } from '../records';
import { advance, type Command, phaseOf, type RunnerEvent, START } from './runner';

/**
 * The runner picks a prompt by its position here, so the order matters: prompt 0 plays
 * `ielts/voice/part1-voice.MP3`.
 */
const PROMPTS = ['part1-voice.MP3', '1698286607.mp3', '1698128225.mp3', '1698128268.mp3'];
/**
 * Milliseconds between the toast about the microphone and the jump to the settings, so the toast
 * can be read first.
 */
const SETTINGS_DELAY = 1000;
/** A question that hasn't played on for so long no longer will. */
const STALLED = 8000;

/** Between two tries to complete the exam: two seconds, then twice as long each time. */
const pauseAfter = (failures: number) => Math.min(2 ** failures, 30) * 1000;

type Ways = { close(): void; showResult(id: number, isTaken: boolean): void };

/** Feeds the runner with what happens, and carries its commands out. */
export class ExamRun {
  /**
   * Not deep, so observers are told only when the whole state is replaced; changing a field in
   * place would go unnoticed.
   */
  readonly #state = observable.box(START, { deep: false });
  readonly #id: string;
  readonly #ways: Ways;
  #sitting = new AbortController();

  /** An empty `id` asks for a new exam. */
  constructor(id: string, ways: Ways) {
    this.#id = id;
    this.#ways = ways;
  }

  get state() {
    return this.#state.get();
  }

  /** Answers what ends the run. */
  readonly start = () => {
    // An aborted signal can't be revived, so a second `start` on the same run needs a new
    // controller, or `send` would stay deaf.
    this.#sitting = new AbortController();
    const { playerInfo, recordInfo } = stores.audioStore;
    let stopCountdown = () => {};
    let stopWaiting = () => {};
    let stopPause = () => {};
    const watches = [
      reaction(
        () => playerInfo.isFinish,
        (isFinish) => isFinish && this.send({ type: 'audioEnded' }),
      ),
      reaction(
        () => recordInfo.recordSecs,
        (time) => this.send({ type: 'recorded', time }),
      ),
      reaction(
        () => phaseOf(this.state) === 'preparation',
        (isPreparing) => {
          // The reaction fires only when the phase enters or leaves preparation, so the ticks
          // themselves don't restart the timer.
          stopCountdown();
          if (isPreparing) stopCountdown = clock.every(1000, () => this.send({ type: 'tick' }));
        },
      ),
      reaction(
        () => phaseOf(this.state) === 'question' && `${playerInfo.recordSecs} ${playerInfo.uri}`,
        (place) => {
          // Each change of position or address restarts the wait. If both stand still for 8000 ms,
          // `stalled` goes out once; outside the question phase the value is false and no wait is
          // set.
          stopWaiting();
          if (place) stopWaiting = clock.after(STALLED, () => this.send({ type: 'stalled' }));
        },
      ),
      reaction(
        () => this.state.completion === 'failed' && this.state.failures,
        (failures) => {
          // The count itself is watched, so a further failure sets a new timer: 1 waits 2 s, 3
          // waits 8 s, and 5 is held at 30 s instead of 32. Leaving `failed` cancels the retry.
          stopPause();
          if (failures)
            stopPause = clock.after(pauseAfter(failures), () => this.send({ type: 'resend' }));
        },
      ),
    ];
    // Sent after the reactions exist, since they report changes only and would miss one made
    // earlier.
    this.send({ type: 'opened' });

    return () => {
      // First, or the pulse of the last stop would open the result.
      for (const unwatch of watches) unwatch();
      stopCountdown();
      stopWaiting();
      stopPause();
      this.#sitting.abort();
      void discardTake();
    };
  };

  readonly send = (event: RunnerEvent) => {
    // Replies and timers can outlive the sitting; they must not move its state or start further
    // commands.
    if (this.#sitting.signal.aborted) return;
    const { state, commands } = advance(this.state, event);
    // Stored before the commands run, because `#carryOut` reads the exam id and the completion
    // from it.
    runInAction(() => this.#state.set(state));
    // Not awaited: commands start in their order, but a slow one may finish after those behind it.
    for (const command of commands) void this.#carryOut(command);
  };

  /**
   * A refusal is shown as a toast and reaches the runner as a null exam. The screen also calls
   * this directly to refresh.
   */
  readonly load = async () => {
    const { code, data, message } = await api.getMockExam<MockExam>({ mock_exam_id: this.#id });
    if (code !== 0) toast.error(message);
    this.send({ type: 'loaded', exam: code === 0 ? data : null });
  };

  async #carryOut(command: Command) {
    const { audioStore } = stores;
    const { examId } = this.state;
    switch (command.type) {
      case 'load':
        return this.load();
      case 'announce':
        postClick(EventTypes.PageEvent, PageNames.MockStart, { f_related_id: examId });
        return logClick('mock_exam_intro', 'start', { mock_exam_id: examId });
      case 'playPrompt':
        return audioStore.onStartPlayer(contentUrl(`ielts/voice/${PROMPTS[command.prompt]}`));
      case 'playQuestion':
        return audioStore.onStartPlayer(command.uri);
      case 'stopPlayer':
        return audioStore.onStopPlayer();
      case 'startTake':
        return this.send({ type: 'takeStarted', succeeded: await this.#startTake() });
      case 'pauseTake':
        return audioStore.onPauseRecord();
      case 'resumeTake':
        return audioStore.onResumeRecord();
      case 'submit':
        return this.send({ type: 'submitted', succeeded: await this.#submit() });
      case 'complete': {
        const { code, message } = await api.completeExam({ mock_exam_id: examId });
        if (code === 0) return this.send({ type: 'completed', outcome: 'taken' });
        // No reply leaves open whether the server took the exam, so it is reported apart from a
        // refusal and without a toast.
        if (code === NO_REPLY) return this.send({ type: 'completed', outcome: 'lost' });
        if (message) toast.text(message);
        return this.send({ type: 'completed', outcome: 'refused' });
      }
      case 'showResult':
        return this.#ways.showResult(examId, this.state.completion === 'taken');
      case 'close':
        return this.#ways.close();
    }
  }

  /**
   * Permission is asked on Android only, and a failure while asking counts as a denial.
   */
  async #startTake() {
    const isAllowed =
      !IS_ANDROID ||
      (await loadAudioPort()
        .then((port) => port.allowMicrophone())
        .catch(() => false));
    // The student may have left while the permission was being asked; recording must not begin
    // then.
    if (this.#sitting.signal.aborted) return false;
    if (isAllowed) return stores.audioStore.onStartRecord();
    toast.text('请在应用权限中打开麦克风权限');
    clock.after(SETTINGS_DELAY, openAppSystemSettings);
    return false;
  }

  async #submit() {
    // Read before the upload, so the answer keeps the ids of its own question. The duration is
    // divided by 1000 and rounded: 12400 is sent as 12.
    const { examId, questions, index } = this.state;
    const release = (answer_audo: string) =>
      api.submitVoice({
        mock_exam_id: examId,
        talk_id: questions[index]?.talk_id,
        topic_id: questions[index]?.id,
        answer_audo,
        answer_audo_duration: Math.round(stores.audioStore.recordInfo.recordSecs / 1000),
      });
    const answer = await uploadTake('exam', release, this.#sitting.signal);
    if (answer && answer.code !== 0) toast.text(answer.message);
    // A missing answer counts as failed too, but without a toast.
    return answer?.code === 0;
  }
}
