import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { systemApp } from '#/core/native/systemApp';
import { getActiveRoute } from '#/core/state/activeRoute';
import { events } from '#/core/state/events';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { isRecord } from '#/core/values/isRecord';
import { isSet } from '#/core/values/isSet';
import type { Loose } from '#/core/values/Loose';
import { RootNavigation } from '#/navigation/RootNavigation';
import { routeScope } from '../popupRules';
import { startPopupAwareTimer } from '../startPopupAwareTimer';
import {
  inMilliseconds,
  type MissionRecord,
  newMission,
  newPhoneMission,
  withSettings,
} from './MissionRecord';
import {
  hasRemoteRule,
  lasts,
  type MissionPage,
  pageBlockReason,
  type RuleVerdict,
  recentHits,
  ruleBlockReason,
  startBlockReason,
} from './missionRules';
import {
  cancelMission3Display,
  closeMission3,
  phoneMissionsOf,
  resetMission3Status,
  showMission3Debug,
  showMission3DebugWhenIdle,
  startMission3,
} from './phoneMissions';

const STORAGE_KEY = 'pushStore';
const SNOOZE = 7 * 24 * 3_600_000;
const TIP_DURATION = 5000;

type SavedFields = Partial<
  Pick<
    PushStore,
    | 'finishTime'
    | 'whole_date'
    | 'notificationMission'
    | 'collectionMission'
    | 'mission3'
    | 'mission3Light'
    | 'mission3Heavy'
    | 'mission3PageInfo'
    | 'mission3ActiveId'
    | 'dailyShareDoneDate'
    | 'notificationFollowPromptSnoozeTime'
  >
>;

type PushSettings = {
  minProgramShare?: boolean;
  share_award?: { information?: string };
  market?: Loose<MissionRecord>[];
};

const isSaved = (value: unknown): value is SavedFields => isRecord(value);

const hidden = (mission: MissionRecord): MissionRecord => ({ ...mission, show: false });

/**
 * The marketing missions: what students do is counted, and enough of it within some time raises a prompt. With
 * their settings comes what the server says of sharing. Hosted pages call the operations by name.
 */
export class PushStore {
  /** The system shows the app's notifications. */
  isPatharPushOpen = false;

  // After a follow, students without notifications are asked to allow them. Of this mission only `show` counts.
  notificationMission = newMission(1);
  notificationFollowPromptSnoozeTime: number | null = null;
  notificationFollowPromptHandledThisLaunch = false;

  // After some visits of a guest, a hosted page shows its tip.
  collectionMission = newMission(2);
  /** When it did so last, and for how long no such mission shows again. */
  finishTime: number | null = null;
  whole_date = 60_000;

  // After some visits of detail pages, a call is offered.
  mission3Light = newPhoneMission(32);
  mission3Heavy = newPhoneMission(33);
  /** The one of the two that was shown last. */
  mission3 = newMission(32);
  mission3ActiveId: number | null = null;
  mission3PageInfo: MissionPage = {};
  from_page = '';
  mission3LastAnalysisModuleName = '';
  /** Cancels the look-out for a quiet moment. One pop-up waits at a time. */
  mission3RetryTimer: (() => void) | null = null;

  // Sharing
  /** WeChat gets pages with a mini-program as its cards. */
  minProgramShare = false;
  /** Points for a share. */
  shareCore = '';
  dailyShareDoneDate = '';

  /** Read once: from then on the fields are ahead of what is stored. */
  private readonly restored: Promise<void>;

  constructor() {
    makeAutoObservable<PushStore, 'restored'>(
      this,
      {
        mission3RetryTimer: observableRef,
        restored: false,
        // A computed value would outlive the day.
        isDailyShareDoneToday: false,
      },
      { autoBind: true },
    );
    this.restored = this.restore();
  }

  /** The home store calls it after each load. */
  async init(): Promise<void> {
    await this.readPushSwitch();
    await this.restored;
    const { code, data } = await api.getPushSetting<PushSettings | null>();
    if (code === 0 && data) this.applySettings(data);
  }

  private async readPushSwitch() {
    // Nobody is asked to switch on what may be on.
    const isOpen = await getPushIsOpen().catch(() => true);
    runInAction(() => {
      this.isPatharPushOpen = isOpen;
    });
  }

  private async restore() {
    const { value } = await appStorage.getItem(STORAGE_KEY);
    if (isSaved(value)) this.take(value);
  }

