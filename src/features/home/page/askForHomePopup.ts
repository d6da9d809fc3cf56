/*
 * Picks at most one pop-up for each view of the home tab and hands it to the scheduler. The
 * candidates are tried in a fixed order: the guest's pre-login ad, the guide, then the
 * questionnaire on later views or the server's ad on the first. Storage is read between these
 * steps, so after each wait the code checks whether the view has ended before it goes on. What was
 * asked for carries its own canShow, with which conditions can be tested again when its turn
 * comes.
 */
import { homeGuide } from '#/account/user/guide';
import type { AppPopup } from '#/api/records/app';
import { contentUrl } from '#/core/addresses/contentUrl';
import { IS_ANDROID } from '#/core/device/platform';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import type { NewPopup } from '#/popups/PopupRequest';
import { getPopupAdKey, HOME_PRE_LOGIN_AD_ID } from '#/popups/prompts/ad/popupAd';
import { shownAds } from '#/popups/prompts/ad/shownAds';
import { guideFlags, guideStatus } from '#/ui/guide/guideFlags';

type View = {
  /** The first one since the home tab was built. */
  isFirst: boolean;
  routeKey: string;
  /** One for each view. */
  key: string;
};

/**
 * The id and the scope are left out, as ask sets both from the view.
 */
type Request = Pick<NewPopup, 'dedupeKey' | 'payload' | 'canShow' | 'onDismiss'>;
type Ask = (kind: string, type: string, request: Request) => void;

const UPDATE = 1;
const ADS = [2, 6, 7];

const PRE_LOGIN: AppPopup = {
  type: 2,
  id: HOME_PRE_LOGIN_AD_ID,
  ad: [
    {
      id: HOME_PRE_LOGIN_AD_ID,
      img: contentUrl('orv-app/login-tips-modal-bg.png'),
      url: 'login',
    },
  ],
};

/**
 * These conditions are functions, so that canShow sees the stores as they are when it is called
 * and not as they were at the decision.
 */
const isOnPage = () => stores.homeStore.selectId === 0;
const hasToken = () => Boolean(stores.userStore.info?.token);

/** What comes first on the home tab, and takes the place of ads. */
const hasGuide = () => stores.userStore.showGuideModal || stores.userStore.showHomeGuideEntry;
const isFree = () => isOnPage() && !hasGuide() && !stores.wenjuanPopupStore.showPopup;

/** Runs when the request ends without the student having seen it through. */
const ifTakenAway = (run: () => void) => (reason: string) => {
  // Other reasons leave the state alone, since then the student has dealt with the pop-up.
  if (reason === 'blocked' || reason === 'route-change') run();
};

function getPopupKey({ type, id, image, ad }: AppPopup): string {
  // The ad may be a list or a single one. A popup of type 2 with ad id 7 and no id of its own
  // gives 2:7; without ids an image takes that place, and without images the part after the colon
  // is empty.
  const first = Array.isArray(ad) ? ad[0] : ad;
  return `${type ?? 0}:${id || first?.id || image || first?.img || ''}`;
}

/** Decides on the one pop-up of a view. The answer ends the view, and with it what was asked for. */
export function askForHomePopup(view: View): () => void {
  const asked: string[] = [];
  let isOver = false;

  const ask: Ask = (kind, type, request) => {
    const id = `home:${kind}:${view.routeKey}`;
    const scope = { type: 'routeKey', routeKey: view.routeKey } as const;
    stores.popupSchedulerStore.show(type, { id, scope, ...request });
    asked.push(id);
  };
  // A failed read of the device ends the decision quietly: the view goes without a pop-up.
  decide(view, ask, () => isOver).catch(() => {});

  return () => {
    // The flag stops a decision still under way, the loop takes back what it has asked for
    // already. Either alone would miss the other case.
    isOver = true;
    for (const id of asked) stores.popupSchedulerStore.dismiss(id, 'route-change');
  };
}

function enqueueGuideEntry(ask: Ask) {
  events.emit('homeArticleTop', false);
  // From here on hasGuide is true, which keeps ads and the questionnaire back while the entry
  // waits its turn.
  stores.userStore.toggleHomeGuideEntry(true);
  ask('guide-entry', 'home-guide', homeGuide(isOnPage));
}

async function decide({ isFirst, key }: View, ask: Ask, isOver: () => boolean): Promise<void> {
  const { appStore, userStore, wenjuanPopupStore } = stores;
  // Taken before the first wait, so one view judges one popup even if the store gets another
  // meanwhile.
  const { popup } = appStore;
  // The update has been asked for by the start of the app.
  if (isFirst && popup?.type === UPDATE) return;

  // Once the pre-login ad has been shown, the guest goes on to the server's ad below.
  if (isFirst && !hasToken() && IS_ANDROID && globals.AB_TEST.includes('b')) {
    const wasShown = await shownAds.has(HOME_PRE_LOGIN_AD_ID);
    if (isOver()) return;
    if (!wasShown) {
      return ask('pre-login-ad', 'home-ad', {
        dedupeKey: `home:ad:${HOME_PRE_LOGIN_AD_ID}`,
        payload: { popup: PRE_LOGIN },
        canShow: () => isFree() && !hasToken(),
      });
    }
  }

  if (hasToken()) {
    const { value: modal } = await appStorage.getItem(guideFlags.modal);
    if (isOver()) return;
    if (modal === guideStatus.pending) {
      events.emit('homeArticleTop', false);
      // This goes through the user store and not through ask, so it isn't among the ids that
      // leaving dismisses.
      return userStore.openGuideModal(true, 'home');
    }
    if (modal === guideStatus.done) {
      // The entry is looked at only when the modal is done, so the two parts of the guide never
      // come in one view.
      const { value: entry } = await appStorage.getItem(guideFlags.homeEntry);
      if (isOver()) return;
      if (entry === guideStatus.pending && isOnPage()) return enqueueGuideEntry(ask);
    }
  }

  // Each path in here returns, so ads are left to the first view.
  if (!isFirst) {
    if (!hasToken() || !wenjuanPopupStore.enabled) return;
    await wenjuanPopupStore.prepareHome(userStore.info, key);
    if (isOver() || !wenjuanPopupStore.showPopup) return;
    return ask('wenjuan', 'home-questionnaire', {
      dedupeKey: 'home:wenjuan',
      canShow: () =>
        isOnPage() && wenjuanPopupStore.enabled && wenjuanPopupStore.showPopup && !hasGuide(),
      onDismiss: ifTakenAway(() => wenjuanPopupStore.setPopup(false)),
    });
  }

  if (!popup || !ADS.includes(popup.type)) return;
  const adKey = getPopupAdKey(popup);
  // A popup without a key can't be looked up, and counts as not yet shown.
  const wasShown = adKey ? await shownAds.has(adKey) : false;
  if (isOver() || wasShown) return;
  ask('ad', 'home-ad', {
    dedupeKey: `home:ad:${getPopupKey(popup)}`,
    payload: { popup },
    canShow: isFree,
  });
}
