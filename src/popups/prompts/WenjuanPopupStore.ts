/*
 * Prepares the home tab's badge and questionnaire pop-up, and tells the server when the pop-up was
 * seen or closed. `prepareHome` is the way in: it refreshes the form state, notes the open day,
 * reads the stored activity and lets `popupBlockReason` decide; `showPopup` and `preparedHomeKey`
 * then hold the outcome. `recordPopupExposure` builds on both, so it counts nothing before a first
 * preparation has ended. The student may change or the feature be switched off during a request,
 * so results are checked against `formStateUid` and `enabled` before they are used.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { UserInfo } from '#/account/types';
import { EventTypes, PageNames, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { addDetailView, addOpenDay, readActivity } from './activityRecord';
import {
  type CustomFormState,
  isLongRegistered,
  isSubmitted,
  popupBlockReason,
} from './questionnaireRules';

const record = (text: string) =>
  void postClick(EventTypes.ResultEvent, PageNames.Home, { module_name: text });

const currentUser = () => stores.userStore.info;
/**
 * A missing id or 0 gives null, which stands for a guest. Otherwise 42 becomes '42', so ids are
 * compared as texts.
 */
const uidOf = (user: UserInfo | null) => (user?.id_guest ? String(user.id_guest) : null);

/** Decides whether a student who has used the app for a while is asked to fill in the questionnaire. */
export class WenjuanPopupStore {
  /** By the server's configuration. */
  enabled = false;
  showBadge = false;
  showPopup = false;

  /** Whose form state is held or on its way. */
  formStateUid: string | null = null;
  /**
   * Null before an answer and also when the server has no form, so null doesn't count as cached
   * and the next call asks again.
   */
  formState: CustomFormState | null = null;
  formStatePromise: Promise<boolean> | null = null;

  /** Each focus of the home tab is prepared once, under a key of its own, and counts one exposure. */
  preparedHomeKey = '';
  preparingHomeKey = '';
  preparingHomePromise: Promise<boolean> | null = null;
  popupExposureKey = '';

  constructor() {
    makeAutoObservable(
      this,
      { formStatePromise: observableRef, preparingHomePromise: observableRef },
      { autoBind: true },
    );
  }

  /**
   * Switching off forgets both keys too, so the same focus can be prepared and counted anew once
   * it is switched on again. The form state is kept.
   */
  setEnabled(enabled: boolean) {
    this.enabled = enabled;
    if (enabled) return;
    this.showBadge = false;
    this.showPopup = false;
    this.preparedHomeKey = '';
    this.popupExposureKey = '';
  }

  setBadge(value: boolean) {
    this.showBadge = value;
  }

  setPopup(value: boolean) {
    this.showPopup = value;
  }

  async recordAppOpen(user = currentUser()): Promise<boolean> {
    await addOpenDay(user);
    return true;
  }

  /** Detail pages call it for each page that is read. */
  async recordDetailView(user = currentUser()): Promise<boolean> {
    // Pages read by guests aren't counted, though their open days are.
    if (!user?.id_guest) return false;
    await addDetailView(user);
    return true;
  }

  /** Answers whether the state is known. */
  async getFormState(user = currentUser(), force = false): Promise<boolean> {
    const uid = uidOf(user);
    if (!uid) return false;
    if (uid !== this.formStateUid) {
      this.formStateUid = uid;
      this.formState = null;
      this.formStatePromise = null;
    }
    if (!force && this.formState) return true;
    // Callers at the same time share one request. With `force` a new one is sent even while
    // another is running.
    if (!force && this.formStatePromise) return this.formStatePromise;

    const request = this.askForFormState(uid);
    this.formStatePromise = request;
    const isKnown = await request;
    runInAction(() => {
      // A forced call may have put a newer request here by now, and that one must stay.
      if (this.formStatePromise === request) this.formStatePromise = null;
    });
    return isKnown;
  }

  private async askForFormState(uid: string): Promise<boolean> {
    const { code, data } = await api.customFormState<CustomFormState | null>({ uid });
    if (code !== 0 || this.isOvertaken(uid)) return false;
    runInAction(() => {
      this.formState = data || null;
    });
    return true;
  }

