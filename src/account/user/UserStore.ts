import { compareStructural, runInAction, when } from 'mobx';
import { api } from '#/api/catalogue';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { crashReporter } from '#/core/crashes/crashReporter';
import { DEVICE_INFO } from '#/core/settings/globals';
import { inThisSession, startSession } from '#/core/state/inThisSession';
import { observeClass } from '#/core/state/observeClass';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { onOtherTab } from '#/core/storage/onOtherTab';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { parseServerTime } from '#/core/time/serverTime';
import { toast } from '#/core/toast/toast';
import { isRecord } from '#/core/values/isRecord';
import { isSet } from '#/core/values/isSet';
import { withNumbers } from '#/core/values/withNumbers';
import type { Preference, UserInfo } from '../types';
import {
  afterLoginAction,
  closeGuideModal,
  completeGuideModal,
  GUIDE_TYPE_KEY,
  openGuideModal,
} from './guide';
import { isBusy } from './isBusy';
import { isRatingDue } from './isRatingDue';
import { type SignAnswer, signState } from './signState';
import { takeData } from './takeData';
import { UserLists } from './UserLists';

const LOGIN_AFTER_LOGOUT = { module_tag: 28 };
const SETTLING_TIME = 1000;
const NEW_FOR = 3 * 24 * 3_600_000;
/** The rating check of the day is over. */
const ALL_VISITS = 100;

type Unread = { count?: number | null };

const isUserInfo = (value: unknown): value is UserInfo => isRecord(value) && 'id_guest' in value;

/** An answer without a code isn't the server's. */
const isRefusal = (code?: number) => Boolean(code) && code !== NO_REPLY;

const readUser = (record: UserInfo) =>
  withNumbers(
    record,
    'id_guest',
    'regform_show',
    'isign',
    'is_clue',
    'wechat',
    'article_recommend_score',
    'contribute',
    'level_id',
  );

const visitKey = () => `${formatDate()}visitCount`;

/** Who is signed in, and the small state around the student that screens all over the app read. */
export class UserStore extends UserLists {
  is_clue = 0;
  preference: Preference | null = null;

  // Points and today's sign-in
  is_sign = false;
  integral = 0;
  isIntegralKnown = false;
  show_tips = false;
  today_tips = '';
  today_integral = 0;
  oldUserNeverCalled = false;
  firstSignTipsClose = false;

  // What the consultants' chat is told
  forward_degrees = '';
  forward_country = '';
  user_role = '';
  degrees = '';
  buniv_name = '';
  bmajor_name = '';
  userMeiqiaSendMsg: string[] = [];

  // Unread messages
  new_badge: number | '10+' = 0;
  unReadMessage = 0;
  mockExamUnreadCount = 0;
  showFollowRedDot = true;

  isHomeV2Refresh = false;
  showUpdateView = false;
  afterLoginRoute = '';

  // Rating
  RatingModalVisible = false;
  visitCount = 0;

  // Guide for new students
  showGuideBar = false;
  guideType = 'plan';
  showGuideModal = false;
  showGuideModalFrom: 'home' | 'other' = 'other';
  deferHomeGuideEntryUntilHomeFocus = false;
  showGuideModalStatus = 0;
  showHomeGuideEntryStatus = 0;
  showHomeGuideEntry = false;

  #lastStudent: number | null = null;
  /** Another tab of the browser has changed the stored record since this one wrote it. */
  #isOutdated = false;
  /** Questions for the profile and its saves count up. The last one's number, and that of what shows. */
  #profileTurn = 0;
  #shownTurn = 0;
  /** The same of the balance. */
  #signTurn = 0;
  #shownSignTurn = 0;
  /** The same of the unread messages. */
  #badgeTurn = 0;
  #isAskingForRating = false;

  constructor() {
    super();
    observeClass(this, UserStore);
  }

  /** Runs once, when all stores stand. */
  start() {
    const restore = async (key: string, take: (value: unknown) => void) => {
      const { value } = await appStorage.getItem(key);
      if (value) runInAction(() => take(value));
    };
    void restore(visitKey(), (count) => {
      this.visitCount = Number(count);
    });
    void restore(GUIDE_TYPE_KEY, (type) => {
      this.guideType = String(type);
    });
    onOtherTab('user', () => {
      this.#isOutdated = true;
    });
    void this.init();
  }

