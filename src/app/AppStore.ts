import { makeAutoObservable, observableRef } from 'mobx';
import { AppState } from 'react-native';
import { PageNames } from '#/api/analytics/ids';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import type {
  AbGroups,
  AppPopup,
  BaseConfig,
  CustomerAcquisition,
  LandingAd,
  MeMenuEntry,
  MenuGroup,
  SearchHints,
} from '#/api/records/app';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import type { AdvertisingIds, IosDeviceInfo } from '#/core/native/modules';
import { DEVICE_INFO } from '#/core/settings/globals';
import type { SharePageInfo, ShareParams, ShareResult } from '#/navigation/share/ShareParams';
import { rewardShare } from '#/navigation/share/shareReward';
import { refreshCaid, refreshOaid, waitAdvertisingIdReady } from './identity/advertisingIds';
import { startCidReportPolling, stopCidReportPolling, updataCid } from './identity/cidReport';
import { applyIosDeviceInfo, readIosDeviceInfo, setDeviceId } from './identity/deviceIdentity';
import { applyConfigData, getBaseConfig } from './launch/baseConfig';
import {
  beginBootSplashLaunch,
  getBootSplashRuntimeContext,
  hideBootSplashAfterLaunchReady,
  performBootSplashHide,
} from './launch/bootSplash';
import { createBootSplashDiagnostics } from './launch/bootSplashDiagnostics';
import { changetNet } from './launch/changetNet';
import { init, loadNewUserCreativeConfig } from './launch/init';
import {
  isIosSimulator,
  requestAndroidNotificationPermission,
  requestIosPushAuthorizationAfterHomeReady,
  requestNotificationPermissionAfterPrivacyReady,
  runIosLaunchPermissionFlow,
  waitIosNetworkPermissionReady,
} from './launch/permissions';
import { postInit } from './launch/postInit';
import { openInSight } from './layers/openInSight';
import {
  closeFullScreenAd,
  closeTransientGlobalModals,
  openClueForm,
  openTopMenu,
  setShareVisible,
} from './layers/transientLayers';
import { getMQUnreadMessages, initPrivacyDependentServices } from './menus/chatCounters';
import { getCustomerAcquisition, getKyAdviser } from './menus/consultants';
import { getSearchInfo } from './menus/searchHints';
import { closeRedDot, computedRedDot, getMenu, getOneReadType } from './menus/userMenu';
import {
  flushPendingPushRoute,
  markHomeAnalyticsReady,
  routeWhenNavigationReady,
} from './outside/outsideRoutes';
import type { PushMessage, PushPayload } from './outside/PushMessage';
import { pushMessage, showMessage } from './outside/pushMessages';
import { subscriptions } from './outside/subscriptions';
import { postShareClickMsg, share, shareImg } from './share/share';
import { openShareModal, showShareMenu } from './share/shareSheet';

const GROUPS: AbGroups = {
  univ_lib_detail: 'a',
  univ_lib: 'a',
  index: 'a',
  ai_choose_univ: 'a',
  custom_acquisition: 'a',
  handbooktype: 'a',
  position_subtypes: 'a',
  adviser_seek: 'a',
  eval: 'a',
};

/**
 * What concerns the app as a whole and no student in particular. Hosted web pages call its operations
 * by name, so all of them stand here, a line each; the work is done in the folders beside this file.
 */
export class AppStore {
  // Launch
  initialized: null | 'loading' | 'complete' | 'error' = null;
  isConnected = IS_ANDROID;
  appState: string = AppState.currentState ?? 'active';
  isAgreement = IS_IOS;
  firstInstall = false;
  /** A configuration, cached or fresh, has been applied. */
  finishConfig = false;
  configLoadedFromNetwork = false;
  /** The launch may have gone on without it. */
  isConfigAwaited = false;
  /** Review mode: the server has switched logins and what hangs on them off. */
  isReview = false;

  // Boot splash and permissions
  bootSplashHidden = false;
  bootSplashLaunchId = 0;
  bootSplashHidePromise: Promise<boolean> | null = null;
  bootSplashDiagnostics = createBootSplashDiagnostics(
    () => this.getBootSplashRuntimeContext(),
    () => this.performBootSplashHide('startup_timeout', true),
  );
  iosLaunchPermissionFlow: Promise<void> | null = null;
  iosLaunchPermissionsReady = false;
  iosPushAuthorizationScheduled = false;
  androidNotificationPermissionRequested = false;

  // Routes from outside
  launchAnalyticsReady = false;
  homeAnalyticsReady = false;
  pendingPushUrl = '';

  // Configuration
  config: BaseConfig = { config: {}, html: {}, user_portrait: 0 };
  abtest: AbGroups = { ...GROUPS };
  newUserCreativeConfig: Record<string, unknown> | null = null;

  // Server pop-up and launch ad
  popup: AppPopup | null = null;
  ad: LandingAd = {};
  adShow = false;

