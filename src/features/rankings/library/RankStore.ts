import { makeAutoObservable } from 'mobx';
import { clock } from '#/core/time/clock';
import type { Dimension } from '../records';
import { applyPatch, type CategoryId, createFilterValues, type FilterPatch } from './rankFilters';

/** The category and the filters of one visit to the library. */
export class RankStore {
  selectFilterIds: CategoryId = 1208;
  /** The filter panel is open. */
  show = false;
  data1208 = createFilterValues();
  data1209 = createFilterValues();
  data1210 = createFilterValues();
  private cancelTap = () => {};

  constructor() {
    makeAutoObservable<this, 'cancelTap'>(this, { cancelTap: false }, { autoBind: true });
  }

  /** Of the category that is shown. */
  get values() {
    return this[`data${this.selectFilterIds}`];
  }

  setCurrentTab(id: CategoryId) {
    this.selectFilterIds = id;
    this.close();
  }

  setShow(show: boolean) {
    this.show = show;
  }

  /** Also forgets a tap that still waits. */
  close() {
    this.cancelTap();
    this.setShow(false);
  }

  updateInfo(patch: FilterPatch, id: CategoryId) {
    this[`data${id}`] = applyPatch(this[`data${id}`], patch);
  }

  /** @param delay the time that the bar needs to come to its place */
  tapTitle(dimension: Dimension, delay: number) {
    const show = !this.show || dimension !== this.values.currentTab;
    this.cancelTap();
    this.cancelTap = clock.after(delay, () => {
      this.updateInfo({ currentTab: dimension }, this.selectFilterIds);
      this.setShow(show);
    });
  }
}
