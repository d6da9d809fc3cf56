import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { ChoiceItem, Id, RecommendDetail } from './records';

export const PLAN_CAPACITY = 16;

const askPlan = (dialogId: Id) => aiPickApi.getmychoice<ChoiceItem[]>(dialogId);

/** The programmes that a student keeps from one dialog, as one screen knows them. */
export class Plan {
  myChoiceList: readonly ChoiceItem[] = [];
  isAdding = false;
  private isRemoving = false;
  readonly dialogId: Id;
  private readonly ask = latestOnly(askPlan);
  private readonly onChange: () => unknown;

  /** `onChange` is for a screen that has more to load again than the list. */
  constructor(dialogId: Id, onChange?: () => unknown) {
    this.dialogId = dialogId;
    this.onChange = onChange ?? (() => this.getMyChoiceList());
    makeAutoObservable(this, { myChoiceList: observableRef, has: false }, { autoBind: true });
  }

  get isFull() {
    return this.myChoiceList.length >= PLAN_CAPACITY;
  }

  has(majorId: Id) {
    return this.myChoiceList.some(({ major_id }) => String(major_id) === String(majorId));
  }

  /** Answers whether the list came. */
  async getMyChoiceList() {
    const answer = await this.ask(this.dialogId);
    if (answer?.code !== 0) return false;
    runInAction(() => {
      this.myChoiceList = answer.data ?? [];
    });
    return true;
  }

  async handleReplace(card: RecommendDetail) {
    if (this.isAdding) return;
    this.isAdding = true;
    const major_qs = card.qs ?? card.major_qs;
    const { code, message } = await aiPickApi.addtochoice({
      dialog_id: this.dialogId,
      add_major_id: card.major_id,
      add_major_qs: major_qs,
      add_success_rate: card.success_rate,
      add_recommend_reason: card.recommend_reason ?? '',
      add_gear_position: card.gear_position,
      move_majorids: '',
    });
    runInAction(() => {
      this.isAdding = false;
      if (code !== 0 || this.has(card.major_id)) return;
      // It stands in for the server's entry, so that its button can't add it again meanwhile.
      const entry = { ...card, id: `new-${card.major_id}`, major_cname: card.major_name, major_qs };
      this.myChoiceList = [...this.myChoiceList, entry];
    });
    if (code !== 0) toast.text(message);
    // After a failure too: the server may have acted before its answer got lost.
    this.onChange();
  }

  /** Answers whether they are gone. */
  async remove(majorIds: readonly Id[], { quiet = false } = {}) {
    if (this.isRemoving) return false;
    this.isRemoving = true;
    const gone = majorIds.map(String);
    const { code, message } = await aiPickApi.movefromchoice({
      dialog_id: this.dialogId,
      move_major_ids: gone.join(','),
    });
    runInAction(() => {
      this.isRemoving = false;
      if (code === 0)
        this.myChoiceList = this.myChoiceList.filter(
          ({ major_id }) => !gone.includes(String(major_id)),
        );
    });
    if (code === 0) toast.text('删除成功！');
    else if (!quiet) toast.text(message);
    this.onChange();
    return code === 0;
  }
}
