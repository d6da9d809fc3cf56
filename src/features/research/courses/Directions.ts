import { makeAutoObservable, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { BtCase, BtProject } from '../records';

type BtTab = { id: Id; name: string };

/** The direction with which the page opens. */
const USUAL = 1120;

/** The directions of background enhancement, and the projects and cases of one of them. */
export class Directions {
  status: LoadingStatus = 'loading';
  tabList: BtTab[] = [];
  /** Runs ahead of `shown` while a tapped direction loads. */
  marked: Id = USUAL;
  shown: { id: Id; projects: BtProject[]; cases: BtCase[] } = {
    id: USUAL,
    projects: [],
    cases: [],
  };

  private readonly ask = latestOnly((id: Id) =>
    Promise.all([api.getBtList<BtProject[]>(id), api.getBtCase<BtCase[]>(id)]),
  );

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async open() {
    this.status = 'loading';
    const { code, data } = await api.getBtTabList<BtTab[]>();
    const tabList = (code === 0 && data) || [];
    const first = tabList.find(({ id }) => Number(id) === USUAL) ?? tabList[0];
    runInAction(() => {
      this.tabList = tabList;
    });
    await this.getCase(first?.id ?? USUAL);
  }

  async getCase(id: Id) {
    this.marked = id;
    const answers = await this.ask(id);
    if (!answers) return;
    const [projects, cases] = answers;
    const refused = answers.find(({ code }) => code !== 0);
    runInAction(() => {
      if (!refused) {
        this.shown = { id, projects: projects.data ?? [], cases: cases.data ?? [] };
        this.status = 'success';
      } else if (this.status === 'success') {
        this.marked = this.shown.id;
        toast.error(refused.message || '出错了，请重试');
      } else {
        this.status = 'error';
      }
    });
  }
}
