import { runInAction } from 'mobx';
import type { AppStore } from '#/app/AppStore';
import { phoneSystem } from '#/core/device/phoneSystem';
import { IS_IOS } from '#/core/device/platform';
import { splashScreen } from './splashScreen';

export function beginBootSplashLaunch(store: AppStore) {
  store.bootSplashLaunchId += 1;
  store.bootSplashHidden = false;
  store.bootSplashHidePromise = null;
  store.bootSplashDiagnostics.restart();
}

/** Whoever asks while a hide is under way shares it, and its answer: is the splash gone? */
export async function hideBootSplashAfterLaunchReady(
  store: AppStore,
  reason: string,
): Promise<boolean> {
  if (store.bootSplashHidePromise) return store.bootSplashHidePromise;
  const hide = store.performBootSplashHide(reason);
  store.bootSplashHidePromise = hide;
  try {
    return await hide;
  } finally {
    runInAction(() => {
      if (store.bootSplashHidePromise === hide) store.bootSplashHidePromise = null;
    });
  }
}

/** A hide that ends after a newer launch has begun leaves that one's state alone. */
export async function performBootSplashHide(
  store: AppStore,
  reason: string,
  force: boolean,
  launchId: number,
): Promise<boolean> {
  const { bootSplashDiagnostics } = store;
  const details = { close_reason: reason };
  const isOutdated = () => launchId !== store.bootSplashLaunchId;

  bootSplashDiagnostics.recordStage('boot_splash_hide_requested', details);
  if (IS_IOS && !force && !store.iosLaunchPermissionsReady) {
    bootSplashDiagnostics.recordStage('ios_launch_permission_wait_started', details);
    await store.runIosLaunchPermissionFlow();
    if (isOutdated()) return true;
    if (!store.iosLaunchPermissionsReady) {
      bootSplashDiagnostics.recordStage('ios_launch_permission_not_ready', details);
      return false;
    }
    bootSplashDiagnostics.recordStage('ios_launch_permission_wait_completed', details);
  }

  try {
    if (splashScreen.isVisible()) await splashScreen.hide();
  } catch (error) {
    if (!isOutdated()) bootSplashDiagnostics.recordHideFailure(reason, error);
    return false;
  }
  if (isOutdated()) return true;
  runInAction(() => {
    store.bootSplashHidden = true;
  });
  bootSplashDiagnostics.complete(reason);
  if (IS_IOS) store.requestNotificationPermissionAfterPrivacyReady();
  return true;
}

/** What every report on the launch says of the app. */
export const getBootSplashRuntimeContext = (store: AppStore) => ({
  platform: phoneSystem,
  app_state: store.appState,
  initialized: store.initialized,
  boot_splash_hidden: store.bootSplashHidden,
  is_connected: store.isConnected,
  first_install: store.firstInstall,
  privacy_agreed: store.isAgreement,
  advertising_id_ready: Boolean(IS_IOS ? store.caid : store.oaid),
  finish_config: store.finishConfig,
  config_loaded_from_network: store.configLoadedFromNetwork,
  popup_type: store.popup?.type ?? null,
  ad_show: store.adShow,
  has_ad_image: Boolean(store.ad.img),
  launch_analytics_ready: store.launchAnalyticsReady,
  home_analytics_ready: store.homeAnalyticsReady,
  has_pending_push_route: Boolean(store.pendingPushUrl),
});
