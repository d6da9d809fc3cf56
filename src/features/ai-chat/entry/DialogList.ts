import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { Id, SchoolChoiceDialog } from '../records';

type Answer = {
  list?: SchoolChoiceDialog[] | null;
  today_uv?: number | null;
  today_scheme?: number | null;
};

/** A student's dialogs, and which face of the entry screen is on show. */
export class DialogList {
  status: LoadingStatus = 'loading';
  face: 'form' | 'list' = 'list';
  list: readonly SchoolChoiceDialog[] = [];
  today_uv = 0;
  today_scheme = 0;
  private readonly deleting = new Set<Id>();
  private readonly ask = latestOnly(() => aiPickApi.dialoglist<Answer>());

  constructor() {
    makeAutoObservable(this, { list: observableRef }, { autoBind: true });
  }

  show(face: 'form' | 'list') {
    this.face = face;
  }

  async init() {
    if (this.status === 'error') this.status = 'loading';
    const answer = await this.ask();
    runInAction(() => {
      if (answer?.code === 0) {
        this.list = answer.data?.list ?? [];
        this.today_uv = answer.data?.today_uv ?? 0;
        this.today_scheme = answer.data?.today_scheme ?? 0;
        this.status = 'success';
        this.face = this.list.length > 0 ? 'list' : 'form';
      } else if (answer && this.status === 'loading') this.status = 'error';
    });
  }

  /** Answers whether it is gone. */
  async deldialog(dialog_id: Id) {
    if (this.deleting.has(dialog_id)) return false;
    this.deleting.add(dialog_id);
    const { code, message } = await aiPickApi.deldialog({ dialog_id });
    toast.text(code === 0 ? '删除成功' : message);
    runInAction(() => {
      this.deleting.delete(dialog_id);
      if (code === 0) this.list = this.list.filter(({ id }) => id !== dialog_id);
    });
    if (code === 0) void this.init();
    return code === 0;
  }
}
