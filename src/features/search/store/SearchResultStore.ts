import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import type { ApiResponse } from '#/api/types';
import { stores } from '#/core/state/stores';
import { errorText } from '#/core/text/errorText';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { ListFilterQuery } from '#/filters/types';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { SearchResultParams } from '#/ui/search/searchResultUrl';
import type { ListKind, Rows } from './listKinds';
import { askList, listFields, NO_FILTERS, searchWord } from './listRequest';
import {
  type Found,
  NOTHING_FOUND,
  PATIENCE,
  type Section,
  searchAll,
  sectionOf,
} from './searchAll';

/** 1: there are guesses at what else the student may look for. */
type Entity = { search_type?: Id | null };

export type Guess = { id?: Id | null; name?: string | null; type?: number | null };

/** All results of a search: a section for each kind, with one page of rows under a filter of its own. */
export class SearchResultStore {
  keyword = '';
  coll_type = 1;
  queries = NO_FILTERS;
  loadingStatus: LoadingStatus = 'loading';
  found = NOTHING_FOUND;
  guesses: readonly Guess[] = [];

  /** Counts them: only what belongs to the newest is taken. */
  private searches = 0;

  constructor() {
    makeAutoObservable(
      this,
      {
        queries: observableRef,
        found: observableRef,
        guesses: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Tells the server what was picked, then loads all results. */
  async search(search: SearchResultParams, onSections: (headlist: Found['headlist']) => void) {
    this.keyword = search.keyword;
    this.coll_type = Number(search.coll_type) === 3 ? 3 : 1;
    this.guesses = [];
    const isNewest = this.beginSearch();
    const entity = api.getAppointEntity<Entity>({
      search_type: search.search_type || '',
      sure_type: search.coll_type || '',
      sure_relate_id: search.univ_id || '',
      search_word: searchWord(this),
    });
    // The lists follow once the server knows what was picked. By then it has heard it, if it can be reached.
    const answer = await clock.within(PATIENCE, entity, null);
    if (!isNewest()) return;
    if (answer && answer.code !== 0) return this.fail(answer.message);
    const loading = this.searchAllInit(onSections);
    void this.getGuessThink(entity);
    await loading;
  }

  async searchAllInit(onSections?: (headlist: Found['headlist']) => void) {
    const isNewest = this.beginSearch();
    let isOver = false;
    const found = await searchAll(searchWord(this), (part) => {
      if (isNewest() && !isOver) this.show(part, onSections);
    }).catch((error) => ({ error: errorText(error) }));
    isOver = true;
    if (!isNewest()) return;
    if ('error' in found) return this.fail(found.error);
    if (found.failure) toast.error(found.failure);
    this.show(found, onSections);
  }

  /** Nobody waits any more. */
  leave() {
    this.searches += 1;
  }

  confirm(kind: ListKind, query: ListFilterQuery) {
    this.queries = { ...this.queries, [kind]: query };
    void this.loadSection(kind);
  }

  clear(kind: ListKind) {
    this.confirm(kind, NO_FILTERS[kind]);
  }

  async loadSection(kind: ListKind) {
    const isNewest = this.watchSearch();
    const waiting = { ...this.found.sections[kind], status: 'loading' as const };
    this.setSection(kind, waiting);
    const { keyword, coll_type } = this;
    const asker = { keyword, coll_type, user_id: stores.userStore.info?.id_guest };
    const fields = listFields(kind, this.queries[kind], 1, asker);
    const { code, message, data } = await askList(kind, fields);
    if (!isNewest() || this.found.sections[kind] !== waiting) return;
    if (code !== 0) toast.error(message);
    const { list, total } = sectionOf(code === 0 ? data : null);
    // A section stays on the page, whatever its filter leaves.
    this.setSection(kind, { list, total: total || 1, status: code === 0 ? 'success' : 'error' });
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
    this.queries = NO_FILTERS;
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

  /** A section that is on show stays: it may have a filter of its own by now. */
  private show(found: Found, onSections?: (headlist: Found['headlist']) => void) {
    const onShow = Object.entries(this.found.sections).filter(([, { total }]) => total > 0);
    this.found = { ...found, sections: { ...found.sections, ...Object.fromEntries(onShow) } };
    if (this.loadingStatus === 'loading') onSections?.(found.headlist);
    this.loadingStatus = 'success';
  }

  private async getGuessThink(entity: Promise<ApiResponse<Entity>>) {
    const isNewest = this.watchSearch();
    if (Number(dataOf(await entity)?.search_type) !== 1 || !isNewest()) return;
    const { code, message, data } = await api.getGuessThink<Guess[]>({ search_word: this.keyword });
    if (!isNewest()) return;
    if (code !== 0) toast.error(message);
    else runInAction(() => (this.guesses = Array.isArray(data) ? data : []));
  }

  private setSection(kind: ListKind, section: Section<Rows[ListKind]>) {
    this.found = { ...this.found, sections: { ...this.found.sections, [kind]: section } };
  }
}
