import { phoneSystem } from '#/core/device/phoneSystem';
import { IS_IOS } from '#/core/device/platform';
import { type CarrierEvent, type CarrierKit, RNAliOnepass } from '#/core/native/RNAliOnepass';
import { config } from '#/core/settings/config';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { canOpenRouteWithoutLogin } from '#/navigation/guestRules';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import { closeOpenLayers } from './closeOpenLayers';
import { type AuthPageMode, onePassPage } from './onePassPage';
import { onePassRecords } from './onePassRecords';
import { afterFailure, afterResult, type OnePassStep } from './onePassSteps';
import { signInByCarrier } from './signInByCarrier';

type Subscription = { remove(): void };

const LOCK = 'onepass-auth-page';
const SAME_TAP = 1000;
/** A carrier that says nothing for so long won't: the student logs in by phone number. */
const LONGEST_SILENCE = 10_000;
const SILENCE: unique symbol = Symbol('silence');

async function answerOf<T>(call: Promise<T>): Promise<T> {
  const answer = await clock.within(LONGEST_SILENCE, call, SILENCE);
  if (answer === SILENCE) throw new Error('The carrier is silent.');
  return answer;
}

/**
 * The login gate: the one way in for everything that needs a signed-in student. The carrier's one-key page
 * comes first; where it is missing or fails, the phone login screen takes its place.
 */
export class OnePassStore {
  private readonly kit: CarrierKit | undefined;

  /** The carrier's name. Empty while one-key login is not to be had. */
  mobileType = '';
  hasRequest = false;
  startPromise: Promise<boolean> | null = null;

  // The login in progress
  one_redirectUrl: string | undefined = '';
  one_callBack: (() => unknown) | null = null;
  module_tag: unknown = '';
  /** A new object for each login, which tells it from one that has taken its place. */
  params: Record<string, unknown> = {};
  showCloseBtn = true;
  authPageMode: AuthPageMode = 'full';
  /** The student chose to log in or has seen the page, and so is told why it fails. */
  isClick = false;
  lastRouteTime = 0;
  listeners: Record<'onTokenSuccess' | 'onTokenFailed', Subscription | null> = {
    onTokenSuccess: null,
    onTokenFailed: null,
  };
  private onFirstEvent = () => {};

  constructor(kit = RNAliOnepass) {
    this.kit = kit;
  }

  /**
   * Opens the address, after a login where one is needed. Without an address it always logs in, so ask
   * first whether somebody is signed in.
   * @param callBack runs after the login
   * @param params `module_tag` names the feature that asks; the phone login screen gets them all
   * @param showClose false keeps the student in the login
   * @param force asks for a login also where guests may go
   */
  async login(
    redirectUrl?: string,
    callBack?: (() => unknown) | null,
    params: Record<string, unknown> = {},
    showClose = true,
    force = false,
    isClick = false,
    authPageMode: AuthPageMode = 'full',
  ): Promise<void> {
    const sinceLast = clock.now() - this.lastRouteTime;
    if (sinceLast >= 0 && sinceLast < SAME_TAP) return;
    this.lastRouteTime = clock.now();

    if (redirectUrl && stores.userStore.info?.token) {
      newRouteTo(redirectUrl);
    } else if (redirectUrl && !force && (await canOpenRouteWithoutLogin(redirectUrl, false))) {
      newRouteTo(redirectUrl, true, true);
    } else {
      this.one_redirectUrl = redirectUrl;
      // It may come from a web page or a link.
      this.one_callBack = typeof callBack === 'function' ? callBack : null;
      this.module_tag = params.module_tag || '';
      this.params = { ...params, authPageMode };
      this.showCloseBtn = showClose;
      this.authPageMode = authPageMode;
      this.isClick = isClick;
      this.removeListeners();
      await this.openLogin();
    }
  }

  /** Answers whether one-key login is ready. The app's start asks it, so that no login has to wait. */
  async startOnePass(): Promise<boolean> {
    if (!this.kit) return false;
    if (this.hasRequest && this.mobileType) return true;
    this.startPromise ??= this.start(this.kit).finally(() => {
      this.startPromise = null;
    });
    return this.startPromise;
  }

  /** The carrier's proof that a typed number is this phone's own. Rejects when it is not. */
  async getVerifyToken(): Promise<CarrierEvent | null> {
    const { kit } = this;
    if (!kit || !(await this.startOnePass())) return null;
    await answerOf(kit.checkVerifyEnvAvailable());

    const subscriptions: Subscription[] = [];
    const outcome = new Promise<CarrierEvent>((resolve, reject) => {
      subscriptions.push(
        kit.addListener('onVerifyTokenSuccess', (event) =>
          event.code === '600000' ? resolve(event) : reject(event),
        ),
        kit.addListener('onVerifyTokenFailed', reject),
      );
      kit.getVerifyToken().catch(reject);
    });
    try {
      return await answerOf(outcome);
    } finally {
      for (const subscription of subscriptions) subscription.remove();
    }
  }

