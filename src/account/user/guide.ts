/*
 * Decides after a login whether the student is shown the guide, and carries it from the bar
 * through the modal to the entry on the home tab. The server's answer and the flags in storage
 * settle how far `giveGuide` goes; the store holds what is on show, and storage what is pending or
 * done. Both the modal and the home entry are requests to the popup scheduler, which may turn them
 * down, and then the store's flag is taken back. Closing the modal leads on to the home entry, at
 * once or deferred.
 */
import { runInAction } from 'mobx';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { isSet } from '#/core/values/isSet';
import { withoutNulls } from '#/core/values/withoutNulls';
import { getCurrentPageId } from '#/navigation/pageIds';
import { RootNavigation } from '#/navigation/RootNavigation';
import { guideFlags, guideStatus } from '#/ui/guide/guideFlags';
import { isGuideBlocked, isGuideBlockedNow } from './guideRules';
import type { UserStore } from './UserStore';

declare module '#/core/state/events' {
  interface AppEvents {
    /** The home list goes to its top, animated or at once. */
    homeArticleTop: boolean;
  }
}

type GuideCheck = {
  show_pop?: number | null;
  guide_type?: string | null;
  show_reason?: string | null;
};

export const GUIDE_TYPE_KEY = 'guideType';

const WAKE_DELAY = 600;

const saveStatus = (key: string, status: number) => void appStorage.setItem(key, status);

const isStored = async (key: string) => Boolean((await appStorage.getItem(key)).value);

/** After a login the server decides whether the student is shown around. */
export async function afterLoginAction(store: UserStore, toDetail: boolean): Promise<void> {
  // Taken before the request. Once the session has changed it gives undefined instead of true, so
  // a late answer is neither reported nor shown.
  const isOfSession = inThisSession(() => true);
  const { code, data } = await api.getNewUserGuideModal<GuideCheck>();
  if (!isOfSession()) return;

  const { show_pop = '', guide_type, show_reason = '' } = withoutNulls(data);
  void sendAnylysisData({
    type: EventTypes.ResultEvent,
    page: getCurrentPageId(),
    button_id: ClickTypes.GuideBar,
    module_name: `${guide_type || 'case'}-${show_pop}-${show_reason}`,
    abtest: globals.AB_TEST,
  });
  // Awaited, so that `showUpdateView` is set only after the guide's own state. It is set as well
  // when the server refuses or names no guide.
  if (code === 0 && isSet(show_pop)) await giveGuide(store, guide_type || 'major', toDetail);
  runInAction(() => {
    store.showUpdateView = true;
  });
}

async function giveGuide(store: UserStore, guideType: string, toDetail: boolean) {
  // Bound to the session before the reads and the delay below, so the call is dropped if somebody
  // else has signed in by the time it is due.
  const wake = inThisSession(() => void api.setWakeTime());
  // `Promise.all` keeps the order of the flags, so the three names must stand in the same order as
  // the list below.
  const [isGiven, isModalKnown, isEntryKnown] = await Promise.all(
    [guideFlags.bar, guideFlags.modal, guideFlags.homeEntry].map(isStored),
  );
  // Stands before the return, so the wake time is also reported for a student who was given the
  // guide earlier.
  clock.after(WAKE_DELAY, wake);
  if (isGiven) return;

  runInAction(() => {
    store.showGuideBar = true;
    store.guideType = guideType;
    store.showHomeGuideEntryStatus = guideStatus.pending;
  });
  void appStorage.setItem(GUIDE_TYPE_KEY, guideType);
  // Written only when nothing is stored yet, so a status from an earlier run is not overwritten.
  if (!isEntryKnown) saveStatus(guideFlags.homeEntry, guideStatus.pending);
  if (isModalKnown) return;

  // The home tab opens what is pending when it is shown next.
  runInAction(() => {
    store.showGuideModalStatus = guideStatus.pending;
  });
  saveStatus(guideFlags.modal, guideStatus.pending);
  // When the student is on the way to a detail page, or the present screen blocks the guide, the
  // modal just stays pending.
  if (!toDetail && !isGuideBlockedNow(RootNavigation.getRootState())) store.openGuideModal(true);
}

