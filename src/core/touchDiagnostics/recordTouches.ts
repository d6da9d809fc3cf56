import {
  getGlobalModalLockNames,
  getGlobalModalLockSnapshot,
  readShowModal,
} from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { records } from './records';
import { reportTouchDiagnostics } from './reportTouchDiagnostics';
import { visibleOverlays } from './visibleOverlays';

const REASON = 'app_root_touch_without_page_touch';
const UNTRACKED_LOCK = 'legacy-untracked-lock';

/** Locks of app-wide layers. Any other belongs to a screen, which is trusted to release it. */
const KNOWN_LOCKS = [
  'batch-follow-modal',
  'case-image-preview-modal',
  'clue-form-modal',
  'follow-notification-modal',
  'global-share-image-modal',
  'home-questionnaire-modal',
  'image-preview-modal',
  'launch-fullscreen-ad',
  'message-box-modal',
  'mission3-phone-modal',
  'rating-modal',
  'stage-guide-mask',
  'top-menu-modal',
];

const ORPHAN_AGE = 5000;
const LOST_TOUCHES = 3;
const LONGEST_GAP = 5000;
const QUIET_AFTER_PAGE_TOUCH = 1200;
const RECOVERY_INTERVAL = 60_000;

const count = (touches: { at: number; count: number }, now: number) => {
  touches.at = now;
  touches.count += 1;
};

/** Something counts as up for so long that it should be seen, or should have gone. */
function isSomethingOrphaned(now: number): boolean {
  const popup = stores.popupSchedulerStore.activePopup;
  if (popup && now - popup.createdAt >= ORPHAN_AGE) return true;
  return getGlobalModalLockSnapshot().active.some(({ name, acquiredAt }) => {
    if (name === UNTRACKED_LOCK) return now - records.flag.changedAt >= ORPHAN_AGE;
    return KNOWN_LOCKS.includes(name) && acquiredAt !== null && now - acquiredAt >= ORPHAN_AGE;
  });
}

/** Whether a touch that the page didn't get can be the work of a layer that nobody sees. */
function mayBeLost(now: number, isOrphaned: boolean): boolean {
  // Before the navigator there is no page that a touch could reach: the consent view shows.
  if (!records.routes.last || records.appState !== 'active') return false;
  if (visibleOverlays().length > 0) return false;
  const locks = getGlobalModalLockNames();
  if (locks.some((name) => name !== UNTRACKED_LOCK && !KNOWN_LOCKS.includes(name))) return false;
  if (isOrphaned) return true;
  const isClear = !readShowModal() && !stores.popupSchedulerStore.activePopup;
  return isClear && now - records.pageTouches.at >= QUIET_AFTER_PAGE_TOUCH;
}

/** The student has begun to use the app. */
export const hasTouchedPage = () => records.pageTouches.count > 0;

/** A touch began on a page. */
export function recordRootTouch(): void {
  const now = clock.now();
  count(records.pageTouches, now);
  if (!isSomethingOrphaned(now)) records.lostTouches.count = 0;
  if (readShowModal()) count(records.lockedTouches, now);
}

/**
 * A touch began anywhere; a page that gets it tells so after. When several in a row reach no page though
 * nothing covers it, an invisible layer swallows them, and all app-wide layers are closed.
 */
export function recordAppRootTouch(): void {
  const now = clock.now();
  count(records.appTouches, now);
  const { lostTouches, pageTouches } = records;
  const isOrphaned = isSomethingOrphaned(now);
  if (!mayBeLost(now, isOrphaned)) {
    lostTouches.count = 0;
    return;
  }
  if (now - lostTouches.at > LONGEST_GAP) lostTouches.count = 0;
  count(lostTouches, now);
  if (lostTouches.count < LOST_TOUCHES || now - records.recoveredAt < RECOVERY_INTERVAL) return;

  records.recoveredAt = now;
  reportTouchDiagnostics(REASON, {
    appRootTouchWithoutPageThreshold: LOST_TOUCHES,
    appRootTouchWithoutPageWindow: LONGEST_GAP,
    lastPageRootTouchAgo: pageTouches.at === 0 ? null : now - pageTouches.at,
    recoveryTrigger: isOrphaned ? 'tracked-popup-state' : 'untracked-touch-blocker',
    willRecoverTransientGlobalModals: true,
  });
  lostTouches.count = 0;
  stores.appStore.recoverTransientGlobalModals(REASON);
}
