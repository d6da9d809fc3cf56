import { runInAction } from 'mobx';
import { PermissionsAndroid } from 'react-native';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { isDevice } from '#/core/device/phoneModel';
import { IS_IOS } from '#/core/device/platform';
import { RNPatharPushBridge } from '#/core/native/modules';
import { asksForNotifications } from '#/core/native/systemApp';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';

const NETWORK_ALLOWED_KEY = 'iosLaunchPermissionFlowDoneV2';
const ASK_AGAIN_AFTER = 300;
/** The system's prompt would cover the first look at the home tab. */
const PUSH_PROMPT_DELAY = 600;

export const isIosSimulator = () => IS_IOS && !isDevice;

/** A new iPhone app may not use the network until the student allows it: the launch waits for that. */
export async function waitIosNetworkPermissionReady(): Promise<boolean> {
  const stored = await appStorage.getItem(NETWORK_ALLOWED_KEY);
  if (stored.value === true) return true;
  for (;;) {
    const { allowed, timedOut } = await RNPatharPushBridge.waitNetworkPermissionReady();
    if (allowed || (timedOut && isIosSimulator())) return true;
    await clock.sleep(ASK_AGAIN_AFTER);
  }
}

/** Runs once in a process; everybody who asks waits for the same run. */
export async function runIosLaunchPermissionFlow(store: AppStore): Promise<void> {
  if (!IS_IOS || store.iosLaunchPermissionsReady) return;
  store.iosLaunchPermissionFlow ??= askForLaunchPermissions(store);
  await store.iosLaunchPermissionFlow;
}

async function askForLaunchPermissions(store: AppStore) {
  const isNetworkReady = await store.waitIosNetworkPermissionReady().catch(() => false);
  await askToTrack(store).catch(() => {});
  if (isNetworkReady) {
    void appStorage.setItem(NETWORK_ALLOWED_KEY, true);
    runInAction(() => {
      store.iosLaunchPermissionsReady = true;
    });
  }
  void reportDy();
}

async function askToTrack(store: AppStore) {
  try {
    store.applyIosDeviceInfo(await RNPatharPushBridge.requestTrackingAuthorization());
  } catch {
    await store.readIosDeviceInfo();
  }
}

export function requestNotificationPermissionAfterPrivacyReady(store: AppStore) {
  if (IS_IOS) return store.requestIosPushAuthorizationAfterHomeReady();
  if (!store.isAgreement || store.androidNotificationPermissionRequested) return;
  store.androidNotificationPermissionRequested = true;
  void store.requestAndroidNotificationPermission();
}

export function requestIosPushAuthorizationAfterHomeReady(store: AppStore) {
  if (!IS_IOS || store.iosPushAuthorizationScheduled) return;
  store.iosPushAuthorizationScheduled = true;
  clock.after(PUSH_PROMPT_DELAY, () => {
    try {
      RNPatharPushBridge.registerPushAuthorization();
    } catch {}
  });
}

/** Answers whether notifications are allowed. A browser knows no such permission and answers no. */
export async function requestAndroidNotificationPermission(): Promise<boolean> {
  if (!asksForNotifications()) return true;
  try {
    const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
    if (await PermissionsAndroid.check(permission)) return true;
    return (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;
  } catch {
    return false;
  }
}
