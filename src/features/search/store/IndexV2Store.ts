import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { appConfig } from '#/api/appConfig';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse, Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { classGroups } from '#/filters/classGroups';
import { DEFAULT_SORT } from '#/filters/listFilterTables';
import type { ListFilterQuery } from '#/filters/types';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { byKind, type ListKind, type Rows } from './listKinds';
import { askList, listFields, NO_FILTERS } from './listRequest';
import { type Presets, presetQueries } from './presets';

/** The pages of the find tab, and their names in records. */
export const FIND_PAGES = [
  { kind: 'univ', page: PageNames.UnivList },
  { kind: 'major', page: PageNames.MajorList },
  { kind: 'case', page: PageNames.CaseList },
] as const;

/** The list on show is asked for so much earlier than those beside it. */
const HEAD_START = 500;
/** A silent table is asked for four times. The student can try again after the first. */
const LONGEST_WAIT = 30_000;

type Options = {
  /** The only one of a result list. The find tab has those of `FIND_PAGES`. */
  kind?: ListKind;
  keyword?: string;
  coll_type?: number;
  /** What a result list goes on with. */
  query?: ListFilterQuery;
  /** The page on which the find tab opens. */
  initTab?: number;
  presets?: Presets;
};

type List<Kind extends ListKind> = PageLoader<Rows[Kind], ServerPage<Rows[Kind]>>;

const FIND_FILTERS = {
  ...NO_FILTERS,
  univ: DEFAULT_SORT,
  major: { ...DEFAULT_SORT, positionY: 0 },
};

/** The lists of one screen with their filters: those of the find tab, or all results of one kind. */
export class IndexV2Store {
  queries: Record<ListKind, ListFilterQuery>;
  readonly lists: { [Kind in ListKind]: List<Kind> } = {
    univ: this.pagedList('univ'),
    major: this.pagedList('major'),
    case: this.pagedList('case'),
    info: this.pagedList('info'),
  };

  private readonly options: Options;
  /** Answers why a link's filters can't be had. */
  private presetsTaken: Promise<string | undefined> | null = null;
  private headStart: Promise<void> | null = null;
  /** Counts each list's questions: the same filter again is a new one. */
  private readonly turns = byKind(() => 0);
  /** The lists whose next answer is to be recorded as that to a filter. */
  private readonly filtered = new Set<ListKind>();
  private readonly sent = byKind((): Fields => ({}));

  constructor(options: Options = {}) {
    this.options = options;
    const { kind, query } = options;
    this.queries = kind ? { ...NO_FILTERS, ...(query && { [kind]: query }) } : FIND_FILTERS;
    makeAutoObservable<this, 'options' | 'turns' | 'filtered' | 'sent'>(
      this,
      {
        queries: observableRef,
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
    return this.options.kind === undefined;
  }

  /** Loads the screen's lists. Answers what ends the store. */
  init() {
    const { kind } = this.options;
    for (const shown of kind ? [kind] : FIND_PAGES.map((page) => page.kind)) this.restart(shown);
    return () => {
      for (const list of Object.values(this.lists)) list.leave();
    };
  }

  /** A list begins anew, also under the same filter. */
  confirm(kind: ListKind, query: ListFilterQuery) {
    this.queries = { ...this.queries, [kind]: query };
    this.restart(kind, this.isFindTab);
  }

  restart(kind: ListKind, fromFilter = false) {
    this.turns[kind] += 1;
    if (fromFilter) this.filtered.add(kind);
    else this.filtered.delete(kind);
    this.lists[kind].show(this.turns[kind]);
  }

  private pagedList<Kind extends ListKind>(kind: Kind): List<Kind> {
    return new PageLoader({
      load: (page) => this.loadPage(kind, page),
      read: readPage<Rows[Kind]>,
      staysAtLogin: true,
      onAnswer: ({ total }) => this.recordFilter(kind, total),
    });
  }

  private async loadPage<Kind extends ListKind>(
    kind: Kind,
    page: number,
  ): Promise<ApiResponse<ServerPage<Rows[Kind]>>> {
    this.presetsTaken ??= this.takePresets();
    const message = await this.presetsTaken;
    if (message !== undefined) {
      this.presetsTaken = null;
      return { code: 1, message, data: null };
    }
    if (this.isFindTab && kind !== FIND_PAGES[this.options.initTab ?? 0]?.kind) {
      this.headStart ??= clock.sleep(HEAD_START);
      await this.headStart;
    }
    return this.ask(kind, page);
  }

  private ask<Kind extends ListKind>(kind: Kind, page: number) {
    const { isFindTab } = this;
    const { keyword = '', coll_type = 1 } = this.options;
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

  /** The filters of a link need their tables before a list can load. Nothing else does. */
  private async takePresets() {
    const { presets = {} } = this.options;
    const { area_id, major_cate_ids } = presets;
    if (!area_id && !major_cate_ids) return;
    const asked = Promise.all([
      area_id ? appConfig.options() : null,
      major_cate_ids ? appConfig.categoryClass() : null,
    ]);
    const tables = await clock.within(LONGEST_WAIT, asked, null);
    if (!tables) return '';
    const [regions, classes] = tables;
    const failed = [regions, classes].find((table) => table && table.code !== 0);
    if (failed) return failed.message;
    const filters = presetQueries(presets, {
      options: regions?.data ?? [],
      majorList: classGroups(classes?.data ?? []),
    });
    runInAction(() => {
      // What the student has chosen meanwhile holds.
      this.queries = byKind((kind) => ({ ...filters[kind], ...this.queries[kind] }));
    });
    // The first reload that gets them brings the other lists too.
    for (const list of Object.values(this.lists)) if (list.status === 'error') void list.reload();
  }
}
