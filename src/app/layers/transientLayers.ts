import { ClickTypes } from '#/api/analytics';
import type { AppStore } from '#/app/AppStore';
import { events } from '#/core/state/events';
import { clearGlobalModalLocks, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { CLOSE_GLOBAL_MODAL_EVENT } from '#/core/touchDiagnostics';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import type { SharePageInfo } from '#/navigation/share/ShareParams';

/**
 * Sheets that slide away. Their lock is free at once; the further blocker holds pop-ups back until the
 * sheet's view has left the screen and frees it.
 */
const SHEETS = {
  topMenu: { lock: 'top-menu-modal', blocker: 'modal:top-menu' },
  clueForm: { lock: 'clue-form-modal', blocker: 'modal:clue-form' },
  share: { lock: 'global-share-image-modal', blocker: 'share' },
};

function holdSheet(sheet: keyof typeof SHEETS, show: boolean) {
  const { lock, blocker } = SHEETS[sheet];
  setGlobalModalLock(lock, show);
  if (show) stores.popupSchedulerStore.setBlocked(blocker, true);
}

export function openTopMenu(store: AppStore, show: boolean, pageInfo: SharePageInfo): void {
  store.pageInfo = pageInfo;
  if (show) recordPageClick(pageInfo, ClickTypes.More);
  holdSheet('topMenu', show);
  store.showTopMenu = show;
}

export function openClueForm(store: AppStore, show: boolean): void {
  holdSheet('clueForm', show);
  store.clueForm = { show };
}

export function setShareVisible(store: AppStore, show: boolean): void {
  holdSheet('share', show);
  store.showShare = show;
}

export function closeFullScreenAd(store: AppStore): void {
  setGlobalModalLock('launch-fullscreen-ad', false);
  store.adShow = false;
}

/** What concerns one page goes with it: a browser's way back leads on beneath. */
export function closePageLayers(store: AppStore): void {
  const { imageStore } = stores;
  if (store.showShare) store.setShareVisible(false);
  if (store.showTopMenu) store.openTopMenu(false);
  if (imageStore.isModalOpen) imageStore.closeModal();
}

/** Clears the screen of everything that lies over the pages. */
export function closeTransientGlobalModals(store: AppStore): void {
  store.closeFullScreenAd();
  store.setMessageVisible(false);
  store.setShareVisible(false);
  store.openTopMenu(false);
  store.openClueForm(false);

  const { pushStore, userStore, imageStore, popupSchedulerStore } = stores;
  pushStore.closeNotification();
  pushStore.closeMission2();
  pushStore.cancelMission3Display();
  userStore.setRatingModalVisible(false);
  if (imageStore.isModalOpen) imageStore.closeModal();
  if (imageStore.isCaseModalOpen) imageStore.closeCaseModal();
  events.emit(CLOSE_GLOBAL_MODAL_EVENT);

  const popup = popupSchedulerStore.activePopup;
  if (popup) popupSchedulerStore.dismiss(popup.id, 'cancelled');
  clearGlobalModalLocks('close-transient-global-modals');
  popupSchedulerStore.clearBlockers();
}
