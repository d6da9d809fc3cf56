/*
 * Decides when the phone pop-up comes, shows it and deals with the answer. `startMission3` adds a
 * visit to the light and heavy missions, keeps those with enough recent visits, asks the server's
 * rules and hands one mission to a look that repeats while pop-ups are blocked. `finishMission3`
 * then copies that mission into `mission3` and queues the pop-up, whose `canShow` reads the flags
 * back. Closing and cancelling both end in `hide`, which lowers them. Flags, visits and the one
 * slot for a pending look live in the `PushStore` passed in.
 */
import { runInAction } from 'mobx';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { getCurrentPageId } from '#/navigation/pageIds';
import { isPopupDisplayBlocked } from '../isPopupDisplayBlocked';
import { routeScope } from '../popupRules';
import { IDLE_CHECK } from '../whenPopupsIdle';
import type { MissionRecord } from './MissionRecord';
import { type MissionPage, type RuleVerdict, recentHits } from './missionRules';
import type { PushStore } from './PushStore';

const POPUP = 'mission3-phone';

export const phoneMissionsOf = ({ mission3, mission3Light, mission3Heavy }: PushStore) => [
  mission3,
  mission3Light,
  mission3Heavy,
];

/** The phone pop-up is on its way or on screen. */
export const isPhonePopupDue = (store: PushStore) =>
  phoneMissionsOf(store).some(({ show }) => show);

export async function startMission3(
  store: PushStore,
  pageText: string,
  pageInfo: MissionPage,
): Promise<void> {
  const now = clock.now();
  const missions = [store.mission3Light, store.mission3Heavy];
  store.from_page = pageText;
  store.mission3PageInfo = pageInfo;
  for (const mission of missions) {
    // `mission3` keeps its own flag, so a pop-up already on its way still makes `finishMission3`
    // step back.
    mission.show = false;
    // Old hits are dropped before this visit is added. With a range of 100 and a time of 1000, a
    // hit at 900 stays and one at 899 goes. A mission that can't start yet collects visits too.
    mission.timeLine = [...recentHits(mission, now), now];
  }
  store.storePush();

  // This visit counts already: with `num` at 3, the third visit within the range makes the mission
  // due.
  const due = missions.filter(
    (mission) => store.canStartMission3(mission) && mission.timeLine.length >= mission.num,
  );
  // The consultants would have nothing to call.
  if (due.length === 0 || !stores.userStore.info?.mobile) return;
  const choose = inThisSession(({ code, data }: ApiResponse<RuleVerdict | null>) => {
    // A failed request and an answer without data both give an empty verdict. `isAnswered` tells
    // the two apart for the store's check.
    const isAnswered = code === 0;
    const verdict = (isAnswered && data) || {};
    // The light mission stands first in the list, so it wins when nothing speaks against either.
    const mission = due.find((one) => !store.getMission3UnshownReason(one, verdict, isAnswered));
    if (mission) showMission3WhenIdle(store, mission.id, pageInfo);
  });
  choose(await api.getUserRuleJudge<RuleVerdict | null>());
}

/** Looks again in a while. What becomes due meanwhile is dropped. */
function lookLater(store: PushStore, look: () => void) {
  store.mission3RetryTimer ??= clock.after(IDLE_CHECK, () =>
    runInAction(() => {
      // The slot is emptied before looking. Otherwise a look that wants to wait again would find
      // it taken, and the waiting would end there.
      store.mission3RetryTimer = null;
      look();
    }),
  );
}

/** Waits for as long as the student stays on the page. */
function showMission3WhenIdle(store: PushStore, id: number, pageInfo: MissionPage) {
  // Even with nothing in the way, the first look comes after one `IDLE_CHECK`. The mission and the
  // page are checked afresh with each look, since both may have changed meanwhile.
  lookLater(store, () => {
    const mission = id === 32 ? store.mission3Light : store.mission3Heavy;
    if (!store.canStartMission3(mission) || !store.isMission3PageActive(pageInfo)) return;
    if (isPopupDisplayBlocked()) showMission3WhenIdle(store, id, pageInfo);
    else finishMission3(store, mission);
  });
}