  // Identities
  deviceId: string = DEVICE_INFO.deviceId;
  androidid = '';
  idfv = '';
  idfa = '';
  asa_token = '';
  caid = '';
  oaid = '';
  vaid = '';
  aaid = '';
  clickid = '';
  trackid = '';
  promotion_code = '';

  // Report of the push client
  cid = '';
  lastReported = '';
  syncingCid = false;
  cidReportPending = false;
  cidReportPendingForce = false;
  cidUploadRetryCount = 0;
  cidPollSession = 0;
  /** Both cancel their timer. */
  cidRetryTimer: (() => void) | null = null;
  cidPollTimer: (() => void) | null = null;

  // Menus, red dots, search hints
  menu: MeMenuEntry[] = [];
  icons: MeMenuEntry[] = [];
  other: MenuGroup[] = [];
  meAd: unknown[] = [];
  booth_adviser: object | null = null;
  initStatus: 'loading' | 'success' | 'error' = 'loading';
  bottomBarDots = { home: 0, apply: 0, course: 0, me: 0 };
  bottomBar: number = PageNames.Home;
  placeHoldRes: SearchHints = {
    inframe: { keyword: '', type: null, harf: null },
    outframe: [],
    hideframe: [],
  };

  // Messages and chat
  message: PushMessage = { title: '', descript: '', extra: '', type: 'CHAT', show: false };
  chatMessageNum = 0;
  unReadMessageNum = 0;
  privacyDependentServicesInited = false;

  // Transient layers and consultants
  clueForm = { show: false };
  showTopMenu = false;
  globalModalHostKey = 0;
  /** A page to load out of sight: first the points site, so that it opens faster later. */
  webviewUrl = IntegralUrlPrefix();
  customerButton = 0;
  customerButtonX = 0;
  customerAcquisition: CustomerAcquisition[] = [];
  kyAdviser: { user_id: string | null } = { user_id: null };

  // Share
  shareType = 0;
  shareParams: ShareParams = { shareTypeArr: [] };
  shareModal: 'image' | 'link' | 'poster' = 'image';
  showShare = false;
  shareImage = '';
  shareCodeImage = '';
  pageInfo: SharePageInfo = {};
  shareDebounce: (() => void) | null = null;
  shareResultCallback: ShareResult | null = null;

