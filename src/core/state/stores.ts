import type { OnePassStore } from '#/account/gate/OnePassStore';
import type { AcodeStore } from '#/account/phone/AcodeStore';
import type { UserStore } from '#/account/user/UserStore';
import type { AppStore } from '#/app/AppStore';
import type { PkStore } from '#/features/comparison/PkStore';
import type { HomeStore } from '#/features/home/HomeStore';
import type { AudioStore } from '#/features/ielts/audio/AudioStore';
import type { PushStore } from '#/popups/missions/PushStore';
import type { ImageStore } from '#/popups/overlays/ImageStore';
import type { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';
import type { WenjuanPopupStore } from '#/popups/prompts/WenjuanPopupStore';

export type { UserInfo } from '#/account/types';

export interface Stores {
  appStore: AppStore;
  userStore: UserStore;
  homeStore: HomeStore;
  imageStore: ImageStore;
  acodeStore: AcodeStore;
  audioStore: AudioStore;
  pushStore: PushStore;
  popupSchedulerStore: PopupSchedulerStore;
  wenjuanPopupStore: WenjuanPopupStore;
  pkStore: PkStore;
  onePassStore: OnePassStore;
}

/**
 * All app-wide stores, filled once by `createStores`. Stores, API client and router call each other,
 * so everyone reads them here and at call time, never while a module loads.
 */
export const stores = {} as Stores;
