/*
 * Keeps the levels of a region choice as a list of tabs and moves it on with each pick. quaryAreas
 * loads the whole tree and then restarts through updateRegionParam, so a reload drops what was
 * picked but keeps the receiver. updateSelect lets pickRegion work out the next tabs and calls the
 * receiver once the last tab holds a region.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { openTab, pickRegion, type RegionNode, type RegionTab } from './pickRegion';

/** The names down to the district, and the id of the deepest region. */
type OnConfirm = (names: string[], id: Id) => void;

/** The region sheet of one editor. */
export class RegionPickStore {
  status: LoadingStatus = 'loading';
  pages: readonly RegionTab[] = [openTab([])];
  selectTab = 0;
  private area: readonly RegionNode[] = [];
  private onConfirm: OnConfirm = () => {};

  constructor() {
    // pages is tracked by reference, so a change must replace the array, as pickRegion does.
    makeAutoObservable<this, 'area' | 'onConfirm'>(
      this,
      { pages: observableRef, area: false, onConfirm: false },
      { autoBind: true },
    );
  }

  async quaryAreas() {
    this.status = 'loading';
    // Code after this await is outside the action, hence runInAction for the writes.
    const { data } = await api.getAreas<RegionNode[]>({ parent_id: 1, level: 1 });
    runInAction(() => {
      // A failure brings an empty record.
      this.area = Array.isArray(data) ? data : [];
      this.status = this.area.length > 0 ? 'success' : 'error';
      this.updateRegionParam({ onConfirm: this.onConfirm });
    });
  }

  /** Begins at the first level, with nothing picked. */
  updateRegionParam({ onConfirm }: { onConfirm: OnConfirm }) {
    this.onConfirm = onConfirm;
    this.pages = [openTab(this.area)];
    this.selectTab = 0;
  }

  updateSelect(tabIndex: number, itemIndex: number) {
    // Null means the indexes point at nothing, and the state stays as it was.
    const pages = pickRegion(this.pages, tabIndex, itemIndex);
    const last = pages?.at(-1);
    if (!pages || !last) return;
    this.pages = pages;
    this.selectTab = pages.length - 1;
    // A chain of four levels hands over three names, yet the id of the fourth.
    if (last.id !== '')
      this.onConfirm(
        pages.slice(0, 3).map(({ name }) => name),
        last.id,
      );
  }

  updateTabIndex(index: number) {
    this.selectTab = index;
  }
}