  constructor() {
    // A function in an observable field would become an action, so these are kept by reference.
    makeAutoObservable(
      this,
      {
        bootSplashHidePromise: observableRef,
        bootSplashDiagnostics: observableRef,
        iosLaunchPermissionFlow: observableRef,
        cidRetryTimer: observableRef,
        cidPollTimer: observableRef,
        shareDebounce: observableRef,
        shareResultCallback: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Runs once, when all stores stand. */
  start() {
    subscriptions(this);
    if (IS_IOS) initPrivacyDependentServices(this);
  }

  // Launch
  /** The first page is on show. A picture that failed to go must not keep anything away for good. */
  get isLaunchOver(): boolean {
    // While the privacy consent is asked for the picture is gone, too.
    if (!this.initialized) return false;
    return this.bootSplashHidden || this.initialized !== 'loading';
  }

  init() {
    return init(this);
  }

  loadNewUserCreativeConfig() {
    return loadNewUserCreativeConfig(this);
  }

  getBaseConfig() {
    return getBaseConfig(this);
  }

  applyConfigData(config: BaseConfig) {
    return applyConfigData(this, config);
  }

  postInit() {
    return postInit(this);
  }

  changetNet(isConnected: boolean) {
    return changetNet(this, isConnected);
  }

  beginBootSplashLaunch() {
    return beginBootSplashLaunch(this);
  }

  hideBootSplashAfterLaunchReady(reason = 'unknown') {
    return hideBootSplashAfterLaunchReady(this, reason);
  }

  performBootSplashHide(reason: string, force = false, launchId = this.bootSplashLaunchId) {
    return performBootSplashHide(this, reason, force, launchId);
  }

  getBootSplashRuntimeContext() {
    return getBootSplashRuntimeContext(this);
  }

  runIosLaunchPermissionFlow() {
    return runIosLaunchPermissionFlow(this);
  }

  waitIosNetworkPermissionReady() {
    return waitIosNetworkPermissionReady();
  }

  requestNotificationPermissionAfterPrivacyReady() {
    return requestNotificationPermissionAfterPrivacyReady(this);
  }

  requestIosPushAuthorizationAfterHomeReady() {
    return requestIosPushAuthorizationAfterHomeReady(this);
  }

  requestAndroidNotificationPermission() {
    return requestAndroidNotificationPermission();
  }

  isIosSimulator() {
    return isIosSimulator();
  }

  // Identities
  setDeviceId(id: string, consent = false) {
    return setDeviceId(this, id, consent);
  }

  refreshCaid() {
    return refreshCaid(this);
  }

  refreshOaid() {
    return refreshOaid(this);
  }

  waitAdvertisingIdReady(timeout = 3000) {
    return waitAdvertisingIdReady(this, timeout);
  }

  applyIosDeviceInfo(info?: IosDeviceInfo | null) {
    return applyIosDeviceInfo(this, info);
  }

  readIosDeviceInfo() {
    return readIosDeviceInfo(this);
  }

  startCidReportPolling(force = false) {
    return startCidReportPolling(this, force);
  }

  stopCidReportPolling() {
    return stopCidReportPolling(this);
  }

  updataCid(force = false) {
    return updataCid(this, force);
  }

  // Routes and messages from outside
  routeWhenNavigationReady(url: string, retryCount = 0) {
    return routeWhenNavigationReady(this, url, retryCount);
  }

  markHomeAnalyticsReady() {
    return markHomeAnalyticsReady(this);
  }

  flushPendingPushRoute() {
    return flushPendingPushRoute(this);
  }

  showMessage(payload: PushPayload) {
    return showMessage(this, payload);
  }

  pushMessage(message: Partial<PushMessage>) {
    return pushMessage(this, message);
  }

  // Menus, red dots, search hints
  getMenu(force = false) {
    return getMenu(this, force);
  }

  computedRedDot(icons = this.icons, menu = this.menu, other = this.other) {
    return computedRedDot(this, icons, menu, other);
  }

  closeRedDot(entry: MeMenuEntry, list = 2, group = 0) {
    return closeRedDot(this, entry, list, group);
  }

  getSearchInfo(preferHidden = false) {
    return getSearchInfo(this, preferHidden);
  }

  getOneReadType() {
    return getOneReadType(this);
  }

  // Chat and consultants
  getMQUnreadMessages(delayed = false) {
    return getMQUnreadMessages(this, delayed);
  }

  initPrivacyDependentServices() {
    return initPrivacyDependentServices(this);
  }

  getCustomerAcquisition() {
    return getCustomerAcquisition(this);
  }

  getKyAdviser() {
    return getKyAdviser(this);
  }

  // Transient layers
  openTopMenu(show = true, pageInfo = this.pageInfo) {
    return openTopMenu(this, show, pageInfo);
  }

  openClueForm(show = true) {
    return openClueForm(this, show);
  }

  setShareVisible(show: boolean) {
    return setShareVisible(this, show);
  }

  closeFullScreenAd() {
    return closeFullScreenAd(this);
  }

  closeTransientGlobalModals() {
    return closeTransientGlobalModals(this);
  }

  // Share
  openShareModal(shareImage: string, shareCodeImage?: string, pageInfo: SharePageInfo = {}) {
    return openShareModal(this, shareImage, shareCodeImage, pageInfo);
  }

  showShareMenu(params: ShareParams, pageInfo = this.pageInfo, resultCallback?: ShareResult) {
    return showShareMenu(this, params, pageInfo, resultCallback);
  }

  share(
    code: number,
    params: ShareParams = {},
    pageInfo = this.pageInfo,
    resultCallback = this.shareResultCallback,
  ) {
    return share(this, code, params, pageInfo, resultCallback);
  }

  shareImg(code: number, imageUri: string) {
    return shareImg(this, code, imageUri);
  }

  shareSuccess(pageInfo: SharePageInfo, code: number) {
    return rewardShare(pageInfo, code);
  }

  postShareClickMsg(code: number) {
    return postShareClickMsg(this, code);
  }

  setOaid({ oaid, vaid, aaid }: AdvertisingIds) {
    this.oaid = oaid;
    this.vaid = vaid;
    this.aaid = aaid;
  }

  /** A second name of the same request. */
  requestNotificationPermissionAfterLogin() {
    this.requestNotificationPermissionAfterPrivacyReady();
  }

  setHomeDot(home: number) {
    this.bottomBarDots.home = home;
  }

  /** Clears the dot, never raises it. */
  setCourseDot(dot: number) {
    this.bottomBarDots.course = Math.min(dot, this.bottomBarDots.course);
  }

  updataMeDots(me: number) {
    this.bottomBarDots.me = me;
  }

  setBottomBar(pageId: number) {
    this.bottomBar = pageId;
  }

  clearChatMessage() {
    this.chatMessageNum = 0;
    this.unReadMessageNum = 0;
  }

  onCloseShare(show = false) {
    this.setShareVisible(show);
  }

  setMessageVisible(show: boolean) {
    this.message = { ...this.message, show };
  }

  onCloseMessage() {
    this.setMessageVisible(false);
  }

  /** Remounts every app-wide overlay too, for a screen that an invisible layer blocks. */
  recoverTransientGlobalModals(_reason: string) {
    this.closeTransientGlobalModals();
    this.globalModalHostKey += 1;
  }

  openHiddenWebview(url: string) {
    if (!openInSight(url)) this.webviewUrl = url;
  }

  setCustomerButton(field: 'customerButton' | 'customerButtonX', value: number) {
    this[field] = value;
  }

  setCurrentStatus(state: string) {
    this.appState = state;
  }

  /** Hosted pages and the home tab still call it; queued pushes are no longer shown. */
  showPushModal() {}
}
