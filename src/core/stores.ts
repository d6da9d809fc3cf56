import type { AppStore } from '#/app/AppStore';
import type { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';

export interface Stores {
  appStore: AppStore;
  userStore: { info: UserInfo | null; updateUserIntegral(): void };
  homeStore: object;
  imageStore: object;
  acodeStore: object;
  audioStore: object;
  pushStore: object;
  popupSchedulerStore: PopupSchedulerStore;
  wenjuanPopupStore: object;
  pkStore: object;
}

/** What is read of the signed-in student everywhere. */
export type UserInfo = { id_guest: number; token: string };

/**
 * All app-wide stores, filled once by `createStores`. Stores, API client and router call each other,
 * so everyone reads them here and at call time, never while a module loads.
 */
export const stores = {} as Stores;