  // Login
  /** Shows the stored student at once, and then what the server says of them. */
  async init(): Promise<true> {
    const show = inThisSession((record: UserInfo) => this.#take(readUser(record)));
    const refresh = inThisSession((turn: number, { code, data }: ApiResponse<UserInfo>) => {
      // A save or a newer answer has replaced the profile since.
      if (turn < this.#shownTurn) return;
      if (code === 0 && data?.token) {
        void this.updateUser(data, false);
        this.#shownTurn = turn;
      } else if (isRefusal(code)) this.logout();
      // No updates will come by themselves, so their page offers to try again.
      else if (this.loadingStatus === 'loading') this.loadingStatus = 'error';
    });
    // The device may hold an older record, where it was full or a page has told something newer.
    const value = this.info ?? (await appStorage.getItem('user')).value;
    if (!isUserInfo(value)) return true;
    show(value);
    // The stored record does for the launch, which has the network to itself.
    await when(() => stores.appStore.isLaunchOver);
    const turn = ++this.#profileTurn;
    let answer = await api.getUserInfo<UserInfo>();
    // A busy server refuses, too, and must sign nobody out. Nor may a login end a take or an exam.
    for (let isSure = false; isRefusal(answer.code) && !isSure; isSure = !isBusy()) {
      await clock.sleep(SETTLING_TIME);
      while (isBusy()) await clock.sleep(SETTLING_TIME);
      answer = await api.getUserInfo<UserInfo>();
    }
    while (this.#isOutdated && isBusy()) await clock.sleep(SETTLING_TIME);
    await this.#followOtherTab();
    refresh(turn, answer);
    return true;
  }

  /** Where another tab has signed out, or somebody else in, this one must not write its own student back. */
  async #followOtherTab() {
    if (!this.info || !this.#isOutdated) return;
    this.#isOutdated = false;
    const { value } = await appStorage.getItem('user');
    if (!isUserInfo(value)) this.logout();
    else if (value.token !== this.info.token) {
      const isAnother = value.id_guest !== this.info.id_guest;
      void this.updateUser(value, isAnother);
      // The home page was meant for somebody else.
      if (isAnother) runInAction(() => Object.assign(this, { isHomeV2Refresh: true }));
    }
  }

  /**
   * The student is signed in at once; the promise waits for what the server is asked then. A login that isn't
   * fresh is a newer record of the same student.
   */
  async updateUser(given: UserInfo | null, freshLogin = true, toDetail = false): Promise<void> {
    const record = given && readUser(given);
    this.#shownTurn = ++this.#profileTurn;
    if (freshLogin || !record) startSession();
    if (!record) {
      this.info = null;
      crashReporter.setUser(null);
      await appStorage.removeItem('user');
      return;
    }
    this.#take(record);
    void this.getIsComplete();
    this.is_clue = record.is_clue ?? 0;
    this.preference = record.preference ?? null;
    // The registration form comes first, and calls it when it is done.
    if (!freshLogin || record.regform_show !== 1) void this.afterLoginAction(toDetail);

    const goOn = inThisSession(() => this.#loadAround(freshLogin));
    if (freshLogin) this.#isOutdated = false;
    if (!this.#isOutdated) await appStorage.setItem('user', record);
    await goOn();
  }

  #take(info: UserInfo) {
    if (info.id_guest !== this.#lastStudent) {
      this.clearCollections();
      this.clearUpdates();
      this.#forgetUnreadScores();
      Object.assign(this, signState({}));
    } else if (!this.info) {
      // The empty board that a guest has loaded meanwhile would pass for theirs.
      this.clearCollections();
    }
    this.#lastStudent = info.id_guest;
    // Every tab reads it: what the server says again, word for word, draws nothing anew.
    if (!compareStructural(this.info, info)) this.info = info;
    crashReporter.setUser({ id: String(info.id_guest), device_id: DEVICE_INFO.deviceId });
  }

  #forgetUnreadScores() {
    this.unReadMessage = 0;
    this.mockExamUnreadCount = 0;
  }

  async #loadAround(freshLogin: boolean) {
    const { appStore } = stores;
    if (freshLogin) {
      void appStore.getSearchInfo(true);
      void this.syncBrowseRecord();
    }
    const loadLater = inThisSession(() => {
      void appStore.getCustomerAcquisition();
      void this.getFollowRedDotByHomeSetting();
      void this.getFourFollowList(false);
    });
    clock.after(SETTLING_TIME, () => {
      this.setAfterLoginRoute('');
      loadLater();
    });
    await Promise.all([this.updateUserIntegral(), this.updateNewBadge()]);
  }

  logout() {
    startSession();
    this.info = null;
    this.is_clue = 0;
    this.preference = null;
    Object.assign(this, signState({}));
    this.new_badge = 0;
    this.#forgetUnreadScores();
    this.showUpdateView = false;
    this.clearCollections();
    this.isHomeV2Refresh = true;
    crashReporter.setUser(null);

    const forget = (key: string, then?: () => void) =>
      void appStorage.removeItem(key).then(then, crashReporter.captureException);
    forget('deregister');
    forget('loginToast');
    // Requests take the token from the stored record for as long as there is one.
    forget(
      'user',
      inThisSession(() => stores.appStore.startCidReportPolling(true)),
    );
    void appStorage.setItem('isShowPreference', false);
    const askForLogin = inThisSession(
      () => void stores.onePassStore.login('', null, LOGIN_AFTER_LOGOUT, false),
    );
    clock.after(SETTLING_TIME, askForLogin);
  }

  setToken(token: string) {
    if (!this.info) return;
    this.info = { ...this.info, token };
    void appStorage.setItem('user', this.info);
  }

  setAfterLoginRoute(route: string) {
    this.afterLoginRoute = route;
  }

  /** What a guest has looked at goes to the student's history. */
  async syncBrowseRecord(): Promise<void> {
    const { value } = await appStorage.getItem('majorhistory');
    if (!Array.isArray(value)) return;
    const { code } = await api.syncBrowseRecord(value.join(','));
    if (code === 0) await appStorage.removeItem('majorhistory');
  }

  get isNewPromotion(): boolean {
    const { creat_at, promotion_code } = this.info ?? {};
    if (!creat_at || !String(promotion_code ?? '').includes('t')) return false;
    return clock.now() < parseServerTime(creat_at) + NEW_FOR;
  }

  // Profile
  updateContribute(contribute: number, level_id: number, level_validity: string) {
    if (this.info) this.info = { ...this.info, contribute, level_id, level_validity };
  }

  updateUserBirth(birth: string) {
    if (this.info) void this.updateUser({ ...this.info, birth }, false);
  }

  async updateBirth(birth: string): Promise<void> {
    const take = inThisSession(
      ({ code, message, data }: ApiResponse<{ birth?: string | null }>) => {
        if (code !== 0) toast.info(message);
        if (data?.birth) this.updateUserBirth(data.birth);
      },
    );
    take(await api.updateBirth(birth));
  }

  // Points and today's sign-in
  async updateUserIntegral(): Promise<void> {
    const turn = ++this.#signTurn;
    await takeData(api.getTodaySignState<SignAnswer>(), (answer) => {
      // From before an order it would give the points back.
      if (!answer?.user || turn < this.#shownSignTurn) return;
      this.#shownSignTurn = turn;
      Object.assign(this, signState(answer));
    });
  }

  closeFirstSignTips() {
    this.firstSignTipsClose = true;
  }

  changeMeiqiaList(text: string) {
    this.userMeiqiaSendMsg.push(text);
  }

  // Unread messages
  async updateNewBadge(): Promise<void> {
    const turn = ++this.#badgeTurn;
    await takeData(api.unReadAppMsgNoNew<{ new_msg_num?: number | null }>(), (data) => {
      // The student has opened the messages since.
      if (turn !== this.#badgeTurn) return;
      const count = Number(data?.new_msg_num ?? 0);
      this.setNewBadge(count > 10 ? '10+' : count);
    });
  }

  setNewBadge(badge: number | '10+') {
    this.#badgeTurn += 1;
    this.new_badge = badge;
  }

  async getUnreadMessage(): Promise<void> {
    await takeData(api.unreadMessageCount<Unread>(), (unread) => {
      this.unReadMessage = Number(unread?.count ?? 0);
    });
  }

  async getMockUnreadMessage(): Promise<void> {
    await takeData(api.mockExamUnreadMessageCount<Unread>(), (unread) => {
      this.mockExamUnreadCount = Number(unread?.count ?? 0);
    });
  }

  setShowFollowRedDot(show: boolean) {
    this.showFollowRedDot = show;
    if (!show) void api.homeView();
  }

  async getFollowRedDotByHomeSetting(): Promise<void> {
    await takeData(api.homeSetting<{ red_point?: unknown }>(), (setting) => {
      this.showFollowRedDot = isSet(setting?.red_point);
    });
  }

  // Rating
  updateVisitCount() {
    if (this.visitCount >= ALL_VISITS) return;
    this.setVisitCount(this.visitCount + 1);
    void this.calShowRateScore();
  }

  setVisitCount(count: number) {
    this.visitCount = count;
    void appStorage.setItem(visitKey(), count);
  }

  /** Asks the server once a day whether to ask this student for a rating. */
  async calShowRateScore(): Promise<void> {
    if (this.#isAskingForRating || !isRatingDue(this.visitCount, this.info)) return;
    this.#isAskingForRating = true;
    const { code, data } = await api.feedBackTrigger<{ pop?: unknown }>();
    this.#isAskingForRating = false;
    if (code === 0 && isSet(data?.pop)) this.setRatingModalVisible(true);
    this.setVisitCount(ALL_VISITS);
  }

  setRatingModalVisible(visible: boolean) {
    this.RatingModalVisible = visible;
  }

  // Guide for new students
  afterLoginAction(toDetail = false) {
    return afterLoginAction(this, toDetail);
  }

  openGuideModal(show: boolean, from: 'home' | 'other' = 'other') {
    openGuideModal(this, show, from);
  }

  closeGuideModal(defer = false) {
    closeGuideModal(this, defer);
  }

  completeGuideModal() {
    completeGuideModal(this);
  }

  consumeDeferredHomeGuideEntry(): boolean {
    const isDeferred = this.deferHomeGuideEntryUntilHomeFocus;
    this.deferHomeGuideEntryUntilHomeFocus = false;
    return isDeferred;
  }

  /** Only hides the bar. */
  changeGuideBarStatus(show = true) {
    if (!show) this.showGuideBar = false;
  }

  toggleHomeGuideEntry(show = true) {
    this.showHomeGuideEntry = show;
  }

  /** Hosted pages still call it; there is nothing left to report. */
  async reportDouyin() {}
}
