import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse, Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { errorText } from '#/core/text/errorText';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { DEFAULT_SORT } from '#/filters/listFilterTables';
import { loadOptionTables, NO_TABLES } from '#/filters/optionTables';
import type { ListFilterQuery } from '#/filters/types';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { SearchResultParams } from '#/ui/search/searchResultUrl';
import { byKind, kindOf, LIST_KINDS, type ListKind, ModeType, type Rows } from './listKinds';
import { askList, listFields, searchWord } from './listRequest';
import { type Presets, presetQueries } from './presets';
import { type Found, NOTHING_FOUND, type Section, searchAll, sectionOf } from './searchAll';

/** The pages of the find tab, and their names in records. */
export const FIND_PAGES = [
  { kind: 'univ', page: PageNames.UnivList },
  { kind: 'major', page: PageNames.MajorList },
  { kind: 'case', page: PageNames.CaseList },
] as const;

/** The list on show is asked for so much earlier than those beside it. */
const HEAD_START = 500;

export type Guess = { id?: Id | null; name?: string | null; type?: number | null };

type Options = {
  keyword?: string;
  /** One of `TabType`. The find tab has none. */
  tabType?: string;
  mode?: number;
  /** The page on which the find tab opens. */
  initTab?: number;
  coll_type?: number;
  presets?: Presets;
  /** What a result list goes on with. */
  query?: ListFilterQuery;
};

type List<Kind extends ListKind> = PageLoader<Rows[Kind], ServerPage<Rows[Kind]>>;

const firstQueries = (isFindTab: boolean): Record<ListKind, ListFilterQuery> => ({
  univ: isFindTab ? DEFAULT_SORT : {},
  major: isFindTab ? { ...DEFAULT_SORT, positionY: 0 } : {},
  case: { bgY: 0 },
  info: {},
});

/** The lists of one screen with their filters: the find tab, all results of a search, or those of one kind. */
export class IndexV2Store {
  keyword: string;
  coll_type: number;
  tables = NO_TABLES;
  queries: Record<ListKind, ListFilterQuery>;
  readonly lists: { [Kind in ListKind]: List<Kind> } = {
    univ: this.pagedList('univ'),
    major: this.pagedList('major'),
    case: this.pagedList('case'),
    info: this.pagedList('info'),
  };

  loadingStatus: LoadingStatus = 'loading';
  found = NOTHING_FOUND;
  guesses: readonly Guess[] = [];

  private readonly options: Options;
  private tablesAsked: Promise<void> | null = null;
  private headStart: Promise<void> | null = null;
  /** Count the searches and each list's filters: only what belongs to the newest is taken. */
  private searches = 0;
  private readonly turns = byKind(() => 0);
  /** The lists whose next answer is to be recorded as that to a filter. */
  private readonly filtered = new Set<ListKind>();
  private readonly sent = byKind((): Fields => ({}));

  constructor(options: Options = {}) {
    this.options = options;
    this.keyword = options.keyword ?? '';
    this.coll_type = options.coll_type ?? 1;
    this.queries = firstQueries(this.isFindTab);
    const kind = kindOf(options.tabType);
    if (kind && options.query) this.queries[kind] = options.query;
    makeAutoObservable<this, 'options' | 'turns' | 'filtered' | 'sent'>(
      this,
      {
        tables: observableRef,
        queries: observableRef,
        found: observableRef,
        guesses: observableRef,
        lists: false,
        options: false,
        turns: false,
        filtered: false,
        sent: false,
      },
      { autoBind: true },
    );
  }

  private get isFindTab() {
    return this.options.tabType === undefined;
  }

  /** Loads the screen's lists. Answers what ends the store. */
  init() {
    const kinds = this.isFindTab
      ? FIND_PAGES.map(({ kind }) => kind)
      : [kindOf(this.options.tabType)];
    for (const kind of kinds) if (kind) this.restart(kind);
    return () => {
      this.searches += 1;
      for (const kind of LIST_KINDS) this.lists[kind].leave();
    };
  }

  /** A list begins anew, also under the same filter. */
  confirm(kind: ListKind, query: ListFilterQuery) {
    this.queries = { ...this.queries, [kind]: query };
    this.restart(kind, this.isFindTab);
  }

  clear(kind: ListKind) {
    this.confirm(kind, firstQueries(this.isFindTab)[kind]);
  }

  restart(kind: ListKind, fromFilter = false) {
    this.turns[kind] += 1;
    if (fromFilter) this.filtered.add(kind);
    else this.filtered.delete(kind);
    if (this.options.mode === ModeType.POLYMERIZATION) void this.loadSection(kind);
    else this.lists[kind].show(this.turns[kind]);
  }

  /** For panels that are empty, and lists that wait for the regions, since their tables have failed. */
  retryTables() {
    if (this.tables.isPartial) void loadOptionTables().then(this.takeTables);
  }

