import { makeAutoObservable } from 'mobx';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';

const VIEWER = { lock: 'image-preview-modal', blocker: 'modal:image-preview' };
const CASE_PREVIEW = { lock: 'case-image-preview-modal', blocker: 'modal:case-image-preview' };

function hold({ lock, blocker }: typeof VIEWER, held: boolean) {
  setGlobalModalLock(lock, held);
  stores.popupSchedulerStore.setBlocked(blocker, held);
}

/**
 * Pictures that students look at in full size: screens hand them over, and the app-wide viewer shows them. The
 * preview of the case page, which that page draws itself, shares them.
 */
export class ImageStore {
  urlList: string[] = [];
  /** Of the picture that is shown first. */
  index = 0;
  isModalOpen = false;
  isCaseModalOpen = false;
  showFooter = true;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get imageList(): { url: string }[] {
    return this.urlList.map((url) => ({ url }));
  }

  openModalList(urlList: string[], index: number) {
    this.urlList = urlList;
    this.index = index;
    hold(VIEWER, true);
    this.isModalOpen = true;
  }

  /** For hosted pages, which hand over one record. */
  preview({ images, index }: { images: string[]; index: number }) {
    this.openModalList(images, index);
  }

  openModal(url: string, showFooter = true) {
    this.showFooter = showFooter;
    this.openModalList([url], 0);
  }

  closeModal() {
    hold(VIEWER, false);
    this.isModalOpen = false;
    this.clear();
  }

  openCaseModal(url: string) {
    this.urlList = [url];
    this.index = 0;
    hold(CASE_PREVIEW, true);
    this.isCaseModalOpen = true;
  }

  closeCaseModal() {
    hold(CASE_PREVIEW, false);
    this.isCaseModalOpen = false;
    this.clear();
  }

  setUrlList(urlList: string[]) {
    this.urlList = urlList;
  }

  /** A second name of the same. */
  addAll(urlList: string[]) {
    this.setUrlList(urlList);
  }

  add(url: string) {
    if (!this.urlList.includes(url)) this.urlList.push(url);
  }

  clear() {
    this.urlList = [];
    this.index = 0;
  }
}
