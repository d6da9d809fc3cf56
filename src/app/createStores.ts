import { OnePassStore } from '#/account/gate/OnePassStore';
import { AcodeStore } from '#/account/phone/AcodeStore';
import { UserStore } from '#/account/user/UserStore';
import { stores } from '#/core/state/stores';
import { PkStore } from '#/features/comparison/PkStore';
import { HomeStore } from '#/features/home/HomeStore';
import { AudioStore } from '#/features/ielts/audio/AudioStore';
import { PushStore } from '#/popups/missions/PushStore';
import { ImageStore } from '#/popups/overlays/ImageStore';
import { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';
import { WenjuanPopupStore } from '#/popups/prompts/WenjuanPopupStore';
import { AppStore } from './AppStore';

/**
 * Fills the registry, in one fixed order. A store's constructor may not start work that needs another
 * store; what must run at the start has a method of its own, called below all of them.
 */
export function createStores() {
  stores.popupSchedulerStore = new PopupSchedulerStore();
  stores.imageStore = new ImageStore();
  stores.pushStore = new PushStore();
  stores.wenjuanPopupStore = new WenjuanPopupStore();
  stores.homeStore = new HomeStore();
  stores.pkStore = new PkStore();
  stores.audioStore = new AudioStore();
  stores.acodeStore = new AcodeStore();
  stores.userStore = new UserStore();
  stores.onePassStore = new OnePassStore();
  stores.appStore = new AppStore();
  stores.userStore.start();
  void stores.homeStore.initCase();
  return stores;
}