  /** Another student has signed in, and what was asked for the last one changes nothing. */
  private isOvertaken(uid: string | null) {
    return uid !== null && this.formStateUid !== null && this.formStateUid !== uid;
  }

  /** Answers whether the server has counted it. */
  async recordFormStateEvent(
    user = currentUser(),
    action: 'exposure' | 'close' = 'exposure',
  ): Promise<boolean> {
    const uid = uidOf(user);
    if (!uid) return false;
    const { code } = await api.customFormStateEvent({ uid, action });
    if (code !== 0) return false;
    // For a student who has been replaced, `getFormState` would make them the current one again
    // and drop the new student's state.
    if (!this.isOvertaken(uid)) await this.getFormState(user, true);
    return true;
  }

  async getPopupStatus(user = currentUser()): Promise<boolean> {
    this.showPopup = false;
    if (!this.enabled) return false;
    const activity = await readActivity(user);
    if (!this.enabled || this.isOvertaken(uidOf(user))) return false;

    // No reason means that the pop-up is due. A reason keeps it away and is itself the text that
    // analytics gets.
    const reason = popupBlockReason({ user, form: this.formState, activity, now: clock.now() });
    if (reason) record(reason);
    this.setPopup(!reason);
    return !reason;
  }

  async prepareHome(user = currentUser(), key = ''): Promise<boolean> {
    // Student 42 with the key 'a' gives '42:a', so another student on the same focus gets a
    // preparation of their own.
    const homeKey = `${uidOf(user) ?? 'guest'}:${key}`;
    if (!this.enabled) {
      this.showPopup = false;
      return false;
    }
    if (homeKey === this.preparedHomeKey) return this.showPopup;
    if (homeKey === this.preparingHomeKey && this.preparingHomePromise) {
      return this.preparingHomePromise;
    }
    const preparation = this.prepare(user, homeKey);
    this.preparingHomeKey = homeKey;
    this.preparingHomePromise = preparation;
    return preparation;
  }

  private async prepare(user: UserInfo | null, homeKey: string): Promise<boolean> {
    const uid = uidOf(user);
    // The answer isn't looked at: if the request fails, the rules run on the state already held,
    // which may be null.
    await this.getFormState(user, true);
    let isDue = false;
    if (!this.isOvertaken(uid)) {
      this.setBadge(isLongRegistered(user, clock.now()) && !isSubmitted(this.formState));
      // This has to come before `getPopupStatus`, which reads the stored days and would otherwise
      // miss today.
      await this.recordAppOpen(user);
      isDue = await this.getPopupStatus(user);
    }
    runInAction(() => {
      // Without the key, the next call for this focus prepares it again.
      if (this.enabled && !this.isOvertaken(uid)) this.preparedHomeKey = homeKey;
      // A later focus may have put its own key and promise here while this one was running.
      if (this.preparingHomeKey !== homeKey) return;
      this.preparingHomeKey = '';
      this.preparingHomePromise = null;
    });
    return isDue;
  }

  /** Once for each focus of the home tab, unless the server missed it. */
  async recordPopupExposure(user = currentUser()): Promise<boolean> {
    const homeKey = this.preparedHomeKey;
    if (!this.showPopup || !homeKey || this.popupExposureKey === homeKey) return false;
    // Claimed before the request, so a second call meanwhile counts nothing. A failure gives the
    // claim back, unless a later focus holds it by then.
    this.popupExposureKey = homeKey;
    const isCounted = await this.recordFormStateEvent(user, 'exposure');
    if (isCounted) record('满足所有条件并打开弹窗');
    else if (this.popupExposureKey === homeKey) this.forgetExposure();
    return isCounted;
  }

  private forgetExposure() {
    this.popupExposureKey = '';
  }

  async closePopup(user = currentUser()): Promise<true> {
    this.showPopup = false;
    record('关闭弹窗');
    // Not awaited: the pop-up goes at once, and a failed report isn't repeated.
    void this.recordFormStateEvent(user, 'close');
    return true;
  }
}
