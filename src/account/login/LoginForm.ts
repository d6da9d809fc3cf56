import { StackActions } from '@react-navigation/core';
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { Keyboard } from 'react-native';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { getInstallParams } from '#/core/native/installCode';
import type { WechatIdentity } from '#/core/native/modules';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import { getPageId } from '#/navigation/pageIds';
import { RootNavigation } from '#/navigation/RootNavigation';
import { authoriseWechat } from '../binding/authoriseWechat';
import { finishLogin } from '../gate/finishLogin';
import { leaveLogin } from '../gate/leaveLogin';
import { newestLogin } from '../gate/newestLogin';
import type { AuthPageMode } from '../gate/onePassPage';
import { registerForm } from '../gate/registerForm';
import { mobileOf, showCap } from '../phone/phoneNumber';
import type { UserInfo } from '../types';
import { loginRecords } from './loginRecords';

export type LoginParams = {
  /** Where the login leads. */
  redirectUrl?: string;
  callBack?: (() => unknown) | null;
  /** Names the feature that asked for the login. */
  module_tag?: number | string;
  promotion_code?: string;
  /** False keeps the back key and the swipe from leaving. */
  showClose?: boolean;
  /** Of the one-key page, in case the student returns to it. */
  authPageMode?: AuthPageMode;
};

/** Who proves the number: the carrier, the code of an SMS, or the student's password. */
export type LoginMode = 'verify' | 'captcha' | 'password';

/** All of them need the student's agreement. */
type Action = LoginMode | 'sendCap' | 'wx';

type Tools = {
  smsCode: { isCounting: boolean; send(phone: string): Promise<void> };
  /** Leads on, if the student is still here. */
  whenOnTop(leadOn: () => void): void;
};

const AUTO_SUBMIT = 300;

/** The login screen without its looks: what is typed, chosen and agreed to, and what follows. */
export class LoginForm {
  private readonly tools: Tools;
  params: LoginParams = {};

  mode: LoginMode = 'verify';
  phone = '';
  captcha = '';
  pass = '';

  chooseProtocol = false;
  /** The dialog asks for the agreement. */
  showProtocolModal = false;
  private pending: Action | null = null;

  /** Once a login has succeeded, both stay as they are: the screen is on its way out. */
  isVerifying = false;
  isSubmitting = false;
  private isClosed = false;
  private cancelSubmit = () => {};
  private installed: { t?: string; uid?: string } = {};

  constructor(tools: Tools) {
    this.tools = tools;
    makeAutoObservable<this, 'tools' | 'cancelSubmit'>(
      this,
      { tools: false, params: observableRef, cancelSubmit: observableRef },
      { autoBind: true },
    );
  }

  /** Runs while the screen is open. The answer ends it. */
  open(): () => void {
    this.isClosed = false;
    loginRecords.open();
    const { appStore } = stores;
    // Nothing may ask the phone who brought the student before the privacy consent.
    const stop = reaction(
      () => appStore.isAgreement && appStore.isConnected,
      (isAllowed) => isAllowed && this.readInstallation(),
      { fireImmediately: true },
    );
    return () => {
      stop();
      this.close();
    };
  }

  private close() {
    this.isClosed = true;
    this.cancelSubmit();
    loginRecords.close();
  }

  private async readInstallation() {
    const installed = await getInstallParams();
    runInAction(() => {
      this.installed = installed;
    });
  }

  setParams(params: LoginParams) {
    this.params = params;
  }

  onHandlePhoneChange(phone: string) {
    this.phone = phone;
  }

  setPass(pass: string) {
    this.pass = pass;
  }

  /** The last digit submits by itself. */
  onHandleCaptchaChange(text: string) {
    this.captcha = text.slice(0, 6);
    this.cancelSubmit();
    if (this.mode === 'captcha' && this.captcha.length === 6) {
      this.cancelSubmit = clock.after(AUTO_SUBMIT, this.press);
    }
  }

  get isPhoneComplete(): boolean {
    return showCap(this.phone, stores.acodeStore.code);
  }

  get isComplete(): boolean {
    const { mode, captcha, pass } = this;
    const isSecretComplete = {
      verify: true,
      captcha: captcha.length >= 6,
      password: pass.length >= 6,
    };
    return this.isPhoneComplete && isSecretComplete[mode];
  }

  /** The login button. */
  press() {
    if (this.isVerifying) return;
    if (this.isComplete) {
      this.onLogin();
    } else {
      loginRecords.incomplete();
      Keyboard.dismiss();
    }
  }

  private onLogin() {
    if (this.isSubmitting) return;
    const { mode, phone, captcha, pass } = this;
    this.cancelSubmit();
    loginRecords.submit(this);
    if (!phone) return toast.info('手机号码不能为空！');
    Keyboard.dismiss();
    if (!this.hasAgreed(mode)) return;

    if (mode === 'verify') {
      if (this.isPhoneComplete) void this.verifyPhoneAndLogin();
      else toast.info('手机号码不符合规范!');
    } else if (mode === 'password') {
      if (pass.length < 6) toast.info('密码不能小于6位字符！');
      else void this.signIn({ password: pass });
    } else if (captcha) {
      void this.signIn({ captcha });
    } else {
      toast.info('验证码不能为空！');
    }
  }

  /** The order of the fields is the server's. */
  private source() {
    const { params, installed } = this;
    return {
      register_url: getPageId(params.redirectUrl),
      module_tag: params.module_tag,
      promotion_code: installed.t || stores.appStore.promotion_code || params.promotion_code || '',
      share_user: installed.uid ?? '',
    };
  }

