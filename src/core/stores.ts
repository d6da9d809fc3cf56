import type { OnePassStore } from '#/account/gate/OnePassStore';
import type { AcodeStore } from '#/account/phone/AcodeStore';
import type { UserStore } from '#/account/user/UserStore';
import type { AppStore } from '#/app/AppStore';
import type { HomeStore } from '#/features/home/HomeStore';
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
  audioStore: object;
  pushStore: PushStore;
  popupSchedulerStore: PopupSchedulerStore;
  wenjuanPopupStore: WenjuanPopupStore;
  pkStore: { init(): void };
  onePassStore: OnePassStore;
}

/**
 * All app-wide stores, filled once by `createStores`. Stores, API client and router call each other,
 * so everyone reads them here and at call time, never while a module loads.
 */
export const stores = {} as Stores;
