import { globals } from '#/core/settings/globals';
import { getActiveRoute } from '#/core/state/activeRoute';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { RootNavigation } from '#/navigation/RootNavigation';
import { isPopupDisplayBlocked } from '#/popups/isPopupDisplayBlocked';
import {
  BATCH_FOLLOW_MAX_DISPLAY,
  BATCH_FOLLOW_MIN_COUNT,
  BATCH_FOLLOW_READY_EVENT,
  batchFollowUserKey,
  getBatchFollowCandidates,
} from './batchFollowCandidates';

type Offer = { id: string; userKey: string };

const PROGRAMME_ROUTE = 'newmajor';
const RETRY = 500;

/** Of the programme's page on show. */
function programmeRouteKey(): string | undefined {
  const route = getActiveRoute(RootNavigation.getRootState());
  return route?.name === PROGRAMME_ROUTE ? route.key : undefined;
}

/** Empty for students who aren't asked: guests, and those whom a campaign has just brought. */
const keyOfAsked = () =>
  stores.userStore.isNewPromotion ? '' : batchFollowUserKey(stores.userStore.info);

/**
 * Asks the scheduler for the sheet when enough programmes have been read, on the page of the last one. What
 * holds it back there is looked at again and again until the student leaves. The answer ends it.
 */
export function offerBatchFollow(): () => void {
  const { popupSchedulerStore: scheduler } = stores;
  let offer: Offer | null = null;
  let cancelRetry: (() => void) | null = null;

  const stopRetry = () => {
    cancelRetry?.();
    cancelRetry = null;
  };
  const retry = () => {
    cancelRetry ??= clock.after(RETRY, () => {
      cancelRetry = null;
      events.emit(BATCH_FOLLOW_READY_EVENT);
    });
  };
  const forget = (ended: Offer) => {
    if (offer !== ended) return;
    offer = null;
    stopRetry();
  };
  const withdraw = () => {
    if (offer) scheduler.dismiss(offer.id, 'route-change');
    offer = null;
    stopRetry();
  };

  const file = (routeKey: string, userKey: string) => {
    const candidates = getBatchFollowCandidates(userKey).slice(0, BATCH_FOLLOW_MAX_DISPLAY);
    if (candidates.length < BATCH_FOLLOW_MIN_COUNT) return;
    const id = `major:batch-follow:${routeKey}`;
    const filed = { id, userKey };
    offer = filed;
    scheduler.show('batch-follow', {
      id,
      dedupeKey: id,
      scope: { type: 'routeKey', routeKey },
      payload: { candidates, userKey },
      canShow: () => {
        const { name, key } = scheduler.currentRoute ?? {};
        const isThere = name === PROGRAMME_ROUTE && key === routeKey;
        return isThere && !isPopupDisplayBlocked() && keyOfAsked() === userKey;
      },
      onClose: () => forget(filed),
      onDismiss: () => forget(filed),
    });
    if (scheduler.activeId !== id) retry();
  };

  const onReady = () => {
    // When the app clears the screen, a request goes without a word.
    if (!scheduler.requests.some(({ id }) => id === offer?.id)) offer = null;

    const routeKey = programmeRouteKey();
    const userKey = keyOfAsked();
    if (!routeKey || !userKey) return withdraw();
    if (offer) {
      if (offer.userKey !== userKey) return withdraw();
      scheduler.refresh();
      if (scheduler.activeId !== offer.id) retry();
      return;
    }
    if (globals.SHOW_MODAL) retry();
    else file(routeKey, userKey);
  };

  const stopListening = events.on(BATCH_FOLLOW_READY_EVENT, onReady);
  return () => {
    stopListening();
    withdraw();
  };
}