  private take(saved: SavedFields) {
    this.finishTime = saved.finishTime ?? null;
    this.whole_date = saved.whole_date ?? this.whole_date;
    this.notificationMission = withSettings(this.notificationMission, saved.notificationMission);
    this.collectionMission = withSettings(this.collectionMission, saved.collectionMission);
    this.mission3Light = withSettings(this.mission3Light, saved.mission3Light);
    this.mission3Heavy = withSettings(this.mission3Heavy, saved.mission3Heavy);
    if (saved.mission3?.id === 32 || saved.mission3?.id === 33) {
      this.mission3 = withSettings(this.mission3, saved.mission3);
    }
    this.mission3PageInfo = saved.mission3PageInfo ?? {};
    this.mission3ActiveId = saved.mission3ActiveId ?? null;
    this.dailyShareDoneDate = saved.dailyShareDoneDate ?? '';
    this.notificationFollowPromptSnoozeTime = saved.notificationFollowPromptSnoozeTime ?? null;
  }

  private applySettings({ minProgramShare, share_award, market }: PushSettings) {
    this.minProgramShare = isSet(minProgramShare);
    if (share_award) this.shareCore = share_award.information ?? '';
    if (!market?.length) return;

    const settingsOf = (missionId: number) => market.find(({ id }) => Number(id) === missionId);
    this.notificationMission = withSettings(this.notificationMission, settingsOf(1));
    this.collectionMission = withSettings(this.collectionMission, settingsOf(2));
    this.mission3Light = withSettings(this.mission3Light, inMilliseconds(settingsOf(32)));
    this.mission3Heavy = withSettings(this.mission3Heavy, inMilliseconds(settingsOf(33)));
    this.storePush();
  }

  storePush() {
    const saved: SavedFields = {
      finishTime: this.finishTime,
      whole_date: this.whole_date,
      notificationMission: hidden(this.notificationMission),
      mission3Light: this.mission3Light,
      mission3Heavy: this.mission3Heavy,
      mission3PageInfo: this.mission3PageInfo,
      mission3ActiveId: this.mission3ActiveId,
      collectionMission: hidden(this.collectionMission),
      mission3: hidden(this.mission3),
      dailyShareDoneDate: this.dailyShareDoneDate,
      notificationFollowPromptSnoozeTime: this.notificationFollowPromptSnoozeTime,
    };
    void appStorage.setItem(STORAGE_KEY, saved);
  }

  /** Ends all cool-downs. */
  clean() {
    this.finishTime = null;
    this.notificationFollowPromptSnoozeTime = null;
    const { notificationMission, collectionMission } = this;
    for (const mission of [notificationMission, collectionMission, ...phoneMissionsOf(this)]) {
      mission.finishTime = null;
    }
    this.storePush();
  }

  // Notifications
  /** After a follow. Answers whether the student will be asked; if not, the caller confirms the follow itself. */
  async showFollowNotificationPrompt(): Promise<boolean> {
    const { popupSchedulerStore } = stores;
    const routeKey = popupSchedulerStore.currentRoute?.key;
    await this.readPushSwitch();
    const isAsked =
      systemApp.hasNotifications &&
      !this.isPatharPushOpen &&
      !this.notificationFollowPromptHandledThisLaunch &&
      !this.isNotificationFollowPromptSnoozed() &&
      popupSchedulerStore.currentRoute?.key === routeKey;
    if (isAsked) this.showNotificationPopup(routeKey);
    return isAsked;
  }

  showNotificationPopup(routeKey = stores.popupSchedulerStore.currentRoute?.key) {
    this.notificationMission.show = true;
    stores.popupSchedulerStore.show('notification', {
      id: 'notification-modal',
      dedupeKey: 'notification-modal',
      scope: routeScope(routeKey),
      canShow: () => this.notificationMission.show && !stores.userStore.RatingModalVisible,
      onDismiss: (reason) => {
        // The request that replaces it needs the flag.
        if (reason !== 'replaced') this.closeNotification();
      },
      // It may end without an answer: it makes room for the rating prompt.
      onClose: () => {
        if (this.notificationMission.show) this.closeNotification();
      },
    });
    this.storePush();
  }

  closeNotification(answer: 'close' | 'snooze' | 'open' = 'close') {
    this.notificationMission.show = false;
    setGlobalModalLock('follow-notification-modal', false);
    if (answer === 'snooze') this.notificationFollowPromptSnoozeTime = clock.now();
    if (answer !== 'close') this.notificationFollowPromptHandledThisLaunch = true;
    this.storePush();
  }