  private get mobile() {
    return mobileOf(this.phone, stores.acodeStore.code);
  }

  private async signIn(secret: { password: string } | { captcha: string }) {
    const { mode, mobile } = this;
    this.isSubmitting = true;
    const fields = { mobile, ...secret, ...this.source() };
    const answer = await newestLogin(api.signin<UserInfo>(fields));
    if (answer && this.completeLogin(answer)) return;
    runInAction(() => {
      this.isSubmitting = false;
    });
    if (!answer) return;
    loginRecords.failed(mode, answer);
    toast.error(answer.message || '非法请求');
  }

  /** Where the carrier doesn't vouch for the number, an SMS takes its place without a word. */
  private async verifyPhoneAndLogin() {
    if (this.isVerifying) return;
    this.isVerifying = true;
    let failure: unknown;
    try {
      const answer = await newestLogin(this.askCarrier());
      if (answer && this.completeLogin(answer)) return;
      failure = answer;
    } catch (error) {
      failure = error;
    }
    runInAction(() => {
      this.isVerifying = false;
    });
    if (!failure) return;
    loginRecords.failed('verify', failure);
    if (!this.isClosed) this.showCaptchaInput();
  }

  private async askCarrier() {
    const { mobile } = this;
    const proof = await stores.onePassStore.getVerifyToken();
    if (!proof?.token) throw new Error('获取手机号校验 token 失败');
    return api.verifyPhoneLogin<UserInfo>({ mobile, accessCode: proof.token, ...this.source() });
  }

  private showCaptchaInput() {
    this.mode = 'captcha';
    this.onGetCaptcha();
  }

  onGetCaptcha() {
    if (!this.hasAgreed('sendCap')) return;
    const { smsCode } = this.tools;
    loginRecords.sendCode(this.phone, stores.acodeStore.code, smsCode.isCounting);
    void smsCode.send(this.phone);
  }

  /** Between the password and the other two. The number stays, and the carrier is asked first again. */
  onChangeLogin() {
    if (this.isVerifying) return;
    this.mode = this.mode === 'password' ? 'verify' : 'password';
    this.captcha = '';
    this.pass = '';
    this.cancelSubmit();
    loginRecords.changeMode(this.mode);
  }

  // Agreement
  /** If not, the dialog asks for it, and the action follows by itself. */
  private hasAgreed(action: Action): boolean {
    if (this.chooseProtocol) return true;
    this.pending = action;
    this.showProtocolModal = true;
    Keyboard.dismiss();
    loginRecords.asked();
    return false;
  }

  toggleAgreement() {
    this.chooseProtocol = !this.chooseProtocol;
    loginRecords.ticked(this.chooseProtocol);
  }

  agree() {
    const { pending } = this;
    this.chooseProtocol = true;
    this.showProtocolModal = false;
    this.pending = null;
    loginRecords.agreed();
    if (pending === 'wx') this.onWxLogin();
    else if (pending === 'sendCap') this.onGetCaptcha();
    else if (pending) this.onLogin();
  }

  stopAsking() {
    this.showProtocolModal = false;
  }

  decline() {
    this.stopAsking();
    loginRecords.askedInVain();
  }

  // Other ways to log in
  onWxLogin() {
    loginRecords.wechat(this.chooseProtocol);
    if (!this.hasAgreed('wx')) return;
    authoriseWechat(
      (identity) => void this.signInWithWechat(identity),
      (status, result, message) => {
        loginRecords.wechatFailed(status, result, message);
        toast.error('获取授权失败');
      },
    );
  }

  private async signInWithWechat({ unionid }: Partial<WechatIdentity>) {
    if (this.isSubmitting) return;
    this.isSubmitting = true;
    const { redirectUrl, module_tag, callBack } = this.params;
    const source = this.source();
    const answer = await newestLogin(api.wxlogin<UserInfo | null>({ unionid, ...source }));
    const record = answer?.code === 0 ? answer.data : null;
    const isUnbound = String(record?.bindstatus) === '0';
    if (record?.token && !isUnbound) {
      toast.info('登录成功！');
      loginRecords.wechatDone();
      this.finish(record, Number(record.regform_show) === 1);
      return;
    }

    runInAction(() => {
      this.isSubmitting = false;
    });
    if (isUnbound) {
      const { promotion_code, share_user } = source;
      const target = { redirectUrl, module_tag, promotion_code, share_user, callBack };
      this.tools.whenOnTop(() =>
        RootNavigation.dispatch(StackActions.push('bindphonepage', target)),
      );
    } else if (answer) {
      toast.error(answer.message || '操作错误！');
    }
  }

  /** Back to the carrier's page, which may bring this screen again. */
  loginWithOneKey() {
    const { params } = this;
    const { redirectUrl, callBack, showClose, authPageMode } = params;
    loginRecords.oneKey();
    RootNavigation.goBack();
    const { onePassStore } = stores;
    void onePassStore.login(redirectUrl, callBack, params, showClose, true, true, authPageMode);
  }

  // Success
  private completeLogin({ code, data }: ApiResponse<UserInfo | null>): boolean {
    if (code !== 0 || !data?.token) return false;
    this.finish(data, Number(data.new_user) === 1);
    return true;
  }

  private finish(record: UserInfo, isNew: boolean) {
    const { redirectUrl, callBack, module_tag } = this.params;
    finishLogin(record, {
      target: redirectUrl,
      callBack,
      report: () => stores.appStore.startCidReportPolling(true),
    });
    this.tools.whenOnTop(() => {
      if (isNew) navigateReplace('webview', registerForm(redirectUrl ?? '', module_tag));
      else leaveLogin(redirectUrl, 'replace');
    });
  }
}