  /** A new search: tells the server what was picked, then loads all results. */
  async search(search: SearchResultParams, onSections: (headlist: Found['headlist']) => void) {
    this.keyword = search.keyword;
    this.coll_type = Number(search.coll_type) === 3 ? 3 : 1;
    this.guesses = [];
    const isNewest = this.beginSearch();
    const { code, message, data } = await api.getAppointEntity<{ search_type?: Id | null }>({
      search_type: search.search_type || '',
      sure_type: search.coll_type || '',
      sure_relate_id: search.univ_id || '',
      search_word: searchWord(this),
    });
    if (!isNewest()) return;
    if (code !== 0) return this.fail(message);
    const loading = this.searchAllInit(onSections);
    if (Number(data?.search_type) === 1) void this.getGuessThink();
    await loading;
  }

  async searchAllInit(onSections?: (headlist: Found['headlist']) => void) {
    const isNewest = this.beginSearch();
    void this.getTables();
    const found = await searchAll(searchWord(this)).catch((error) => ({ error: errorText(error) }));
    if (!isNewest()) return;
    if ('error' in found) return this.fail(found.error);
    if (found.failure) toast.error(found.failure);
    runInAction(() => {
      this.found = found;
      this.loadingStatus = 'success';
    });
    onSections?.(found.headlist);
  }

  /** The student opens a topic, which the server counts by itself. */
  countReading(id: Id) {
    const specialTopics = this.found.specialTopics.map((topic) =>
      topic.id === id ? { ...topic, reading: Number(topic.reading ?? 0) + 1 } : topic,
    );
    this.found = { ...this.found, specialTopics };
  }

  private beginSearch() {
    this.searches += 1;
    this.loadingStatus = 'loading';
    this.found = NOTHING_FOUND;
    this.queries = firstQueries(false);
    return this.watchSearch();
  }

  private watchSearch() {
    const { searches } = this;
    return () => searches === this.searches;
  }

  private fail(message: string) {
    toast.error(message);
    this.loadingStatus = 'error';
  }

  private async getGuessThink() {
    const isNewest = this.watchSearch();
    const { code, message, data } = await api.getGuessThink<Guess[]>({ search_word: this.keyword });
    if (!isNewest()) return;
    if (code !== 0) toast.error(message);
    else runInAction(() => (this.guesses = Array.isArray(data) ? data : []));
  }

  private async loadSection(kind: ListKind) {
    const isNewest = this.watchSearch();
    const turn = this.turns[kind];
    this.setSection(kind, { ...this.found.sections[kind], status: 'loading' });
    const { code, message, data } = await this.ask(kind, 1);
    if (!isNewest() || turn !== this.turns[kind]) return;
    if (code !== 0) toast.error(message);
    const { list, total } = sectionOf(code === 0 ? data : null);
    // A section stays on the page, whatever its filter leaves.
    const status = code === 0 ? 'success' : 'error';
    this.setSection(kind, { list, total: total || 1, status });
  }

  private setSection(kind: ListKind, section: Section<Rows[ListKind]>) {
    this.found = { ...this.found, sections: { ...this.found.sections, [kind]: section } };
  }

  private pagedList<Kind extends ListKind>(kind: Kind): List<Kind> {
    return new PageLoader({
      load: (page) => this.loadPage(kind, page),
      read: readPage<Rows[Kind]>,
      onAnswer: ({ total }) => this.recordFilter(kind, total),
    });
  }

  private async loadPage<Kind extends ListKind>(
    kind: Kind,
    page: number,
  ): Promise<ApiResponse<ServerPage<Rows[Kind]>>> {
    await this.getTables();
    const message = this.tables.regionsError;
    if (message !== undefined) return { code: 1, message, data: null };
    if (this.isFindTab && kind !== FIND_PAGES[this.options.initTab ?? 0]?.kind)
      await this.headStart;
    return this.ask(kind, page);
  }

  private ask<Kind extends ListKind>(kind: Kind, page: number) {
    const { keyword, coll_type, isFindTab } = this;
    const user_id = stores.userStore.info?.id_guest;
    const asker = { keyword, coll_type, isFindTab, user_id };
    this.sent[kind] = listFields(kind, this.queries[kind], page, asker);
    return askList(kind, this.sent[kind], isFindTab);
  }

  private recordFilter(kind: ListKind, total?: Id | null) {
    if (!this.filtered.delete(kind)) return;
    void sendAnylysisData({
      type: EventTypes.ButtonEvent,
      page: FIND_PAGES.find((one) => one.kind === kind)?.page,
      button_id: ClickTypes.ListFilter,
      select_condition: JSON.stringify(this.sent[kind]),
      select_return_total: total,
    });
  }

  /** Asks once, and again only if there are no regions. */
  private getTables() {
    this.tablesAsked ??= loadOptionTables().then(this.takeTables);
    return this.tablesAsked;
  }

  private takeTables(tables: typeof NO_TABLES) {
    const hadNoRegions = this.tables.regionsError !== undefined;
    this.tables = tables;
    if (tables.regionsError !== undefined) {
      this.tablesAsked = null;
      return;
    }
    if (this.isFindTab && !this.headStart) {
      const presets = presetQueries(this.options.presets ?? {}, tables);
      this.queries = byKind((kind) => ({ ...this.queries[kind], ...presets[kind] }));
      this.headStart = clock.sleep(HEAD_START);
    }
    if (!hadNoRegions) return;
    for (const list of Object.values(this.lists)) if (list.status === 'error') void list.reload();
  }
}