  /** Opens the one-key page. Rejects when the carrier doesn't. */
  async initUI(showClose = true, mode: AuthPageMode = 'full'): Promise<void> {
    const { kit, params } = this;
    if (!kit) return;
    const page = onePassPage({ mode, showClose, carrier: this.mobileType });
    if (IS_IOS) await closeOpenLayers();
    if (this.params !== params) return;
    setGlobalModalLock(LOCK, true);
    const isFullScreen = mode === 'full' && IS_IOS;
    await answerOf(isFullScreen ? kit.setUIConfig(page) : kit.setDialogUIConfig(page));

    const firstEvent = new Promise<void>((resolve) => {
      this.onFirstEvent = resolve;
    });
    await answerOf(Promise.race([firstEvent, kit.onePass().then(() => firstEvent)]));
  }

  /** Ends the login in progress: what its page still tells is not heard. */
  removeListeners(): void {
    setGlobalModalLock(LOCK, false);
    this.listeners.onTokenSuccess?.remove();
    this.listeners.onTokenFailed?.remove();
    this.listeners = { onTokenSuccess: null, onTokenFailed: null };
  }

  private async start(kit: CarrierKit): Promise<boolean> {
    try {
      await answerOf(kit.init(config.onePassKeys[phoneSystem]));
      await answerOf(kit.checkEnvAvailable());
      await answerOf(kit.prefetch());
      const carrier = await answerOf(kit.getOperatorType());
      this.hasRequest = true;
      if (carrier) this.mobileType = carrier;
      return Boolean(carrier);
    } catch (error) {
      this.hasRequest = false;
      this.mobileType = '';
      await onePassRecords.startFailure(error);
      return false;
    }
  }

  private async openLogin() {
    const { params, showCloseBtn, authPageMode } = this;
    try {
      const isReady = await this.startOnePass();
      if (this.params !== params) return;
      if (isReady) {
        this.listen();
        await this.initUI(showCloseBtn, authPageMode);
        return;
      }
    } catch {
      if (this.params !== params) return;
      // It may still come up, and nobody would hear it.
      void this.tell('quitLoginPage');
    }
    this.removeListeners();
    this.openPhoneLogin();
  }

  private openPhoneLogin() {
    const screenParams = {
      ...this.params,
      redirectUrl: this.one_redirectUrl,
      callBack: this.one_callBack,
      showClose: this.showCloseBtn,
    };
    // A login screen that is open already comes back to the top: there must never be two.
    RootNavigation.navigate('login', screenParams, { pop: true });
  }

  private listen() {
    const { kit } = this;
    if (!kit) return;
    const { result, failure } = onePassRecords;
    this.listeners = {
      onTokenSuccess: kit.addListener('onTokenSuccess', (event) =>
        this.onEvent(event, result, afterResult),
      ),
      onTokenFailed: kit.addListener('onTokenFailed', (event) =>
        this.onEvent(event, failure, afterFailure),
      ),
    };
  }

  private async onEvent(
    event: CarrierEvent,
    record: typeof onePassRecords.result,
    stepAfter: (code: string, isClick: boolean) => OnePassStep,
  ) {
    const { listeners, mobileType, authPageMode } = this;
    this.onFirstEvent();
    await record(event, mobileType, authPageMode);
    // An earlier event has ended the login meanwhile.
    if (this.listeners !== listeners) return;
    await this.take(stepAfter(event.code, this.isClick), event.token);
  }

  private async take(step: OnePassStep, accesstoken?: string) {
    if (step.isShown) this.isClick = true;
    if (step.restartsKit) this.hasRequest = false;
    if (step.toast) toast.text(step.toast);
    if (step.ends) this.removeListeners();
    if (step.freesLock) setGlobalModalLock(LOCK, false);
    if (step.hidesLoading) void this.tell('hideLoginLoading');
    if (step.closesAfter !== undefined) {
      clock.after(step.closesAfter, () => void this.tell('quitLoginPage'));
    }
    if (step.next === 'phoneLogin') this.openPhoneLogin();
    if (step.next === 'signIn') await this.signIn(accesstoken);
  }

  private async signIn(accesstoken?: string) {
    const refusal = await signInByCarrier(accesstoken, {
      target: this.one_redirectUrl,
      callBack: this.one_callBack,
      module_tag: this.module_tag,
      promotion_code: this.params.promotion_code,
      closeAuthPage: () => {
        void this.tell('quitLoginPage');
        this.removeListeners();
        this.hasRequest = false;
      },
    });
    if (!refusal) return;
    onePassRecords.refusal(refusal, this.authPageMode);
    // The page stays, for another try.
    void this.tell('hideLoginLoading');
  }

  /** Where the page is gone already, there is nothing to hide or to close. */
  private async tell(operation: 'hideLoginLoading' | 'quitLoginPage') {
    try {
      await this.kit?.[operation]();
    } catch {}
  }
}
