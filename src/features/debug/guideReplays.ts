import { runInAction } from 'mobx';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { STAGE_GUIDE_STORAGE_KEY } from '#/popups/guides/StageQuestions';
import { HOME_PRE_LOGIN_AD_ID } from '#/popups/prompts/ad/popupAd';
import { shownAds } from '#/popups/prompts/ad/shownAds';
import { guideFlags } from '#/ui/guide/guideFlags';

type Group = 'a' | 'b';

export const goToHomePopupTest = () => newRouteTo(addressTo('home', { tab: 0 }));

const changeUserStore = (fields: Partial<typeof stores.userStore>) =>
  runInAction(() => Object.assign(stores.userStore, fields));

/** Until the next start, which takes the group from the device's id again. */
export async function switchAbTest(group: Group) {
  globals.AB_TEST = group;
  await shownAds.remove(HOME_PRE_LOGIN_AD_ID);
  events.emit('debugAbTestChanged', group);
  toast.done(`已临时切换到 ${group.toUpperCase()} 组，正在返回首页`);
  goToHomePopupTest();
}

export async function openMajorListGuide(group: Group) {
  globals.AB_TEST = group;
  await appStorage.removeItem(guideFlags.majorList);
  changeUserStore({ guideType: 'major' });
  newRouteTo('pathar://innertab?tab=1', true, true);
}

export function openGuideModalTest(guideType: 'major' | 'case', group: Group) {
  globals.AB_TEST = group;
  changeUserStore({ guideType });
  stores.userStore.openGuideModal(true);
}

export async function clearGuideRecords() {
  const { popupSchedulerStore } = stores;
  for (const { id, dedupeKey } of popupSchedulerStore.requests) {
    if (dedupeKey === 'guide-modal' || dedupeKey === 'home:guide-entry') {
      popupSchedulerStore.dismiss(id, 'cancelled');
    }
  }
  await Promise.all(Object.values(guideFlags).map((key) => appStorage.removeItem(key)));
  changeUserStore({
    showGuideBar: false,
    guideType: 'plan',
    showGuideModal: false,
    showGuideModalFrom: 'other',
    showGuideModalStatus: 0,
    showHomeGuideEntry: false,
    showHomeGuideEntryStatus: 0,
    deferHomeGuideEntryUntilHomeFocus: false,
  });
  toast.done('已清空引导相关变量');
}

export async function removeStageChoice() {
  await appStorage.removeItem(STAGE_GUIDE_STORAGE_KEY);
  toast.text('移除用户画像数据成功');
}
