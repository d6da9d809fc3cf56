/*
 * Logs a student in by sending a phone number and SMS code together with the identity that WeChat
 * has just given. The identity is picked up from `authoriseWechat` once, when the screen mounts,
 * and forgotten when it unmounts; without one the screen draws nothing and closes. A submit goes
 * through `newestLogin` to `take`, which either shows a toast and leaves the form as it was, or
 * stores the login and hands over to `leadOn`. That last step opens the target, or the
 * registration form for a new student.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { useAcodeStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import { getBeforeLoginUrl, getPageId, isNeedCloseLoginPage } from '#/navigation/pageIds';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useGoBack } from '#/ui/page/useGoBack';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { finishLogin } from '../gate/finishLogin';
import { leaveLogin } from '../gate/leaveLogin';
import { newestLogin } from '../gate/newestLogin';
import { registerForm } from '../gate/registerForm';
import { FormButton } from '../phone/FormButton';
import { FormPage } from '../phone/FormPage';
import { PhoneField } from '../phone/PhoneField';
import { mobileOf } from '../phone/phoneNumber';
import { SmsCodeField } from '../phone/SmsCodeField';
import { useSmsCode } from '../phone/useSmsCode';
import type { UserInfo } from '../types';
import { authorisedWechat, forgetWechat } from './authoriseWechat';

/**
 * Merges this screen's params into the app-wide route types, which is what lets
 * `ScreenProps<'bindphonepage'>` and `navigateReplace` check them.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    bindphonepage: {
      /** Of a student who is signed in already. */
      phone?: string;
      // Of the login that leads here
      redirectUrl?: string;
      module_tag?: number | string;
      callBack?: (() => unknown) | null;
    };
  }
}

const SMS_WORDS = {
  again: '发送验证码',
  noNumber: '请输入手机号！',
  sent: '验证码已发送，请注意查收！',
};

/** Where the login screen lies below, it goes too: nothing but the target is left. */
function leadOn(redirectUrl: string | undefined, isNew: boolean) {
  // With a login screen below, the whole stack is reset; otherwise just this screen is replaced,
  // so a student who came from the profile lands there again.
  const hasLogin = isNeedCloseLoginPage();
  if (!isNew) {
    leaveLogin(redirectUrl, hasLogin ? 'reset' : 'replace');
    return;
  }
  // A new student registers first, and the form is told where to go afterwards: the redirect, or
  // without one the page from before the login.
  const params = registerForm(redirectUrl || getBeforeLoginUrl());
  if (hasLogin) RootNavigation.resetRoot({ routes: [{ name: 'webview', params }] });
  else navigateReplace('webview', params);
}

/** Ties a phone number to a WeChat account, which signs the student in. */
export const BindPhonePage = observer(function BindPhonePage({
  route,
}: ScreenProps<'bindphonepage'>) {
  const { module_tag, redirectUrl, callBack } = route.params;
  // Kept in state, so the form goes on with the same identity even if the shared one changes while
  // it is open.
  const [identity] = useState(authorisedWechat);
  const [phone, setPhone] = useState(route.params.phone ?? '');
  const [captcha, setCaptcha] = useState('');
  const smsCode = useSmsCode(SMS_WORDS);
  const { code: areaCode } = useAcodeStore();
  const whenOnTop = useWhenOnTop();

  // An effect event, so that a new `goBack` on a later render doesn't run the effect again; its
  // cleanup would forget the identity too early.
  const close = useEffectEvent(useGoBack());
  useEffect(() => {
    // Returned as the cleanup, which makes one authorisation good for one opening.
    if (identity) return forgetWechat;
    // The browser's history can bring the screen back when its authorisation is gone.
    whenOnTop(() => close());
  }, [identity, whenOnTop]);

  const take = ({ code, message, data }: ApiResponse<UserInfo | null>) => {
    if (code !== 0) {
      toast.error(message || '非法请求');
    } else if (String(data?.bindstatus) === '0') {
      // Code 0 can still be a refusal: `bindstatus` 0, as number or string, means that nothing was
      // tied, and the message says why. A missing `bindstatus` passes on to the token check.
      toast.info(message);
    } else if (!data?.token) {
      toast.error('操作错误！');
    } else {
      finishLogin(data, { target: redirectUrl, callBack });
      // A missing `new_user` becomes NaN, which isn't 1, so the student counts as known.
      whenOnTop(() => leadOn(redirectUrl, Number(data.new_user) === 1));
    }
  };

  const { submit: onBindPhone, isSending } = useSubmit(async () => {
    if (!phone) return toast.info('手机号码不能为空！');
    if (!captcha) return toast.info('验证码不能为空');
    // Wrapped before the request starts, so that it belongs to the session of the press and not to
    // the one in which the answer arrives.
    const takeNow = inThisSession(take);
    // Keep the order of these fields: it goes into the request's sign, and the test compares it.
    const request = api.wxbindPhone<UserInfo | null>({
      mobile: mobileOf(phone, areaCode),
      captcha,
      unionid: identity?.unionid,
      avatar: identity?.iconurl,
      nicker: identity?.name,
      module_tag,
      register_url: getPageId(redirectUrl),
    });
    const answer = await newestLogin(request);
    // Without an answer from `newestLogin` nothing happens, not even a toast.
    if (answer) takeNow(answer);
  });

  // Has to stay below the hooks, which must run in the same order on each render.
  if (!identity) return null;

  return (
    <FormPage
      title="绑定手机号"
      header={<HeaderV2 hiddenRight style={{ backgroundColor: 'transparent' }} />}
    >
      <PhoneField value={phone} onChange={setPhone} />
      <SmsCodeField value={captcha} onChange={setCaptcha} smsCode={smsCode} phone={phone} />
      <FormButton
        isReady={phone !== '' && captcha.length >= 6}
        disabled={isSending}
        onPress={onBindPhone}
      >
        确定
      </FormButton>
    </FormPage>
  );
});
