import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { AdviserRow } from './AdviserRow';
import { type Choice, TYPES } from './libraryFilters';
import { type LibraryAnswer, PAGE_SIZE, withPage } from './libraryPages';

const QUERY_WAIT = 50;
const SEARCH_WAIT = 500;
/** Names the library's booth to the server. */
const BOOTH = { channel: 898, page: 1096, positions: 1097 };

/** What the library asks of its list. */
type LibraryScroll = {
  /** To the first row; a small header stays small. */
  reset(): void;
  /** To the first row under the small header. */
  pin(animated: boolean): void;
};

type AdviserTypeTab = {
  rows: readonly AdviserRow[];
  /** The query that the rows belong to. */
  lastQueryKey: string;
  nextPage: number;
  isEnd: boolean;
  /** The only request whose answer still counts. */
  request: { page: number } | null;
  /** The next page didn't come. */
  hasFailed: boolean;
};

const UNLOADED: AdviserTypeTab = {
  rows: [],
  lastQueryKey: '',
  nextPage: 1,
  isEnd: false,
  request: null,
  hasFailed: false,
};

/** The filters, the search and the rows of the library. Each type keeps its rows while another is shown. */
export class AdviserLibrary {
  status: LoadingStatus = 'loading';
  choice: Choice;
  keywordInput = '';
  private keyword = '';
  private tabs: Readonly<Record<number, AdviserTypeTab>> = {};
  /** The first page that the student is waiting for. Others only fill their tabs. */
  private awaited: object | null = null;
  private pinsResults = false;
  private cancelQuery = () => {};
  private cancelSearch = () => {};
  private readonly scroll: LibraryScroll;

  constructor(choice: Choice, scroll: LibraryScroll) {
    this.choice = choice;
    this.scroll = scroll;
    makeAutoObservable<this, 'tabs' | 'awaited' | 'cancelQuery' | 'cancelSearch' | 'scroll'>(
      this,
      {
        tabs: observableRef,
        awaited: false,
        cancelQuery: false,
        cancelSearch: false,
        scroll: false,
      },
      { autoBind: true },
    );
  }

  get tab() {
    return this.tabs[this.choice.tab] ?? UNLOADED;
  }

  get type() {
    return TYPES[this.choice.tab];
  }

  get rows() {
    return this.status === 'success' ? this.tab.rows : UNLOADED.rows;
  }

  private get queryKey() {
    const { level, order } = this.choice;
    return [this.type?.adviser_type, level, order, this.keyword].join('-');
  }

  /** Answers what ends it. */
  open() {
    this.showSoon();
    return this.close;
  }

  choose(field: keyof Choice, value: Choice[keyof Choice]) {
    if (this.choice[field] === value) return;
    this.choice = { ...this.choice, [field]: value };
    this.scroll.pin(false);
    this.showSoon();
  }

  search(text: string) {
    this.keywordInput = text;
    this.cover();
    this.cancelSearch();
    this.cancelSearch = clock.after(SEARCH_WAIT, this.takeKeyword);
  }

  reload() {
    this.cover();
    this.scroll.reset();
    void this.load(1);
  }

  more() {
    const { request, isEnd, lastQueryKey, nextPage } = this.tab;
    if (!request && !isEnd && lastQueryKey === this.queryKey) void this.load(nextPage);
  }

  private close() {
    this.cancelQuery();
    this.cancelSearch();
    this.tabs = {};
  }

  private cover() {
    this.awaited = null;
    this.status = 'loading';
  }

  private uncover() {
    this.status = 'success';
    if (this.pinsResults) this.scroll.pin(true);
    this.pinsResults = false;
  }

  private takeKeyword() {
    const keyword = this.keywordInput.trim();
    if (keyword !== this.keyword) this.pinsResults = keyword !== '';
    this.keyword = keyword;
    this.showSoon();
  }

  private showSoon() {
    this.cover();
    this.cancelQuery();
    this.cancelQuery = clock.after(QUERY_WAIT, this.show);
  }

  private show() {
    const { rows, lastQueryKey, request } = this.tab;
    if (rows.length === 0 || lastQueryKey !== this.queryKey) return this.reload();
    // The first page of a query that was given up must not replace these rows.
    if (request?.page === 1) this.change(this.choice.tab, { request: null });
    this.scroll.reset();
    this.uncover();
  }

  private change(index: number, changes: Partial<AdviserTypeTab>) {
    this.tabs = { ...this.tabs, [index]: { ...UNLOADED, ...this.tabs[index], ...changes } };
  }

  private async load(page: number) {
    const { type, keyword, queryKey } = this;
    const { tab: index, level, order } = this.choice;
    const request = { page };
    this.change(index, { request, hasFailed: false });
    if (page === 1) this.awaited = request;

    const { code, message, data } = await api.getBoothAdviserList<LibraryAnswer>({
      adviser_type: type?.adviser_type,
      order,
      level,
      keyword,
      ...BOOTH,
      page_num: page,
      page_size: PAGE_SIZE,
    });
    const tab = this.tabs[index];
    if (tab?.request !== request) return;

    const isAwaited = this.awaited === request;
    runInAction(() => {
      this.change(index, { request: null, hasFailed: code !== 0 && page > 1 });
      if (code !== 0) {
        if (isAwaited || page > 1) toast.error(message);
        if (isAwaited) this.status = 'error';
        return;
      }
      const showsBooth = Boolean(type?.hasBooth) && keyword === '';
      const grown = withPage(tab.rows, data, { page, showsBooth });
      this.change(index, { ...grown, lastQueryKey: queryKey, nextPage: page + 1 });
      if (isAwaited) this.uncover();
    });
  }
}
