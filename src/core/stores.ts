import type { OnePassStore } from '#/account/gate/OnePassStore';
import type { AcodeStore } from '#/account/phone/AcodeStore';
import type { UserStore } from '#/account/user/UserStore';
import type { AppStore } from '#/app/AppStore';
import type { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';

export type { UserInfo } from '#/account/types';

export interface HomeStore {
  init(force?: boolean): Promise<void>;
}

type Mission = { show: boolean };

/** Marketing missions, and what the server says about sharing. */
export interface PushStore {
  minProgramShare: boolean;
  shareCore: string;
  isDailyShareDoneToday: boolean;
  notificationMission: Mission;
  collectionMission: Mission;
  mission3: Mission;
  markDailyShareDone(): void;
  closeNotification(): void;
  closeMission2(): void;
  cancelMission3Display(): void;
  startMission1(): void;
  startMission2(): void;
}

export interface ImageStore {
  isModalOpen: boolean;
  isCaseModalOpen: boolean;
  closeModal(): void;
  closeCaseModal(): void;
}

export interface Stores {
  appStore: AppStore;
  userStore: UserStore;
  homeStore: HomeStore;
  imageStore: ImageStore;
  acodeStore: AcodeStore;
  audioStore: object;
  pushStore: PushStore;
  popupSchedulerStore: PopupSchedulerStore;
  wenjuanPopupStore: { setEnabled(enabled: boolean): void };
  pkStore: object;
  onePassStore: OnePassStore;
}

/**
 * All app-wide stores, filled once by `createStores`. Stores, API client and router call each other,
 * so everyone reads them here and at call time, never while a module loads.
 */
export const stores = {} as Stores;
