import { Image } from 'expo-image';
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { AppPopup, LandingAd } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { IS_IOS } from '#/core/device/platform';
import { DEVICE_INFO } from '#/core/settings/globals';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { errorText } from '#/core/text/errorText';
import { clock } from '#/core/time/clock';
import { hasTouchedPage } from '#/core/touchDiagnostics';
import { isAdCurrent } from '#/popups/overlays/isAdCurrent';

const SHOWN_ADS_KEY = 'appLandingAdList';
const LONGEST_AD = 8_000;
/** For the ad to be known. A later one would cover what the student has begun to do. */
const LONGEST_WAIT = 3_000;
const NO_ANSWER = { code: null, data: null };

export const askForAds = () => api.appAdsLanding<LandingAd[]>();

/** What the first screen doesn't need but the launch does. Every way through it hides the boot splash. */
export async function postInit(store: AppStore, ads = askForAds()): Promise<void> {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.recordStage('post_init_started');
  const popup = askForPopup(store).catch((error) => {
    diagnostics.recordStage('popup_request_failed', { error_message: errorText(error) });
    runInAction(() => {
      store.popup = null;
    });
  });
  try {
    const isAdShown = await showLandingAd(store, ads);
    if (!isAdShown) await store.hideBootSplashAfterLaunchReady('startup_ready_without_landing_ad');
    // The home page decides on its own pop-up when the launch is complete.
    await popup;
    startLaterWork(store);
  } catch (error) {
    diagnostics.recordStage('post_init_failed', { error_message: errorText(error) });
    await store.hideBootSplashAfterLaunchReady('post_init_failed');
    runInAction(() => {
      store.initialized = 'error';
    });
  }
  if (IS_IOS) void appStorage.setItem('version', DEVICE_INFO.version);
}

async function askForPopup(store: AppStore) {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.recordStage('popup_request_started');
  const { code, data } = await api.appPopupNew<AppPopup>();
  diagnostics.recordStage('popup_request_completed', { response_code: code });
  // It comes as a text, too.
  const type = Number(data?.type);
  const popup = code === 0 && type ? { ...data, type } : null;
  runInAction(() => {
    store.popup = popup;
  });
  if (popup?.type !== 1) return;
  stores.popupSchedulerStore.show('app-update', {
    id: 'app-update',
    scope: { type: 'global' },
    dedupeKey: 'app-update',
    payload: { popup },
    canShow: () => store.popup?.type === 1,
  });
}

/** Answers whether an ad stands in front of the app now. Each is shown once on a device. */
async function showLandingAd(store: AppStore, ads: ReturnType<typeof askForAds>): Promise<boolean> {
  const { bootSplashDiagnostics: diagnostics } = store;
  diagnostics.recordStage('landing_ad_request_started');
  const isGuest = !stores.userStore.info?.token;
  const { code, data } = isGuest ? NO_ANSWER : await clock.within(LONGEST_WAIT, ads, NO_ANSWER);
  diagnostics.recordStage('landing_ad_request_completed', { response_code: code });
  const ad = code === 0 && Array.isArray(data) ? data[0] : null;
  if (!ad?.img) return false;
  Image.prefetch(optimizedImage(ad.img)).catch(() => {});

  const { value } = await appStorage.getItem(SHOWN_ADS_KEY);
  const shownAds: unknown[] = Array.isArray(value) ? value : [];
  const key = ad.id ? `id:${ad.id}` : `img:${ad.img}`;
  if (shownAds.includes(key) || !isAdCurrent(ad) || hasTouchedPage()) return false;

  runInAction(() => {
    store.ad = ad;
    store.adShow = true;
  });
  setGlobalModalLock('launch-fullscreen-ad', true);
  diagnostics.recordStage('landing_ad_image_wait_started');
  clock.after(LONGEST_AD, () => {
    store.closeFullScreenAd();
    void store.hideBootSplashAfterLaunchReady('landing_ad_fallback_timeout');
  });
  void appStorage.setItem(SHOWN_ADS_KEY, [...shownAds, key]);
  return true;
}

/** Nobody waits for any of this. */
function startLaterWork(store: AppStore) {
  void store.getMenu();
  void store.getSearchInfo();
  void stores.onePassStore.startOnePass();
  runInAction(() => {
    store.initialized = 'complete';
  });
  stores.popupSchedulerStore.refresh();
  void store.getOneReadType();
}
