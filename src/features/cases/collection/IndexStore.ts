import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import type { CaseRecord } from '#/cards/records';
import { stores } from '#/core/state/stores';
import type { ListFilterQuery } from '#/filters/types';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';

type Answer = {
  tag_name?: string | null;
  /** Of the whole collection, whatever the filters. */
  news_num?: number | null;
  news?: ServerPage<CaseRecord> | null;
};

/** A smaller collection is read through rather than filtered. */
const MOST_WITHOUT_FILTERS = 30;

/** The server gets these with the filters, though they choose nothing. */
const START_QUERY: ListFilterQuery = {
  currentTab: 0,
  show: false,
  recommend_name: '智能排序',
  list_sort: 1,
  classY: 0,
  bgY: 0,
  moreY: 0,
};

/** The cases of one tag, and what they are filtered by. */
export class IndexStore {
  readonly tag_id: string;
  caseQuery = START_QUERY;
  info = { tag_name: '', news_num: 0 };
  readonly case = new PageLoader<CaseRecord, Answer>({
    load: (page) => this.load(page),
    read: ({ news }, page) => {
      const read = readPage(news ?? {}, page);
      return { ...read, end: read.end || !Number(news?.current_page) };
    },
    onAnswer: (answer) => this.setInfo(answer),
  });
  /** Every confirmation is a new question, also one that changes nothing. */
  private confirmations = 0;

  constructor(tag_id: string) {
    this.tag_id = tag_id;
    makeAutoObservable<IndexStore, 'confirmations'>(
      this,
      { caseQuery: observableRef, case: false, confirmations: false },
      { autoBind: true },
    );
  }

  get hasFilters() {
    return this.info.news_num > MOST_WITHOUT_FILTERS;
  }

  /** Answers how to leave. */
  init(): () => void {
    this.case.show(this.confirmations);
    return this.case.leave;
  }

  confirm(query: ListFilterQuery, currentTab: number) {
    this.caseQuery = { ...query, currentTab, show: false };
    this.confirmations += 1;
    this.case.show(this.confirmations);
  }

  private setInfo({ tag_name, news_num }: Answer) {
    this.info = { tag_name: tag_name ?? '', news_num: Number(news_num ?? 0) };
  }

  private async load(page: number): Promise<ApiResponse<Answer>> {
    const { tag_id, caseQuery } = this;
    if (!tag_id) return { code: 1, message: '', data: null };
    const user_id = stores.userStore.info?.id_guest;
    const fields = Object.entries({ ...caseQuery, tag_id, page, per_page: 20, user_id });
    const answer = await api.getCaseCollection<Answer>(
      Object.fromEntries(fields.filter(([, value]) => (value ?? '') !== '')),
    );
    return answer.code === 0 && !answer.data?.news ? { ...answer, code: 1, message: '' } : answer;
  }
}
