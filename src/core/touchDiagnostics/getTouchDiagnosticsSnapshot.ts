/*
 * Gathers touch records, modal locks, visible overlays and store flags into one plain object,
 * which `reportTouchDiagnostics` sends as the context of a report. All ages are counted from a
 * single reading of the clock, so they can be compared with each other.
 */
import { getGlobalModalLockSnapshot, readShowModal } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { records } from './records';
import { activeSignals, visibleOverlays } from './visibleOverlays';

/** What the diagnostics know right now. Fields of `extra` take the place of others. */
export function getTouchDiagnosticsSnapshot(reason: string, extra: Record<string, unknown> = {}) {
  const now = clock.now();
  // A time of 0 means never and gives null, not an age of decades. With `now` at 8000, a touch at
  // 5000 gives 3000.
  const ago = (at: number) => (at === 0 ? null : now - at);
  const { pageTouches, appTouches, lostTouches, lockedTouches, flag, loop } = records;
  // Looked up at each call, so the stores need not exist when this module loads.
  const { appStore, pushStore, imageStore, userStore } = stores;
  // Read once, so that the flag and the list of names below can't disagree.
  const overlays = visibleOverlays();
  // The histories are shorter than the logs behind them, for instance 8 of up to 20 modal changes,
  // oldest first. `extra` is spread last and not merged in depth: a `modalLock` in it would
  // replace that whole group.
  return {
    reason,
    now,
    appState: appStore.appState,
    routeName: records.routes.last?.routeName ?? '',
    routeKey: records.routes.last?.routeKey ?? '',
    lastRootTouchAt: pageTouches.at,
    lastRootTouchAgo: ago(pageTouches.at),
    rootTouchCount: pageTouches.count,
    lastAppRootTouchAt: appTouches.at,
    lastAppRootTouchAgo: ago(appTouches.at),
    appRootTouchCount: appTouches.count,
    appRootTouchWithoutPageCount: lostTouches.count,
    lastAppRootTouchWithoutPageAt: lostTouches.at,
    lastAppRootTouchWithoutPageAgo: ago(lostTouches.at),
    lastRootTouchWithModalLockAt: lockedTouches.at,
    lastRootTouchWithModalLockAgo: ago(lockedTouches.at),
    rootTouchWithModalLockCount: lockedTouches.count,
    globalShowModal: readShowModal(),
    knownVisibleGlobalOverlay: overlays.length > 0,
    visibleGlobalOverlayNames: overlays,
    activeModalSignals: activeSignals(),
    modalHistory: records.modals.latest(8),
    modalLock: {
      installed: flag.installed,
      changedAt: flag.changedAt,
      changedAgo: ago(flag.changedAt),
      history: flag.writes.latest(6),
      named: getGlobalModalLockSnapshot(),
    },
    routeHistory: records.routes.latest(6),
    appStateHistory: records.appStates.latest(6),
    jsLoop: {
      lastBeatAt: loop.lastBeatAt,
      lastBeatAgo: ago(loop.lastBeatAt),
      lastLag: loop.lastLag,
      maxLag: loop.maxLag,
      longTaskCount: loop.longTaskCount,
      lastLongTaskAt: loop.lastLongTaskAt,
      lastLongTaskAgo: ago(loop.lastLongTaskAt),
    },
    appModal: {
      globalModalHostKey: appStore.globalModalHostKey,
      adShow: appStore.adShow,
      message: appStore.message.show,
      share: appStore.showShare,
      shareModal: appStore.shareModal,
      topMenu: appStore.showTopMenu,
      clueForm: appStore.clueForm.show,
    },
    pushModal: {
      notification: pushStore.notificationMission.show,
      collection: pushStore.collectionMission.show,
      mission3: pushStore.mission3.show,
    },
    imageModal: { image: imageStore.isModalOpen, caseImage: imageStore.isCaseModalOpen },
    ratingModal: userStore.RatingModalVisible,
    ...extra,
  };
}
