import {
  computed,
  observable,
  onBecomeObserved,
  onBecomeUnobserved,
  reaction,
  runInAction,
} from 'mobx';
import type { ApiResponse } from '#/api/types';
import { crashReporter } from '#/core/crashes/crashReporter';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '../loading/LoadingView';
import type { Page } from './readPage';

export type PagedRows<Row> = {
  readonly items: readonly Row[];
  readonly total: number;
  /** "loading" until there is an answer to the present question; a reload of the same leaves it. */
  readonly status: LoadingStatus;
  /** No further page. */
  readonly end: boolean;
  readonly isReloading: boolean;
  /** The last load failed under rows that stay: `more` tries again. */
  readonly hasFailed: boolean;
  more(): Promise<void>;
  reload(): Promise<void>;
  /** For what happens to single rows, such as a removal: gets the rows of this moment, answers the new. */
  edit(change: (rows: readonly Row[]) => readonly Row[]): void;
};

export type PagingOptions<Data> = {
  /** After a failed reload the rows stay and its foot tries again, they stay and paging goes on, or they go. */
  onFail?: 'keep' | 'goOn' | 'clear';
  /** Failures show no message. */
  quiet?: boolean;
  /** Shows a failure's message, in place of the error toast. */
  tell?: (message: string) => void;
  /** A guest who logs in keeps the rows, and the place in them. */
  staysAtLogin?: boolean;
  /** What else a screen takes from an answer. Overtaken and failed ones don't get here. */
  onAnswer?: (data: Data, page: number) => void;
};

type Source<Row, Data> = PagingOptions<Data> & {
  load: (page: number) => Promise<ApiResponse<Data>>;
  read: (data: Data, page: number) => Page<Row>;
};

type State<Row> = Omit<PagedRows<Row>, 'more' | 'reload' | 'edit'>;

const NO_ROWS = { items: [], total: 0, end: false };

const studentId = () => (stores.userStore.info?.token ? stores.userStore.info.id_guest : null);

/**
 * A list that loads page by page. Screens have it through `usePagedList`, stores as a field. Another question
 * or another student makes it start again, and answers to earlier questions are dropped.
 */
export class PageLoader<Row, Data> implements PagedRows<Row> {
  private readonly source: Source<Row, Data>;
  private readonly state = observable.box<State<Row>>(
    { ...NO_ROWS, status: 'loading', isReloading: false, hasFailed: false },
    { deep: false },
  );
  /** Whoever shows only this is not drawn anew with every page. */
  private readonly count = computed(() => this.state.get().total);
  private question: string | null = null;
  private student: number | null = null;
  /** Whether the rows belong to the present question. */
  private hasAnswer = false;
  private nextPage = 1;
  /** Counts the loads: only the newest one's answer is taken. */
  private turn = 0;
  private isOut = false;

  constructor(source: Source<Row, Data>) {
    this.source = source;
    // As long as anybody shows the list, it follows the student.
    let unfollow = () => {};
    onBecomeObserved(this.state, () => {
      unfollow = reaction(studentId, () => this.question !== null && this.ask(this.question));
    });
    onBecomeUnobserved(this.state, () => unfollow());
  }

  get items() {
    return this.state.get().items;
  }
  get total() {
    return this.count.get();
  }
  get status() {
    return this.state.get().status;
  }
  get end() {
    return this.state.get().end;
  }
  get isReloading() {
    return this.state.get().isReloading;
  }
  get hasFailed() {
    return this.state.get().hasFailed;
  }

  /** The state as one value, and what tells of its changes. */
  readonly snapshot = () => this.state.get();
  readonly subscribe = (onChange: () => void) => reaction(this.snapshot, onChange);

  /** What the list depends on, such as its filters. Loads when that has another value than before. */
  readonly show = (key: unknown) => this.ask(JSON.stringify(key) ?? '');

  readonly more = async () => {
    if (!this.isOut && !this.end) await this.load(this.nextPage);
  };

  readonly reload = () => this.load(1);

  readonly edit = (change: (rows: readonly Row[]) => readonly Row[]) =>
    this.set({ items: change(this.items) });

  /** The list is empty from now on, whatever is still on its way. */
  readonly clear = () => {
    this.turn += 1;
    this.isOut = false;
    this.take(1, null);
    this.set({ hasFailed: false });
  };

  /** Nobody waits any more. */
  readonly leave = () => {
    this.turn += 1;
    this.isOut = false;
    this.question = null;
  };

  private ask(question: string) {
    const student = studentId();
    if (this.student === null && this.hasAnswer && this.source.staysAtLogin) this.student = student;
    if (question === this.question && student === this.student) return;
    if (student !== this.student) this.set(NO_ROWS);
    this.hasAnswer = false;
    this.question = question;
    this.student = student;
    void this.load(1);
  }

  private async load(page: number) {
    this.turn += 1;
    const { turn } = this;
    const { load } = this.source;
    this.isOut = true;
    this.set({
      status: this.hasAnswer ? 'success' : 'loading',
      isReloading: page === 1,
      hasFailed: false,
    });

    let message: string | undefined;
    try {
      const answer = await load(page);
      if (turn !== this.turn) return;
      this.isOut = false;
      if (answer.code === 0) {
        this.take(page, answer.data);
        return;
      }
      message = answer.message;
    } catch (error) {
      crashReporter.captureException(error);
      if (turn !== this.turn) return;
      this.isOut = false;
    }
    this.fail(page, message);
  }

  private take(page: number, data: Data | null | undefined) {
    const { rows, total, end } =
      data == null
        ? { rows: [], total: page === 1 ? 0 : this.total, end: true }
        : this.source.read(data, page);
    this.hasAnswer = true;
    this.nextPage = page + 1;
    const items = page === 1 ? rows : [...this.items, ...rows];
    this.set({ items, total, end, status: 'success', isReloading: false });
    if (data != null) this.source.onAnswer?.(data, page);
  }

  private fail(page: number, message?: string) {
    const { onFail, quiet, tell = toast.error } = this.source;
    if (!quiet) tell(message || '出错了，请重试');
    if (page === 1 && onFail === 'goOn' && this.hasAnswer) return this.set({ isReloading: false });
    if (page === 1) {
      this.nextPage = 1;
      if (onFail === 'clear') this.hasAnswer = false;
    }
    this.set({
      ...(this.hasAnswer ? { hasFailed: true, end: false } : { ...NO_ROWS, status: 'error' }),
      isReloading: false,
    });
  }

  private set(change: Partial<State<Row>>) {
    runInAction(() => this.state.set({ ...this.state.get(), ...change }));
  }
}
