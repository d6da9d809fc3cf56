import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { latestOnly } from '#/core/time/latestOnly';
import type { Loose } from '#/core/values/Loose';
import { holds } from '#/filters/frame/chosen';
import type { SchoolOption } from '#/filters/report/schools';
import type { ListFilterQuery } from '#/filters/types';
import type { ListQuery } from '#/navigation/listResult';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { PAGE_SIZE, type SchoolListQuery, searchParams } from './searchParams';

/** `from` is the server's code for how the student stands against a requirement. */
export const TABS = [
  { title: '满足要求', from: 1 },
  { title: 'GPA不足', from: 3 },
  { title: '不接受申请', from: 2 },
] as const;

export type Requirement = (typeof TABS)[number]['from'];

export type SchoolListRow = { major_id: Id } & Loose<
  Record<'univ_icon' | 'univ_name' | 'flag' | 'univ_country_name' | 'remark', string> &
    Record<'major_cname' | 'major_big_name' | 'major_small_name', string> &
    Record<'sort' | 'score_require', Id>
>;

/** It also holds what the titles of the bar read. */
export type ListResultFilter = ListFilterQuery &
  Partial<Record<'univ_col_ids' | 'schoolName' | 'moreName' | 'orderName', string> & { sort: Id }>;

const NO_SCHOOLS = { univ_col_ids: '', schoolName: '' };

function read(answer: ServerPage<SchoolListRow>, page: number) {
  const { rows, total } = readPage(answer, page);
  return { rows, total, end: rows.length < PAGE_SIZE };
}

/** The programmes and schools of one query, under one filter for all three tabs. */
export class SchoolListSearch {
  from: Requirement = 1;
  filter: ListResultFilter = {};
  /** The schools of each tab, as far as they have come. */
  groups: Partial<Record<Requirement, SchoolOption[]>> = {};
  /** What was last confirmed in the panel of schools, whether or not the tab has them. */
  private schools: Partial<typeof NO_SCHOOLS> = NO_SCHOOLS;
  /** No schools have come since the tab was opened: those known are of an earlier filter. */
  private isOpening = false;
  private readonly asked: ListQuery;
  private readonly tabs = { 1: this.createTab(1), 2: this.createTab(2), 3: this.createTab(3) };
  /** Makes each reload a new question, under which no earlier rows stay. */
  private reloads = 0;

  constructor(asked: ListQuery) {
    this.asked = asked;
    makeAutoObservable<this, 'asked' | 'tabs' | 'reloads'>(
      this,
      { filter: observableRef, groups: observableRef, asked: false, tabs: false, reloads: false },
      { autoBind: true },
    );
  }

  get list() {
    return this.tabs[this.from].list;
  }

  get query() {
    return this.queryOf(this.from);
  }

  reload() {
    this.reloads += 1;
    this.list.show(this.reloads);
  }

  showTab(from: Requirement) {
    this.leave();
    this.from = from;
    this.filter = { ...this.filter, ...this.ownSchools };
    this.isOpening = true;
    this.reload();
  }

  narrow(change: ListResultFilter) {
    const { univ_col_ids, schoolName } = change;
    // Other panels hand back the tab's schools as they are.
    if (univ_col_ids !== undefined && univ_col_ids !== this.filter.univ_col_ids) {
      this.schools = { univ_col_ids, schoolName };
      this.isOpening = false;
    }
    this.filter = { ...this.filter, ...change };
    this.reload();
  }

  prefetchGroups() {
    for (const { from } of TABS) if (!this.groups[from]) void this.loadGroups('prefetch', from);
  }

  leave() {
    this.list.leave();
  }

  /** The choice, if the tab has it: it would stay empty otherwise, and its panel couldn't show the schools. */
  private get ownSchools() {
    const { univ_col_ids } = this.schools;
    const schools = this.groups[this.from];
    const hasChosen = schools?.some(({ univ_col_id }) => holds(univ_col_ids, univ_col_id)) ?? true;
    return hasChosen ? this.schools : NO_SCHOOLS;
  }

  private queryOf(from: Requirement): SchoolListQuery {
    return { ...this.filter, ...this.asked, from };
  }

  private createTab(from: Requirement) {
    const load = (page: number) => {
      void this.loadGroups('group', from, page);
      return api.searchUnivListClient<ServerPage<SchoolListRow>>(
        searchParams('list', this.queryOf(from), page),
      );
    };
    return {
      list: new PageLoader({ load, read }),
      askGroups: latestOnly(api.searchQsUnivGroup<SchoolOption[]>),
    };
  }

  private async loadGroups(request: 'group' | 'prefetch', from: Requirement, page = 1) {
    const answer = await this.tabs[from].askGroups(searchParams(request, this.queryOf(from), page));
    if (answer?.code === 0) this.takeGroups(from, answer.data ?? []);
  }

  private takeGroups(from: Requirement, schools: SchoolOption[]) {
    this.groups = { ...this.groups, [from]: schools };
    if (from !== this.from || !this.isOpening) return;
    this.isOpening = false;
    if (this.filter.univ_col_ids !== this.ownSchools.univ_col_ids) this.showTab(from);
  }
}
