import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_ANDROID } from '#/core/device/layout';
import { brand, modelId, modelName } from '#/core/device/phoneModel';
import { phoneSystem } from '#/core/device/phoneSystem';
import { uniqueDeviceId } from '#/core/device/uniqueDeviceId';
import { readShowModal, writeShowModal } from '#/core/state/modalLocks';
import { appStorage } from '#/core/storage/appStorage';
import { getAbTestByDeviceId } from './abTest';
import { config } from './config';

/** The version under which testers run the app: it talks to the test host. */
const TEST_VERSION = '9.9.9';
const DEVICE_ID_STORAGE_KEY = 'appDeviceId';
/** The host that a tester has chosen. */
export const API_HOST_STORAGE_KEY = 'apiHost1';

/** What every request and analytics record says of the device. */
export const DEVICE_INFO = {
  appKey: 'halvenor',
  deviceType: phoneSystem,
  deviceId: 'unknown',
  version: nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  /** Both are read when they are first needed: on Android nothing may be read before the consent. */
  get mobiletype() {
    return modelId ?? modelName ?? '';
  },
  statusBarHeight: HEIGHT_STATUSBAR,
  naviBarHeight: HEIGHT_NAVBAR,
  get deviceModel() {
    return `${brand ?? ''} ${modelName ?? ''}`.trim();
  },
};

/** Settings that change while the app runs. They live in one object because everyone must see a change. */
export const globals = {
  API_HOST: DEVICE_INFO.version === TEST_VERSION ? config.testApiBase : config.apiBase,
  /** Stamp behind content-host addresses, so that changed pictures and pages are fetched anew. */
  CACHE_TIME: '20241109',
  AB_TEST: getAbTestByDeviceId(DEVICE_INFO.deviceId) as string,
  SHARE_WX_USERNAME: config.miniPrograms['1002'].origin_id,
  get SHOW_MODAL() {
    return readShowModal();
  },
  set SHOW_MODAL(visible: boolean) {
    writeShowModal(visible);
  },
  CONFIG_ONLINE: false,
  WEBVIEW_CACHE: true,
};

export const IS_DEBUG = () => globals.API_HOST !== config.apiBase;

/** In testers' builds, and wherever the app talks to another server than the students'. */
export const isTesting = () => DEVICE_INFO.version === TEST_VERSION || IS_DEBUG();

export const isDeviceId = (id: unknown): id is string =>
  typeof id === 'string' && id !== '' && id !== 'unknown';

/** iPhones give a new id after a reinstall of all the vendor's apps, so the first one is kept. */
export async function initDeviceId(): Promise<string> {
  if (IS_ANDROID) return 'unknown';
  try {
    const stored = await appStorage.getItem(DEVICE_ID_STORAGE_KEY);
    if (isDeviceId(stored.value)) {
      DEVICE_INFO.deviceId = stored.value;
    } else {
      DEVICE_INFO.deviceId = await uniqueDeviceId();
      // An iPhone that is still locked answers none, and is asked again at the next launch.
      if (isDeviceId(DEVICE_INFO.deviceId)) {
        await appStorage.setItem(DEVICE_ID_STORAGE_KEY, DEVICE_INFO.deviceId);
      }
    }
  } catch {}
  return DEVICE_INFO.deviceId;
}
