import { observable } from 'mobx';
import type { HomeStore, ImageStore, PushStore, Stores } from '#/core/stores';

type Built = 'appStore' | 'acodeStore' | 'userStore' | 'onePassStore' | 'popupSchedulerStore';

/**
 * Stores whose features are still to come, each at its start values, so that everything that reads
 * them works already. A feature's real store takes the place of its line here.
 */
export function createNeighbours(): Omit<Stores, Built> {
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
  return {
    pushStore,
    imageStore,
    homeStore,
    wenjuanPopupStore: { setEnabled() {} },
    audioStore: {},
    pkStore: {},
  };
}
