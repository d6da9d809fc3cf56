import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { PageLoader } from '#/ui/lists/PageLoader';
import type { Id, RecommendDetail } from '../records';
import type { ReasonCase } from './CaseItemV2';
import { type Reason, reasonStream } from './reasonStream';

const PAGE_SIZE = 20;

type Count = number | string | null;

/** One year of a British programme. */
export type Figures = {
  particular_year?: Count;
  apply_count_cn?: Count;
  admission_count_cn?: Count;
  pass_rate?: Count;
};

export type Explanation = {
  card: RecommendDetail;
  reason: Reason;
  figures: readonly Figures[];
  cases: PageLoader<ReasonCase, ReasonCase[]>;
};

const casesOf = (dialog_id: Id, major_id: Id) =>
  new PageLoader<ReasonCase, ReasonCase[]>({
    load: (page) => aiPickApi.getmajorcaselist({ major_id, page, per_page: PAGE_SIZE, dialog_id }),
    read: (rows) => ({ rows, total: 0, end: rows.length < PAGE_SIZE }),
    quiet: true,
  });

/** The sheet that explains a programme, as its screen holds it. */
export class ReasonSheet {
  isOpen = false;
  shown: Explanation | null = null;
  /** What comes up again when the student returns from another screen. */
  private remembered: RecommendDetail | null = null;
  /** Counts the openings: only the newest one shows. */
  private opening = 0;
  private readonly dialogId: Id;

  constructor(dialogId: Id) {
    this.dialogId = dialogId;
    makeAutoObservable<this, 'remembered'>(
      this,
      { shown: observableRef, remembered: false },
      { autoBind: true },
    );
  }

  async open(card: RecommendDetail | null) {
    if (!card?.major_id) return;
    this.remembered = card;
    this.opening += 1;
    const { opening, dialogId: dialog_id, shown } = this;
    const { major_id } = card;

    const figures = await aiPickApi.getmajorapplyrecruit<Figures[]>(major_id);
    if (opening !== this.opening) return;
    const isSame = shown && String(shown.card.major_id) === String(major_id);
    const cases = isSame ? shown.cases : casesOf(dialog_id, major_id);
    void cases.reload();
    const { code, data } = await aiPickApi.getchoicemajordetail<{
      recommend_reason?: string | null;
    }>({
      solution: card.message_id,
      major_id,
      dialog_id,
    });
    if (opening !== this.opening) return;

    const stored = code === 0 && data?.recommend_reason;
    const reason = stored ? { text: stored } : reasonStream(dialog_id, card);
    runInAction(() => {
      this.shown = {
        card,
        reason,
        cases,
        figures: Array.isArray(figures.data) ? figures.data : [],
      };
      this.isOpen = true;
    });
  }

  /** The student is done with it. */
  dismiss() {
    this.remembered = null;
    this.hide();
  }

  /** Out of the way of another screen. An opening that is still loading ends here too. */
  hide() {
    this.opening += 1;
    this.isOpen = false;
  }

  reopen() {
    return this.open(this.remembered);
  }

  /** After a failure. What came of the text stays until it is written anew. */
  retry() {
    if (this.shown) this.shown = { ...this.shown, reason: { text: this.shown.reason.text } };
    return this.reopen();
  }
}