function finishMission3(store: PushStore, mission: MissionRecord) {
  if (isPhonePopupDue(store)) return;
  const { id } = mission;
  sendMission3Analysis(store, '主动营销弹窗用户展示', id);
  // Showing uses up the visits and starts the cooldown: finished at 1000 with a rate of 500, the
  // mission is held back by `startBlockReason` until 1499 and free at 1500.
  Object.assign(mission, { show: true, finishTime: clock.now(), timeLine: [] });
  // Copied after the change above, so that the copy carries `show: true`.
  store.mission3 = { ...mission };
  store.mission3ActiveId = id;
  // Comes after the flags are set, because the pop-up's `canShow` reads them.
  showPhonePopup(store);
  void api.recordNotifications(id);
  store.storePush();
}

function showPhonePopup(store: PushStore) {
  const { popupSchedulerStore } = stores;
  // A copy, so that the pop-up is judged by the page that asked for it even when a later visit
  // replaces the store's page.
  const pageInfo = { ...store.mission3PageInfo };
  popupSchedulerStore.show('phone', {
    id: POPUP,
    dedupeKey: POPUP,
    scope: routeScope(popupSchedulerStore.currentRoute?.key),
    payload: { pageInfo },
    // Without an id there is no page to compare, and the flags alone decide.
    canShow: () => isPhonePopupDue(store) && (!pageInfo.id || store.isMission3PageActive(pageInfo)),
    onDismiss: (reason) => {
      // The request that replaces it needs the flags.
      if (reason !== 'replaced') store.cancelMission3Display();
    },
  });
}

/** The same result twice in a row is one. */
function sendMission3Analysis(store: PushStore, moduleName: string, relatedId: number | string) {
  // Shown, closed, shown sends three events; closed twice running sends one. Only the name is
  // compared, so a different `relatedId` doesn't make the event new.
  if (store.mission3LastAnalysisModuleName === moduleName) return;
  store.mission3LastAnalysisModuleName = moduleName;
  void sendAnylysisData({
    type: EventTypes.ResultEvent,
    page: getCurrentPageId(),
    button_id: ClickTypes.phoneModal,
    module_name: moduleName,
    related_id: relatedId,
  });
}

export function closeMission3(store: PushStore, confirmed: boolean): void {
  const id = store.mission3ActiveId;
  sendMission3Analysis(
    store,
    confirmed ? '主动营销弹窗用户确认' : '主动营销弹窗用户关闭',
    id ?? '',
  );
  // The debug page's replays have no id and call nobody.
  if (confirmed && id) void askForCall(id, store.from_page);
  hide(store);
}

async function askForCall(rule_id: number, from_page: string) {
  const { code, message } = await api.agreeAppointment({ rule_id, from_page });
  if (code === 0) clock.after(100, () => toast.text('提交成功，顾问将尽快联系您'));
  else toast.error(message);
}

export function cancelMission3Display(store: PushStore): void {
  store.mission3ActiveId = null;
  hide(store);
}

function hide(store: PushStore) {
  // All three must be lowered, since one raised flag is enough for `isPhonePopupDue`.
  for (const mission of phoneMissionsOf(store)) mission.show = false;
  setGlobalModalLock('mission3-phone-modal', false);
  store.storePush();
}

// The debug page

/** Without an id the pop-up shows on any screen. */
export function showMission3Debug(store: PushStore, pageInfo: MissionPage): void {
  // Has to come first: it clears the active id, so a replay calls nobody, and it would take back
  // the flag raised below.
  cancelMission3Display(store);
  store.from_page = 'debug://phone-modal';
  store.mission3PageInfo = pageInfo;
  store.mission3 = { ...store.mission3, id: 32, show: true };
  showPhonePopup(store);
  store.storePush();
}

export function showMission3DebugWhenIdle(store: PushStore, pageInfo: MissionPage): void {
  // A pending look ends the call here, so repeated calls don't pile up. The look itself gets past,
  // as its slot is empty by then.
  if (store.mission3RetryTimer || !store.isMission3PageActive(pageInfo)) return;
  if (isPopupDisplayBlocked()) lookLater(store, () => showMission3DebugWhenIdle(store, pageInfo));
  else store.showMission3Debug(pageInfo);
}

export function resetMission3Status(store: PushStore): void {
  // The pending look is called off first, so that it can't bring the pop-up up again after the
  // reset.
  store.mission3RetryTimer?.();
  store.mission3RetryTimer = null;
  stores.popupSchedulerStore.dismiss(POPUP, 'cancelled');
  store.from_page = '';
  store.mission3PageInfo = {};
  for (const mission of phoneMissionsOf(store))
    Object.assign(mission, { finishTime: null, timeLine: [] });
  // Needed even after the dismissal above, since flags and id may be set with no pop-up there to
  // clear them.
  cancelMission3Display(store);
}
