import type { ApiResponse } from '#/api/types';
import type { AppStore } from '#/app/AppStore';
import type { PopupSchedulerStore } from '#/popups/PopupSchedulerStore';

/** What is read of the signed-in student all over the app. */
export type UserInfo = {
  id_guest: number;
  token: string;
  creat_at?: string;
  mobile?: string;
  nicker?: string;
  avatar?: string;
  birth?: string;
  level_id?: number;
  contribute?: number;
  isign?: number;
  flag_noneed?: number;
  [field: string]: unknown;
};

/** The student's board of the case square, which steers recommendations elsewhere. */
export type Dashboard = {
  is_abroad?: number;
  id_clss: number[];
  intention_area: number[];
  college_id?: number;
  college_name?: string;
  gpa?: string;
  [field: string]: unknown;
};

export interface UserStore {
  info: UserInfo | null;
  integral: number;
  user_role: string;
  buniv_name: string;
  bmajor_name: string;
  degrees: string;
  forward_degrees: string;
  forward_country: string;
  defaultAddress: object | null;
  mydashboard: Dashboard | null;
  RatingModalVisible: boolean;
  showGuideModal: boolean;
  guideType: string;
  userMeiqiaSendMsg: string[];
  changeMeiqiaList(text: string): void;
  updateUserIntegral(): Promise<void>;
  updateUserBirth(birth: string): void;
  afterLoginAction(fromDetailPage?: boolean): Promise<void>;
  updateNewBadge(): Promise<void>;
  setRatingModalVisible(visible: boolean): void;
  getMydashboard(): Promise<ApiResponse<{ data?: Dashboard }>>;
  updateVisitCount(): void;
}

/** The login gate. */
export interface OnePassStore {
  /** Opens the address, after a login where one is needed. */
  login(
    redirectUrl?: string,
    callBack?: (() => void) | null,
    params?: Record<string, unknown>,
    showClose?: boolean,
    force?: boolean,
    isClick?: boolean,
    authPageMode?: 'full' | 'dialog',
  ): Promise<void>;
  startOnePass(): Promise<boolean>;
}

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
  acodeStore: object;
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