  isNotificationFollowPromptSnoozed(): boolean {
    return lasts(this.notificationFollowPromptSnoozeTime, SNOOZE, clock.now());
  }

  clearFollowNotificationPromptRecords() {
    stores.popupSchedulerStore.dismiss('notification-modal', 'cancelled');
    this.notificationFollowPromptSnoozeTime = null;
    this.notificationFollowPromptHandledThisLaunch = false;
    this.closeNotification();
  }

  // Tips of hosted pages
  /** Hosted pages still ask for it; follows do its work. */
  startMission1() {}

  /** One visit. */
  startMission2() {
    const mission = this.collectionMission;
    const now = clock.now();
    const isMeant =
      mission.work_object !== 1 ||
      mission.test_uid.some((uid) => Number(uid) === stores.userStore.info?.id_guest);
    if (mission.status === 0 || !isMeant) return;
    if (lasts(this.finishTime, this.whole_date, now)) return;
    if (lasts(mission.finishTime, mission.rate, now)) return;

    const hits = recentHits(mission, now);
    if (hits.length < mission.num - 1) {
      mission.timeLine = [...hits, now];
      this.closeMission2();
      return;
    }
    this.collectionMission = { ...mission, show: true, finishTime: now, timeLine: [] };
    this.finishTime = now;
    this.whole_date = mission.whole_date;
    setGlobalModalLock('collection-mission-modal', true);
    clock.after(TIP_DURATION, this.closeMission2);
    events.emit('eventEmitter', { type: 'showTips', payload: null });
    void api.recordNotifications(mission.id);
    this.storePush();
  }

  closeMission2() {
    this.collectionMission.show = false;
    setGlobalModalLock('collection-mission-modal', false);
    this.storePush();
  }

  // Calls
  startPopupAwareTimer(...args: Parameters<typeof startPopupAwareTimer>) {
    return startPopupAwareTimer(...args);
  }

  /** One visit of a detail page. */
  startMission3(pageText = '', pageInfo: MissionPage = {}) {
    return startMission3(this, pageText, pageInfo);
  }

  /** The student's answer. */
  closeMission3(confirmed = false) {
    return closeMission3(this, confirmed);
  }

  /** Takes the pop-up away without an answer. */
  cancelMission3Display() {
    return cancelMission3Display(this);
  }

  showMission3Debug(pageInfo: MissionPage) {
    return showMission3Debug(this, pageInfo);
  }

  showMission3DebugWhenIdle(pageInfo: MissionPage) {
    return showMission3DebugWhenIdle(this, pageInfo);
  }

  resetMission3Status() {
    return resetMission3Status(this);
  }

  getMission3StartBlockReason(mission: MissionRecord): string {
    return startBlockReason(mission, clock.now());
  }

  getMission3RuleBlockReason(mission: MissionRecord, verdict: RuleVerdict): string {
    return ruleBlockReason(mission, verdict);
  }

  getMission3PageBlockReason(pageInfo = this.mission3PageInfo): string {
    return pageBlockReason(pageInfo, getActiveRoute(RootNavigation.getRootState()));
  }

  getMission3UnshownReason(mission: MissionRecord, verdict: RuleVerdict, isAnswered: boolean) {
    return (
      this.getMission3StartBlockReason(mission) ||
      (!isAnswered && hasRemoteRule(mission) ? '规则接口返回异常' : '') ||
      this.getMission3RuleBlockReason(mission, verdict) ||
      this.getMission3PageBlockReason()
    );
  }

  canStartMission3(mission: MissionRecord): boolean {
    return !this.getMission3StartBlockReason(mission);
  }

  isMission3RuleMatched(mission: MissionRecord, verdict: RuleVerdict): boolean {
    return !this.getMission3RuleBlockReason(mission, verdict);
  }

  isMission3PageActive(pageInfo = this.mission3PageInfo): boolean {
    return !this.getMission3PageBlockReason(pageInfo);
  }

  isMission3RemoteRuleMission(mission: MissionRecord): boolean {
    return hasRemoteRule(mission);
  }

  // Sharing
  get isDailyShareDoneToday(): boolean {
    return this.dailyShareDoneDate === formatDate();
  }

  markDailyShareDone() {
    this.dailyShareDoneDate = formatDate();
    this.storePush();
  }
}