/**
 * Sets the flag first and asks the scheduler second, because `canShow` reads that flag. Hiding
 * ends after the two assignments and leaves the deferral alone, which `closeGuideModal` relies on.
 */
export function openGuideModal(store: UserStore, show: boolean, from: 'home' | 'other'): void {
  store.showGuideModalFrom = from;
  store.showGuideModal = show;
  if (!show) return;
  store.deferHomeGuideEntryUntilHomeFocus = false;
  const hide = () =>
    runInAction(() => {
      store.showGuideModal = false;
    });
  const id = stores.popupSchedulerStore.show('guide-modal', {
    id: 'guide-modal:global',
    scope: { type: 'global' },
    dedupeKey: 'guide-modal',
    // Asks the store each time, so a modal that was closed while its request waited no longer
    // qualifies.
    canShow: () => stores.appStore.initialized === 'complete' && store.showGuideModal,
    canShowOnRoute: (route) => !route || !isGuideBlocked(route),
    onDismiss: (reason) => {
      // Only a blocked request clears the flag here; with other reasons for the dismissal it stays
      // as it is.
      if (reason === 'blocked') hide();
    },
    onClose: () => showHomeEntry(store),
  });
  // A null id means that no request was taken up, so the flag must not go on claiming that the
  // modal is open.
  if (id === null) hide();
}

/** A request for the way into the guide on the home tab. */
export const homeGuide = (isThere: () => boolean) => ({
  dedupeKey: 'home:guide-entry',
  // `isThere` is a function so that the place is checked at the time of asking, not when the
  // request was made.
  canShow: () => stores.userStore.showHomeGuideEntry && isThere(),
  onDismiss(reason: string) {
    if (reason === 'blocked' || reason === 'route-change') {
      stores.userStore.toggleHomeGuideEntry(false);
    }
  },
});

/** The scheduler calls it after `closeGuideModal`, so what is stored here holds. */
function showHomeEntry(store: UserStore) {
  const { popupSchedulerStore } = stores;
  const { currentRoute } = popupSchedulerStore;
  // Read into a constant because consuming is meant to happen once, while the answer is needed
  // twice below.
  const isDeferred = store.consumeDeferredHomeGuideEntry();
  saveStatus(guideFlags.modal, guideStatus.done);
  saveStatus(guideFlags.homeEntry, guideStatus.pending);
  if (isDeferred) store.toggleHomeGuideEntry(false);
  if (isDeferred || currentRoute?.name !== 'home') return;

  events.emit('homeArticleTop', false);
  store.toggleHomeGuideEntry(true);
  // The entry belongs to this one route: `isThere` compares keys, so another screen that is also
  // named 'home' doesn't count.
  const routeKey = currentRoute.key || 'home';
  const id = popupSchedulerStore.show('home-guide', {
    id: `guide-entry:${routeKey}`,
    scope: { type: 'routeKey', routeKey },
    ...homeGuide(() => popupSchedulerStore.currentRoute?.key === routeKey),
  });
  if (id === null) store.toggleHomeGuideEntry(false);
}

/**
 * The order matters. The deferral must be set before the modal closes, as `showHomeEntry` consumes
 * it afterwards, and `showGuideModalFrom` must be read before `openGuideModal` writes it anew.
 */
export function closeGuideModal(store: UserStore, defer: boolean): void {
  store.deferHomeGuideEntryUntilHomeFocus = defer;
  if (!defer && store.showGuideModalFrom === 'home') {
    store.toggleHomeGuideEntry(true);
    saveStatus(guideFlags.homeEntry, guideStatus.done);
  }
  store.openGuideModal(false);
}

export function completeGuideModal(store: UserStore): void {
  store.showGuideModalStatus = guideStatus.done;
  saveStatus(guideFlags.modal, guideStatus.done);
}
