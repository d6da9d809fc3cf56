/*
 * Turns what happens on the login screen into analytics events, without making the caller wait for
 * them. Several events share one button id, such as ChangeLogin for a change of mode, WeChat and
 * one-key login, so the text is what tells them apart.
 */
import { ClickTypes, EventTypes, PageNames, postClick, sendAnylysisData } from '#/api/analytics';
import { isRecord } from '#/core/values/isRecord';
import { showCap } from '../phone/phoneNumber';
import type { LoginForm, LoginMode } from './LoginForm';

type Filled = Pick<LoginForm, 'mode' | 'phone' | 'captcha' | 'pass' | 'chooseProtocol'>;

const MODES: Record<LoginMode, string> = {
  password: '密码登录',
  captcha: '验证码登录',
  verify: '手机号+token登录',
};

const agreementGap = (isAgreed: boolean) => (isAgreed ? '' : '未勾选协议');

/**
 * Names what the chosen mode still lacks; verify has no secret to type and gives ''.
 */
function secretGap({ mode, captcha, pass }: Filled): string {
  if (mode === 'password') return pass.length < 6 ? '密码长度小于6位' : '';
  return mode === 'captcha' && !captcha ? '验证码为空' : '';
}

const click = (button: number, module_name?: string) =>
  void postClick(EventTypes.ButtonEvent, PageNames.Login, { module_name }, button);

/** What is recorded of the login screen. Reports are searched for these words, spaces included. */
export const loginRecords = {
  open: () => void postClick(EventTypes.PageEvent, PageNames.Login),
  close: () => click(ClickTypes.BackBtn),

  submit(form: Filled) {
    const phoneGap = form.phone ? '' : '手机号码为空';
    // Each part keeps its space even when empty. With consent and a number but no code, the text
    // is '验证码登录:', two spaces, '验证码为空' and one space.
    const gaps = `${agreementGap(form.chooseProtocol)} ${phoneGap} ${secretGap(form)} `;
    click(ClickTypes.Login, `${MODES[form.mode]}:${gaps}`);
  },
  incomplete: () => click(ClickTypes.Login, '登录校验没通过'),
  wechatDone: () => click(ClickTypes.Login, '微信登录'),
  failed(mode: LoginMode, failure: unknown) {
    // A failure that is no record, such as a thrown string, is reported as unknown twice.
    const { code, message, msg } = isRecord(failure) ? failure : {};
    // ?? keeps a code of 0, while || passes over an empty message to msg: { code: 3, message: '' }
    // gives 3 and unknown.
    const text = `接口返回码-${code ?? 'unknown'},接口返回信息-${message || msg || 'unknown'}`;
    void sendAnylysisData({
      type: EventTypes.ResultEvent,
      page: PageNames.Login,
      button_id: ClickTypes.Login,
      module_name: `手机号登录Fail:${MODES[mode]},${text}`,
    });
  },

  sendCode(phone: string, areaCode: string, isCounting: boolean) {
    // Both remarks can appear together, number first.
    const gap = showCap(phone, areaCode) ? '' : '手机号码不符合规范';
    click(ClickTypes.SendCaptcha, `获取验证码:${gap}${isCounting ? '60s倒计时未结束' : ''}`);
  },

  // captcha and verify are both recorded as 验证码登录.
  changeMode: (mode: LoginMode) =>
    click(
      ClickTypes.ChangeLogin,
      `切换登录方式-${mode === 'password' ? '密码登录' : '验证码登录'}`,
    ),
  wechat: (isAgreed: boolean) =>
    click(ClickTypes.ChangeLogin, `微信登录:${agreementGap(isAgreed)}`),
  // join leaves null and undefined empty, so (200, undefined) ends in '200,'.
  wechatFailed: (...answer: unknown[]) =>
    click(ClickTypes.ChangeLogin, `微信登录失败:${answer.join(',')}`),
  oneKey: () => click(ClickTypes.ChangeLogin, '一键登录'),
  forgotten: () => click(ClickTypes.ForgetPass, '忘记密码'),

  asked: () => click(ClickTypes.ShowProtocol, '显示协议弹窗'),
  askedInVain: () => click(ClickTypes.ShowProtocol, '关闭协议弹窗'),
  agreed: () => click(ClickTypes.ShowProtocol, '同意协议并登录'),
  ticked: (isAgreed: boolean) =>
    click(ClickTypes.ShowProtocol, isAgreed ? '勾选协议' : '取消勾选协议'),
};
