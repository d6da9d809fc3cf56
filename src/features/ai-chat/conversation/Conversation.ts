import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { events } from '#/core/state/events';
import { watchSession } from '#/core/state/inThisSession';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { holds, toggle } from '#/filters/frame/chosen';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type {
  DialogMessage,
  DialogPreference,
  Id,
  PreferenceStep,
  SchoolChoiceDialog,
} from '../records';
import { FRESH_BATCH, openingText, preferencePhrase } from '../turnTexts';

const FIRST_SHOWN = 6;
const PULLED_IN = 4;
const PULL_SPINNER = 800;
/** Chips that are tapped within this time of each other make one turn. */
const CHIP_WAIT = 1_000;

/** The value of the last chip, which leads to the settings. */
export const MORE_PREFERENCES = -1;

type Solution = Pick<DialogMessage, 'preferencestep' | 'is_show_teacher'> & {
  solution?: DialogMessage | null;
};

export const isAnswer = ({ msg_type }: DialogMessage) => Number(msg_type) === 2;
export const isEmptyAnswer = (turn: DialogMessage) =>
  isAnswer(turn) && turn.recommend_detail?.length === 0;

function chipPhrase({ save_key, config }: PreferenceStep, chosen: string) {
  const choice = { options: config ?? [], chosen };
  if (save_key === 'ambition_areas') return preferencePhrase({ regions: choice });
  return preferencePhrase(
    save_key === 'scheme_preference' ? { style: choice } : { directions: choice },
  );
}

/** The talks whose last question is on its way, by dialog. */
const asking = new Map<Id, { talk: Conversation; isCurrent: () => boolean }>();

/** A new talk, unless the student left one while the assistant was being asked: nobody asks twice. */
export function conversationOf(dialogId: Id, onAsk: (demand: string) => void): Conversation {
  const left = asking.get(dialogId);
  return left?.talk.isOver && left.isCurrent() ? left.talk : new Conversation(dialogId, onAsk);
}

/** One screen's talk with the assistant. The bubbles only report when they are shown or revealed. */
export class Conversation {
  status: LoadingStatus = 'loading';
  dialog: SchoolChoiceDialog | null = null;
  turns: readonly DialogMessage[] = [];
  olderTurns: readonly DialogMessage[] = [];
  /** What the last answer asks, and the chips that are picked and not yet saved. */
  step: PreferenceStep | null = null;
  planValue = '';
  isWaiting = false;
  isPulling = false;
  /** The student has left the screen. */
  isOver = false;
  private hasOutgrown = false;
  private readonly doneIds = new Set<Id>();
  private expectsSettings = false;
  private cancelSave = () => {};
  private readonly dialogId: Id;
  private readonly onAsk: (demand: string) => void;

  constructor(dialogId: Id, onAsk: (demand: string) => void) {
    this.dialogId = dialogId;
    this.onAsk = onAsk;
    makeAutoObservable(
      this,
      {
        dialog: observableRef,
        turns: observableRef,
        olderTurns: observableRef,
        step: observableRef,
        isLive: false,
      },
      { autoBind: true },
    );
  }

  /** Room under the last turn, so that it can stand at the top while its answer grows. */
  get hasSpacer() {
    return this.isWaiting && !this.hasOutgrown;
  }

  /** Whether the buttons that lead on stand under the last turn: a whole answer, or a question that got none. */
  get offersNext() {
    const last = this.turns.at(-1);
    if (!last || this.isLive(last)) return false;
    return isAnswer(last) ? !isEmptyAnswer(last) : !this.isWaiting;
  }

  private get demand() {
    const said = [...this.olderTurns, ...this.turns].filter((turn) => !isAnswer(turn));
    return said.at(-1)?.msg_content ?? '';
  }

  /** The assistant has been asked and hasn't answered yet. */
  get isThinking() {
    const last = this.turns.at(-1);
    return this.isWaiting && !!last && !isAnswer(last) && !this.isLive(last);
  }

  isLive({ id }: DialogMessage) {
    return !this.doneIds.has(id);
  }

  /** Answers what ends it. */
  start() {
    this.isOver = false;
    if (!this.dialog) void this.load();
    const stopListening = events.on('aiPickSchool', this.takeSettings);
    return () => {
      stopListening();
      this.end();
    };
  }

  async load() {
    this.status = this.dialogId ? 'loading' : 'error';
    if (!this.dialogId) return;
    const { code, data } = await aiPickApi.dialogdetail<SchoolChoiceDialog>(this.dialogId);
    runInAction(() => {
      if (this.dialog) return;
      this.status = code === 0 && data ? 'success' : 'error';
      if (code !== 0 || !data) return;
      const history = data.dialog_detail ?? [];
      for (const { id } of history) this.doneIds.add(id);
      this.dialog = data;
      this.turns = history.slice(-FIRST_SHOWN);
      this.olderTurns = history.slice(0, -FIRST_SHOWN);
      if (history.length === 0) this.sendAIMessage(openingText(data));
    });
  }

