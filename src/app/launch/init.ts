import { runInAction, when } from 'mobx';
import { reportLatestCreativeId } from '#/api/analytics/recordHostCalls';
import type { AppStore } from '#/app/AppStore';
import { navigatorAllowed } from '#/app/outside/navigatorAllowed';
import { crashReporter } from '#/core/crashes/crashReporter';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { uniqueDeviceId } from '#/core/device/uniqueDeviceId';
import { markApiHostReady } from '#/core/settings/apiHostReady';
import {
  API_HOST_STORAGE_KEY,
  DEVICE_INFO,
  globals,
  initDeviceId,
  isDeviceId,
} from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { askForAds, postInit } from './postInit';

/** It is used whenever it comes. */
const LONGEST_CREATIVE = 3_000;

/**
 * The launch, from the stored settings to the server's configuration. Answers null while another run is
 * under way and false without the privacy consent. No step may keep the student out of the app: one that
 * throws counts as one without a result.
 */
export async function init(store: AppStore): Promise<boolean | null> {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.start();
  if (store.initialized === 'loading') return null;
  store.initialized = 'loading';

  diagnostics.recordStage('startup_storage_loading');
  await attempt(useStoredApiHost);
  // The stored student's profile is asked for as soon as the host is known.
  await initDeviceId();
  markApiHostReady();
  const isFirstInstall = (await attempt(isNewlyInstalled)) ?? true;
  runInAction(() => {
    store.firstInstall = isFirstInstall;
  });
  diagnostics.recordStage('startup_storage_loaded');

  if (IS_ANDROID && !store.isAgreement && !(await attempt(isAgreementStored))) {
    diagnostics.recordStage('privacy_agreement_required');
    runInAction(() => {
      store.initialized = null;
    });
    return false;
  }
  await attempt(() => identifyDevice(store));

  if (IS_IOS) {
    diagnostics.recordStage('ios_launch_permission_flow_started');
    await attempt(store.runIosLaunchPermissionFlow);
    diagnostics.recordStage('ios_launch_permission_flow_completed');
  }

  diagnostics.recordStage('advertising_id_wait_started');
  const ready = (await attempt(store.waitAdvertisingIdReady)) ?? false;
  diagnostics.recordStage('advertising_id_wait_completed', { ready });

  // Neither needs the configuration, and the first page waits for both.
  stores.homeStore.askAhead();
  const ads = askForAds();
  const creative = awaitCreative(store);
  // A further run finds the home page on show, whose cards wait for nothing else.
  if (navigatorAllowed.get()) {
    creative.then(() => stores.homeStore.init()).catch(crashReporter.captureException);
  }
  await Promise.all([creative, awaitConfig(store)]);
  // It may take the launch picture away at once, so there must be a page below.
  void when(() => navigatorAllowed.get()).then(() => postInit(store, ads));
  return true;
}

async function awaitCreative(store: AppStore) {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.recordStage('creative_config_request_started');
  const load = () => clock.within(LONGEST_CREATIVE, store.loadNewUserCreativeConfig(), false);
  const success = (await attempt(load)) ?? false;
  diagnostics.recordStage('creative_config_request_completed', { success });
}

async function awaitConfig(store: AppStore) {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.recordStage('app_config_request_started');
  await attempt(store.getBaseConfig);
  diagnostics.recordStage('app_config_request_completed', {
    finish_config: store.finishConfig,
    loaded_from_network: store.configLoadedFromNetwork,
  });
}

async function attempt<T>(step: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await step();
  } catch (error) {
    crashReporter.captureException(error);
  }
}

/** Testers switch the host on the developer page. */
async function useStoredApiHost() {
  const { value } = await appStorage.getItem(API_HOST_STORAGE_KEY);
  if (typeof value === 'string' && value) globals.API_HOST = value;
}

async function isNewlyInstalled() {
  const [version, user] = await Promise.all([
    appStorage.getItem('version'),
    appStorage.getItem('user'),
  ]);
  return version.value !== DEVICE_INFO.version || Object.keys(user.value ?? {}).length === 0;
}

const isAgreementStored = async () => (await appStorage.getItem('isAgreeAgreement')).value === true;

async function identifyDevice(store: AppStore) {
  if (IS_IOS) {
    await store.setDeviceId(DEVICE_INFO.deviceId);
    return;
  }
  if (!isDeviceId(DEVICE_INFO.deviceId)) DEVICE_INFO.deviceId = await uniqueDeviceId();
  if (isDeviceId(store.deviceId) && store.androidid) return;
  await store.setDeviceId(DEVICE_INFO.deviceId);
}

/** What brought a new student here decides what the home tab shows first. */
export async function loadNewUserCreativeConfig(store: AppStore): Promise<boolean> {
  if (!(IS_IOS ? store.caid : store.oaid)) return false;
  try {
    const { code, data } = await reportLatestCreativeId<Record<string, unknown> | null>();
    if (code !== 0) return false;
    runInAction(() => {
      store.newUserCreativeConfig = data || null;
    });
    return true;
  } catch {
    return false;
  }
}
