import { makeAutoObservable, observableRef } from 'mobx';
import type { ApiResponse } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { withData } from '#/core/values/withData';
import type { LoadingStatus } from '#/ui/loading/LoadingView';

/** A board by the student's newest choice. The one before stays until the answer is there. */
export class BoardLoader<Query, Data> {
  status: LoadingStatus = 'loading';
  /** What `data` answers. */
  applied: Query;
  data: Data | null = null;
  /** The student waits for a choice, with the board before it in sight. */
  showsWaiting = false;
  private readonly ask: (query: Query) => Promise<ApiResponse<Data>>;
  private turn = 0;

  constructor(first: Query, ask: (query: Query) => Promise<ApiResponse<Data>>) {
    this.applied = first;
    this.ask = ask;
    makeAutoObservable<this, 'ask' | 'turn'>(
      this,
      { applied: observableRef, data: observableRef, ask: false, turn: false },
      { autoBind: true },
    );
  }

  async load(query = this.applied, { showsWaiting = false } = {}) {
    this.leave();
    const { turn } = this;
    this.showsWaiting = showsWaiting;
    const answer = withData(await this.ask(query));
    if (turn === this.turn) this.take(query, answer);
  }

  /** Nobody waits for what is on its way. */
  leave() {
    this.turn += 1;
    this.showsWaiting = false;
  }

  private take(query: Query, { code, message, data }: ApiResponse<Data>) {
    this.leave();
    if (code !== 0) {
      this.status = 'error';
      toast.error(message);
      return;
    }
    this.status = 'success';
    this.applied = query;
    this.data = data;
  }
}