  /** The student's bubble stands: now the assistant is asked. */
  async shown(turn: DialogMessage) {
    if (!this.isLive(turn)) return;
    this.doneIds.add(turn.id);
    await this.ask(turn);
  }

  private async ask(turn: DialogMessage) {
    const demand = turn.msg_content ?? '';
    this.onAsk(demand);
    const request = { talk: this, isCurrent: watchSession() };
    asking.set(this.dialogId, request);
    const { code, data } = await aiPickApi.getsolution<Solution>({
      dialog_id: this.dialogId,
      demand,
    });
    if (asking.get(this.dialogId) === request) asking.delete(this.dialogId);
    runInAction(() => {
      if (code === 0 && data?.solution) {
        const { solution, preferencestep, is_show_teacher } = data;
        const answer = {
          ...solution,
          msg_type: 2,
          msg_content: null,
          preferencestep,
          is_show_teacher,
        };
        this.turns = [...this.turns, answer];
        return;
      }
      if (!this.isOver) toast.text('分析失败');
      if (turn === this.turns.at(-1)) this.isWaiting = false;
    });
  }

  handleShowDesc(answer: DialogMessage) {
    if (!this.isLive(answer)) return;
    this.doneIds.add(answer.id);
    if (answer !== this.turns.at(-1)) return;
    this.isWaiting = false;
    this.step = (!isEmptyAnswer(answer) && answer.preferencestep) || null;
  }

  /** The growing answer fills the screen by itself. */
  outgrow() {
    this.hasOutgrown = true;
  }

  onSelectPlan(value: Id) {
    const { step } = this;
    const isBusy = this.isWaiting && !this.planValue;
    if (!step || isBusy || holds(this.planValue, value)) return;
    this.cancelSave();
    if (value === MORE_PREFERENCES) {
      this.planValue = '';
      this.isWaiting = false;
      this.handleShowMore();
      return;
    }
    this.planValue = toggle(this.planValue, value);
    this.wait();
    const pause = step.save_key === 'scheme_preference' ? 0 : CHIP_WAIT;
    this.cancelSave = clock.after(pause, () => void this.saveChips(step));
  }

  async handleReload() {
    if (this.isWaiting) return;
    this.wait();
    const last = this.turns.at(-1);
    if (last && !isAnswer(last)) return this.ask(last);
    const { code, data } = await aiPickApi.dialogpreference<DialogPreference>({
      dialog_id: this.dialogId,
    });
    const saved = data?.data;
    const hasSaved =
      saved?.ambition_areas ||
      saved?.ambition_direction ||
      saved?.language_type ||
      saved?.scheme_preference;
    this.sendAIMessage(code === 0 && !hasSaved ? FRESH_BATCH : this.demand);
  }

  handleShowMore() {
    if (this.isWaiting) return;
    this.expectsSettings = true;
    newRouteTo(addressTo('aipicksetting', { id: this.dialogId }));
  }

  /** The screen is on top again, so whatever settings speak next are another screen's. */
  focused() {
    this.expectsSettings = false;
  }

  pull() {
    if (this.isPulling || this.olderTurns.length === 0) return;
    this.isPulling = true;
    this.turns = [...this.olderTurns.slice(-PULLED_IN), ...this.turns];
    this.olderTurns = this.olderTurns.slice(0, -PULLED_IN);
    clock.after(PULL_SPINNER, this.endPull);
  }

  private endPull() {
    this.isPulling = false;
  }

  private end() {
    this.isOver = true;
    this.cancelSave();
  }

  private wait() {
    this.isWaiting = true;
    this.hasOutgrown = false;
  }

  private sendAIMessage(text: string) {
    const taken = new Set(this.turns.map(({ id }) => id));
    let number = this.doneIds.size;
    while (taken.has(`文案${number}`)) number += 1;
    this.turns = [...this.turns, { id: `文案${number}`, msg_type: 1, msg_content: text }];
    this.step = null;
    this.wait();
  }

  private takeSettings(text: string) {
    if (!this.expectsSettings) return;
    this.expectsSettings = false;
    this.cancelSave();
    this.planValue = '';
    this.sendAIMessage(text);
  }

  private async saveChips(step: PreferenceStep) {
    const { planValue } = this;
    const { save_key } = step;
    this.step = null;
    this.planValue = '';
    const { code } = await aiPickApi.savedialogpreference({
      dialog_id: this.dialogId,
      save_key,
      [save_key]: planValue,
    });
    runInAction(() => {
      if (code === 0) this.sendAIMessage(chipPhrase(step, planValue));
      else this.isWaiting = false;
    });
  }
}
