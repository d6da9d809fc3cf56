import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { type AreaOption, appConfig, type MajorClassGroup } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { classGroups } from '#/filters/classGroups';
import { QsRank, TabList } from '#/filters/listFilterTables';
import { tapTitle } from '#/filters/tapTitle';
import type { FilterGroup, FilterOption, FilterTab } from '#/filters/types';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage } from '#/ui/lists/readPage';
import type { ResultRecord } from '../records';
import { SearchType } from '../SearchType';
import { type Category, type Choice, categoryChoice, type Filters } from './choices';
import { type ListScope, type ResultPage, requestPage } from './requestPage';

/** One list screen: its filters, what they offer, and the rows that they leave. */
export class ListStore {
  readonly scope: ListScope;
  readonly list: PageLoader<ResultRecord, ResultPage>;
  /** The titles with their labels. Only ever replaced, since all lists start from the same. */
  tab: readonly FilterTab[];
  currentTab = 0;
  show = false;
  filters: Filters = {};
  options: readonly AreaOption[] = [];
  majorList: readonly MajorClassGroup[] = [];
  areaList: readonly FilterOption[] = [];
  /** Every choice is a new question to the list, also one that changes nothing. */
  private round = 0;

  constructor(scope: ListScope) {
    this.scope = scope;
    this.tab = TabList[scope.type - 1] ?? [];
    this.list = new PageLoader({
      load: (page) => requestPage(scope, this.filters, page),
      read: readPage,
      onAnswer({ total }, page) {
        if (page === 1) toast.text(`共找到${total ?? 0}个${SearchType[scope.type]}`, 1000);
      },
    });
    makeAutoObservable<ListStore, 'round'>(
      this,
      {
        scope: false,
        list: false,
        round: false,
        tab: observableRef,
        filters: observableRef,
        options: observableRef,
        majorList: observableRef,
        areaList: observableRef,
      },
      { autoBind: true },
    );
  }

  private get area() {
    return this.options.find(({ key }) => String(key) === String(this.filters.area_id));
  }

  get optionArea(): readonly FilterOption[] {
    return this.area?.area ?? [];
  }

  get optionRank(): readonly FilterGroup[] {
    return this.area?.rank?.length ? this.area.rank : [QsRank];
  }

  /** Followed, not copied: a link may open the list before the home page has its tabs. */
  get OptionArticle(): readonly Category[] {
    return stores.homeStore.tabs.map(({ type, name }) => ({ id: type, name }));
  }

  /** Answers what ends it. */
  start() {
    this.loadOptions();
    this.list.show(this.round);
    return this.list.leave;
  }

  /** A panel that opens asks again for what couldn't be had. The tables that have come cost nothing. */
  loadOptions() {
    const { type } = this.scope;
    if ([1, 2, 3, 5].includes(type)) void this.getOption();
    if ([2, 3, 5].includes(type)) void this.getAllMajor();
    if (type === 6 && this.areaList.length === 0) void this.getAreas();
  }

  tapTitle(wantOpen: boolean, index: number) {
    Object.assign(this, tapTitle(this, wantOpen, index));
  }

  close() {
    this.show = false;
  }

  choose(title: number, { filters, label, dropsOthers }: Choice) {
    this.filters = dropsOthers ? filters : { ...this.filters, ...filters };
    this.tab = this.tab.map((tab) => {
      if (tab.id === title) return { ...tab, currentName: label };
      return dropsOthers ? { ...tab, currentName: '' } : tab;
    });
    this.show = false;
    this.round += 1;
    this.list.show(this.round);
  }

  /** @param position in `OptionArticle`; −1 is 不限, whereas the id −1 is a category */
  toggleType(position: number) {
    this.choose(0, categoryChoice(this.filters, this.OptionArticle[position]));
  }

  private async getOption() {
    const { data } = await appConfig.options();
    runInAction(() => {
      this.options = data ?? [];
    });
  }

  private async getAllMajor() {
    const { data } = await appConfig.categoryClass();
    runInAction(() => {
      this.majorList = classGroups(data ?? []);
    });
  }

  private async getAreas() {
    const { code, data } = await api.getProvincce<FilterOption[]>();
    runInAction(() => {
      if (code === 0) this.areaList = data ?? [];
    });
  }
}
