import { runInAction } from 'mobx';
import type { ApiResponse } from '#/api/types';

/** What the server has to say about a choice that may change while it is asked. */
export class Question<Data> {
  private readonly send: () => Promise<ApiResponse<Data>>;
  private readonly take: (answer: ApiResponse<Data>) => void;
  /** Gone once it has failed or was refused. */
  private newest?: Promise<void>;

  /** @param take gets the newest answer only. */
  constructor(send: () => Promise<ApiResponse<Data>>, take: (answer: ApiResponse<Data>) => void) {
    this.send = send;
    this.take = take;
  }

  /** Asks anew. Who waits for an answer that was overtaken waits for the one after it. */
  ask(): Promise<void> {
    const asked: Promise<void> = this.send().then((answer) => {
      if (asked !== this.newest) return this.newest;
      if (answer.code !== 0) this.newest = undefined;
      runInAction(() => this.take(answer));
    });
    this.newest = asked;
    return asked;
  }

  /** Waits for an answer that is on its way, and asks again after anything but a success. */
  settle(): Promise<void> {
    return this.newest ?? this.ask();
  }
}
