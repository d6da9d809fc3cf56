import { stores } from '#/core/stores';
import { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';
import { AppStore } from './AppStore';

/**
 * Fills the registry, in one fixed order. A store's constructor may not start work that needs another
 * store; what must run at the start has a method that is called here, below all of them.
 */
export function createStores() {
  stores.popupSchedulerStore = new PopupSchedulerStore();
  stores.appStore = new AppStore();
  stores.userStore = { info: null, updateUserIntegral() {} };
  stores.homeStore = {};
  stores.imageStore = {};
  stores.acodeStore = {};
  stores.audioStore = {};
  stores.pushStore = {};
  stores.wenjuanPopupStore = {};
  stores.pkStore = {};
  return stores;
}
