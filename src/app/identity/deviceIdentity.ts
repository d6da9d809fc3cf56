import { runInAction } from 'mobx';
import { EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { setBadgeNumber } from '#/core/native/badge';
import {
  DouyinModule,
  GetuiModule,
  type IosDeviceInfo,
  RNPatharPushBridge,
  UMShareModule,
} from '#/core/native/modules';
import { getAbTestByDeviceId } from '#/core/settings/abTest';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { appStorage } from '#/core/storage/appStorage';

/**
 * From here on the privacy consent counts as given, and what needs it starts. Answers false when the
 * consent can't be stored: the student would be asked again at the next start.
 */
export async function setDeviceId(
  store: AppStore,
  id: string,
  consent: boolean,
): Promise<false | undefined> {
  if (IS_ANDROID && consent) {
    await appStorage.setItem('version', DEVICE_INFO.version);
    const stored = await appStorage.setItem('isAgreeAgreement', true);
    if (stored.status !== 200) return false;
  }
  runInAction(() => {
    DEVICE_INFO.deviceId = id;
    globals.AB_TEST = getAbTestByDeviceId(id);
    store.deviceId = id;
    if (IS_ANDROID) store.androidid = id;
    store.isAgreement = true;
  });

  void sendAnylysisData({ type: EventTypes.PageEvent, page: PageNames.Launch });
  runInAction(() => {
    store.launchAnalyticsReady = true;
  });
  store.flushPendingPushRoute();
  store.initPrivacyDependentServices();

  if (IS_ANDROID) startAndroidServices();
  void reportDy();
  if (IS_IOS) {
    await store.refreshCaid();
    void store.readIosDeviceInfo();
  }
  void setBadgeNumber(0);
  store.startCidReportPolling();
}

/** One that is missing or broken takes only its own feature with it. */
function startAndroidServices() {
  const starts = [
    () => UMShareModule.initUMeng(),
    () => GetuiModule.startPush(),
    () => DouyinModule.initDouyin(),
  ];
  for (const start of starts) {
    try {
      start();
    } catch {}
  }
}

export function applyIosDeviceInfo(store: AppStore, info: IosDeviceInfo | null | undefined): void {
  if (!info) return;
  store.idfv = info.idfv;
  store.idfa = info.idfa;
  store.asa_token = info.asaToken;
}

export async function readIosDeviceInfo(store: AppStore): Promise<void> {
  if (IS_ANDROID) return;
  try {
    store.applyIosDeviceInfo(await RNPatharPushBridge.DeviceInfo_IOS());
    void reportDy(true);
  } catch {
    // The other sources of the ids may still answer.
  }
}
