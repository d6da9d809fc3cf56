/*
 * Holds the state of the plan page for one dialog: the synopsis, the comparison, the open tab and
 * the ticks for deletion. init loads the synopsis, then the list, and asks for the comparison once
 * the page counts as loaded. The list itself belongs to Plan, which gets a callback to run init
 * again. Views observe the fields and call the methods.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { attachIntakes } from '#/cards/compare/attachIntakes';
import type { ComparisonAnswer } from '#/cards/compare/records';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { Plan } from '../Plan';
import type { DialogSynopsis, Id } from '../records';

export const LIST_TAB = { id: 1, label: '方案详情' };
export const COMPARE_TAB = { id: 2, label: '专业对比' };

export type Tab = typeof LIST_TAB;

/** What the plan page shows of one dialog. */
export class PlanPage {
  status: LoadingStatus = 'loading';
  synopsis: DialogSynopsis = {};
  comparison = attachIntakes(null);
  comparisonStatus: LoadingStatus = 'loading';
  tab: Tab = LIST_TAB;
  isManaging = false;
  readonly plan: Plan;
  private ticked: readonly Id[] = [];
  /** Counts the loads: only the newest one goes on. */
  private load = 0;
  private readonly askSynopsis = latestOnly(aiPickApi.getdialogsynopsis<DialogSynopsis>);
  private readonly askComparison = latestOnly(aiPickApi.getmychoicecompair<ComparisonAnswer>);

  constructor(dialogId: Id) {
    this.plan = new Plan(dialogId, () => this.init());
    // The ref annotations store values as given. A deep observable would replace a tab by a copy,
    // and tests such as tab === LIST_TAB would fail.
    makeAutoObservable(
      this,
      { synopsis: observableRef, comparison: observableRef, tab: observableRef, plan: false },
      { autoBind: true },
    );
  }

  /** In the order of ticking. What has left the plan meanwhile no longer counts. */
  get selection() {
    return this.ticked.filter((id) => this.plan.has(id));
  }

  get isAllSelected() {
    // Comparing lengths is enough, because selection holds nothing from outside the plan and
    // onMajorClick adds no id twice.
    return this.selection.length === this.plan.myChoiceList.length;
  }

  /** Once the page has shown, it is refreshed in place and keeps what a failure can't replace. */
  async init() {
    const { dialogId } = this.plan;
    if (!dialogId) {
      toast.text('当前方案不存在');
      this.status = 'error';
      return;
    }
    // A retry after an error has to pass through 'loading', since the end of the load settles no
    // other status. 'success' stays untouched, which keeps the page visible during a refresh.
    if (this.status === 'error') this.status = 'loading';
    this.load += 1;
    // This copy is compared with the counter after each await; a load that finds a higher number
    // stops there.
    const { load } = this;

    const hasSynopsis = await this.getBasicInfo();
    if (load !== this.load) return;
    const hasList = await this.plan.getMyChoiceList();
    if (load !== this.load) return;
    runInAction(() => {
      if (this.status === 'loading') this.status = hasSynopsis && hasList ? 'success' : 'error';
    });
    if (this.status === 'success') await this.getPkList();
  }

  /** Answers whether the synopsis came. */
  private async getBasicInfo() {
    const answer = await this.askSynopsis(this.plan.dialogId);
    const synopsis = answer?.code === 0 && answer.data;
    if (!synopsis) return false;
    runInAction(() => {
      this.synopsis = synopsis;
    });
    return true;
  }

  async getPkList() {
    if (this.comparisonStatus === 'error') this.comparisonStatus = 'loading';
    const answer = await this.askComparison(this.plan.dialogId);
    runInAction(() => {
      // An error is recorded only while nothing has been shown yet; after a success the old
      // comparison stays. Without an answer, nothing changes.
      if (answer?.code === 0 && answer.data) {
        this.comparison = attachIntakes(answer.data);
        this.comparisonStatus = 'success';
      } else if (answer && this.comparisonStatus === 'loading') this.comparisonStatus = 'error';
    });
  }

  showTab(tab: Tab) {
    this.tab = tab;
  }

  manage() {
    this.isManaging = true;
  }

  onMajorClick(majorId: Id) {
    // Starts from selection, not from ticked, so ids that have left the plan are dropped with the
    // next tick.
    const { selection } = this;
    this.ticked = selection.includes(majorId)
      ? selection.filter((id) => id !== majorId)
      : [...selection, majorId];
  }

  chooseAll() {
    this.ticked = this.isAllSelected ? [] : this.plan.myChoiceList.map(({ major_id }) => major_id);
  }

  cancelEdit() {
    this.isManaging = false;
    this.ticked = [];
  }

  async delMajor() {
    // If the removal fails, managing goes on with the same ticks, ready for another try.
    if (await this.plan.remove(this.selection, { quiet: true })) this.cancelEdit();
  }
}
