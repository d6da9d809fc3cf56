import { observable } from 'mobx';
import type {
  HomeStore,
  ImageStore,
  OnePassStore,
  PushStore,
  Stores,
  UserStore,
} from '#/core/stores';
import { canOpenRouteWithoutLogin } from '#/navigation/guestRules';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';

/**
 * Stores whose features are still to come, each at its start values, so that everything that reads
 * them works already. A feature's real store takes the place of its line here.
 */
export function createNeighbours(): Omit<Stores, 'appStore' | 'popupSchedulerStore'> {
  const userStore = observable<UserStore>({
    info: null,
    integral: 0,
    user_role: '',
    buniv_name: '',
    bmajor_name: '',
    degrees: '',
    forward_degrees: '',
    forward_country: '',
    defaultAddress: null,
    mydashboard: null,
    RatingModalVisible: false,
    showGuideModal: false,
    guideType: '',
    userMeiqiaSendMsg: [],
    changeMeiqiaList(text: string) {
      this.userMeiqiaSendMsg.push(text);
    },
    async updateUserIntegral() {},
    updateUserBirth() {},
    async afterLoginAction() {},
    async updateNewBadge() {},
    setRatingModalVisible(visible: boolean) {
      this.RatingModalVisible = visible;
    },
    async getMydashboard() {
      return { code: 400, message: '', data: {} };
    },
    updateVisitCount() {},
  });
  const pushStore = observable<PushStore>({
    minProgramShare: false,
    shareCore: '',
    isDailyShareDoneToday: false,
    notificationMission: { show: false },
    collectionMission: { show: false },
    mission3: { show: false },
    markDailyShareDone() {},
    closeNotification() {},
    closeMission2() {},
    cancelMission3Display() {},
    startMission1() {},
    startMission2() {},
  });
  const imageStore = observable<ImageStore>({
    isModalOpen: false,
    isCaseModalOpen: false,
    closeModal() {},
    closeCaseModal() {},
  });
  const homeStore: HomeStore = { async init() {} };
  const onePassStore: OnePassStore = {
    async login(redirectUrl, callBack, params = {}, showClose = true, force = false) {
      const isFree = !force && (await canOpenRouteWithoutLogin(redirectUrl ?? '', false));
      if (redirectUrl && (userStore.info?.token || isFree)) newRouteTo(redirectUrl, true, true);
      else RootNavigation.navigate('login', { ...params, redirectUrl, callBack, showClose });
    },
    async startOnePass() {
      return false;
    },
  };
  return {
    userStore,
    pushStore,
    imageStore,
    homeStore,
    onePassStore,
    wenjuanPopupStore: { setEnabled() {} },
    acodeStore: {},
    audioStore: {},
    pkStore: {},
  };
}
