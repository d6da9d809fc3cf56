import { IS_IOS } from '#/core/device/platform';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { exitApp } from './exitApp';
import { platformModule } from './platformModules';
import { systemApp } from './systemApp';

/** 200 is success, anything else a failure. */
type ShareAnswer = (code: number, message: string) => void;

export type WechatIdentity = { unionid: string; iconurl: string; name: string };

export type IosDeviceInfo = {
  idfv: string;
  idfa: string;
  asaToken: string;
  /** 3 is authorised. */
  trackingStatus: number;
};

export type AdvertisingIds = { oaid: string; vaid: string; aaid: string };

export type AppCacheSizes = Record<
  'diskCacheSize' | 'dataSize' | 'appSize' | 'httpCacheSize',
  string | number
>;

const UNAVAILABLE = 'unavailable';
const NO_IDS: AdvertisingIds = { oaid: '', vaid: '', aaid: '' };
const NO_DEVICE_INFO: IosDeviceInfo = { idfv: '', idfa: '', asaToken: '', trackingStatus: 0 };

/**
 * The phone's module, or what answers in its place where the app runs without it: in Expo Go, in a
 * browser and in tests. Operations that a phone's module lacks are taken from the stand-in too.
 */
function port<Module extends object>(name: string, standIn: Module): Module {
  const module = platformModule(name);
  if (!module) return standIn;
  return new Proxy(standIn, {
    get: (_, operation) => Reflect.get(module, operation) ?? Reflect.get(standIn, operation),
  });
}

export const UMShareModule = port('UMShareModule', {
  initUMeng() {},
  share(
    _text: string,
    _image: string,
    _link: string,
    _title: string,
    _channel: number,
    answer: ShareAnswer,
  ) {
    answer(-1, UNAVAILABLE);
  },
  shareWX(
    _text: string,
    _icon: string,
    _link: string,
    _title: string,
    _channel: number,
    _userName: string,
    _path: string,
    answer: ShareAnswer,
  ) {
    answer(-1, UNAVAILABLE);
  },
  shareImg(_image: string, _channel: number, answer: ShareAnswer) {
    answer(-1, UNAVAILABLE);
  },
  /** Success is 200 on iOS and 0 on Android. */
  auth(
    _platform: 2,
    answer: (code: number, result: Partial<WechatIdentity>, message: string) => void,
  ) {
    const [unionid, name = ''] = config.wechatIdentity.split(',');
    if (unionid) answer(IS_IOS ? 200 : 0, { unionid, name, iconurl: '' }, '');
    else answer(-1, {}, UNAVAILABLE);
  },
  deleteOauth(_platform: 2) {},
  onWXLaunchMiniProgram(_originId: string, _path: string, _type: 0 | 1) {},
});

export const GetuiModule = port('GetuiModule', {
  startPush() {},
  clientId(answer: (clientId: string) => void) {
    answer('');
  },
  markPushBridgeReady() {},
});

async function openSettingsIfAny() {
  try {
    await systemApp.openSettings();
  } catch {}
}

export const RNPatharPushBridge = port('RNPatharPushBridge', {
  DeviceInfo_IOS: async () => NO_DEVICE_INFO,
  requestTrackingAuthorization: async () => NO_DEVICE_INFO,
  waitNetworkPermissionReady: async () => ({ allowed: true, timedOut: false }),
  registerPushAuthorization() {},
  isPatharPushOpen: async (): Promise<boolean | number> => systemApp.mayNotify(),
  /** Opens the app's page in the system settings: also for photos and the microphone. */
  patharPushJump: openSettingsIfAny,
});

export const UtilModule = port('UtilModule', {
  appSettings: () => systemApp.openSettings(),
  isPatharPushOpen: () => systemApp.mayNotify(),
  patharPushJump: openSettingsIfAny,
  async setBadgeNumber(_count: number) {},
  async setAppBadge(_count: number) {},
  checkBadgeEnabled: async () => -1,
  isHarmonyOS: () => false,
  isHarmonyOsNext: () => false,
  /** Sizes as the phone writes them. */
  getAppCache: async (): Promise<AppCacheSizes> => ({
    diskCacheSize: '0',
    dataSize: '0',
    appSize: '0',
    httpCacheSize: '0',
  }),
  clearAllCache: async () => {},
  launchMiniProgram(_originId: string, _path: string, _type: 0 | 1) {},
});

/** Without a chat, students can still ask to be called back. */
const openLeadForm = () => stores.appStore.openClueForm();

export const MeiqiaModule = port('MeiqiaModule', {
  RNInitMQVC() {},
  RNOpenMQVC(_visitor: string, _message: string) {
    openLeadForm();
  },
  show(_visitor: { clientInfo: object }, _message: string) {
    openLeadForm();
  },
  ListenMeiqiaMsg() {},
  getUnreadMessages: async () => 0,
});

export const OAIDPackageModule = port('OAIDPackageModule', {
  getIdsValid: async (): Promise<AdvertisingIds | null> => NO_IDS,
  getDeviceIds: async (_oaid: true, _vaid: true, _aaid: true): Promise<AdvertisingIds | null> =>
    NO_IDS,
});

export const GDTModule = port('GDTModule', {
  getCaid(answer: (caid: { code: number; data: { value: string }[] }) => void) {
    answer({ code: 0, data: [] });
  },
});

export const OpenInstallModule = port('OpenInstallModule', {
  /** `channelBindData` is a JSON text on Android and a record on iOS. */
  getChannelData: async (): Promise<{ channelBindData?: unknown } | null> => null,
});

export const DouyinModule = port('DouyinModule', { initDouyin() {} });

export const RedBookShareModule = port('RedBookShareModule', {
  shareRedBook(
    _text: string,
    _image: string,
    _video: '',
    _cover: '',
    _title: string,
    answer: ShareAnswer,
  ) {
    answer(-1, UNAVAILABLE);
  },
});

export const SystemSettingModule = port('SystemSettingModule', {
  /** Both levels run from 0 to 1. */
  setAppBrightness(_level: number) {},
  setVolume(_level: number, _options: { playSound: false; type: 'music'; showUI: false }) {},
});

export const FullScreenModule = port('FullScreenModule', { enable(_isFull: boolean) {} });

export const ExitAppModule = port('ExitAppModule', { exitApp });

export const RNIOSExportJsToReact = port('RNIOSExportJsToReact', {
  markBridgeReady() {},
  addListener(_event: string) {},
  removeListeners(_count: number) {},
});

export const AppStoreModule = port('AppStoreModule', {
  /** Answers whether the store's page could be opened. */
  openAppStore: async (_packageId: string) => false,
  /** On iPhones, inside the app. Answers whether the student could be asked. */
  requestReview: async () => false,
});
